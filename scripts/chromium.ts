/** Finds Chromium for the tests, or installs it. */
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from 'playwright-core';

const { env, platform } = process;

/** Chromium without a user interface. The tests take a third less time than with the full browser. */
const HEADLESS = 'chromium-headless-shell';

const installedBrowsers = () => {
  if (platform === 'darwin')
    return ['Google Chrome', 'Chromium'].map((name) => `/Applications/${name}.app/Contents/MacOS/${name}`);
  if (platform === 'win32')
    return [env.PROGRAMFILES, env['PROGRAMFILES(X86)'], env.LOCALAPPDATA]
      .filter((folder) => folder !== undefined)
      .map((folder) => join(folder, 'Google/Chrome/Application/chrome.exe'));
  const folders: string[] = (env.PATH ?? '').split(delimiter);
  return [HEADLESS, 'chromium', 'chromium-browser', 'google-chrome'].flatMap((name) =>
    folders.map((folder) => join(folder, name)),
  );
};

export const findChromium = () =>
  env.CHROMIUM || [...installedBrowsers(), chromium.executablePath()].find((file) => existsSync(file));

const run = (command: string, ...args: string[]) =>
  spawnSync(command, args, { stdio: 'inherit' }).status === 0;

/** Without a Chinese font, each Chinese character is a box of the wrong width. */
const hasChineseFont = () => {
  if (platform !== 'linux') return true;
  const { stdout, error } = spawnSync('fc-list', [':lang=zh'], { encoding: 'utf8' });
  return !error && stdout.trim() !== '';
};

const isDebian = () =>
  existsSync('/etc/os-release') && /^ID=debian$/m.test(readFileSync('/etc/os-release', 'utf8'));

/**
 * Installs Chromium, and a Chinese font if possible. Tries Debian's packages first, because Playwright's own
 * browser can't be downloaded everywhere.
 */
export function installChromium() {
  if (findChromium() && hasChineseFont()) return true;
  const isRoot = process.getuid?.() === 0;
  if (isRoot && isDebian() && run('apt-get', 'update')) {
    const install = (browser: string) =>
      run('apt-get', 'install', '-y', '--no-install-recommends', browser, 'fontconfig', 'fonts-noto-cjk');
    // Older Debian releases have only the full browser.
    if (install(HEADLESS) || install('chromium')) return true;
  }
  // As root, Playwright also installs the system's libraries and fonts.
  const options = isRoot && platform === 'linux' ? ['--with-deps'] : [];
  if (!findChromium() && !run('playwright', 'install', ...options, 'chromium')) return false;
  if (!hasChineseFont())
    console.warn('No Chinese font is installed: texts have another width than on phones.');
  return findChromium() !== undefined;
}
