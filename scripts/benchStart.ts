/** Measures how long the browser version takes to start. */
import type { Browser } from 'playwright-core';
import { startBackend } from '../backend/server.ts';
import { type BenchResult, compared } from './benchResult.ts';

const RUNS = 15;
const SLOWDOWN = 4;
const MAX_RATIO = 1.3;
const MAX_SCRIPT_MB = 1;

export const SKIP = '//*[@role="button"][starts-with(., "跳过")]';
export const CONSENT = '//*[@role="button"][.="同意"]';

interface Start {
  /** From the navigation to the first frame in which the page can be used, in milliseconds. */
  time: number;
  /** Uncompressed size of the scripts loaded until `time`. */
  bytes: number;
}

interface Steps {
  /** The buttons to tap, each as soon as it appears. */
  taps?: string[];
  /** The element to wait for, until it is visible and uncovered. */
  wanted: string;
}

/** Runs in the browser: taps the buttons and waits until `wanted` can be used. Both are given as XPaths. */
function watchStart({ taps = [], wanted }: Steps) {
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

  /** A message posted during a frame arrives after the frame is painted. */
  const afterPainting = (run: () => void) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = run;
    port2.postMessage(null);
  };

  /** Runs `run` when the page next changes. Checking every frame would slow down the measured start. */
  const atNextChange = (run: () => void) =>
    new MutationObserver((_, observer) => {
      observer.disconnect();
      requestAnimationFrame(run);
    }).observe(document, { subtree: true, childList: true });

  return new Promise<Start>((resolve) => {
    const left = [...taps];
    const look = () => {
      const button = left[0] && find(left[0]);
      if (button) {
        left.shift();
        afterPainting(() => button.click());
      }
      const element = left.length === 0 ? find(wanted) : undefined;
      if (!element) atNextChange(look);
      // Waits until nothing covers the element.
      else if (!canBeTapped(element)) requestAnimationFrame(look);
      else afterPainting(() => resolve({ time: performance.now(), bytes: scriptBytes() }));
    };
    look();
  });
}

interface Phone {
  /** How many times slower the phone is than this machine. */
  slowdown: number;
  network?: { offline: boolean; latency: number; downloadThroughput: number; uploadThroughput: number };
}

/**
 * Simulates a phone on which a new user opens the app: no cache, storage or compiled code. The page runs at
 * full speed, and its processor time is multiplied afterwards. The browser's own throttling would also
 * multiply the time that other programs take.
 */
export async function openPhone(browser: Browser, url: string, { slowdown, network }: Phone) {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 }, locale: 'zh-CN' });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Performance.enable');
  if (network) {
    await devtools.send('Network.enable');
    await devtools.send('Network.emulateNetworkConditions', network);
  }
  await page.goto(url, { waitUntil: 'commit' });

  const onPhone = async (time: number) => {
    const { metrics } = await devtools.send('Performance.getMetrics');
    const worked = metrics.find(({ name }) => name === 'ThreadTime')?.value ?? Number.NaN;
    return time + worked * 1000 * (slowdown - 1);
  };
  return {
    page,
    /** The time on the simulated phone, in milliseconds since the page was opened. */
    now: async () => onPhone(await page.evaluate(() => performance.now())),
    async watch(steps: Steps): Promise<Start> {
      const { time, bytes } = await page.evaluate(watchStart, steps);
      return { time: await onPhone(time), bytes };
    },
    close: () => context.close(),
  };
}

async function start(browser: Browser, url: string, steps: Steps) {
  const phone = await openPhone(browser, url, { slowdown: SLOWDOWN });
  const result = await phone.watch(steps);
  await phone.close();
  return result;
}

/**
 * Compares how fast the app and `emptyApp` start for a new user. Each starts several times, and the fastest
 * start counts.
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

  const megabytes = Math.max(...appStarts.map(({ bytes }) => bytes)) / 1e6;
  return [
    compared({
      name: 'login page usable',
      time: Math.min(...appStarts.map((s) => s.time)),
      emptyTime: Math.min(...emptyStarts.map((s) => s.time)),
      maxRatio: MAX_RATIO,
      show: (time) => `${Math.round(time)} ms`,
    }),
    {
      name: 'script before it',
      measured: `${megabytes.toFixed(2)} MB`,
      aim: `${MAX_SCRIPT_MB} MB`,
      holds: megabytes <= MAX_SCRIPT_MB,
    },
  ];
}
