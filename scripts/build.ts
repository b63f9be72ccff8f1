/** Builds the app for one platform, unless nothing has changed since the last build. */
import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, globSync, readFileSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { text } from 'node:stream/consumers';
import { compressFiles } from './compressFiles.ts';
import { mergeChunks } from './mergeChunks.ts';

const sources = [
  'src/**/*',
  'assets/**/*',
  'public/**/*',
  '*.ts',
  '*.cjs',
  '*.json',
  'scripts/{build,compressFiles,mergeChunks}.ts',
  'scripts/{leftOut,minify}.cjs',
];

/** Hashes the settings that a build takes from its environment and from files, as some are secret keys. */
function settingsMark() {
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  for (const file of globSync('.env*')) settings.push([file, readFileSync(file, 'utf8')]);
  return createHash('sha256').update(JSON.stringify(settings.sort())).digest('hex');
}

function isFresh(stamp: string, mark: string) {
  if (!existsSync(stamp) || readFileSync(stamp, 'utf8') !== mark) return false;
  const built = statSync(stamp).mtimeMs;
  return sources.every((pattern) => globSync(pattern).every((file) => statSync(file).mtimeMs <= built));
}

type Platform = 'web' | 'android' | 'ios';

/** Shows a task, and in a terminal also its running time. Returns the function to call when the task ends. */
function showProgress(task: string) {
  const { stdout } = process;
  if (!stdout.isTTY) {
    console.log(`${task} …`);
    return () => undefined;
  }
  const startedAt = Date.now();
  const show = () => stdout.write(`\r${task}: ${Math.round((Date.now() - startedAt) / 1000)} s`);
  show();
  const timer = setInterval(show, 1000);
  return () => {
    clearInterval(timer);
    stdout.write('\r\x1b[K');
  };
}

/** `project` is the folder of the app to export. Prints Expo's output only on failure. */
export async function exportBundle(platform: Platform, folder: string, project = '.') {
  const child = spawn('expo', ['export', '--platform', platform, '--output-dir', resolve(folder)], {
    cwd: project,
    stdio: ['ignore', 'pipe', 'pipe'],
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' },
  });
  const ended = new Promise<number | null>((end, fail) => {
    child.once('close', end);
    child.once('error', fail);
  });
  const [output, faults, code] = await Promise.all([text(child.stdout), text(child.stderr), ended]);
  if (code === 0) return true;
  console.error(`\n${output}${faults}`);
  return false;
}

export async function build(platform: Platform) {
  const folder = `dist/${platform}`;
  const stamp = `${folder}/.built`;
  const mark = settingsMark();
  if (isFresh(stamp, mark)) return true;
  const startedAt = new Date();
  const names = { web: 'browser', android: 'Android', ios: 'iOS' };
  const endProgress = showProgress(`Building the ${names[platform]} version, about a minute the first time`);
  try {
    if (!(await exportBundle(platform, folder))) return false;
    if (platform === 'web') {
      mergeChunks(folder);
      await compressFiles(folder);
    }
  } finally {
    endProgress();
  }
  writeFileSync(stamp, mark);
  // Dates the stamp back to the build's start, so that files changed during the build are newer.
  utimesSync(stamp, startedAt, startedAt);
  return true;
}

if (import.meta.main && !(await build((process.argv[2] ?? 'web') as Platform))) process.exit(1);
