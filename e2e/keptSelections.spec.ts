/*
 * Checks what a list page keeps and what it drops while the data beneath it changes: a keyword
 * that was typed but not sent, rows picked for a batch that is refused, and picks that outlive
 * reloads, searches and a new order. The tests work the page through the app fixture and play a
 * colleague by calling the test backend on the same records, without touching the page. Several
 * steps note the number of requests first and compare with it later, which tells a new reload from
 * earlier ones.
 */
import { callsOn, type Page } from '../backend/testBackend.ts';
import type { RouteName } from '../src/core/routes.ts';
import { expect, test } from './app.ts';
import { cardOf, openLooks } from './awardSteps.ts';

test('a keyword that was only typed applies when the user refreshes the list, not when it reloads', async ({
  app,
  page,
}) => {
  // Reads the recorded requests anew at each call, so a poll sees keywords that were sent after it
  // began.
  const words = () => app.requestsTo('/management/getCompanyList').map(({ keyword }) => keyword);
  await app.open('manager');
  await app.goTo('StoreMain');
  await expect.poll(words).toEqual(['']);
  await app.button('搜索').click();
  await page.getByPlaceholder(/^公司名称/).fill('禾邻');
  await app.text('取消').click();
  // Counted after the typing, so that slice(count) leaves out whatever was sent before. The event
  // adds '' and the pull then adds '禾邻', which gives ['', '禾邻'].
  const count = words().length;
  // The event reloads the list without the user asking for it, so the typed keyword must not slip
  // into this request.
  await page.evaluate(() => zvhm.emit('recordsChanged', ['partners']));
  await expect.poll(() => words().slice(count)).toEqual(['']);
  await app.drag([180, 300], [180, 560]);
  await expect.poll(() => words().slice(count)).toEqual(['', '禾邻']);
});

test('entries that a colleague has settled are removed from a refused batch, and the others go through', async ({
  app,
  backend,
}) => {
  const looks = openLooks(backend);
  const agent = backend.records.accounts.find(({ login }) => login === 'agent');
  if (!agent) throw new Error('no agent');
  backend.records.payAccounts.set(agent.userId, {
    id: 'pay',
    accountName: '晴川',
    accountId: '2088',
    accountType: 1,
  });
  const as = callsOn(backend.records);
  // Keeps the order of looks, so ids[1] and looks[1] stand for the same entry in the steps below.
  const ids = looks.map(({ id }) => id);
  as('agent')('POST /projectAward/applyApplication', ids);
  await app.open('operator');
  await app.goTo('ProjectAwardBatchList', { type: 0 });
  for (const { report } of looks) await cardOf(app, report.number).click();
  await expect(app.text('已选3个申请单')).toBeVisible();
  // Settles the second entry behind the page's back. The page still holds three picks, one of
  // which can no longer be confirmed.
  as('operator')('POST /projectAward/confirmApplication', { fileList: null, lookIds: [ids[1]] });
  await app.page.mouse.wheel(0, -2000);
  await app.waitForScrollEnd();
  await app.drag([180, 300], [180, 560]);
  await app.settle();
  // Still three after the pull: reloading the list doesn't drop the settled entry, the refused
  // confirmation does.
  await expect(app.text('已选3个申请单')).toBeVisible();
  const confirm = async () => {
    await app.button('确认').click();
    await app.confirm();
  };
  await confirm();
  // The $ right after the sentence about one estate makes the test fail if a second estate were
  // named as well.
  await app.expectToast(new RegExp(`请刷新后查看\\s${looks[1]?.report.estate.name}已被处理，不再选中$`));
  await expect(app.text('已选2个申请单')).toBeVisible();
  // Sends the remaining 3 - 1 = 2 entries, with no need to pick them again.
  await confirm();
  await expect(app.toast()).toHaveText('提交成功');
});

/**
 * Each row holds the account, the route, the role as it appears in the button labels, the path
 * that changes the batch and the path that reads a single record. The const assertion keeps the
 * rows as tuples, so that destructuring gives strings of known position.
 */
const batches = [
  ['operator', 'StoreMain', '外渠', '/management/companyList/updateExternal', '/management/getCompanyDetail'],
  [
    'inner',
    'InnerCanalStoreList',
    '内渠运营',
    '/innerCanal/store/operate/batch/change',
    '/innerCanal/store/detail',
  ],
] as const;

for (const [account, route, role, change, record] of batches)
  test(`a refused batch with no rows left closes its page: ${role}`, async ({ app, page, backend }) => {
    await app.open(account);
    await app.goTo(route);
    await app.button(`批量更换${role}`).first().click();
    await page.getByRole('checkbox').first().click();
    await app.button(`更换${role}`).click();
    // The change is refused, and the lookup of the picked record then finds nothing. With one row
    // picked, the selection drops from 1 to 0. Both answers must be in place before a person is
    // chosen below.
    backend.intercept(change, { code: 5, message: '请刷新后查看' });
    backend.intercept(record, { data: null });
    await app
      .button(/1\d{10}/)
      .first()
      .click();
    await page
      .getByRole('alertdialog')
      .getByText(/^确[认定]$/)
      .click();
    await expect(app.toast()).toContainText('已被处理，不再选中');
    await expect(app.text(/^已选择0/)).toBeVisible();
  });

// The second item is spread into the response to the lookup: null data makes the company count as
// gone, while an empty object leaves the normal answer in place.
for (const [outcome, record] of [
  ['closes if a picked company is gone', { data: null }],
  ['stays if none is gone', {}],
] as const)
  test(`after a refused batch, the next question ${outcome}`, async ({ app, page, backend }) => {
    await app.open('operator');
    await app.goTo('StoreMain');
    await app.button('批量更换外渠').first().click();
    for (const index of [0, 1]) await page.getByRole('checkbox').nth(index).click();
    await app.button('更换外渠').click();
    backend.intercept('/management/companyList/updateExternal', { code: 5, message: '请刷新后查看' });
    // Holds the lookup that follows the refusal, so that the user can open the next question
    // before the page knows which companies are gone.
    const lift = backend.intercept('/management/getCompanyDetail', { isHeld: true, ...record });
    const people = app.button(/1\d{10}/);
    await people.first().click();
    await app.confirm('确认');
    await app.expectToast('请刷新后查看');
    await people.nth(1).click();
    // Must be seen before the release. Otherwise a count of 0 below could also mean that the
    // question had not opened yet.
    await expect(app.text('是否更换外渠？')).toBeVisible();
    await app.releaseResponse(lift);
    await expect(app.text('是否更换外渠？')).toHaveCount('data' in record ? 0 : 1);
  });

const pickLists: [RouteName, string, object, string][] = [
  ['CustomerPool', 'POST /customPool/list', {}, '请输入姓名、联系方式、客户编号、备注'],
  [
    'SellingChangeSelectList',
    'POST /selling/change/selectList',
    { tabIndex: 1, tabText: '佣金扣减' },
    '请输入楼盘名称、地址、客源姓名、经纪人姓名、报备单号',
  ],
];

for (const [route, path, params, placeholder] of pickLists)
  test(`picked rows survive reloads and searches: ${route}`, async ({ app, page }) => {
    await app.open('manager');
    await app.goTo(route, params as never);
    const batch = app.button('批量分配');
    const boxes = page.getByRole('checkbox');
    // isVisible answers at once without waiting, so this line first waits for either the batch
    // button or the checkboxes. Where the button shows, it has to be pressed before rows can be
    // picked.
    await expect(batch.or(boxes.first())).toBeVisible();
    if (await batch.isVisible()) await batch.click();
    // The pool's rows alternate between two stores. Only customers of one store can be picked together.
    for (const index of [0, 2, 4]) await boxes.nth(index).click();
    const countText = app.text(/^已选择3个/);
    await expect(countText).toBeVisible();
    const asked = () => app.requestsTo(path.replace('POST ', '')).length;
    const count = asked();
    await page.evaluate(() => zvhm.emit('recordsChanged', ['orders', 'customers']));
    await expect.poll(asked).toBe(count + 1);
    const field = page.getByPlaceholder(placeholder);
    if (!(await field.isVisible())) await app.button('搜索').click();
    // The keyword matches nobody, so the picked rows leave the list while the count must stay at
    // 3.
    await field.fill('没有这个人');
    await field.press('Enter');
    await expect.poll(asked).toBe(count + 2);
    await app.settle();
    await expect(countText).toBeVisible();
  });

test('a store stays selected when others move above it in the list', async ({ app, backend, page }) => {
  const as = callsOn(backend.records)('manager');
  // Asks the backend directly for the stores in their present order, so the result changes once
  // stores have moved.
  const stores = () =>
    as<Page<{ storeId: string; storeName: string }>>('POST /innerCanal/store/list', { size: 99 }).data;
  await app.open('manager');
  await app.goTo('InnerCanalStoreList');
  await app.text('批量更换内渠运营').click();
  await page.mouse.move(180, 500);
  // Scrolls again and again, because each loaded page pushes the end further down. The short
  // timeout keeps a failed try from using up the time.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(app.text('已加载全部数据')).toBeInViewport({ timeout: 500 });
  }).toPass();
  await app.tap(app.text(stores()[8]?.storeName ?? '').last());
  await expect(app.text('已选择1门店')).toBeVisible();

  // slice runs once, before the first save, so a store that moves up doesn't change which two are
  // visited.
  for (const { storeId } of stores().slice(-2))
    as('POST /innerCanal/store/follow/save', { storeId, message: '已回访' });
  await page.mouse.wheel(0, -20_000);
  await app.waitForScrollEnd();
  const count = app.requestsTo('/innerCanal/store/list').length;
  await app.drag([180, 300], [180, 560]);
  await expect.poll(() => app.requestsTo('/innerCanal/store/list').length).toBe(count + 1);
  await app.settle();
  await expect(app.text('已选择1门店')).toBeVisible();
});
