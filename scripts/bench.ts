/** Measures what users would feel, and fails when an aim is missed. `PAGES` names a finished build. */
import { chromium } from 'playwright-core';
import { findChromium } from '../playwright.config.ts';
import { benchScroll } from './benchScroll.ts';
import { benchStart } from './benchStart.ts';
import { benchTyping } from './benchTyping.ts';
import { build, exportBundle } from './build.ts';

const EMPTY_PAGES = 'dist/empty';
const pages = process.env.PAGES ?? 'dist/web';

const isBuilt = (process.env.PAGES || build('web')) && exportBundle('web', EMPTY_PAGES, 'scripts/emptyApp');
if (!isBuilt) process.exit(1);

const browser = await chromium.launch({ executablePath: findChromium() });
const results = [
  ...(await benchStart(browser, pages, EMPTY_PAGES)),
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
