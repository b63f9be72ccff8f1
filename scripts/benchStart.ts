/** How long the browser version takes to start. */
import type { Browser } from 'playwright-core';
import { startBackend } from '../backend/server.ts';
import type { BenchResult } from './benchResult.ts';

const RUNS = 5;
const SLOWDOWN = 4;
const MAX_RATIO = 1.3;
const MAX_SCRIPT_MB = 1;

export const SKIP = '//*[@role="button"][starts-with(., "跳过")]';
export const CONSENT = '//*[@role="button"][.="同意"]';

interface Start {
  /** From navigation to the first picture on which the page can be used, in milliseconds. */
  time: number;
  /** Script loaded until then, uncompressed. */
  bytes: number;
}

interface Steps {
  /** What is tapped on the way, each as soon as it can be seen. */
  taps?: string[];
  /** What ends the way, as soon as it can be seen and nothing lies over it. */
  wanted: string;
}

/** Runs in the page. All elements are given by their XPath. */
export function watchStart({ taps = [], wanted }: Steps) {
  const find = (xpath: string) =>
    document.evaluate(xpath, document, null, XPathResult.FIRST_ORDERED_NODE_TYPE).singleNodeValue as
      | HTMLElement
      | undefined;
  const canBeTapped = (element: HTMLElement) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  };
  const scriptBytes = () =>
    performance
      .getEntriesByType('resource')
      .map((entry) => entry as PerformanceResourceTiming)
      .filter(({ name }) => name.endsWith('.js'))
      .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0);

  /** A message that is posted in a frame arrives after its painting. */
  const afterPainting = (run: () => void) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = run;
    port2.postMessage(null);
  };

  return new Promise<Start>((resolve) => {
    const left = [...taps];
    const look = () => {
      const button = left[0] && find(left[0]);
      if (button) {
        left.shift();
        afterPainting(() => button.click());
      }
      const element = left.length === 0 ? find(wanted) : undefined;
      if (element && canBeTapped(element))
        afterPainting(() => resolve({ time: performance.now(), bytes: scriptBytes() }));
      else requestAnimationFrame(look);
    };
    look();
  });
}

async function start(browser: Browser, url: string, steps: Steps) {
  // A new context has no cache, no storage and no compiled code: the first start of a new user.
  const context = await browser.newContext({ viewport: { width: 375, height: 812 }, locale: 'zh-CN' });
  try {
    const page = await context.newPage();
    const devtools = await context.newCDPSession(page);
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
    await page.goto(url, { waitUntil: 'commit' });
    return await page.evaluate(watchStart, steps);
  } finally {
    await context.close();
  }
}

export const median = (numbers: number[]) =>
  numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)] ?? 0;

/**
 * The first start: launch picture, its button, login page with the open consent dialog, whose button is the
 * first thing to use there. The countdown is left out, since it is there to be looked at; everything that
 * the app does for these two pages is in. The empty app has one page and counts once its field can be used.
 * Both take turns, so that other work on the machine slows both.
 */
export async function benchStart(
  browser: Browser,
  pages: string,
  emptyPages: string,
): Promise<BenchResult[]> {
  const app = await startBackend({ pages });
  const empty = await startBackend({ pages: emptyPages });
  const appStarts: Start[] = [];
  const emptyStarts: Start[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    emptyStarts.push(await start(browser, empty.url, { wanted: '//input' }));
    appStarts.push(
      await start(browser, app.url, {
        taps: [SKIP],
        wanted: CONSENT,
      }),
    );
  }
  await Promise.all([app.close(), empty.close()]);

  const time = median(appStarts.map((s) => s.time));
  const emptyTime = median(emptyStarts.map((s) => s.time));
  const megabytes = Math.max(...appStarts.map(({ bytes }) => bytes)) / 1e6;
  return [
    {
      name: 'login page usable',
      measured: `${Math.round(time)} ms, empty app ${Math.round(emptyTime)} ms: ${(time / emptyTime).toFixed(2)} times`,
      aim: `${MAX_RATIO} times`,
      holds: time <= emptyTime * MAX_RATIO,
    },
    {
      name: 'script before it',
      measured: `${megabytes.toFixed(2)} MB`,
      aim: `${MAX_SCRIPT_MB} MB`,
      holds: megabytes <= MAX_SCRIPT_MB,
    },
  ];
}
