/** How smoothly a long list scrolls. */
import type { Browser } from 'playwright-core';
import { startBackend } from '../backend/server.ts';
import type {} from '../src/shell/testAccess.ts';
import type { BenchResult } from './bench.ts';

const ROWS = 2000;
const SLOWDOWN = 4;
/** Points per second: about eight windows. */
const SPEED = 6000;
const FRAME_MS = 20;
const MIN_SHARE = 0.95;

interface TraceEvent {
  name: string;
  /** In microseconds. */
  ts: number;
  args: { layerTreeId?: number };
}

/** The times between the pictures that reached the screen, of whichever page drew most. */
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

/** Runs in the page: tells whether a row stands in the middle of the window. */
const seesRow = () =>
  document
    .elementsFromPoint(innerWidth / 2, innerHeight / 2)
    .some(({ clientHeight, textContent }) => clientHeight < 200 && /^第 \d+ 行/.test(textContent ?? ''));

/** Flings the gallery's list of 2,000 rows from its start to its end. */
export async function benchScroll(browser: Browser, pages: string): Promise<BenchResult[]> {
  const backend = await startBackend({ pages });
  const context = await browser.newContext({ viewport: { width: 375, height: 812 }, locale: 'zh-CN' });
  try {
    const page = await context.newPage();
    await page.goto(backend.url);
    await page.getByText(/^跳过/).click();
    await page.getByText('同意', { exact: true }).click();
    await page.evaluate(() => zvhm.openGallery('lists'));
    await page.getByText('长列表').click();
    await page.getByText('第 1 行', { exact: true }).waitFor();
    const height = await page.evaluate(() =>
      Math.max(...Array.from(document.querySelectorAll('*'), ({ scrollHeight }) => scrollHeight)),
    );

    const devtools = await context.newCDPSession(page);
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
    await browser.startTracing(page, { categories: ['-*', 'disabled-by-default-devtools.timeline.frame'] });
    // A fast list that shows nothing would not help anybody.
    const seen: boolean[] = [];
    let isFlung = false;
    const look = async () => {
      while (!isFlung) {
        seen.push(await page.evaluate(seesRow));
        await page.waitForTimeout(250);
      }
    };
    const looking = look();
    await devtools.send('Input.synthesizeScrollGesture', {
      x: 180,
      y: 450,
      yDistance: -height,
      speed: SPEED,
      gestureSourceType: 'mouse',
    });
    isFlung = true;
    await looking;
    const times = frameTimes(await browser.stopTracing());
    await page.getByText(`第 ${ROWS} 行`, { exact: true }).waitFor();

    return [
      result(
        `list frames within ${FRAME_MS} ms`,
        shareOf(times, (time) => time <= FRAME_MS),
      ),
      result('rows there when scrolled to', shareOf(seen, Boolean)),
    ];
  } finally {
    await context.close();
    await backend.close();
  }
}
