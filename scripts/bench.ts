/** Measures what users would feel, and fails when an aim is missed. `PAGES` names a finished build. */
import { chromium } from 'playwright-core';
import { benchScroll } from './benchScroll.ts';
import { benchSlowPhone } from './benchSlowPhone.ts';
import { benchStart } from './benchStart.ts';
import { benchTyping } from './benchTyping.ts';
import { build, exportBundle } from './build.ts';
import { findChromium } from './chromium.ts';
import { compressFiles } from './compressFiles.ts';

const EMPTY_PAGES = 'dist/empty';
const pages = process.env.PAGES ?? 'dist/web';

if (!process.env.PAGES && !(await build('web'))) process.exit(1);
if (!(await exportBundle('web', EMPTY_PAGES, 'scripts/emptyApp'))) process.exit(1);
await compressFiles(EMPTY_PAGES);

const browser = await chromium.launch({ executablePath: findChromium() });
const results = [
  ...(await benchStart(browser, pages, EMPTY_PAGES)),
  ...(await benchSlowPhone(browser, pages, EMPTY_PAGES)),
  ...(await benchScroll(browser, pages)),
  ...(await benchTyping(browser, pages)),
];
await browser.close();

console.table(
  Object.fromEntries(
    results.map(({ name, measured, aim, holds }) => [
      name,
      { measured, aim, result: holds ? 'ok' : 'missed' },
    ]),
  ),
);
if (results.some(({ holds }) => !holds)) process.exit(1);
