/** What a typed letter costs in the longest form. */
import type { Browser, Page } from 'playwright-core';
import { startBackend } from '../backend/server.ts';
import { App } from '../e2e/app.ts';
import type { BenchResult } from './benchResult.ts';

const PRESSES = 20;
const SLOWDOWN = 4;
const MAX_MS = 30;

/** What the browser records of the page's work, in microseconds. `tdur` leaves out the time spent waiting. */
interface Work {
  name: string;
  pid: number;
  tid: number;
  ts: number;
  tdur?: number;
  args: { data?: { type?: string } };
}

const isPress = ({ name, args }: Work) => name === 'EventDispatch' && args.data?.type === 'keydown';

/** The page's work from each press of a key until the picture with its letter is handed over, in milliseconds. */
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
  await field.fill('');
  await page.waitForLoadState('networkidle');
  // The rows of people first show for a moment what is behind them.
  await page.waitForTimeout(3000);
  return field;
}

export async function benchTyping(browser: Browser, pages: string): Promise<BenchResult[]> {
  const backend = await startBackend({ pages });
  const context = await browser.newContext({ viewport: { width: 375, height: 812 }, locale: 'zh-CN' });
  const page = await context.newPage();
  const field = await openLongForm(page, new App(page, backend));

  // A phone has no mouse, under which the browser would look after each change.
  await page.mouse.move(-10, -10);
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await browser.startTracing(page, { categories: ['-*', 'toplevel', 'devtools.timeline'] });
  await field.pressSequentially('a'.repeat(PRESSES), { delay: 150 });
  await page.waitForTimeout(500);
  const times = pressTimes(await browser.stopTracing()).sort((a, b) => a - b);
  await context.close();
  await backend.close();

  const median = times[PRESSES / 2] ?? Number.NaN;
  return [
    {
      name: 'long form: a letter',
      measured: `${Math.round(median)} ms, the slowest ${Math.round(times.at(-1) ?? 0)} ms`,
      aim: `${MAX_MS} ms`,
      holds: median < MAX_MS,
    },
  ];
}
