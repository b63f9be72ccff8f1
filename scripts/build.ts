/** Builds the app for one platform, unless the last build is newer than everything it is made of. */
import { spawnSync } from 'node:child_process';
import { existsSync, globSync, statSync, utimesSync, writeFileSync } from 'node:fs';

const sources = ['src/**/*', 'assets/**/*', '*.ts', '*.js', '*.json', '.env'];

function isFresh(stamp: string) {
  if (!existsSync(stamp)) return false;
  const built = statSync(stamp).mtimeMs;
  return sources.every((pattern) => globSync(pattern).every((file) => statSync(file).mtimeMs <= built));
}

export function build(platform: 'web' | 'android' | 'ios') {
  const folder = `dist/${platform}`;
  const stamp = `${folder}/.built`;
  if (isFresh(stamp)) return true;
  const startedAt = new Date();
  const { status } = spawnSync('expo', ['export', '--platform', platform, '--output-dir', folder], {
    stdio: 'inherit',
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' },
  });
  if (status === 0) {
    writeFileSync(stamp, '');
    // A file that changed while the build ran is newer than this.
    utimesSync(stamp, startedAt, startedAt);
  }
  return status === 0;
}

if (import.meta.main && !build((process.argv[2] ?? 'web') as 'web')) process.exit(1);
