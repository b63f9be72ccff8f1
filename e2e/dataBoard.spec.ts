/*
 * Checks the manager's board of figures: counts per period, charts that load during scrolling, and
 * replies that fail or come late. `counts` waits until nothing on the page is busy and returns
 * reports, viewings and subscriptions in that order, so tests compare whole lists. `period`
 * switches the tab, and a count should be read after it, not before. The loop at the end runs one
 * test about midnight on four pages that share such tabs.
 */
import { sellSubscription, signSubscription } from '../backend/records/orders.ts';
import { dateTime } from '../backend/time.ts';
import { type App, expect, test } from './app.ts';
import { readBoard } from './figureSteps.ts';

const openBoard = async (app: App) => {
  await app.open('manager');
  await app.goTo('DataBoard');
  await expect(app.text('总GMV')).toBeVisible();
};

const period = (app: App, name: string) => app.page.getByRole('tab', { name }).last().click();

/** Reads the counts once the chosen period has loaded. */
async function counts(app: App) {
  await expect(app.page.locator('[aria-busy="true"]')).toHaveCount(0);
  return readBoard(app, ['报备', '带看', '认购']);
}

test('a new deal raises the figures of today and of the month', async ({ app, backend }) => {
  const { records } = backend;
  await openBoard(app);
  const month = await counts(app);
  await period(app, '今日');
  const today = await counts(app);

  // An existing deal is copied as a chain of report, viewing and subscription. Each copy gets a
  // new id and the current time, and points to the new copy before it, not to the old one.
  const old = records.subscriptions[0];
  if (!old) throw new Error('there are deals');
  const now = { createdAt: dateTime(Date.now()), status: 'passed' as const };
  const report = { ...old.takeLook.report, ...now, id: 'new-report' };
  const takeLook = { ...old.takeLook, ...now, id: 'new-look', report };
  const subscription = { ...old, ...now, id: 'new-deal', takeLook };
  records.reports.push(report);
  records.takeLooks.push(takeLook);
  records.subscriptions.push(subscription);
  signSubscription(records, subscription);
  sellSubscription(records, subscription);

  await period(app, '本月');
  // Each of the three counts rises by one, for instance from [5, 4, 3] to [6, 5, 4].
  expect(await counts(app)).toEqual(month.map((count) => count + 1));
  await period(app, '今日');
  expect(await counts(app)).toEqual(today.map((count) => count + 1));
});

test('the charts load while the user scrolls; people show their figures, and a chart fills the screen', async ({
  app,
  page,
}) => {
  await openBoard(app);
  const lastChart = app.text('成交订单平台占比');
  // The last chart isn't in the page at first. It appears only after scrolling, in as many steps
  // as it takes.
  await expect(lastChart).toHaveCount(0);
  await page.mouse.move(180, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(lastChart).toBeVisible({ timeout: 300 });
  }).toPass();

  const person = page.getByRole('button', { name: /认证经纪人数：\d+人，激活门店数：\d+家/ }).first();
  await person.click();
  // The button's accessible name holds this figure even when folded, so the visible text inside it
  // is what shows whether it is open.
  await expect(person.getByText(/^激活门店数：/)).toBeVisible();
  await person.click();
  await expect(person.getByText(/^激活门店数：/)).toHaveCount(0);

  await app.tap(page.getByRole('button', { name: '每日到访认购数据，全屏' }));
  // Turns the screen to landscape. A ratio of 1 demands that the whole chart fits.
  await page.setViewportSize({ width: 812, height: 375 });
  await expect(page.getByRole('img', { name: /^每日到访认购数据。到访：/ }).last()).toBeInViewport({
    ratio: 1,
  });
  await page.getByRole('button', { name: '关闭' }).click();
  await expect(page.getByRole('tab', { name: '本月' })).toHaveAttribute('aria-selected', 'true');
});

test('a chart keeps its place while the one above it loads', async ({ app, backend }) => {
  const chart = backend.intercept('/dataBoard/retained', { isHeld: true });
  await openBoard(app);
  const next = app.heading('区域项目成交情况');
  // Measured while the chart above is still empty. The box must be identical afterwards, so the
  // space has to be reserved in advance.
  const place = await next.boundingBox();
  await app.releaseResponse(chart);
  await expect(app.page.getByRole('img', { name: /^项目留存增长情况/ })).toBeVisible();
  expect(await next.boundingBox()).toEqual(place);
});

test('charts that fail can be reloaded; a late response is not shown for another period', async ({
  app,
  page,
  backend,
}) => {
  await openBoard(app);
  const month = await counts(app);
  await period(app, '今日');
  const today = await counts(app);
  // 777 would stand out if the late figures of the week replaced those of today.
  const week = backend.intercept('/dataBoard/indicators', { isHeld: true, data: { reportNumber: 777 } });
  await period(app, '本周');
  await period(app, '今日');
  await app.releaseResponse(week);
  expect(await counts(app)).toEqual(today);

  await page.route(/dataBoard/, (route) => route.abort());
  await period(app, '本月');
  await expect(app.text('加载失败，点击重新加载').first()).toBeVisible();
  await page.unrouteAll();
  // One tap has to reload everything that failed, since afterwards no such message may be left.
  await app.text('加载失败，点击重新加载').first().click();
  await expect(app.text('加载失败，点击重新加载')).toHaveCount(0);
  expect(await counts(app)).toEqual(month);
});

for (const route of ['DataBoard', 'Parameter', 'ChannelStore', 'InnerCanalData'] as const)
  test(`${route} shows today's figures even if it was opened yesterday`, async ({ app, page, backend }) => {
    // Ten minutes before midnight. Fast-forwarding by 20:00, which means twenty minutes, leads to
    // 00:10 of the next day.
    await page.clock.install({ time: '2027-03-10T23:50:00+08:00' });
    await app.open('manager');
    await app.goTo(route);
    await period(app, '今日');
    // Joins the bodies of the last five requests, so the date may be in whichever of them carries
    // it.
    const days = () => JSON.stringify(backend.calls.slice(-5).map(({ body }) => body));
    await expect.poll(days).toContain('2027-03-10');
    await page.clock.fastForward('20:00');
    await expect.poll(days).toContain('2027-03-11');
    await expect(page.getByRole('tab', { name: '今日' }).last()).toHaveAttribute('aria-selected', 'true');
  });
