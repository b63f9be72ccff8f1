import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/chromium.ts';

const timezoneId = 'Asia/Shanghai';
// The tests compare their own dates with those of the pages.
process.env.TZ = timezoneId;

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: process.env.CI ? 4 : undefined,
  // On a busy machine, a test may time out. If the retry passes, the end of the log lists the test as flaky.
  retries: 1,
  timeout: 60_000,
  expect: { timeout: 10_000 },
  reporter: [['list']],
  use: {
    viewport: { width: 375, height: 812 },
    locale: 'zh-CN',
    timezoneId,
    hasTouch: true,
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: findChromium(),
      // Without a locale, as on a bare machine, Chromium can't write Chinese file names.
      env: { ...process.env, LC_ALL: 'C.UTF-8' },
      args: [
        '--disable-quic',
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
        '--host-resolver-rules=MAP computer.test 127.0.0.1',
      ],
    },
  },
});
