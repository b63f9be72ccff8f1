/*
 * Follows companies and their stores through the management page: review, change of owner or
 * specialist, handover of several stores, the list of one company's stores, and the picture with a
 * store's code. Every test begins with openStoreMain, which signs in as auditor or operator and
 * waits for a known company, so that later clicks meet a loaded list. Outcomes are read from the
 * page and in places from the requests sent. Where a test needs a special state or a second
 * person's action, it edits the backend's records directly.
 */
import { type App, expect, test } from './app.ts';

const companies = ({ page }: App) => page.getByRole('tabpanel', { name: '公司管理' });
/**
 * An ancestor precedes its descendants in the document, so last() takes the innermost of nested
 * matches.
 */
const card = ({ page }: App, name: string) =>
  page.locator('[tabindex="-1"]').filter({ hasText: name }).last();

async function openStoreMain(app: App, account: string) {
  await app.open(account);
  await app.goTo('StoreMain');
  await expect(companies(app).getByText('苏州安栖房地产经纪有限公司', { exact: true })).toBeVisible();
}

const openCard = (app: App, name: string) => app.tap(app.text(name).first());

test('an auditor rejects one company and passes another; the list shows both at once', async ({ app }) => {
  await openStoreMain(app, 'auditor');
  await app.button('筛选').click();
  await app.page.getByRole('radio', { name: '待审核' }).click();
  await app.text('确定').click();
  // Waits until the filter has taken effect, so that the next click doesn't hit the unfiltered
  // list.
  await expect(companies(app).getByText('审核通过')).toHaveCount(0);
  await openCard(app, '苏州栖木房地产经纪有限公司');
  await app.button('驳回').click();
  await app.page.getByPlaceholder('请输入驳回原因').fill('营业执照已过期');
  await app.text('提交').click();
  await expect(app.text('公司管理')).toBeVisible();
  // The filter 待审核 is still set, so a rejected company has to leave the list without a manual
  // refresh.
  await expect(companies(app).getByText('苏州栖木')).toHaveCount(0);

  await openCard(app, '苏州拾房房地产经纪有限公司');
  // The double click must count once: the requests compared below hold a single entry for
  // company-7.
  await app.button('通过').dblclick();
  await expect(companies(app).getByText('苏州拾房')).toHaveCount(0);
  await expect
    .poll(() => app.requestsTo('/management/reviewCompany/v2'))
    .toEqual([
      { companyId: 'company-4', reason: '营业执照已过期', status: -1 },
      { companyId: 'company-7', reason: '', status: 1 },
    ]);

  await app.button('筛选').click();
  await app.page.getByRole('radio', { name: '驳回' }).click();
  await app.text('确定').click();
  await expect(card(app, '苏州栖木')).toContainText('驳回原因：营业执照已过期');
  await openCard(app, '苏州栖木房地产经纪有限公司');
  await app.button('历史驳回').click();
  await expect(app.text('营业执照已过期').last()).toBeVisible();
});

test('a store is rejected only with a reason, and somebody else may have been quicker', async ({ app }) => {
  await openStoreMain(app, 'auditor');
  await app.pageTab('门店管理').click();
  await openCard(app, '筑家浒墅关店');
  await app.button('驳回').click();
  // Three spaces are not an empty text, yet they must not pass as a reason.
  await app.page.getByPlaceholder('请输入驳回原因').fill('   ');
  await app.text('提交').click();
  await expect(app.toast()).toHaveText('驳回原因不能是空格');
  await app.text('取消').click();
  const store = app.backend.records.stores.find(({ name }) => name === '筑家浒墅关店');
  // Plays the colleague who passes the store while this page still offers both buttons. After the
  // refusal the page has to show the store as passed, with the download button and without 驳回.
  if (store) store.status = 1;
  await app.button('审核通过').click();
  await expect(app.toast()).toHaveText('已被审核，请勿重复操作');
  await expect(app.button('下载门店二维码')).toBeVisible();
  await expect(app.button('驳回')).toHaveCount(0);
});

test('a company gets an owner and another specialist, and the log shows it', async ({ app }) => {
  const company = app.backend.records.companies.find(({ brand }) => brand === '禾邻');
  // Cleared before the list loads, so that the company offers 绑定店东 instead of 更新店东.
  if (company) company.owner = null;
  await openStoreMain(app, 'operator');
  await openCard(app, '苏州禾邻房地产经纪有限公司');
  await app.button('绑定店东').click();
  await app.page.getByPlaceholder('请输入店东姓名编号').fill('云立');
  // The list narrows while typing, without Enter. Waiting for this keeps the next click off a
  // moving list.
  await expect(app.text('潘佩瑶')).toHaveCount(0);
  await app.text('云立群').click();
  await expect(app.text('是否绑定店东为 云立群')).toBeVisible();
  await app.confirm();
  await expect(app.toast()).toHaveText('绑定成功');
  await expect(app.text(/当前店东：云立群/)).toBeVisible();

  await app.button('更换外渠').click();
  await expect(app.text('窦佩瑶')).toBeVisible();
  // If a phone number is even a fraction of a pixel too wide, a browser cuts off a whole digit.
  const numbers = app.page
    .getByRole('button')
    .locator('div')
    .filter({ hasText: /^1\d{10}$/ });
  // Gives for each number the width of its text minus the width of its cell. A text of 88.4 pixels
  // in a cell of 88 yields 0.4, and anything above 0 fails below.
  const lacking = await numbers.evaluateAll((cells) =>
    cells.map((cell) => {
      const text = document.createRange();
      text.selectNodeContents(cell);
      return text.getBoundingClientRect().width - cell.getBoundingClientRect().width;
    }),
  );
  // Without this check an empty result would pass, because Math.max of nothing is -Infinity.
  expect(lacking.length).toBeGreaterThan(1);
  expect(Math.max(...lacking)).toBeLessThanOrEqual(0);
  await app.text('窦佩瑶').click();
  await app.confirm('确认');
  await expect(app.text('联系专员')).toBeVisible();
  await expect(app.text('窦佩瑶')).toBeVisible();
  await app.button('更换外渠').click();
  await app.text('查看日志').click();
  await expect(app.text('今天')).toBeVisible();
  await expect(app.text('【窦佩瑶】')).toBeVisible();
});

test('after choosing an owner without a response, the user sees the current owner', async ({ app }) => {
  await openStoreMain(app, 'operator');
  await app.button('更新店东').first().click();
  // The current owner stays in the list, marked 已选, and choosing him again is refused.
  await app.button(/^王建国 .*已选$/).click();
  await app.confirm();
  await app.expectToast('与当前店东相同');
  // The change reaches the records but its response gets lost, so the app can't know the outcome.
  // It has to load the owners again, and the mark must then be on 云立群.
  app.backend.intercept('/management/companyBindExecutives', { isLost: true });
  await app.text('云立群').click();
  await app.confirm();
  await expect(app.toast()).toHaveText('网络异常，请先确认是否已提交');
  await expect(app.button(/已选$/)).toHaveText(/^云立群/);
});

test('several stores of one company are given to another specialist', async ({ app }) => {
  await openStoreMain(app, 'operator');
  await app.button('查看门店信息').nth(1).click();
  await expect(app.text('禾邻观前店')).toBeVisible();
  await expect(app.text('安栖湖西店')).toHaveCount(0);

  await app.button('筛选').click();
  await expect(app.page.getByRole('radio', { name: '待审核' })).toBeVisible();
  await app.text('批量更换外渠').last().click();
  // Starting the batch mode closes the open filter.
  await expect(app.page.getByRole('radio', { name: '待审核' })).toHaveCount(0);
  await app.button('更换外渠').click();
  await expect(app.toast()).toHaveText('请先选中需要更换外渠的门店');
  await app.button('全选').click();
  await expect(app.text('已选择2门店')).toBeVisible();
  await app.button('更换外渠').click();
  await app.text('窦佩瑶').click();
  await app.confirm('确认');
  await expect(app.text('批量更换外渠').last()).toBeVisible();
  // The expected array has one entry, so both stores must go out in a single request.
  expect(app.requestsTo('/management/updateExternal')).toMatchObject([{ storeIds: ['store-3', 'store-4'] }]);

  // A search looks through the stores of all companies.
  await app.page.getByRole('button', { name: '搜索' }).click();
  await app.page.getByPlaceholder(/公司名称/).fill('安栖');
  await app.page.keyboard.press('Enter');
  await expect(app.text('安栖湖西店')).toBeVisible();
});

test('the stores of one company give way to all stores when the user opens their tab again', async ({
  app,
}) => {
  await openStoreMain(app, 'operator');
  // A locator is looked up anew at each use, so the same constant still works after the tabs have
  // changed.
  const company = app.button('查看门店信息').nth(1);
  await company.click();
  const stores = app.page.getByRole('tabpanel', { name: '门店管理' });
  await expect(stores.getByText('禾邻观前店')).toBeVisible();
  await expect(stores.getByText('安栖湖西店')).toHaveCount(0);
  // With a filter, the list still shows only the chosen company's stores.
  await app.button('筛选').click();
  await app.page.getByRole('radio', { name: '审核通过' }).click();
  await app.text('确定').click();
  await expect(stores.getByText('禾邻观前店')).toBeVisible();
  await expect(stores.getByText('安栖湖西店')).toHaveCount(0);

  await app.pageTab('公司管理').click();
  // Opening the tab itself drops the restriction to one company, while the company's own button
  // sets it again, as the steps below show.
  await app.pageTab('门店管理').click();
  await expect(stores.getByText('安栖湖西店')).toBeVisible();
  await app.pageTab('公司管理').click();
  await company.click();
  await expect(stores.getByText('安栖湖西店')).toHaveCount(0);
  await expect(stores.getByText('禾邻观前店')).toBeVisible();
});

test('the code of a store is saved as a picture', async ({ app }) => {
  await openStoreMain(app, 'operator');
  await app.pageTab('门店管理').click();
  await openCard(app, '安栖湖西店');
  await app.button('下载门店二维码').click();
  // Starts waiting before the click and is awaited after it; otherwise the download could begin
  // unnoticed.
  const download = app.page.waitForEvent('download');
  await app.button('保存到相册').click();
  expect((await download).suggestedFilename()).toMatch(/jpe?g$/);
  await app.expectToast('保存成功');
});

test('a code that failed to load can be reloaded', async ({ app }) => {
  await openStoreMain(app, 'operator');
  // Has to be in place before the page opens, so that the first load of the picture fails.
  // Removing it before the retry lets the second load succeed.
  await app.page.route('**/img/codes/**', (route) => route.abort());
  await app.goTo('StoreQRcode', {
    storeDetailData: { name: '安栖湖西店', qrUrl: `${app.backend.url}/img/codes/store-1.png` },
  });
  const retry = app.text('二维码加载失败，点击重试').last();
  await expect(retry).toBeVisible();
  await expect(app.button('保存到相册')).toBeDisabled();
  await app.page.unroute('**/img/codes/**');
  await retry.click();
  await expect(app.button('保存到相册')).toBeEnabled();
});
