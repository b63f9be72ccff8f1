import { expect, test } from './app.ts';

test('what the old session still asks for neither ends nor changes the new one', async ({ app, backend }) => {
  await app.open('agent');
  // The old account's answers come when the next one is already logged in.
  const former = backend.disturb('/login/authority', { isHeld: true, code: -401, message: '登录已过期' });
  await app.comeBack();
  await app.page.evaluate(() => zvhm.NavigationService.resetToLoginPage());
  await app.login('shopkeeper');
  await expect(app.tab('我的')).toBeVisible();
  await app.answer(former);
  await expect(app.tab('我的')).toBeVisible();
  await expect(app.text('登录已过期')).toBeHidden();
});

test('the page views of a session are sent with its end, and none wait for the next user', async ({
  app,
  page,
}) => {
  await app.open('agent');
  const batches = () => app.sent('/app/event/push');
  const noted = () => page.evaluate(() => zvhm.viewedPages());
  await expect.poll(noted).toBeDefined();
  await app.goTo('ErrorCorrectionList');
  await expect.poll(noted).toContain('ErrorCorrectionList');
  const before = batches().length;
  await page.evaluate(() => zvhm.NavigationService.resetToLoginPage());
  await expect.poll(() => batches().length).toBe(before + 1);
  expect(JSON.stringify(batches().at(-1))).toContain('errorCorrectionList');
  await app.login('shopkeeper');
  await expect(app.tab('我的')).toBeVisible();
  await page.waitForTimeout(3000);
  for (const batch of batches().slice(before + 1))
    expect(JSON.stringify(batch)).not.toContain('errorCorrectionList');
});

test('another user who logs in within a session starts with nothing of it', async ({ app, page }) => {
  await app.open('agent');
  await page.evaluate(() => {
    zvhm.AppStorage.save('SearchHistory', ['归燕华庭']);
    zvhm.appStore.dispatch({ type: 'CUSTOMER_LIST_CHANGE_SEARCH_TEXT', searchText: '王' });
    zvhm.NavigationService.openLoginPage();
  });
  await app.login('shopkeeper');
  await expect(app.tab('我的')).toBeVisible();
  const left = await page.evaluate(() => [
    zvhm.AppStorage.get('SearchHistory'),
    zvhm.appStore.getState().customerList.searchText,
  ]);
  expect(left).toEqual([null, '']);
});
