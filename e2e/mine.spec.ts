/*
 * Tests the user's own tab and the pages reached from it: personal data, company, password,
 * closing the account, feedback, cache and logout. Tests log in through `openMine` and press
 * buttons by name through `open`. Failures come in two kinds: an intercepted path answers with an
 * error, while a routed request reaches the backend and only its answer is dropped, so that the
 * app must cope with a change it can't be sure of. Results are checked on the page and, where that
 * isn't proof enough, in the backend's records, the requests sent or the app's storage.
 */
import { type App, expect, test } from './app.ts';
import { row, uploadAvatar } from './formSteps.ts';

const openMine = async (app: App, login: string) => {
  await app.open(login);
  await app.tab('我的').click();
};
/**
 * Builds a chain of promises in which each click waits for the one before. The buttons are pressed
 * strictly in order, and a failed click stops those after it.
 */
const open = (app: App, ...names: string[]) =>
  names.reduce(async (before, name) => {
    await before;
    await app.button(name).last().click();
  }, Promise.resolve());
/**
 * These locators look for the fields only when they are used, so the form needn't be on the screen
 * yet.
 */
const loginForm = (app: App) => ({
  account: app.page.getByPlaceholder('请输入账号/手机号'),
  password: app.page.getByPlaceholder('请输入登录密码'),
});

test('a new name and photo show at once on the tab of the user', async ({ app }) => {
  await openMine(app, 'agent');
  await expect(app.text('经纪人')).toBeVisible();
  await app.goTo('PersonalEdit');

  // Without the 1:1 photo the dialog can still be closed, but the form can't be saved until a new
  // one is uploaded.
  await row(app, '设置头像').click();
  await app.button('删除1:1头像').click();
  await expect(app.text('3: 4头像和1: 1头像都必须上传')).toBeVisible();
  await app.button('关闭').last().click();
  await open(app, '保存');
  await app.expectToast('请上传1:1的头像');

  await row(app, '设置头像').click();
  await app.text('点击上传').click();
  await uploadAvatar(app);

  await app.field('姓名').fill('陈晓明😀');
  // The emoji is dropped from the name and the rest is kept.
  await expect(app.field('姓名')).toHaveValue('陈晓明');
  await app.field('姓名').fill('陈小明');
  // Fifteen digits, three short of the required 18.
  await app.field('证件号').fill('320502900105123');
  await open(app, '保存');
  await app.expectToast('证件号码不得少于18位');
  await app.field('证件号').fill('');
  // Without its two spaces this has 6 + 8 + 3 + 1 = 18 characters, the last a full-width `Ｘ`. It
  // is typed key by key, so that the field handles each character as it arrives, and the form must
  // accept it.
  await app.field('证件号').pressSequentially('320502 19900105 123Ｘ');
  await open(app, '保存');
  await expect(app.toast()).toHaveText('保存成功');
  await expect(app.text('陈小明')).toBeVisible();
  const agent = app.backend.records.accounts.find(({ login }) => login === 'agent');
  expect(agent?.name).toBe('陈小明');
  expect(agent?.personal.onePhotoUrl).toContain('/img/files/');
  expect(agent?.personal.photoUrl).toContain('/portrait/');
});

test('personal data that did not load can be neither changed nor lost', async ({ app }) => {
  await openMine(app, 'agent');
  // The tab has to be there before the failure starts, because the failure concerns the form
  // alone.
  await expect(app.text('设置中心')).toBeVisible();
  const lift = app.backend.intercept('/my/getUserInfo', { status: 500, times: Infinity });
  await app.goTo('PersonalEdit');
  await expect(app.text('加载失败，点击重新加载')).toBeVisible();
  // With no button to save, a form that has no data can't overwrite the record.
  await expect(app.button('保存')).toBeHidden();
  await lift();
  await app.text('加载失败，点击重新加载').click();
  await expect(app.field('姓名')).toHaveValue('陈晓明');
});

test('the user works for another company of the city', async ({ app, page }) => {
  await openMine(app, 'agent');
  await open(app, '切换');
  app.backend.intercept('/user/change/company', { code: -1, message: '暂时无法切换' });
  await page.getByRole('radio', { name: '苏州园区公司' }).click();
  await app.expectToast('暂时无法切换');
  // The refused change must leave the old company selected, not the one that was clicked.
  await expect(page.getByRole('radio', { name: '苏州公司' })).toBeChecked();
  // The response gets lost, but the change is saved.
  const change = '**/user/change/company';
  await page.route(change, async (route) => {
    await route.fetch({ maxRetries: 2 });
    await route.abort();
  });
  await page.getByRole('radio', { name: '苏州园区公司' }).click();
  // The dialog may close only if the app finds out without the answer that the change was made.
  await expect(app.text('切换公司')).toBeHidden();
  await expect(app.text('苏州园区公司')).toBeVisible();
  // From here on answers arrive again, and changing must work in both directions after the lost
  // one.
  await page.unroute(change);
  await open(app, '切换');
  await page.getByRole('radio', { name: '苏州公司' }).click();
  await expect(app.text('切换公司')).toBeHidden();
  await expect(app.text('苏州公司')).toBeVisible();
  await open(app, '切换');
  await page.getByRole('radio', { name: '苏州园区公司' }).click();
  await expect(app.text('切换公司')).toBeHidden();
  await expect(app.text('苏州园区公司')).toBeVisible();
});

test('a change of company whose response is lost is recognised, however its id is written', async ({
  app,
  page,
  backend,
}) => {
  const company = { cityCompanyId: 2, cityCompanyName: '苏州园区公司' };
  await openMine(app, 'agent');
  backend.intercept('/user/current/company', { data: [company] });
  await open(app, '切换');
  backend.intercept('/user/change/company', { isLost: true });
  // The list has the id as the number `2`, this answer as the string `'2'`. A strict comparison
  // would call them different and take the change for failed.
  backend.intercept('/login/getUserCity', { data: { ...company, cityCompanyId: '2' } });
  await page.getByRole('radio', { name: '苏州园区公司' }).click();
  await expect(app.text('切换公司')).toBeHidden();
});

test('a new password ends the session, and only it opens the next', async ({ app, page }) => {
  await openMine(app, 'agent');
  await open(app, '设置中心', '修改密码');
  // `again` defaults to the new password, so only the case of a mismatch has to pass it.
  const change = async (old: string, fresh: string, again = fresh) => {
    await app.field('旧密码').fill(old);
    await app.field('新密码').fill(fresh);
    await app.field('确认密码').fill(again);
    await open(app, '确认修改');
  };
  const rule = '密码为8~16位的大小写、英文和数字组合';
  // Each entry is the expected toast followed by the arguments of `change`. The first breaks two
  // rules, as `short` is also too short, and so fixes that the mismatch is reported first. In the
  // last, the new password is fine and only the old one is wrong.
  for (const [answer, ...typed] of [
    ['两次新密码不一致！', 'Pass1234', 'short', 'other'],
    [rule, 'Pass1234', 'pass12345'],
    [rule, 'Pass1234', 'Pass_12345'],
    [rule, 'Pass1234', 'Fresh 2027'],
    [rule, 'Pass1234', 'Fresh2027            x'],
    ['旧密码和新密码不能一致', 'Pass1234', 'Pass1234'],
    ['旧密码错误', 'Pass12340', 'Fresh2027'],
  ] as [string, string, string, string?][]) {
    await change(...typed);
    await app.expectToast(answer);
  }
  // The space after each password must not count: the old one is accepted, and the login below
  // works with `Fresh2027` alone.
  await change('Pass1234 ', 'Fresh2027 ');
  await expect(app.toast()).toHaveText('密码重置成功，请重新登录');
  const { account, password } = loginForm(app);
  await expect(account).toHaveValue('agent');
  await expect(password).toHaveValue('');
  // The session must end on both sides, in the app's storage and in the backend's records.
  expect(await page.evaluate(() => zvhm.AppStorage.get('userToken'))).toBeNull();
  expect(app.backend.records.sessions.size).toBe(0);

  // Called without a password, `login` uses its default, which must no longer be accepted.
  await app.login('agent');
  await app.expectToast('账号或密码错误');
  await app.login('agent', 'Fresh2027');
  await expect(app.tab('我的')).toBeVisible();
});

test('an account without open orders is closed with a code', async ({ app }) => {
  await openMine(app, 'finance');
  await open(app, '设置中心', '账号注销', '下一步');
  await open(app, '获取验证码');
  await app.expectToast('发送成功，请耐心等待！');
  // Five digits are refused before any confirmation is asked for. The wrong code with six digits
  // passes that check and is refused only after the confirmation.
  await app.field('验证码').fill('12345');
  await open(app, '提交注销');
  await app.expectToast('验证码格式不正确！');
  await app.field('验证码').fill('654321');
  await open(app, '提交注销');
  await app.text('确认').click();
  await app.expectToast('验证码错误或已失效');
  await app.field('验证码').fill('123456');
  await app.wait(3000);
  await open(app, '提交注销');
  await app.text('确认').click();
  await expect(app.toast()).toHaveText('注销成功');
  const { account, password } = loginForm(app);
  // Unlike after a change of password, the account name is gone from the form too.
  await expect(account).toHaveValue('');
  await expect(password).toHaveValue('');
  await app.clearToast();
  await app.login('finance');
  await app.expectToast('账号或密码错误');
});

test('a lost change of password or account is reported on the login page', async ({ app, page }) => {
  // Lets the backend carry out the request and then drops the answer, so the change is made but
  // the app sees a failed request.
  const loseAnswer = (path: string) =>
    page.route(path, async (route) => {
      await route.fetch({ maxRetries: 2 });
      await route.abort();
    });
  await openMine(app, 'finance');
  await open(app, '设置中心', '修改密码');
  await app.field('旧密码').fill('Pass1234');
  await app.field('新密码').fill('Fresh2027');
  await app.field('确认密码').fill('Fresh2027');
  await loseAnswer('**/my/changePassword');
  await open(app, '确认修改');
  await expect(app.text('修改密码时未收到回复，密码可能已修改，请先用新密码登录')).toBeVisible();
  await expect(loginForm(app).password).toHaveValue('');

  // The new password works, which shows that the change was saved although its answer was lost.
  await app.login('finance', 'Fresh2027');
  await app.tab('我的').click();
  await open(app, '设置中心', '账号注销', '下一步');
  await open(app, '获取验证码');
  await app.expectToast('发送成功，请耐心等待！');
  await app.field('验证码').fill('123456');
  await loseAnswer('**/login/account/cancel');
  await open(app, '提交注销');
  await app.text('确认').click();
  await expect(app.text('注销账号时未收到回复，账号可能已注销')).toBeVisible();
  await expect(loginForm(app).password).toHaveValue('');
});

test('open orders prevent the closing of an account', async ({ app }) => {
  await openMine(app, 'agent');
  await open(app, '设置中心', '账号注销', '下一步');
  await expect(app.text(/报备单待审核/)).toBeVisible();
  // Counts only visible buttons, so one left on a hidden page doesn't matter.
  await expect(app.button('下一步').locator('visible=true')).toHaveCount(0);
});

test('a report to the platform is sent once, and not lost by accident', async ({ app, page }) => {
  await openMine(app, 'agent');
  await open(app, '意见反馈', '保存');
  await app.expectToast('还未选择问题类型');
  await page.getByRole('checkbox', { name: '数据有误' }).click();
  await page.getByRole('checkbox', { name: '功能异常' }).click();
  // Two turns, because the question must come at every attempt to leave, also after it was once
  // cancelled.
  for (let turn = 0; turn < 2; turn += 1) {
    await app.back();
    await expect(app.text('确认退出当前页面吗？')).toBeVisible();
    await app.text('取消').click();
  }
  await app.field('问题描述').fill('成'.repeat(200));
  await expect(app.text('200/200')).toBeVisible();
  // The second click comes before the first save can be finished and must not send another report.
  await app.button('保存').dblclick();
  await expect(app.toast()).toHaveText('保存成功');
  await expect(app.text('意见反馈')).toHaveCount(1);
  // One inner list means one request. Its types stand in the order in which they were ticked: 数据有误
  // first, then 功能异常.
  expect(app.requestsTo('/my/feedback').map(({ typeList }) => typeList)).toEqual([
    ['feedback-type-3', 'feedback-type-1'],
  ]);
});

test('the cache is emptied only on demand', async ({ app, page }) => {
  await openMine(app, 'agent');
  await page.evaluate(async () => {
    // 3.5 × 1024 × 1024 bytes, which the page must show as `3.50M`.
    await (await caches.open('test')).put('/kept', new Response(new Uint8Array(3.5 * 1024 * 1024)));
  });
  await open(app, '设置中心');
  await app.text('3.50M').click();
  await app.text('取消').click();
  await expect(app.text('确定要清除缓存吗？')).toBeHidden();
  await app.text('3.50M').click();
  await app.text('确定').click();
  await expect(app.toast()).toHaveText('缓存清除成功');
  await expect(app.text('0.00M')).toBeVisible();
});

test('the logout works even if the backend does not receive it', async ({ app, page }) => {
  await openMine(app, 'agent');
  app.backend.intercept('/login/loginOut', { status: 500 });
  await open(app, '退出登录');
  await expect(app.text('确认退出当前账号吗？')).toBeVisible();
  await app.text('确认').click();
  // The login page must appear despite the failed request, with the account name still filled in.
  await expect(loginForm(app).account).toHaveValue('agent');
  expect(await page.evaluate(() => zvhm.AppStorage.get('userData'))).toBeNull();
  // The next user sees none of the previous user's data.
  await app.login('finance');
  await app.tab('我的').click();
  await expect(app.text('孙丽')).toBeVisible();
  await expect(app.text('提现账户管理')).toBeHidden();
});

test('the tab shows what the user was granted and what the backend offers', async ({ app }) => {
  const activity = { activityName: '积分兑好礼', imageUrl: '', chargeOff: true };
  app.backend.intercept('/activity/getActivityMain', { data: activity, times: Infinity });
  const lift = app.backend.intercept('/my/getMenu', { status: 500, times: Infinity });
  const agent = app.backend.records.accounts.find(({ login }) => login === 'agent');
  // With this grant the address book asks for the certification first; the other tests open it as
  // the same agent without being asked.
  agent?.grants.add('openStoreCertificationModal');
  await openMine(app, 'agent');
  await expect(app.button('积分兑好礼')).toBeVisible();
  // `chargeOff: true` in the activity isn't enough to show this entry to the user.
  await expect(app.text('奖品核销')).toBeHidden();
  await expect(app.text('菜单加载失败，点击重新加载')).toBeVisible();
  await lift();
  await app.text('菜单加载失败，点击重新加载').click();
  // Users without the store certification are first asked to get it.
  await open(app, '通讯录');
  await expect(app.text('去认证')).toBeVisible();
});
