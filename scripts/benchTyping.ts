/** Measures the processor time of a typed letter in the longest form. */
import type { Browser, Locator, Page } from 'playwright-core';
import { startBackend } from '../backend/server.ts';
import { App } from '../e2e/app.ts';
import { type BenchResult, compared } from './benchResult.ts';

const PRESSES = 20;
const ROUNDS = 4;
const MAX_RATIO = 2.5;

/** A trace event, with times in microseconds. `tdur` excludes the time spent waiting. */
interface Work {
  name: string;
  pid: number;
  tid: number;
  ts: number;
  tdur?: number;
  args: { data?: { type?: string } };
}

const isPress = ({ name, args }: Work) => name === 'EventDispatch' && args.data?.type === 'keydown';

/** The page's processor time from each key press until its letter is painted, in milliseconds. */
function pressTimes(trace: Buffer) {
  const all = (JSON.parse(trace.toString()) as { traceEvents: Work[] }).traceEvents;
  const first = all.find(isPress);
  const work = all
    .filter(({ pid, tid }) => pid === first?.pid && tid === first.tid)
    .sort((a, b) => a.ts - b.ts);
  const tasks = work.filter(({ name }) => name === 'ThreadControllerImpl::RunTask');
  return work.filter(isPress).map((press) => {
    const from = tasks.findLastIndex(({ ts }) => ts <= press.ts);
    const shownAt = work.find(({ name, ts }) => name === 'Paint' && ts > press.ts)?.ts ?? Infinity;
    return tasks.slice(from).reduce((sum, { ts, tdur = 0 }) => (ts <= shownAt ? sum + tdur : sum), 0) / 1000;
  });
}

async function openLongForm(page: Page, app: App) {
  await app.open('operator');
  const id = app.backend.records.estates.find(({ isShown }) => !isShown)?.id;
  await page.evaluate((estate) => zvhm.NavigationService.goPage({ id: estate }, 'EditHouseDetail'), id);
  const field = page.getByRole('textbox', { name: '楼盘名称' });
  await field.waitFor();
  await page.waitForLoadState('networkidle');
  // Waits while rows briefly reveal their delete buttons.
  await page.waitForTimeout(3000);
  return field;
}

/** Types a row of letters, and returns the median processor time per letter, in milliseconds. */
async function typeLetters(browser: Browser, field: Locator) {
  const page = field.page();
  await field.fill('');
  // Moves the mouse off the page, since updating what it hovers over would cost extra time.
  await page.mouse.move(-10, -10);
  await browser.startTracing(page, { categories: ['-*', 'toplevel', 'devtools.timeline'] });
  await field.pressSequentially('a'.repeat(PRESSES), { delay: 150 });
  await page.waitForTimeout(500);
  const times = pressTimes(await browser.stopTracing()).sort((a, b) => a - b);
  return times[PRESSES / 2] ?? Number.NaN;
}

/**
 * Measures the app and an empty one alternately, because the machine's speed may halve within a minute. The
 * shortest times count.
 */
export async function benchTyping(
  browser: Browser,
  pages: string,
  emptyPages: string,
): Promise<BenchResult[]> {
  const app = await startBackend({ pages });
  const empty = await startBackend({ pages: emptyPages });
  const context = await browser.newContext({ viewport: { width: 375, height: 812 }, locale: 'zh-CN' });
  const page = await context.newPage();
  const field = await openLongForm(page, new App(page, app));
  const emptyPage = await context.newPage();
  await emptyPage.goto(empty.url);

  const times: number[] = [];
  const emptyTimes: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    await emptyPage.bringToFront();
    emptyTimes.push(await typeLetters(browser, emptyPage.getByRole('textbox')));
    await page.bringToFront();
    times.push(await typeLetters(browser, field));
  }
  await context.close();
  await Promise.all([app.close(), empty.close()]);

  return [
    compared({
      name: 'long form: a letter',
      time: Math.min(...times),
      emptyTime: Math.min(...emptyTimes),
      maxRatio: MAX_RATIO,
      show: (time) => `${time.toFixed(1)} ms`,
    }),
  ];
}
