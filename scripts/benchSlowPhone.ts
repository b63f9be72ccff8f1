/** The first start and the first login on a slow phone, far from the next mast. */
import type { Browser } from 'playwright-core';
import { PASSWORD } from '../backend/accounts.ts';
import { startBackend } from '../backend/server.ts';
import type { BenchResult } from './benchResult.ts';
import { CONSENT, median, SKIP, watchStart } from './benchStart.ts';

const RUNS = 3;
const SLOWDOWN = 6;
const NETWORK = { offline: false, latency: 400, downloadThroughput: 50_000, uploadThroughput: 50_000 };
/** Between two letters. */
const TYPING_MS = 300;
const LOGIN_RATIO = 1.2;
const HOME_RATIO = 2;

async function openSlowPhone(browser: Browser, url: string) {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 }, locale: 'zh-CN' });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await devtools.send('Network.enable');
  await devtools.send('Network.emulateNetworkConditions', NETWORK);
  await page.goto(url, { waitUntil: 'commit' });
  return page;
}

/** Until the one field of the empty app can be used, in milliseconds. */
async function startEmpty(browser: Browser, url: string) {
  const page = await openSlowPhone(browser, url);
  const { time } = await page.evaluate(watchStart, { wanted: '//input' });
  await page.context().close();
  return time;
}

/** Until the login form can be used, and from the tap on its button until the home page can be. */
async function startApp(browser: Browser, url: string) {
  const page = await openSlowPhone(browser, url);
  const form = await page.evaluate(watchStart, { taps: [SKIP, CONSENT], wanted: '//input' });
  const type = async (placeholder: string, text: string) => {
    await page.getByPlaceholder(placeholder).click();
    await page.keyboard.type(text, { delay: TYPING_MS });
  };
  await type('请输入账号/手机号', 'agent');
  await type('请输入登录密码', PASSWORD);
  await page.getByRole('checkbox', { name: '已阅读并同意' }).click();
  const tappedAt = await page.evaluate(() => performance.now());
  const home = await page.evaluate(watchStart, {
    taps: ['//*[@role="button"][.="登录"]'],
    wanted: '//*[.="房贷计算"]',
  });
  await page.context().close();
  return { form: form.time, home: home.time - tappedAt };
}

const result = (name: string, times: number[], emptyTime: number, maxRatio: number): BenchResult => {
  const time = median(times);
  const seconds = (ms: number) => `${(ms / 1000).toFixed(1)} s`;
  return {
    name: `slow phone: ${name}`,
    measured: `${seconds(time)}, empty app ${seconds(emptyTime)}: ${(time / emptyTime).toFixed(2)} times`,
    aim: `${maxRatio} times`,
    holds: time <= emptyTime * maxRatio,
  };
};

export async function benchSlowPhone(browser: Browser, pages: string, emptyPages: string) {
  const app = await startBackend({ pages });
  const empty = await startBackend({ pages: emptyPages });
  const emptyTimes: number[] = [];
  const starts: Awaited<ReturnType<typeof startApp>>[] = [];
  // In turns, so that other work on the machine slows both.
  for (let run = 0; run < RUNS; run += 1) {
    emptyTimes.push(await startEmpty(browser, empty.url));
    starts.push(await startApp(browser, app.url));
  }
  await Promise.all([app.close(), empty.close()]);
  const emptyTime = median(emptyTimes);
  return [
    result(
      'login form',
      starts.map(({ form }) => form),
      emptyTime,
      LOGIN_RATIO,
    ),
    result(
      'home page after the login',
      starts.map(({ home }) => home),
      emptyTime,
      HOME_RATIO,
    ),
  ];
}
