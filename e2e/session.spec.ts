import { type App, expect, test } from './app.ts';

test.beforeEach(({ backend }) => {
  // A user who logs in again gets the same token, which makes the sessions hard to tell apart.
  backend.records.reusesTokens = true;
});

test('late responses to the old session neither end nor change the new one', async ({ app, backend }) => {
  await app.open('agent');
  // This response arrives after the next login.
  const former = backend.intercept('/login/authority', { isHeld: true, code: -401, message: '登录已过期' });
  await app.comeBack();
  await app.page.evaluate(() => zvhm.NavigationService.resetToLoginPage());
  await app.login('agent');
  await expect(app.tab('我的')).toBeVisible();
  await app.releaseResponse(former);
  // Doesn't wait: the message would disappear by itself, and a second later the tabs.
  expect(await app.text('登录已过期').isVisible()).toBe(false);
});

test('a late response to a logout leaves the next session alone', async ({ app, backend }) => {
  await app.open('manager');
  await app.tab('我的').click();
  const answer = backend.intercept('/login/loginOut', { isHeld: true, data: null });
  await app.button('退出登录').click();
  await app.confirm('确认');
  await expect.poll(() => app.requestsTo('/login/loginOut').length).toBe(1);
  // Another request reports the ended session before the logout's response arrives.
  backend.records.sessions.clear();
  await app.comeBack();
  await expect(app.button('登录')).toBeVisible();
  await app.clearToast();
  await app.login('manager');
  await expect(app.tab('我的')).toBeVisible();
  await app.releaseResponse(answer);
  await expect(app.tab('我的')).toBeVisible();
});

/** Lets a user visit a page, and ends the session. Returns the uploads of page visits since. */
async function visitAndLeave(app: App) {
  await app.open('agent');
  const noted = () => app.page.evaluate(() => zvhm.viewedPages());
  await expect.poll(noted).toBeDefined();
  await app.goTo('ErrorCorrectionList');
  await expect.poll(noted).toContain('ErrorCorrectionList');
  const before = app.requestsTo('/app/event/push').length;
  const uploads = () =>
    app
      .requestsTo('/app/event/push')
      .slice(before)
      .map((upload) => JSON.stringify(upload));
  await app.page.evaluate(() => zvhm.NavigationService.resetToLoginPage());
  await expect.poll(uploads).toEqual([expect.stringContaining('errorCorrectionList')]);
  return uploads;
}

test('the page visits of a session are sent at its end', async ({ app, page }) => {
  const uploads = await visitAndLeave(app);
  await app.login('shopkeeper');
  await expect(app.tab('我的')).toBeVisible();
  await page.waitForTimeout(3000);
  expect(uploads().slice(1).join()).not.toContain('errorCorrectionList');
});

test('page visits that are refused at the end of a session are sent after the next login', async ({
  app,
  backend,
}) => {
  backend.intercept('/app/event/push', {
    when: ({ dataList }) => JSON.stringify(dataList).includes('errorCorrectionList'),
    status: 500,
  });
  const uploads = await visitAndLeave(app);
  await app.login('shopkeeper');
  await expect.poll(() => uploads().slice(1).join()).toContain('errorCorrectionList');
});

test('another user who logs in within a session inherits nothing from it', async ({ app, page }) => {
  await app.open('agent');
  await page.evaluate(() => {
    zvhm.AppStorage.save('SearchHistory', ['归燕华庭']);
    zvhm.appStore.dispatch({ type: 'CUSTOMER_RESET_DATAIL_DATA', detailId: 'customer-1' });
    zvhm.NavigationService.openLoginPage();
  });
  await app.login('shopkeeper');
  await expect(app.tab('我的')).toBeVisible();
  const left = await page.evaluate(() => [
    zvhm.AppStorage.get('SearchHistory'),
    zvhm.appStore.getState().customerList.detailId,
  ]);
  expect(left).toEqual([null, '']);
});

/** Switches to another role. Returns the function that lets its grants arrive. */
async function changeRole(app: App) {
  await app.open('manager');
  await app.goTo('ChooseRole');
  await app.page.getByRole('radio', { name: '楼盘运营', exact: true }).click();
  const grants = app.backend.intercept('/login/authority', { isHeld: true });
  await app.button('确定').click();
  await expect.poll(() => app.requestsTo('/login/authority').length).toBe(2);
  return grants;
}

test('a role whose grants come after the end of its session opens no tabs in the next one', async ({
  app,
}) => {
  const grants = await changeRole(app);
  await app.changeUser('manager');
  await app.releaseResponse(grants);
  // Leaves time for a wrong reload of the tabs, which would request the user's data again.
  await app.page.waitForTimeout(500);
  expect(app.requestsTo('/my/getUserInfo')).toHaveLength(2);
  expect(await app.page.evaluate(() => zvhm.AppStorage.get('authority'))).toBeTruthy();
});

test('a user who comes back to the app during a role change reads of no changed grants', async ({ app }) => {
  const grants = await changeRole(app);
  await app.comeBack();
  await app.releaseResponse(grants);
  await expect(app.tab('我的')).toBeVisible();
  await expect(app.text(/权限变更/)).toBeHidden();
});

test('of two logins only the newer one counts, however late the older one is answered', async ({
  app,
  page,
  backend,
}) => {
  await app.start();
  await app.text('同意').click();
  const path = '/login/password/v108';
  const older = backend.intercept(path, { isHeld: true });
  await app.login('agent');
  await expect.poll(() => app.requestsTo(path).length).toBe(1);
  // The message replaces the loading toast, so that the form can be used again.
  await page.goBack();
  await app.expectToast('再按一次退出应用');
  await app.login('finance');
  await expect(app.tab('我的')).toBeVisible();
  await app.releaseResponse(older);
  await page.waitForTimeout(500);
  expect(await page.evaluate(() => zvhm.AppStorage.get('loginName'))).toBe('finance');
  await expect(app.toast()).toBeHidden();
});
