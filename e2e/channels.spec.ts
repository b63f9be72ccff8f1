/*
 * Checks the channel pages: figures, stores, people, and the export of the timeliness table. The
 * tests compare what a page shows with the requests recorded by the backend, mostly to tell which
 * action reloads what and with which period, keyword or sort order. Held and failing responses set
 * the order of events where timing matters, such as a late answer for a period that was left or an
 * export that outlives its session.
 */
import { readFile } from 'node:fs/promises';
import { type App, expect, test } from './app.ts';

const openMenu = async (app: App, account = 'inner') => {
  await app.open(account);
  await app.goTo('InnerCanalManager');
};

test('from all sales down to a store and its agents, with the period and the order', async ({
  app,
  page,
}) => {
  await openMenu(app);
  await app.button('内渠数据').click();
  const all = app.button(/成销总数/);
  await expect(all).toContainText(/[1-9]/);
  // The total tapped here must come up again on the next page, which also has to open sorted by
  // sales.
  const sales = Number(/\d+/.exec(await all.innerText())?.[0]);
  await all.click();
  await expect(app.button('成销倒序')).toBeVisible();
  await expect(app.button(/^成销总数/)).toContainText(String(sales));
  expect(app.requestsTo('/innerCanal/data/list')[0]).toMatchObject({ orderByVO: { orderType: 5, seq: 1 } });

  await app.text('查看明细').first().click();
  await expect(app.text('经纪人：陈晓明')).toBeVisible();
  const [listed] = app.requestsTo('/innerCanal/data/user');
  // The sort order chosen by the first tap travels on to the agents of the store, now together
  // with the store's id.
  expect(listed).toMatchObject({ orderByVO: { orderType: 5, seq: 1 }, storeId: 'store-1' });
  await expect(app.button(/^成销总数/).last()).toContainText(/[1-9]/);

  // Another period reloads totals and rows, another sort order only the rows.
  const asked = app.requestsTo('/innerCanal/data').length;
  await app
    .button(/^报备总数/)
    .last()
    .click();
  await expect(app.button('报备倒序')).toBeVisible();
  // Just the requests for totals are counted here; the rows have a path of their own. The new sort
  // order has to leave this number alone, while the new period raises it by one.
  expect(app.requestsTo('/innerCanal/data')).toHaveLength(asked);
  await page.getByText('今日', { exact: true }).locator('visible=true').click();
  await expect.poll(() => app.requestsTo('/innerCanal/data').length).toBe(asked + 1);

  // A tap on a count opens that many orders, of the same period.
  await page.getByText('本月', { exact: true }).locator('visible=true').click();
  const agent = page.getByText('经纪人：陈晓明').locator('../..');
  const count = agent.getByRole('button', { name: /^成销/ });
  await expect(count).toContainText(/[1-9]/);
  // The first digits of the label, kept as text: 成销3 must open a list with 总数3个.
  const own = /\d+/.exec(await count.innerText())?.[0];
  await app.tap(count);
  await expect(app.text(`总数${own}个`)).toBeVisible();
  await expect(page.getByRole('tab', { name: '成销', exact: true })).toHaveAttribute('aria-selected', 'true');
});

test('totals that failed can be reloaded, and a late response counts only for its own period', async ({
  app,
  page,
}) => {
  await openMenu(app);
  // Fails the first load of the totals. The page must show a dash instead of 0, and the tap on the
  // message must fetch the real figures.
  app.backend.intercept('/innerCanal/data', { status: 500 });
  await app.button('内渠数据').click();
  await expect(app.button(/门店总数/)).toContainText('-');
  await app.text('加载失败，点击重新加载').click();
  await expect(app.button(/门店总数/)).toContainText('12');
  const month = await app.button(/报备总数/).innerText();

  // Holds the response for 今日, which is asked for first. The request for 本月 is answered at once,
  // so the older response arrives last and must not replace the newer totals.
  const late = app.backend.intercept('/innerCanal/data', { isHeld: true });
  await page.getByText('今日', { exact: true }).click();
  await page.getByText('本月', { exact: true }).click();
  await app.releaseResponse(late);
  // `innerText` puts line breaks between blocks, while `toHaveText` compares the text content,
  // which has none there. Without removing them, equal labels would differ.
  await expect(app.button(/报备总数/)).toHaveText(month.replace(/\n/g, ''));
});

test('the people of the outer channel lead to their own stores', async ({ app, page }) => {
  await app.open('outer');
  await page.evaluate(() => {
    zvhm.appStore.dispatch({ type: 'CANAL_DATA_CHANGE_TYPE', isInnerCanal: false });
    zvhm.NavigationService.goPage({}, 'InnerCanalPeopleList');
  });
  await expect(app.text('外渠人员')).toBeVisible();
  // Climbs from the link to its row, the ancestor with a `data-index`, and takes the first number
  // in it. The store page must then show the same number of reports.
  const reports = /\d+/.exec(
    (await page.getByText('查看门店').first().locator('xpath=ancestor::*[@data-index]').innerText()) ?? '',
  )?.[0];
  await app.text('查看门店').first().click();
  await expect(app.text('门店数据')).toBeVisible();
  // The question mark makes the check fail if no number was read; an empty string would be
  // contained in any text.
  await expect(app.button(/^报备总数/).last()).toContainText(reports ?? '?');
  await expect(app.text('外渠：').first()).toBeVisible();
  expect(app.requestsTo('/outerCanal/data/list')[0]).toHaveProperty('outerUserId');
});

test('a new period and a search close the sort orders', async ({ app, page }) => {
  await app.open('inner');
  await app.goTo('InnerCanalStoreDetailList');
  // This entry is in the list of sort orders, so it tells whether that list is open.
  const orders = page.getByText('默认排序', { exact: true });
  await app.button('报备倒序').click();
  await expect(orders).toBeVisible();
  await page.getByText('今日', { exact: true }).click();
  await expect(orders).toBeHidden();
  await app.button('报备倒序').click();
  await expect(orders).toBeVisible();
  await app.button('搜索').click();
  await expect(orders).toBeHidden();
});

test('orders of a single day show its date once, and the calendar begins a new range', async ({
  app,
  page,
}) => {
  await app.open('inner');
  const day = '2026-12-25';
  // Start and end are the same day, so the label must read 2026-12-25 and not the date twice.
  await app.goTo('InnerCanalOperationList', { timeInfo: { startTime: day, endTime: day } });
  await app.visibleText(day).click();
  await page.getByTestId('calendar').getByText('10', { exact: true }).click();
  await app.text('确定').click();
  // The pattern is anchored and allows one date. Had the tap on the 10th extended the old range,
  // the label would hold two dates and wouldn't match. Year and month are left open.
  await expect(app.visibleText(/^\d{4}-\d\d-10$/)).toBeVisible();
});

test('a store without an operator gets one in a batch, and a note', async ({ app, page }) => {
  await openMenu(app);
  await app.button('内渠门店').click();
  await app.button('筛选').click();
  await app.text('无内渠运营').click();
  await app.text('确定').click();
  await expect(app.text('安栖湖西店')).toHaveCount(0);
  await app.button('批量更换内渠运营').click();
  // Opening the filter ends the batch selection even if it is cancelled, so the batch button has
  // to be pressed again afterwards.
  await app.button('筛选').click();
  await expect(app.text('重置')).toBeVisible();
  await app.text('取消').click();
  await expect(app.text('重置')).toBeHidden();
  await app.button('批量更换内渠运营').click();
  // Pressed with no store selected: the page must ask for a selection instead of opening the list
  // of operators.
  await app.button('更换内渠运营').click();
  await expect(app.toast()).toHaveText('请先选中需要更换内渠运营的门店');
  await app.text('禾邻观前店').click();
  await app.button('更换内渠运营').click();
  await app.text('顾晨曦').click();
  await expect(app.text('是否更换运营为 顾晨曦')).toBeVisible();
  await app.confirm();
  await expect(app.toast()).toHaveText('更换成功');
  await expect(app.text('批量更换内渠运营')).toBeVisible();
  // The filter for stores without an operator is still on, so the changed store has to leave the
  // list.
  await expect(app.text('禾邻观前店')).toHaveCount(0);

  // The filter must be reset before the search, or the store that now has an operator couldn't be
  // found.
  await app.button('筛选').click();
  await app.text('重置').click();
  await app.text('确定').click();
  await app.button('搜索').click();
  const search = page.getByPlaceholder(/^请输入门店名称/);
  await search.fill('观前');
  await search.press('Enter');
  await expect(app.text('安栖湖西店')).toHaveCount(0);
  await app.tap(app.text('禾邻观前店'));
  await expect(app.text('顾晨曦').last()).toBeVisible();
  await app.button('写跟进').click();
  const field = page.getByPlaceholder('请输入内容');
  await app.text('提交').click();
  await expect(app.toast()).toHaveText('请输入详细跟进内容');
  await field.fill('已约周五拜访');
  await app.wait(3000);
  // The double click must save the note once, which the count of requests below confirms. The
  // empty attempt before it must not have sent anything either.
  await app.text('提交').dblclick();
  await expect(app.toast()).toHaveText('跟进成功');
  await expect(app.text('已约周五拜访')).toBeVisible();
  expect(app.requestsTo('/innerCanal/store/follow/save')).toHaveLength(1);
  await app.text('查看更多').click();
  await expect(app.text('今天')).toBeVisible();
});

test('a user who may only change the operator finds the current one first', async ({ app, page }) => {
  // Takes away the right to add notes before signing in. The page then offers 更换运营 as a button of
  // its own.
  app.backend.records.accounts
    .find(({ login }) => login === 'inner')
    ?.grants.delete('innerCanalStoreAddFollowBtn');
  await app.open('inner');
  await app.goTo('InnerCanalStoreDetail', { id: 'store-2' });
  await app.button('更换运营').click();
  // The mark shows that the current operator has been found in the list. Choosing that same person
  // is refused, and a different one can be chosen without opening the list again.
  await expect(page.getByRole('img', { name: '已选' })).toBeVisible();
  await app.text('顾晨曦').last().click();
  await expect(app.toast()).toHaveText('与当前运营相同');
  await app.text('陶思远').click();
  await app.confirm();
  await expect(app.toast()).toHaveText('更换成功');
  await expect(app.text('陶思远')).toBeVisible();
});

test('a keyword that was only typed leaves the export alone, and later applies to rows and totals together', async ({
  app,
  page,
}) => {
  await app.open('inner');
  // Types a keyword and leaves by 取消, so the word stands in the field without having been searched
  // for.
  const typeAndLeave = async (placeholder: RegExp, word: string) => {
    await app.button('搜索').last().click();
    await page.getByPlaceholder(placeholder).fill(word);
    await app.text('取消').locator('visible=true').click();
  };
  await app.goTo('InnerCanalReporTimeTable');
  await expect(app.text('审核通过').first()).toBeVisible();
  await typeAndLeave(/^请输入报备编号/, '观前');
  const download = page.waitForEvent('download');
  await page.getByLabel('导出').click();
  await download;
  // The table still shows rows for no keyword, so the export must send an empty one and not the
  // word that was typed. The one-element array also means one request.
  expect(app.requestsTo('/resource/workflow/report/aging/export/app')).toMatchObject([{ searchText: '' }]);

  await app.goTo('InnerCanalStoreDetailList');
  await expect(app.text('安栖湖西店').last()).toBeVisible();
  await typeAndLeave(/^门店名称/, '没有这家店');
  // Sorting reloads the rows, and that is when the typed word takes effect. The total must follow
  // it down to 0, or rows and totals would belong to different searches.
  await app.button(/^认购总数/).click();
  await expect(app.text('安栖湖西店').locator('visible=true')).toHaveCount(0);
  await expect(app.button(/^认购总数/)).toHaveText('认购总数0');
  await expect(page.getByText('没有这家店').locator('visible=true')).toBeVisible();
});

test('the timeliness table is exported as a spreadsheet, and a refusal saves none', async ({ app, page }) => {
  await app.open('inner');
  await app.goTo('InnerCanalReporTimeTable');
  await expect(app.text('审核通过').first()).toBeVisible();
  const path = '/resource/workflow/report/aging/export/app';
  const exportButton = page.getByLabel('导出');

  // Waiting starts before the press, since the event could otherwise fire unheard.
  const download = page.waitForEvent('download');
  await exportButton.click();
  const file = await download;
  expect(file.suggestedFilename()).toMatch(/^报备审核时效表.*\.xls$/);
  const content = await readFile(await file.path());
  // The file name alone doesn't show what was saved, so the first eight bytes are compared as
  // well.
  expect(content.subarray(0, 8).toString('hex')).toBe('d0cf11e0a1b11ae1');
  const shown = await page
    .getByText(/^BB\d+$/)
    .first()
    .innerText();
  // Text lies in the file with two bytes per character: BB1 is stored as 42 00 42 00 31 00.
  // Searching for the number as UTF-8 wouldn't find it.
  expect(content.includes(Buffer.from(shown, 'utf16le'))).toBe(true);
  await expect(app.toast()).toHaveText('导出成功');

  // The listener is added after the good export, so the list holds downloads from the refused ones
  // and must stay empty.
  const files: unknown[] = [];
  page.on('download', (other) => files.push(other));
  // A refusal with a message of its own shows that message; a plain server error gets the general
  // 导出失败.
  for (const [interception, text] of [
    [{ code: -1, message: '导出人数过多，请稍后再试' }, '导出人数过多，请稍后再试'],
    [{ status: 500 }, '导出失败'],
  ] as const) {
    // The export button accepts one press every three seconds.
    await app.wait(3000);
    app.backend.intercept(path, interception);
    await exportButton.click();
    await expect(app.toast()).toHaveText(text);
  }
  expect(files).toHaveLength(0);
});

test('an export ends with its session, and one without a response blocks no other one', async ({
  app,
  page,
}) => {
  const path = '/resource/workflow/report/aging/export/app';
  const openTable = async () => {
    await app.goTo('InnerCanalReporTimeTable');
    await expect(app.text('审核通过').first()).toBeVisible();
  };
  const files: unknown[] = [];
  page.on('download', (file) => files.push(file));
  // Installed before the page opens, so that the page's timers run on this clock and can be moved
  // forward later.
  await page.clock.install();
  await app.open('inner');
  await openTable();
  const late = app.backend.intercept(path, { isHeld: true });
  await page.getByLabel('导出').click();
  // The request has to be under way before the session ends; otherwise there would be no late
  // response to test.
  await expect.poll(() => app.requestsTo(path)).toHaveLength(1);
  await page.evaluate(() => zvhm.NavigationService.resetToLoginPage());
  await app.login('inner');
  await expect(app.tab('我的')).toBeVisible();
  // The response now arrives in a new session of the same account. It must neither save a file nor
  // show a message.
  await app.releaseResponse(late);
  await expect(app.toast()).toBeHidden();
  expect(files).toHaveLength(0);

  await openTable();
  app.backend.intercept(path, { isHeld: true });
  await page.getByLabel('导出').click();
  await expect(page.getByRole('progressbar', { name: '下载进度' })).toBeVisible();
  // This second response is never released. Jumping 30 seconds ahead makes the page give up,
  // without the test having to wait that long.
  await page.clock.fastForward(30_000);
  await expect(app.toast()).toHaveText('导出失败');
  // Gets past the three seconds in which the button takes no further press. The next export must
  // then reach the backend although the one before was never answered.
  await page.clock.fastForward(3000);
  app.backend.intercept(path, { code: -401, message: '登录已过期，请重新登录' });
  await page.getByLabel('导出').click();
  await expect(app.toast()).toHaveText('登录已过期，请重新登录');
  // An expired session reported by the export has to lead to the login page, as well as show its
  // message.
  await expect(page.getByPlaceholder('请输入登录密码')).toBeVisible();
});
