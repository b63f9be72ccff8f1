/*
 * Walks from the totals of a channel down to a single order and back, once for the inner and once
 * for the outer channel, then gives a store an operator and exports the timeliness table.
 * `walkFromSales` does the walk for both channels and compares the numbers on the way: a total or
 * count read on one page must appear again on the page it opens. It expects the channel's figures
 * to be open and ends on the main tab page, so the two walks don't pile up on each other.
 */
import { dateTime } from '../backend/time.ts';
import { type App, expect, test } from './app.ts';
import { tapUntilVisible } from './people.ts';

/**
 * Covered pages remain in the document, so the last tab panel that isn't hidden belongs to the
 * page on top.
 */
const front = ({ page }: App) =>
  page.locator('[role=tabpanel][aria-hidden=false], [role=tabpanel]:not([aria-hidden])').last();
/**
 * First run of digits as a number: 成销12 gives 12. Text without digits gives NaN, which no page
 * shows, so the comparison that follows fails.
 */
const numberIn = async (text: Promise<string>) => Number(/\d+/.exec(await text)?.[0]);

/** A home sold by `agent`, with its orders. Dates the report and the sale today: the pages show this month's. */
function soldHome({ backend: { records } }: App) {
  const sale = records.sales.find(
    ({ status, subscription }) => status === 'passed' && subscription.takeLook.report.agent.login === 'agent',
  );
  const draft = records.draftSignings.find(({ subscription }) => subscription === sale?.subscription);
  if (!sale || !draft) throw new Error('no sale');
  const { subscription } = sale;
  const { report } = subscription.takeLook;
  // Changes the backend's records themselves, not copies for the test, so the pages get the new
  // dates from then on.
  for (const order of [report, sale]) order.createdAt = dateTime(Date.now());
  return { draft, subscription, report };
}

/** Taps the total of sales to find a home's sale. Then opens the home's report and each later order. */
async function walkFromSales(app: App, operatorLabel: string) {
  const { page } = app;
  const { draft, subscription, report } = soldHome(app);
  const total = app.button(/成销总数 \(个\)/);
  // A digit from 1 to 9 means the total has loaded and isn't zero. Reading the number earlier
  // could catch a placeholder.
  await expect(total).toContainText(/[1-9]/);
  const sales = await numberIn(total.innerText());
  await total.click();
  await expect(app.button('成销倒序')).toBeVisible();
  await expect(app.button(/^成销总数/)).toContainText(String(sales));
  await expect(app.text(`${operatorLabel}：`).locator('visible=true').first()).toBeVisible();

  await tapUntilVisible(
    page.getByText(report.store.name).locator('visible=true').first(),
    app.text(`经纪人：${report.agent.name}`),
  );
  const agent = app.text(`经纪人：${report.agent.name}`).locator('xpath=../..');
  const count = agent.getByRole('button', { name: /^成销/ });
  const own = await numberIn(count.innerText());
  await app.tap(count);
  await expect(page.getByText(`总数${own}个`).locator('visible=true')).toBeVisible();
  await tapUntilVisible(front(app).getByText(report.number), app.heading('成销'));
  await expect(front(app)).toContainText(report.estate.name);
  await app.back();

  await page.getByRole('tab', { name: '报备', exact: true }).click();
  await app.button('搜索').click();
  await page.getByPlaceholder('楼盘名称、楼盘地址').fill(report.estate.name);
  await page.keyboard.press('Enter');
  await tapUntilVisible(front(app).getByText(report.number), app.heading('报备单'));
  // Link to tap, heading that opens, and a text from this home's own order. The same rows serve
  // for the way back.
  const chain = [
    ['查看带看单', '带看单', '带看时间'],
    [/认购状态.*审核通过/, '认购单', subscription.number],
    ['查看草网签', '草网签', draft.contracts[0]?.contractNo ?? ''],
    ['查看成销单', '成销', report.estate.name],
  ] as const;
  for (const [link, title, text] of chain) {
    await tapUntilVisible(app.button(link), app.heading(title));
    await expect(front(app)).toContainText(text);
  }
  // Starts with the sale that is still open, so each round checks the page before leaving it.
  // After four steps back the report must be on top again.
  for (const [, title, text] of chain.toReversed()) {
    await expect(app.heading(title)).toBeVisible();
    await expect(front(app)).toContainText(text);
    await app.back();
  }
  await expect(app.heading('报备单')).toBeVisible();
  await expect(front(app)).toContainText(report.number);
  await page.evaluate(() => zvhm.NavigationService.resetToMainTabPage());
}

test('from the figures of both channels to an order, a store that gets an operator, and the exported table', async ({
  app,
  page,
}) => {
  // Triples the time limit, as both walks and the export share one test.
  test.slow();
  await app.open('manager');
  await app.goTo('InnerCanalManager');
  await app.button('内渠数据').click();
  await walkFromSales(app, '内渠运营');

  await app.goTo('DataCenter');
  await app.button(/外渠数据/).click();
  await expect(app.heading('外渠数据')).toBeVisible();
  await walkFromSales(app, '外渠');

  await app.goTo('InnerCanalStoreList');
  await app.button('筛选').click();
  await app.text('无内渠运营').click();
  await app.text('确定').click();
  await app.button('批量更换内渠运营').click();
  await app.text('禾邻观前店').click();
  await app.button('更换内渠运营').click();
  await app.text('顾晨曦').click();
  await app.confirm();
  await expect(app.toast()).toHaveText('更换成功');
  // The list is still filtered by 无内渠运营. The store has an operator now and drops out, which leaves
  // nothing to show.
  await expect(app.text('空空如也，暂无数据')).toBeVisible();
  await app.goTo('InnerCanalStoreDetail', { id: 'store-3' });
  await expect(app.text('顾晨曦')).toBeVisible();
  await app.button('写跟进').click();
  await page.getByPlaceholder('请输入内容').fill('已约周五拜访');
  await app.text('提交').click();
  await expect(app.toast()).toHaveText('跟进成功');
  await expect(app.text('已约周五拜访')).toBeVisible();

  await app.goTo('InnerCanalReporTimeTable');
  await expect(
    page
      .getByText(/^BB\d+$/)
      .locator('visible=true')
      .first(),
  ).toBeVisible();
  // The wait begins before the press and is awaited after it, so a quick download can't be missed.
  const download = page.waitForEvent('download');
  await page.getByLabel('导出').click();
  await download;
  await expect(app.toast()).toHaveText('导出成功');
  // The export button takes one press every three seconds; without the pause the next one would be
  // ignored.
  await app.wait(3000);
  const message = '导出人数过多，请稍后再试';
  app.backend.intercept('/resource/workflow/report/aging/export/app', { code: -1, message });
  await page.getByLabel('导出').click();
  await expect(app.toast()).toHaveText(message);
});
