import { expect, test } from './app.ts';

test('what the old session still asks for neither ends nor changes the new one', async ({ app, backend }) => {
  await app.open('agent');
  // The old account's answers come when the next one is already logged in.
  backend.disturb('/login/authority', { delay: 4000, code: -401, message: '登录已过期' });
  await app.comeBack();
  await app.page.evaluate(() => zvhm.NavigationService.resetToLoginPage());
  await app.login('shopkeeper');
  await expect(app.tab('我的')).toBeVisible();
  await app.page.waitForTimeout(4500);
  await expect(app.tab('我的')).toBeVisible();
  await expect(app.text('登录已过期')).toBeHidden();
});
