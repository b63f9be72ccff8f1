const { TestEnvironment } = require('jest-expo/src/preset/nativeEnvironment.js');

/** Gives each test file the phones' layout engine and its own local backend. */
module.exports = class extends TestEnvironment {
  constructor(config, context) {
    super(config, context);
    this.platform = config.projectConfig.displayName.name;
  }

  async setup() {
    await super.setup();
    const { startBackend } = await import('../backend/server.ts');
    const { loadYoga } = await import('yoga-layout/load');
    const hasAlternativeResponses = Boolean(Number(process.env.OTHER_HABITS ?? this.platform === 'ios'));
    this.backend = await startBackend({ hasAlternativeResponses });
    Object.assign(this.global, {
      backend: this.backend,
      nodeFetch: fetch,
      nodeClone: structuredClone,
      yoga: await loadYoga(),
    });

    // Pending timers, such as a toast's, mustn't keep the process alive.
    for (const name of ['setTimeout', 'setInterval']) {
      const start = this.global[name];
      this.global[name] = (...options) => start(...options).unref();
    }
  }

  async teardown() {
    await this.backend?.close();
    await super.teardown();
  }
};
