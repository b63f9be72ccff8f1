/**
 * Measures the performance that users notice, and fails if an aim is missed. The variable `WEB_BUILD` names
 * the folder of a finished build to measure.
 */
import { writeFileSync } from 'node:fs';
import { chromium } from 'playwright-core';
import type { BenchResult } from './benchResult.ts';
import { benchScroll } from './benchScroll.ts';
import { benchSlowPhone } from './benchSlowPhone.ts';
import { benchStart } from './benchStart.ts';
import { benchTyping } from './benchTyping.ts';
import { build, exportBundle } from './build.ts';
import { findChromium } from './chromium.ts';
import { compressFiles } from './compressFiles.ts';

const EMPTY_PAGES = 'dist/empty';
const pages = process.env.WEB_BUILD ?? 'dist/web';

if (!process.env.WEB_BUILD && !(await build('web'))) process.exit(1);
console.log('Building an empty app to compare with …');
if (!(await exportBundle('web', EMPTY_PAGES, 'scripts/emptyApp'))) process.exit(1);
await compressFiles(EMPTY_PAGES);
// Without this file, the backend treats the build as unfinished.
writeFileSync(`${EMPTY_PAGES}/.built`, '');

const browser = await chromium.launch({ executablePath: findChromium() });
const results: BenchResult[] = [];
for (const [what, bench] of [
  ['the start', benchStart],
  ['the start on a slow phone', benchSlowPhone],
  ['scrolling', benchScroll],
  ['typing', benchTyping],
] as const) {
  console.log(`Measuring ${what} …`);
  results.push(...(await bench(browser, pages, EMPTY_PAGES)));
}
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
