/** How soon a typed letter shows in the longest form. */
import type { Browser } from 'playwright-core';
import { startBackend } from '../backend/server.ts';
import { App } from '../e2e/app.ts';
import type { BenchResult } from './benchResult.ts';

const PRESSES = 20;
const SLOWDOWN = 4;
const MAX_MS = 50;

declare global {
  /** From each press of a key to the picture that shows its letter, in milliseconds. */
  var pressTimes: number[];
}

/** Runs in the page. A message that is posted in a frame arrives after its painting. */
function watchPresses() {
  globalThis.pressTimes = [];
  let pressedAt = 0;
  addEventListener('keydown', ({ timeStamp }) => (pressedAt = timeStamp), true);
  addEventListener('input', () => {
    const start = pressedAt;
    requestAnimationFrame(() => {
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => globalThis.pressTimes.push(performance.now() - start);
      port2.postMessage(null);
    });
  });
}

export async function benchTyping(browser: Browser, pages: string): Promise<BenchResult[]> {
  const backend = await startBackend({ pages });
  const context = await browser.newContext({ viewport: { width: 375, height: 812 }, locale: 'zh-CN' });
  const page = await context.newPage();
  const app = new App(page, backend);
  await app.open('operator');
  const id = backend.records.estates.find(({ isShown }) => !isShown)?.id;
  await page.evaluate((estate) => zvhm.NavigationService.goPage({ id: estate }, 'EditHouseDetail'), id);
  const field = page.getByRole('textbox', { name: '楼盘名称' });
  await field.fill('');
  await page.waitForLoadState('networkidle');

  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.evaluate(watchPresses);
  await field.pressSequentially('a'.repeat(PRESSES), { delay: 150 });
  await page.waitForFunction((count) => globalThis.pressTimes.length === count, PRESSES);
  const times = (await page.evaluate(() => globalThis.pressTimes)).sort((a, b) => a - b);
  await context.close();
  await backend.close();

  const median = times[PRESSES / 2] ?? 0;
  return [
    {
      name: 'long form: a letter shows',
      measured: `${Math.round(median)} ms, the slowest ${Math.round(times.at(-1) ?? 0)} ms`,
      aim: `${MAX_MS} ms`,
      holds: median < MAX_MS,
    },
  ];
}
