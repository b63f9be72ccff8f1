/*
 * Checks the statistics pages for stores and orders: figures by period, region and store, the
 * ledger, and wide tables with sorting, search and paging. Expected values come from the backend's
 * records, to which the first test adds a deal of its own. Tables are read as a flat list of
 * cells, so a row is recognised by counting nine of them. The later tests make requests fail or
 * arrive late, and check that a reload is offered and that rows of another period don't stay on
 * screen.
 */
import { sellSubscription, signSubscription } from '../backend/records/orders.ts';
import { dateTime } from '../backend/time.ts';
import { expect, test } from './app.ts';

test('a new deal shows in the ledger and in the figures of its store, and nowhere else', async ({
  app,
  backend,
}) => {
  const { records } = backend;
  await app.open('manager');
  await app.goTo('DataCenter');

  // The pattern requires a digit after the label, so it matches only once a figure is there.
  const reports = () => app.page.getByLabel(/^新增报备（次） \d/);
  const countOf = async (period: string) => {
    await app.page.getByRole('tab', { name: period }).last().click();
    await expect(reports()).toBeVisible();
    return Number(await reports().textContent());
  };
  await app.text('渠道门店数据').click();
  const before = await countOf('今日');

  const old = records.subscriptions.find(({ takeLook }) => takeLook.report.store.id === 'store-1');
  if (!old) throw new Error('the store has deals');
  const now = { createdAt: dateTime(Date.now()), status: 'passed' as const };
  // Keeps the store of the copied deal, so the new one counts for store-1. The distinctive numbers
  // make it easy to find in the ledger.
  const report = { ...old.takeLook.report, ...now, id: 'new-report', number: 'BBNEW' };
  const takeLook = { ...old.takeLook, ...now, id: 'new-look', report };
  const subscription = { ...old, ...now, id: 'new-deal', number: 'RGNEW', takeLook };
  records.reports.push(report);
  records.takeLooks.push(takeLook);
  records.subscriptions.push(subscription);
  signSubscription(records, subscription);
  sellSubscription(records, subscription);

  // Today's new report belongs to the month as well, so the month must exceed the earlier figure
  // for today. Passing through 本月 also makes 今日 a fresh choice below.
  expect(await countOf('本月')).toBeGreaterThan(before);
  expect(await countOf('今日')).toBe(before + 1);
  await app.button('筛选').click();
  await app.text('无锡市').click();
  await app.button('确定').click();
  // The deal's store isn't in this city, and 0 shows that the region is applied.
  await expect(reports()).toHaveText('0');
  await app.button('筛选').click();
  await app.button('重置').click();
  await app.button('确定').click();
  await app.button('搜索').click();
  await app.page.getByPlaceholder('请输入门店名称').fill('湖西');
  await app.page.getByRole('button', { name: report.store.name }).click();
  const today = report.createdAt.slice(0, 10);
  // The copied report refers to the same store object, so comparing by identity works. The first
  // ten characters of `createdAt` are the day.
  const own = records.reports.filter(
    ({ store, createdAt }) => store === report.store && createdAt.startsWith(today),
  );
  await expect(reports()).toHaveText(String(own.length));
  await app.back();

  await app.text('新房台账').click();
  await app.button('搜索').click();
  await app.text('认购编号').last().click();
  // `fill` enters the text in one go, and with the hyphen it is refused as a whole: the field
  // stays empty.
  await app.page.getByPlaceholder('搜索认购编号').fill('RG-NEW');
  await expect(app.page.getByPlaceholder('搜索认购编号')).toHaveValue('');
  await app.page.getByPlaceholder('搜索认购编号').fill('RGNEW');
  await app.page.keyboard.press('Enter');
  await expect(app.text('成销审核通过')).toBeVisible();
  await app.button('筛选').click();
  await app.text('退单中').click();
  await app.button('确定').click();
  // The message quotes the keyword, so the status filter was applied on top of the search.
  // Resetting the filter afterwards must keep the keyword.
  await expect(app.text('抱歉，没有找到“RGNEW”相关信息')).toBeVisible();
  await app.button('筛选').click();
  await app.button('重置').click();
  await app.button('确定').click();
  // One match is the keyword in the search field.
  await expect(app.text('RGNEW')).toHaveCount(2);
  await app.text('RGNEW').last().click();
  await expect(app.text('总计可结')).toBeVisible();
});

test('the stores are shown in a table that is sorted, searched and filtered', async ({ app, backend }) => {
  await app.open('outer');
  await app.goTo('ChannelStore');
  await app.text('点击查看详细数据>>').click();
  await app.page.setViewportSize({ width: 812, height: 375 });
  const cells = app.page.getByRole('cell');
  // A row has nine cells and the reports are in the eighth, so the cells at index 7, 16, 25 and so
  // on are read.
  const counts = async () =>
    (await cells.allTextContents()).filter((_, index) => index % 9 === 7).map(Number);
  await expect(cells.first()).toBeVisible();
  // The first tap on the heading sorts upwards, the second downwards. The sign turns the same
  // comparison around.
  for (const [order, sign] of [
    ['升序', 1],
    ['降序', -1],
  ] as const) {
    await app.page.getByRole('button', { name: /^报备次数/ }).click();
    await expect(app.button(`报备次数，${order}`)).toBeVisible();
    await expect
      .poll(async () => {
        const shown = await counts();
        // Needs at least two rows, since an empty table would count as sorted. The arrays are
        // compared as text, such as "1,2,5", and `toSorted` leaves the original alone.
        return shown.length > 1 && `${shown}` === `${shown.toSorted((a, b) => sign * (a - b))}`;
      })
      .toBe(true);
  }

  const store = backend.records.stores[1];
  await app.page.getByPlaceholder('搜索门店名称').fill(store?.name ?? '');
  await app.page.getByRole('button', { name: store?.name }).click();
  // Nine cells are exactly one row.
  await expect(cells).toHaveCount(9);
  await expect(cells.nth(2)).toHaveText(store?.name ?? '');
  const other = backend.records.stores[2];
  await app.page.getByPlaceholder('搜索门店名称').fill('');
  // The suggestions that open meanwhile leave the focus in the field.
  await app.page.keyboard.type('湖 西', { delay: 50 });
  await expect(app.page.getByPlaceholder('搜索门店名称')).toHaveValue('湖 西');
  // Choosing a sort order also searches for the typed name.
  await app.page.getByPlaceholder('搜索门店名称').fill(` ${other?.name} `);
  // Sends the click straight to the heading, which also works if the suggestions lie over it. The
  // spaces around the name must not keep the store from being found.
  await app.page.getByRole('button', { name: /^报备次数/ }).dispatchEvent('click');
  await expect(cells.nth(2)).toHaveText(other?.name ?? '');
  await expect(cells).toHaveCount(9);

  await app.button('搜索类型：门店名称').click();
  await app.text('外渠').last().click();
  // More than one row again: the store's name no longer narrows the table after the search type
  // has changed.
  await expect.poll(() => cells.count()).toBeGreaterThan(9);
  await app.page.getByPlaceholder('搜索外渠').fill('查无此人');
  await expect(app.text('抱歉，没有找到“查无此人”相关信息')).toBeVisible();
});

test('a table of stores without ids shows each once if one is removed meanwhile', async ({
  app,
  page,
  backend,
}) => {
  const stores = Array.from({ length: 60 }, (_, index) => ({ storeName: `门店${index}` }));
  // Page 1 holds stores 0 to 49 and page 2 stores 50 to 59. The total drops from 61 to 60 between
  // them, as if a store had been removed while the user scrolled.
  const answer = (number: number, totalRecords: number) =>
    backend.intercept('/report/getChannelStoreTable', {
      data: { data: stores.slice(50 * (number - 1), 50 * number), page: number, totalPages: 2, totalRecords },
      when: (body) => (body as { page: number }).page === number,
      times: 2,
    });
  answer(1, 61);
  answer(2, 60);
  await app.open('manager');
  await app.goTo('ChannelStore');
  await app.text('点击查看详细数据>>').click();
  await expect(app.text('门店0')).toBeVisible();
  // The element that scrolls is two levels above the row. Reaching its end requests page 2.
  const table = page.getByRole('row').first().locator('xpath=../..');
  await table.evaluate((element) => element.scrollTo(0, element.scrollHeight));
  // The assertion fails if the text matches two elements, so it also shows that the store is
  // listed once.
  await expect(app.text('门店59')).toBeVisible();
});

test('regions that failed can be reloaded; a table shows no rows of another period', async ({
  app,
  page,
  backend,
}) => {
  await app.open('manager');
  backend.intercept('/report/city/all', { status: 500 });
  await app.goTo('ChannelStore');
  await expect(page.getByLabel(/^新增报备（次） \d/)).toBeVisible();
  // The regions failed to load with the page, so opening the filter has to request them again. The
  // second tap closes it.
  await app.button('筛选').click();
  await expect(app.text('无锡市')).toBeVisible();
  await app.button('筛选').click();

  await app.text('点击查看详细数据>>').click();
  const cells = page.getByRole('cell');
  await expect(cells.first()).toBeVisible();
  backend.intercept('/report/getChannelStoreTable', { status: 500 });
  await page.getByRole('tab', { name: '今日' }).last().click();
  // The rows of the previous period must go even though the new request failed, because they would
  // appear under the wrong tab.
  await expect(cells).toHaveCount(0);
  await app.text('重新加载').click();
  await expect(cells.first()).toBeVisible();
  const late = backend.intercept('/report/getChannelStoreTable', { isHeld: true });
  await page.getByRole('tab', { name: '本周' }).last().click();
  // While the reply is held the table stays empty. Calling the handle then lets the reply through.
  await expect(cells).toHaveCount(0);
  await late();
  await expect(cells.first()).toBeVisible();
});

test('a table whose reload failed says so', async ({ app, backend }) => {
  await app.open('manager');
  await app.goTo('ParameterOrientation');
  const cells = app.page.getByRole('cell');
  await expect(cells.first()).toBeVisible();
  backend.intercept('/report/newHouseParameterData/v2', { status: 500 });
  // Pulls the table down to reload it, which is the request that fails.
  await app.drag([180, 300], [180, 560]);
  const retry = app.text('最新数据加载失败，点击重新加载');
  await retry.click();
  await expect(retry).toBeHidden();
  await expect(cells.first()).toBeVisible();
});

test('figures that fail to load can be reloaded', async ({ app, page }) => {
  await app.open('manager');
  // Each entry names a page, the requests to cut off and a text that shows only with loaded data.
  // The last pattern covers both the header and the rows of its table.
  for (const [name, request, content] of [
    ['ChannelStore', /getChannelStoreDetail/, '新增公司数（个）'],
    ['Parameter', /newHouseParameterReport/, '报备编号：'],
    ['ParameterOrientation', /newHouseParameter(Header|Data)/, /^BB\d/],
  ] as const) {
    await page.route(request, (route) => route.abort());
    await app.goTo(name);
    await expect(app.text('重新加载')).toBeVisible();
    // The block is lifted before the tap, so the retry reaches the backend.
    await page.unroute(request);
    await app.text('重新加载').click();
    await expect(app.text(content).first()).toBeVisible();
    await page.evaluate(() => zvhm.NavigationService.goBack());
  }
});
