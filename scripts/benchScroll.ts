/** Measures how smoothly long pages scroll. */
import type { Browser, Page } from 'playwright-core';
import { customerPage } from '../backend/customerSearch.ts';
import { fillCustomers } from '../backend/records/customers.ts';
import { startBackend } from '../backend/server.ts';
import { App } from '../e2e/app.ts';
import type { BenchResult } from './benchResult.ts';

const ROWS = 2000;
const SLOWDOWN = 4;
/** In points per second. The window is 812 points high. */
const SPEED = 6000;
const FRAME_MS = 20;
const MIN_SHARE = 0.95;
const FILTER_MS = 1000;

interface TraceEvent {
  name: string;
  /** In microseconds. */
  ts: number;
  args: { layerTreeId?: number };
}

/** Returns the milliseconds between frames, on the page that drew the most frames. */
function frameTimes(trace: Buffer) {
  const { traceEvents }: { traceEvents: TraceEvent[] } = JSON.parse(trace.toString());
  const drawn = Map.groupBy(
    traceEvents.filter(({ name }) => name === 'DrawFrame'),
    ({ args }) => args.layerTreeId,
  );
  const [frames = []] = [...drawn.values()].sort((a, b) => b.length - a.length);
  const times = frames.map(({ ts }) => ts / 1000).sort((a, b) => a - b);
  return times.slice(1).map((time, index) => time - (times[index] ?? 0));
}

const shareOf = <Item>(items: Item[], isGood: (item: Item) => boolean) =>
  items.filter(isGood).length / items.length;

const result = (name: string, share: number): BenchResult => ({
  name,
  measured: `${(share * 100).toFixed(1)} of 100`,
  aim: `${MIN_SHARE * 100} of 100`,
  holds: share >= MIN_SHARE,
});

/** Whether a row is in the middle of the window. Runs in the browser. */
const seesRow = () =>
  document
    .elementsFromPoint(innerWidth / 2, innerHeight / 2)
    .some(({ clientHeight, textContent }) => clientHeight < 200 && /^第 \d+ 行/.test(textContent ?? ''));

/** Scrolls the longest part of the page to its end, and returns the times between frames. */
async function fling(browser: Browser, page: Page) {
  const height = await page.evaluate(() =>
    Math.max(...Array.from(document.querySelectorAll('*'), ({ scrollHeight }) => scrollHeight)),
  );
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await browser.startTracing(page, { categories: ['-*', 'disabled-by-default-devtools.timeline.frame'] });
  await devtools.send('Input.synthesizeScrollGesture', {
    x: 180,
    y: 450,
    yDistance: -height,
    speed: SPEED,
    gestureSourceType: 'mouse',
  });
  return frameTimes(await browser.stopTracing());
}

const smoothness = (name: string, times: number[]) =>
  result(
    `${name}: frames within ${FRAME_MS} ms`,
    shareOf(times, (time) => time <= FRAME_MS),
  );

/** The component gallery's list of 2,000 rows. */
async function benchList(browser: Browser, app: App) {
  const { page } = app;
  await app.openGallery('lists');
  await app.text('长列表').click();
  await app.text('第 1 行').waitFor();
  // Rows must also be visible while the list scrolls.
  const seen: boolean[] = [];
  let isFlung = false;
  const look = async () => {
    while (!isFlung) {
      seen.push(await page.evaluate(seesRow));
      await page.waitForTimeout(250);
    }
  };
  const looking = look();
  const times = await fling(browser, page);
  isFlung = true;
  await looking;
  await app.text(`第 ${ROWS} 行`).waitFor();
  return [smoothness('long list', times), result('long list: rows there', shareOf(seen, Boolean))];
}

/** The page of an estate that has something to show in every section. */
async function benchEstate(browser: Browser, app: App) {
  await app.open('agent');
  await app.page.evaluate(() => zvhm.NavigationService.goPage({ id: 'estate-1' }, 'HouseDetail'));
  await app.text('楼盘信息').waitFor();
  // Scrolls down and back first, so that all pictures load. Browsers delay those further down.
  for (const step of [700, -700]) {
    for (let i = 0; i < 12; i += 1) {
      await app.page.mouse.move(180, 450);
      await app.page.mouse.wheel(0, step);
      await app.page.waitForTimeout(100);
    }
  }
  await app.page.waitForLoadState('networkidle');
  return [smoothness('estate', await fling(browser, app.page))];
}

/** An agent's customers: first the full list, then a filtered one. */
async function benchCustomers(browser: Browser, app: App) {
  const { page, backend } = app;
  const { records } = backend;
  fillCustomers(records, ROWS);
  const own = records.customers.filter(({ agent }) => agent?.login === 'agent');
  backend.intercept('/customer/list', { data: customerPage(records, own, { page: 1, size: ROWS }) });
  await app.open('agent');
  await app.tab('客源').click();
  await app.text(`总数${ROWS}个`).waitFor();
  await page.waitForTimeout(500);
  const times = await fling(browser, page);
  await app.text('已加载全部数据').waitFor();

  await page.getByRole('button', { name: '筛选' }).last().click();
  await page.getByRole('radio', { name: '三星' }).click();
  await page.waitForTimeout(500);
  const start = Date.now();
  await app.text('确定').click();
  // Checks every frame; a locator may check only twice a second.
  await page.waitForFunction(
    (texts) => texts.every((text) => document.evaluate(`boolean(//*[.="${text}"])`, document).booleanValue),
    [`总数${own.filter(({ wishes }) => wishes === 3).length}个`, '打电话'],
  );
  const duration = Date.now() - start;
  return [
    smoothness('customers', times),
    {
      name: 'customers: filtered list there',
      measured: `${duration} ms`,
      aim: `${FILTER_MS} ms`,
      holds: duration <= FILTER_MS,
    },
  ];
}

export async function benchScroll(browser: Browser, pages: string): Promise<BenchResult[]> {
  const results: BenchResult[] = [];
  for (const bench of [benchList, benchEstate, benchCustomers]) {
    const backend = await startBackend({ pages });
    const context = await browser.newContext({ viewport: { width: 375, height: 812 }, locale: 'zh-CN' });
    results.push(...(await bench(browser, new App(await context.newPage(), backend))));
    await context.close();
    await backend.close();
  }
  return results;
}
