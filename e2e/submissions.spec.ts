/*
 * Plays through submissions whose outcome a page can't take for granted: a colleague has changed
 * the record meanwhile, the answer never arrives, or the user left before it came. The tests drive
 * the app through `app` and `page`, and write to `backend.records` midway to act as the colleague.
 * `backend.intercept` with `isHeld` keeps an answer back; it has to be set before the tap that
 * sends the request, and `app.releaseResponse` lets the answer through where a test needs it. The
 * closing checks often look at the pages and lists behind, which must not keep an old status.
 */
import { auditStatus } from '../backend/records/estateAudits.ts';
import { type App, expect, test } from './app.ts';

test('a second auditor of a contract sees the first one’s decision, on the page and in the list', async ({
  app,
  page,
  backend,
}) => {
  await app.open('auditor');
  await app.text('合同审核').click();
  await app.text('待审核').first().click();
  const pass = page.getByRole('button', { name: '审核通过' });
  await expect(pass).toBeVisible();
  // Passes every pending contract, so it doesn't matter which one the first entry opened. This
  // must come after the button is visible, because the page has to be showing the old status when
  // it is tapped.
  for (const { contract } of backend.records.estates)
    if (contract.status === auditStatus.pending) contract.status = auditStatus.passed;
  await pass.click();
  await expect(app.toast()).toHaveText('该楼盘不在待审核状态');
  await expect(pass).toHaveCount(0);
  await app.clearToast();
  await app.back();
  await expect(app.heading('合同楼盘')).toBeVisible();
  // Can hold only because the loop above passed all pending contracts, not just the opened one; a
  // list kept from its first load would still contain the word.
  await expect(app.text('待审核')).toHaveCount(0);
});

test('a correction that a colleague has settled meanwhile is shown as settled everywhere', async ({
  app,
  page,
  backend,
}) => {
  await app.open('operator');
  const [correction] = backend.records.corrections;
  if (!correction) throw new Error('no correction');
  await app.goTo('ErrorCorrectionList', { title: '项目纠错' });
  // Of nested elements that contain the number, the last in document order is the innermost. The
  // locator is looked up anew at each use, so it also serves for the list after the return.
  const card = page
    .locator('[tabindex="-1"]')
    .filter({ has: app.text(correction.number) })
    .last();
  await expect(card).toContainText('待处理');
  await app.text(correction.number).click();
  await app.text('处理纠纷').click();
  await page.getByRole('textbox', { name: '处理结果' }).fill('已更正');
  // Settled between filling in and sending the form. The text differs from the typed 已更正, so the
  // check below can tell whose result the page shows.
  correction.result = { text: '同事已处理', attachments: [], time: '2026-12-25 09:00:00' };
  await app.text('完成').click();
  await app.expectToast('该纠错已处理完成');
  await page.goBack();
  await expect(app.text('同事已处理')).toBeVisible();
  await expect(app.text('处理纠纷')).toBeHidden();
  await page.goBack();
  await expect(card).not.toContainText('待处理');
});

test('after a timeout the user is told to check', async ({ app, page, backend }) => {
  await app.open('agent');
  const customer = backend.records.customers.find(({ agent }) => agent?.login === 'agent');
  if (!customer) throw new Error('no customer');
  await app.goTo('CustomerDetail', { id: customer.id });
  await page.getByRole('tab', { name: '跟进详情' }).click();
  await app.text('写跟进').click();
  await page.getByRole('textbox', { name: '跟进信息' }).fill('周末再来看房');
  // Has to come before the tap: only timers started after it run on the controlled clock, which
  // `runFor` moves on without a real wait of ten seconds.
  await page.clock.install();
  backend.intercept('/custom/follow/add', { isHeld: true });
  await app.text('提交').click();
  // Makes sure that the request is out before the clock moves; otherwise the time could pass with
  // nothing sent.
  await expect.poll(() => app.requestsTo('/custom/follow/add').length).toBe(1);
  await page.clock.runFor(10_000);
  await expect(app.toast()).toHaveText('网络异常，请先确认是否已提交');
});

test('a switch without a response shows the actual state', async ({ app, page }) => {
  await app.open('agent');
  await app.goTo('HouseDetail', { id: 'estate-2' });
  await app.text('楼盘时间轴').waitFor();
  app.backend.records.estates[1]?.followers.clear();
  await page.clock.install();
  const followed = Promise.withResolvers<void>();
  // The request is sent on, but the route is never fulfilled: the backend makes the change while
  // the page gets no response.
  await page.route('**/attention/add/**', async (route) => {
    await route.fetch({ maxRetries: 2 });
    followed.resolve();
  });
  await app.button('关注').click();
  // The change must be made before the timeout strikes, or the state read afterwards could still
  // be the old one.
  await followed.promise;
  await page.clock.runFor(10_000);
  await expect(app.toast()).toHaveText('网络异常，请先确认是否已提交');
  await expect(page.getByRole('button', { name: '取消关注' })).toBeVisible();
});

test('a changed password ends the session although its page was left meanwhile', async ({
  app,
  page,
  backend,
}) => {
  await app.open('agent');
  await app.goTo('ChangePassword');
  await page.getByRole('textbox', { name: '旧密码' }).fill('Pass1234');
  for (const name of ['新密码', '确认密码']) await page.getByRole('textbox', { name }).fill('Pass12345');
  const answer = backend.intercept('/my/changePassword', { isHeld: true });
  await page.getByRole('button', { name: '确认修改' }).click();
  // The toast shows that the submission is under way; only then is leaving the page a departure in
  // the middle of it.
  await expect(app.toast()).toBeVisible();
  await page.goBack();
  await app.releaseResponse(answer);
  await expect(page.getByPlaceholder('请输入登录密码')).toBeVisible();
  await app.login('agent', 'Pass12345');
  await expect(app.tab('我的')).toBeVisible();
});

test('a changed role opens its tabs although its page was left meanwhile', async ({ app, page, backend }) => {
  await app.open('manager');
  await app.goTo('ChooseRole');
  await page.getByRole('radio', { name: '楼盘运营', exact: true }).click();
  const answer = backend.intercept('/login/changeRoles', { isHeld: true });
  await page.getByRole('button', { name: '确定' }).click();
  await expect(app.toast()).toBeVisible();
  await page.goBack();
  // The loading toast disappears with its page.
  await expect(app.toast()).toBeHidden();
  await app.releaseResponse(answer);
  await expect(app.tab('客源')).toHaveCount(0);
  await expect(app.tab('首页')).toBeVisible();
});

test('the end of the session uncovers the login page and forgets the user', async ({
  app,
  page,
  backend,
}) => {
  await app.open('manager');
  await app.goTo('ChooseRole');
  await page.getByRole('radio', { name: '楼盘运营', exact: true }).click();
  // Reads the store at each call, so the same function gives the roles before and after the reset.
  const former = () => page.evaluate(() => zvhm.appStore.getState().chooseRole.allRoleClassify);
  // Without roles at the start, the empty list at the end would prove nothing.
  expect(await former()).not.toEqual([]);
  // This answer is never released, so the toast can't go away because of it; the reset has to
  // remove it.
  backend.intercept('/login/changeRoles', { isHeld: true });
  await page.getByRole('button', { name: '确定' }).click();
  await expect(app.toast()).toBeVisible();
  await page.evaluate(() => zvhm.NavigationService.resetToLoginPage());
  await expect(app.toast()).toBeHidden();
  expect(await former()).toEqual([]);
  await app.login('shopkeeper');
  await expect(app.tab('我的')).toBeVisible();
});

test('hidden tabs reload after a change, before they are opened', async ({ app, backend }) => {
  await app.open('auditor');
  await app.text('报备审核').first().click();
  const loads = () => app.requestsTo('/estateOperation/takeLookList/V2').length;
  await expect.poll(loads).toBe(1);
  await expect(app.visibleText('待审核').first()).toBeVisible();
  // Holds the reload of the visible list. While it is pending, the hidden tab's count must stay at
  // 1, and it may rise to 2 only after the release.
  const isFirst = backend.intercept('/estateOperation/reportList', { isHeld: true });
  await app.tap(app.visibleText('待审核').first());
  await app.button('通过').click();
  await app.text('确认').click();
  await app.expectToast('审核完成');
  expect(loads()).toBe(1);
  await app.releaseResponse(isFirst);
  await expect.poll(loads).toBe(2);
});

/** Opens a company that waits for the auditor. */
async function openCompany(app: App) {
  // With every company waiting, whichever one is second in the list offers the 通过 button.
  for (const company of app.backend.records.companies) company.status = 0;
  await app.open('auditor');
  await app.text('门店管理').first().click();
  await app.tap(app.visibleText(/公司$/).nth(1));
  await expect(app.button('通过')).toBeVisible();
  await app.settle();
}

test('a hidden list whose reload is refused shows no message, and loads when it is opened', async ({
  app,
}) => {
  const stores = '/management/getStoreList';
  await openCompany(app);
  app.backend.intercept(stores, { code: 7, message: '无权查看门店' });
  await app.button('通过').click();
  await expect(app.pageTab('公司管理')).toBeVisible();
  // Counts all loads of the store list: 1 when the management page opened, 2 for the refused
  // reload behind 公司管理, and 3 once its tab is opened.
  await expect.poll(() => app.requestsTo(stores).length).toBe(2);
  // Gives a message the time to appear; the check for a hidden toast would otherwise pass at once.
  await app.settle();
  await expect(app.toast()).toBeHidden();
  await app.pageTab('门店管理').click();
  await expect.poll(() => app.requestsTo(stores).length).toBe(3);
});

test('a pending reload of an earlier page delays no later one', async ({ app, page }) => {
  await openCompany(app);
  app.backend.intercept('/management/getCompanyList', { isHeld: true });
  await app.button('通过').click();
  await expect(app.pageTab('公司管理')).toBeVisible();
  await app.back();
  await app.text('合同审核').click();
  const contracts = page.getByRole('tabpanel', { name: '合同楼盘' });
  await app.tap(contracts.getByText('待审核', { exact: true }).first());
  await app.button('审核通过').click();
  await expect(app.toast()).toHaveText('审核通过成功');
  // The short timeout is the point: the company list stays held to the end, so a return that
  // waited for it would not arrive in time.
  await expect(app.heading('合同楼盘')).toBeVisible({ timeout: 1500 });
});

test('after passing a company, the user returns from its log to its new status', async ({ app }) => {
  await openCompany(app);
  app.backend.intercept('/management/getCompanyList', { delay: 500 });
  // The wait is set up before the tap and awaited after it, since a response that comes before
  // anyone listens is missed. The same goes for `reload` below.
  const answer = app.page.waitForResponse('**/management/reviewCompany/v2');
  await app.button('通过').click();
  await answer;
  const reload = app.page.waitForResponse(/getCompanyDetail/);
  await app.goTo('StoreChangeLog', { id: 'company-1', enterFromCompany: true });
  await reload;
  await app.settle();
  await app.back();
  await expect(app.heading('公司信息')).toBeVisible();
  await expect(app.button('通过')).toBeHidden();
});
