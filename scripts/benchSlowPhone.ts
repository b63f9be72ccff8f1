/** Measures the first start and login on a slow phone with a weak signal. */
import type { Browser } from 'playwright-core';
import { PASSWORD } from '../backend/accounts.ts';
import { startBackend } from '../backend/server.ts';
import { compared } from './benchResult.ts';
import { CONSENT, openPhone, SKIP } from './benchStart.ts';

const RUNS = 6;
const PHONE = {
  slowdown: 6,
  network: { offline: false, latency: 400, downloadThroughput: 50_000, uploadThroughput: 50_000 },
};
/** Between two keystrokes. */
const TYPING_MS = 300;
const LOGIN_RATIO = 1.2;
const HOME_RATIO = 2;

/** The time until the empty app's field can be used, in milliseconds. */
async function startEmpty(browser: Browser, url: string) {
  const phone = await openPhone(browser, url, PHONE);
  const { time } = await phone.watch({ wanted: '//input' });
  await phone.close();
  return time;
}

/** Measures two times: from the start to a usable login form, and from the login to a usable home page. */
async function startApp(browser: Browser, url: string) {
  const phone = await openPhone(browser, url, PHONE);
  const { page } = phone;
  const form = await phone.watch({ taps: [SKIP, CONSENT], wanted: '//input' });
  const type = async (placeholder: string, text: string) => {
    await page.getByPlaceholder(placeholder).click();
    await page.keyboard.type(text, { delay: TYPING_MS });
  };
  await type('请输入账号/手机号', 'agent');
  await type('请输入登录密码', PASSWORD);
  await page.getByRole('checkbox', { name: '已阅读并同意' }).click();
  const tappedAt = await phone.now();
  const home = await phone.watch({
    taps: ['//*[@role="button"][.="登录"]'],
    wanted: '//*[.="房贷计算"]',
  });
  await phone.close();
  return { form: form.time, home: home.time - tappedAt };
}

const seconds = (ms: number) => `${(ms / 1000).toFixed(1)} s`;

export async function benchSlowPhone(browser: Browser, pages: string, emptyPages: string) {
  const app = await startBackend({ pages });
  const empty = await startBackend({ pages: emptyPages });
  const emptyTimes: number[] = [];
  const starts: Awaited<ReturnType<typeof startApp>>[] = [];
  // Other work on the machine can only lengthen a time, so the shortest ones count.
  for (let run = 0; run < RUNS; run += 1) {
    emptyTimes.push(await startEmpty(browser, empty.url));
    starts.push(await startApp(browser, app.url));
  }
  await Promise.all([app.close(), empty.close()]);
  const emptyTime = Math.min(...emptyTimes);
  return [
    compared({
      name: 'slow phone: login form',
      time: Math.min(...starts.map(({ form }) => form)),
      emptyTime,
      maxRatio: LOGIN_RATIO,
      show: seconds,
    }),
    compared({
      name: 'slow phone: home page after the login',
      time: Math.min(...starts.map(({ home }) => home)),
      emptyTime,
      maxRatio: HOME_RATIO,
      show: seconds,
    }),
  ];
}
