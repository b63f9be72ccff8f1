/*
 * Tests how pages cope with records that are incomplete or ambiguous: null entries in lists, a
 * list or record that is null, rows with the same id, and a sale without an id. The data is bent
 * either by rewriting real responses on their way to the page or by intercepting a path with
 * made-up ones. A page passes if it still shows the remaining data, or can be reloaded to show it.
 */
import { expect, test } from './app.ts';

/** Adds a null entry to every array of a response. */
function withGaps(answer: unknown): unknown {
  // The gap comes first, so that code which looks only at the first entry meets it too. `[1, [2]]`
  // becomes `[null, 1, [null, 2]]`, and an empty list becomes `[null]`.
  if (Array.isArray(answer)) return [null, ...answer.map(withGaps)];
  if (typeof answer !== 'object' || answer === null) return answer;
  return Object.fromEntries(Object.entries(answer).map(([key, value]) => [key, withGaps(value)]));
}

test('where an entry of a list is missing, its page shows the others', async ({ app, page, backend }) => {
  await app.open('manager');
  // Set after the login, which therefore still gets its data unchanged.
  await page.route('**/fetch/**', async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, json: withGaps(await response.json()) });
  });
  const shows = async (text: string) => {
    await expect(app.visibleText(text).first()).toBeVisible();
    // The wait for the text comes first; before the page has rendered, the count of error messages
    // would be zero anyway.
    await expect(page.getByText('系统异常，页面暂时无法访问')).toHaveCount(0);
  };

  await app.tab('客源').click();
  await shows('写跟进');
  await app.tab('消息').click();
  await shows('系统消息');
  await app.goTo('EstateOperation', { isCheck: true, hasReportInfo: true });
  await shows('报备单号：');
  await app.goTo('CooperativeCompanyDetail', { id: 'agency-1' });
  await shows('沈知秋');
  await app.goTo('ContactList', { companyInfo: { companyId: backend.records.companies[0]?.id } });
  await shows('安栖湖西店（4人）');
  await app.goTo('DataBoard');
  await expect(page.getByRole('img', { name: /^项目留存增长情况。.*新增留存：/ })).toBeVisible();
});

test('a missing list counts as empty; a page without its record can be reloaded', async ({
  app,
  backend,
}) => {
  await app.open('operator');
  backend.intercept('/message/getUnreadTypeList', { data: null });
  await app.tab('消息').click();
  await expect(app.visibleText(/暂无/).first()).toBeVisible();

  const companyId = backend.records.companies[0]?.id ?? '';
  // Only the first load lacks the record, so the click on the error text must bring up the real
  // one.
  backend.intercept('/management/getCompanyDetail', { data: { companyInfo: null } });
  await app.goTo('AddStoreCompany', { companyId, isEditStore: false });
  await app.visibleText(/加载失败/).click();
  await expect(app.visibleText('苏州安栖房地产经纪有限公司')).toBeVisible();
});

test('rows that share an id are all shown', async ({ app, page, backend }) => {
  const id = 'estate-1';
  // Each entry has the route, the path of its list, the field that will hold the visible text and,
  // for some, the parameters of the page.
  const lists = [
    [
      'EstateRejectRecordsList',
      '/buildingManage/detailInfo/building/rejectReasonList',
      'remark',
      { id, type: 2 },
    ],
    ['StoreChangeLog', '/management/operateStoreLog', 'changeContent', { id }],
    ['Parameter', '/report/newHouseParameterReport/v3', 'subscribeNo'],
    ['ProjectTakeLookAwardList', '/projectAward/getRuleList', 'startTime', {}],
    ['PointsAddHistoryList', '/activity/point/app/flow', 'operateTime'],
    // These rows have no `combinationId`.
    ['StateMent', '/settlement/orderCombination/findPageListApp', 'combinationNo', { isShop: true }],
  ] as const;
  await app.open('manager');
  for (const [route, path, field, params] of lists) {
    // The first request gets the last of these responses.
    for (const number of [2, 1]) {
      // Page 1 has the texts `1页0行` to `1页14行`, page 2 the same with a 2, and all 30 rows share
      // one id. A list that told its rows apart by id alone would lose some.
      const data = Array.from({ length: 15 }, (_, row) => ({ id, [field]: `${number}页${row}行` }));
      backend.intercept(path, { data: { data, page: number, totalPages: 2, totalRecords: 30 } });
    }
    await app.goTo(route, params);
    await expect(app.visibleText(/1页0行/)).toBeVisible();
    await page.mouse.move(180, 600);
    // Scrolls far beyond the end until the last row of page 2 is in view, repeating because that
    // page is loaded on the way. `route` names the failing list in the error.
    await expect(async () => {
      await page.mouse.wheel(0, 20_000);
      await expect(app.text(/2页14行/)).toBeInViewport({ timeout: 500 });
    }, route).toPass();
  }
});

test('a sale without an id can’t be picked', async ({ app, page, backend }) => {
  await app.open('operator');
  const data = [{ houseName: '甲' }, { houseName: '乙', sellId: '1' }];
  backend.intercept('/settlement/getSell', { data: { data, page: 1, totalPages: 1 } });
  await app.goTo('CreateStateMent');
  // Both are clicked, but 甲 has no `sellId`, so only 乙 may end up selected and counted.
  for (const name of ['甲', '乙']) await page.getByRole('checkbox', { name }).click();
  await expect(app.text('已选择1个成销')).toBeVisible();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(1);
});
