/*
 * Drives the app in a browser through registration, login, password reset and change of role. The
 * app fixture finds controls by their visible captions, and its backend lets a test replace or
 * lose a response and inspect the stored records. The tests of registration and login begin with
 * openLogin, because the consent comes before the login page; the role tests start with app.open.
 * Long tests correct one form step by step, so each step relies on the values left by earlier
 * ones.
 */
import { type App, expect, test } from './app.ts';

const PHONE = '13912345678';

/** Types each text into the field with its caption: `{ 姓名: '沈一诺' }`. */
async function fill(app: App, fields: Record<string, string>) {
  // Filling replaces the former text of a field and leaves the others alone, so later calls name
  // just the fields that change.
  for (const [name, text] of Object.entries(fields)) {
    await app.field(name).fill(text);
  }
}

/** Presses a button and expects a toast with this text. */
async function expectAnswer(app: App, button: string, text: string) {
  await app.button(button).click();
  await app.expectToast(text);
}

async function openLogin(app: App) {
  await app.start();
  await app.text('同意').click();
}

/**
 * Needs a valid phone number in the form. Besides the toast, a countdown such as "59s" must
 * appear; the pattern has to match the whole text.
 */
async function requestCode(app: App) {
  await expectAnswer(app, '获取验证码', '发送成功，请耐心等待！');
  await expect(app.text(/^\d+s$/)).toBeVisible();
}

test('a user who refuses the consent learns that the app needs it', async ({ app, page }) => {
  await app.start();
  await app.text('拒绝').click();
  await expect(page.getByRole('dialog')).toContainText('无法使用本应用');
  // Accepts a missing value as well as false, since both mean that no consent was stored.
  expect(await page.evaluate(() => zvhm.AppStorage.get('Agree'))).toBeFalsy();
});

test('an agent registers and logs in with the data from the form', async ({ app, page }) => {
  await openLogin(app);
  await app.text('用户注册').click();
  await page.getByRole('button', { name: '下一步' }).click();

  await fill(app, { 姓名: '沈一诺', 手机号: '139', 设置密码: 'Pass123' });
  // The name field drops the emoji and keeps the rest.
  await page.getByRole('textbox', { name: '姓名' }).fill('沈一诺😀');
  await expect(page.getByRole('textbox', { name: '姓名' })).toHaveValue('沈一诺');
  await expectAnswer(app, '获取验证码', '请输入正确的手机号！');
  await fill(app, { 手机号: PHONE });
  await requestCode(app);
  // The code is still empty and the box unchecked, yet the password is reported. Together with the
  // next steps this fixes the order of the checks: name, password, code, consent.
  await expectAnswer(app, '注册', '密码格式不正确');
  // The first password has 20 characters, the second a space inside. "Pass123" above fails with 7,
  // while "Pass12345" passes with 9.
  for (const password of ['Pass1234567890123456', 'Pass 12345']) {
    await fill(app, { 设置密码: password });
    await expectAnswer(app, '注册', '密码格式不正确');
  }
  // The password is still invalid here, so this message shows that the name is checked first and
  // that spaces don't count as a name.
  await fill(app, { 姓名: '  ' });
  await expectAnswer(app, '注册', '请填写姓名');
  // Spaces around the password are allowed and removed: the login form later holds "Pass12345".
  await fill(app, { 姓名: '沈一诺', 设置密码: ' Pass12345 ', 验证码: '12345' });
  await expectAnswer(app, '注册', '验证码格式不正确');
  await fill(app, { 验证码: '123456' });
  await expectAnswer(app, '注册', '请阅读并同意隐私政策与用户协议');
  await page.getByRole('checkbox').click();

  // The backend refuses a person without login right. The form keeps its data.
  app.backend.intercept('/login/register/v108', { code: -29001 });
  await app.button('注册').click();
  await app.confirm();
  await expect(page.getByRole('textbox', { name: '姓名' })).toHaveValue('沈一诺');

  // The interception covered one request, so the same form now reaches the real endpoint.
  await app.button('注册').click();
  await expect(app.toast()).toHaveText('注册成功');
  await expect(page.getByPlaceholder('请输入账号/手机号')).toHaveValue(PHONE);
  await expect(page.getByPlaceholder('请输入登录密码')).toHaveValue('Pass12345');
  await expect(app.toast()).toBeHidden();
  await page.getByRole('checkbox', { name: '已阅读并同意' }).click();
  await app.button('登录').click();
  await expect(app.heading('待认证')).toBeVisible();
});

test('a platform account belongs to the company whose code was scanned', async ({ app, page }) => {
  await openLogin(app);
  await app.text('用户注册').click();
  await page.getByRole('radio', { name: '平台账户' }).click();
  await page.getByRole('button', { name: '下一步' }).click();
  await app.text('去认证').click();

  await expect(app.text('去认证')).toBeHidden();
  // Leaving the scanner without a code opens the same dialog again.
  await app.back();
  // Opening the dialog again proves that its button still works after a cancelled scan.
  await app.text('去认证').click();
  const code = await page.request.get(`${app.backend.url}/img/codes/company-wuxi.png`);
  // Start waiting before the click, or the event could fire unnoticed. The promise is awaited
  // after the click, since nothing opens the chooser earlier.
  const chooser = page.waitForEvent('filechooser');
  await app.text('相册').click();
  await (await chooser).setFiles({ name: 'code.png', mimeType: 'image/png', buffer: await code.body() });

  await expect(app.text('无锡公司')).toBeVisible();
  // This number has 17 characters. The accepted one below has 18, with X as the last.
  await fill(app, { 姓名: '沈一诺', 手机号: PHONE, 账号: 'shenyn', 证件号: '32050019900307123' });
  await expectAnswer(app, '注册', '证件号格式不正确');
  await fill(app, { 证件号: '32050019900307123X', 设置密码: 'Pass12345', 验证码: '123456' });
  await page.getByRole('checkbox').click();
  await requestCode(app);
  await app.button('注册').click();
  await expect(app.text('请等待平台人事分配账号权限')).toBeVisible();
  await page.getByRole('button', { name: '知道了' }).click();
  await expect(page.getByPlaceholder('请输入账号/手机号')).toHaveValue(PHONE);
  // The new account is the last record. Its company can come just from the scanned picture, as the
  // form never asks for it.
  expect(app.backend.records.accounts.at(-1)).toMatchObject({
    login: 'shenyn',
    cityCompanyId: 'company-wuxi',
    hasLoginRight: false,
  });
});

test('a forgotten password is replaced', async ({ app, page }) => {
  await openLogin(app);
  // The spaces in the number are gone when it is carried over to the reset form.
  await page.getByPlaceholder('请输入账号/手机号').fill('138 0000 0001');
  await app.text('找回密码').click();
  await expect(page.getByRole('textbox', { name: '手机号' })).toHaveValue('13800000001');
  await expectAnswer(app, '完成', '必填字段不能为空，请检查！');

  // A request with a forged signature gets no SMS code.
  const forged = await page.request.post(`${app.backend.url}/fetch/zvnh/login/findPassword/getPhoneCode`, {
    data: { phone: '13800000001' },
    headers: { sign: 'c2lnbg==', t: String(Date.now()) },
  });
  // The refusal is read from the code in the JSON body, where 0 means success.
  expect((await forged.json()).code).not.toBe(0);
  await requestCode(app);
  await fill(app, { 验证码: '123456', 设置密码: 'Fresh 1234' });
  await expectAnswer(app, '完成', '密码格式不正确');
  // The trailing space is accepted, so the message now concerns the code, which has five digits
  // instead of six.
  await fill(app, { 验证码: '12345', 设置密码: 'Fresh1234 ' });
  await expectAnswer(app, '完成', '验证码格式不正确！');
  // Six digits pass the format check, so this message is about a wrong code.
  await fill(app, { 验证码: '654321' });
  await expectAnswer(app, '完成', '验证码错误或已失效');
  // The wrong attempt did not use up the requested code: it works without requesting another.
  await fill(app, { 验证码: '123456' });
  await expectAnswer(app, '完成', '密码重置成功，请重新登录');
  await expect(page.getByPlaceholder('请输入账号/手机号')).toHaveValue('13800000001');

  // A remembered password stays hidden, even if the user adds a character.
  const password = page.getByPlaceholder('请输入登录密码');
  await expectAnswer(app, '显示密码', '已记住的密码不能查看，请重新输入');
  // Moves the cursor to the end, so that the digit is added to the remembered password instead of
  // being typed into it elsewhere.
  await password.press('End');
  await password.pressSequentially('5');
  await app.button('显示密码').click();
  await expect(password).toHaveAttribute('type', 'password');
  // Emptying the field ends the protection of the remembered password. What is typed afterwards
  // may be shown, and its outer spaces don't prevent the login.
  await password.fill('');
  await password.fill(' Fresh1234 ');
  await app.button('显示密码').click();
  await expect(password).not.toHaveAttribute('type', 'password');

  await page.getByRole('checkbox', { name: '已阅读并同意' }).click();
  await app.button('登录').click();
  await expect(app.tab('我的')).toBeVisible();
});

test('after a lost response to a new password, a retry needs a confirmation', async ({ app, page }) => {
  await openLogin(app);
  await page.getByPlaceholder('请输入账号/手机号').fill('13800000001');
  await app.text('找回密码').click();
  await requestCode(app);
  await fill(app, { 验证码: '123456', 设置密码: 'Fresh1234' });
  // The backend still carries out the request; just its response goes missing.
  app.backend.intercept('/login/findPassword', { isLost: true });
  await expectAnswer(app, '完成', '网络异常，请先确认是否已提交');
  // The user tries again. The app must ask first, since the first try may have worked.
  await app.button('完成').click();
  await expect(app.text(/^上次操作未收到回复，可能已经成功/)).toBeVisible();
  // Cancelling sends no second request. The login with the new password below therefore proves
  // that the first one took effect.
  await app.confirm('取消');
  await app.back();
  await app.login('13800000001', 'Fresh1234');
  await expect(app.tab('我的')).toBeVisible();
});

test('an account without a type chooses one and logs in again', async ({ app, page }) => {
  await openLogin(app);
  await app.login('chooser');
  await expect(app.text('账号已注册，请选择登陆的账号类型')).toBeVisible();
  await page.getByRole('radio', { name: '平台账户' }).click();
  await page.getByRole('button', { name: '下一步' }).click();
  // Choosing a type does not log the user in. The second login skips the choice and reaches the
  // tabs.
  await app.expectToast('请重新登录');
  await app.login('chooser');
  await expect(app.tab('我的')).toBeVisible();
});

test('another role reloads the tabs with its grants', async ({ app, page }) => {
  await app.open('manager');
  await expect(app.tab('客源')).toBeVisible();
  await app.goTo('ChooseRole');
  await expect(page.getByRole('radio', { name: /^超级管理员/ })).toContainText('当前');
  // The current role is preselected, so confirming without a choice is answered with a toast.
  await expectAnswer(app, '确定', '与当前角色相同');
  await expect(page.getByRole('radio', { name: /^法务/ })).toBeDisabled();

  // An exact name avoids other roles whose names start the same.
  await page.getByRole('radio', { name: '楼盘运营', exact: true }).click();
  // The new role applies even if the response is lost and the role's company fails to load.
  app.backend.intercept('/login/changeRoles', { isLost: true });
  // Both interceptions must be set before the confirmation, which triggers the requests.
  app.backend.intercept('/login/getUserCity', { status: 500 });
  await page.getByRole('button', { name: '确定' }).click();
  await expect(app.tab('首页')).toBeVisible();
  await expect(app.tab('客源')).toHaveCount(0);

  await app.goTo('ChooseRole');
  // The current role's label has 当前 added, so the search goes by the beginning of the name.
  // Several roles may match, hence the first.
  await expect(page.getByRole('radio', { name: /^楼盘运营/ }).first()).toContainText('当前');
});

test('the home page keeps no buttons of the previous role', async ({ app, page }) => {
  await app.open('manager');
  // A locator searches anew at each expectation, so this one serves both before and after the
  // change of role.
  const formerButton = page.getByRole('button', { name: '门店管理' });
  await expect(formerButton).toBeVisible();
  await app.goTo('ChooseRole');
  await page.getByRole('radio', { name: '经纪人', exact: true }).click();
  await page.getByRole('button', { name: '确定' }).click();
  // Wait for a button of the new role first. Otherwise the count of 0 could be met while the home
  // page is still loading.
  await expect(page.getByRole('button', { name: '宣传海报' })).toBeInViewport();
  await expect(formerButton).toHaveCount(0);
});
