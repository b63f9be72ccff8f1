/** Builds the app for one platform, unless the last build is newer than everything it is made of. */
import { spawnSync } from 'node:child_process';
import { existsSync, globSync, readFileSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import { resolve } from 'node:path';

const sources = ['src/**/*', 'assets/**/*', '*.ts', '*.cjs', '*.json', '.env'];

function isFresh(stamp: string) {
  if (!existsSync(stamp)) return false;
  const built = statSync(stamp).mtimeMs;
  return sources.every((pattern) => globSync(pattern).every((file) => statSync(file).mtimeMs <= built));
}

type Platform = 'web' | 'android' | 'ios';

/** `project` is the folder of the app; the packages are the same for all. */
export const exportBundle = (platform: Platform, folder: string, project = '.') =>
  spawnSync('expo', ['export', '--platform', platform, '--output-dir', resolve(folder)], {
    cwd: project,
    stdio: 'inherit',
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' },
  }).status === 0;

/**
 * Most functions of the first scripts run at the start. Told so, the browser compiles them while they load, and
 * not one by one when they are called.
 */
function compileWhileLoading(folder: string) {
  const page = readFileSync(`${folder}/index.html`, 'utf8');
  for (const [, file] of page.matchAll(/<script src="([^"]+)"/g)) {
    const script = readFileSync(folder + file, 'utf8');
    writeFileSync(folder + file, `//# allFunctionsCalledOnLoad\n${script}`);
  }
}

export function build(platform: Platform) {
  const folder = `dist/${platform}`;
  const stamp = `${folder}/.built`;
  if (isFresh(stamp)) return true;
  const startedAt = new Date();
  if (!exportBundle(platform, folder)) return false;
  if (platform === 'web') compileWhileLoading(folder);
  writeFileSync(stamp, '');
  // A file that changed while the build ran is newer than this.
  utimesSync(stamp, startedAt, startedAt);
  return true;
}

if (import.meta.main && !build((process.argv[2] ?? 'web') as Platform)) process.exit(1);
