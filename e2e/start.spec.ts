/*
 * Follows the app from its first launch to a usable home page: consent, login, expired sessions,
 * changed grants, stored page visits and code that loads late or not at all. The tests steer it
 * from outside, by editing the backend's records, by blocking or holding requests and by stopping
 * the page's clock. What they check is mostly what the user sees, and where this isn't enough,
 * they count the requests that reached the backend. Several tests go through the same steps twice,
 * since the app has to recover or remember something from the first round.
 */
import { expect, test } from './app.ts';

test('the first start asks for the privacy consent once', async ({ app, page }) => {
  await page.goto(app.backend.url);
  await expect(app.text('跳过 3')).toBeVisible();
  // Matches the beginning of the text alone, because the number after it may have changed by the
  // time of the click.
  await app.text(/^跳过/).click();
  await expect(app.text('在线服务协议和隐私协议')).toBeVisible();
  await app.text('同意').click();
  await expect(app.text('在线服务协议和隐私协议')).toBeHidden();

  await app.start();
  await expect(page.getByPlaceholder('请输入账号/手机号')).toBeVisible();
  // The check for the login field has to come first: `toBeHidden` also passes on a page that
  // hasn't rendered anything yet.
  await expect(app.text('在线服务协议和隐私协议')).toBeHidden();
});

test('an incomplete login form says what is missing', async ({ app, page }) => {
  await app.start();
  await app.text('同意').click();
  const submit = app.button('登录');
  // Both the consent and the account are missing now, and the consent is reported first. The
  // account's message appears once the box is ticked.
  await submit.click();
  await app.expectToast('请阅读并同意隐私政策与用户协议');
  await page.getByRole('checkbox', { name: '已阅读并同意' }).click();
  await submit.click();
  await expect(app.toast()).toHaveText('账号不能为空！');
});

test('a login field is emptied by a tap, and one Tab leads from the account to the password', async ({
  app,
  page,
}) => {
  await app.start();
  await app.text('同意').click();
  const account = page.getByPlaceholder('请输入账号/手机号');
  await account.fill('agnet');
  await app.button('清空').click();
  await expect(account).toHaveValue('');
  // Types into whatever has the focus and not into a given field, so this works only if the tap on
  // the clear button leaves the focus in the account field.
  await page.keyboard.type('agent');
  await expect(account).toHaveValue('agent');
  await account.press('Tab');
  await expect(page.getByPlaceholder('请输入登录密码')).toBeFocused();
});

test('an agent sees the granted tabs, after a reload without a login', async ({ app }) => {
  await app.open('agent');
  // The pattern allows for more text in this tab than its name, while the other four have to match
  // exactly.
  await expect(app.tabs()).toHaveText(['首页', '房源', '客源', /消息/, '我的']);
  await app.start();
  await expect(app.tabs()).toHaveCount(5);
});

test('the home page loads behind the launch picture, for the current user', async ({ app, page }) => {
  await app.open('agent');
  // Counts all requests since the start of the test, so callers compare it with an earlier count.
  const asked = () => app.requestsTo('/newHouse/houseList/es').length;
  await page.clock.install();
  let minutes = 0;
  /** Returns how often the home page's estates were requested during the launch picture. */
  const launch = async () => {
    minutes += 1;
    // The clock can't be set back, so each launch stops it a minute later than the one before: the
    // first at one minute from now, the second at two. While it stands still, the launch picture
    // can't time out, and each request counted was made behind it.
    await page.clock.pauseAt(Date.now() + minutes * 60_000);
    const before = asked();
    await page.goto(app.backend.url);
    await page.waitForLoadState('networkidle');
    await expect(app.text('跳过 3')).toBeVisible();
    await page.clock.resume();
    return asked() - before;
  };

  expect(await launch()).toBe(1);
  const loaded = asked();
  await app.text(/^跳过/).click();
  await expect(page.getByText('元/m²').first()).toBeAttached();
  // Skipping the picture must show the estates that are already loaded, without asking for them
  // again.
  expect(asked()).toBe(loaded);

  // The home page loads again for another user.
  expect(await launch()).toBe(1);
  await app.changeUser('shopkeeper');
  await expect(app.text('门店作业')).toBeVisible();
  // Two more than `loaded`: one request by the second launch and one for the new user.
  expect(asked()).toBe(loaded + 2);

  // Without a stored consent, the launch must not request any estates.
  await page.evaluate(() => zvhm.AppStorage.save('Agree', undefined));
  expect(await launch()).toBe(0);
});

test('an expired session is reported once and leads to the login page', async ({ app, page }) => {
  await app.open('agent');
  // The backend forgets the session while the page still believes that it is logged in. The event
  // then fires four times in a row, and the user should be told once.
  app.backend.records.sessions.clear();
  await page.evaluate(() => {
    for (let i = 0; i < 4; i += 1) zvhm.emit('ChangeUnreadNum');
  });
  await expect(app.toast()).toHaveText('登录已过期，请重新登录');
  await expect(page.getByPlaceholder('请输入账号/手机号')).toHaveValue('agent');
  // After a new login, an expired session is reported again.
  await app.login('agent');
  await expect(app.tab('我的')).toBeVisible();
  app.backend.records.sessions.clear();
  await page.evaluate(() => zvhm.emit('ChangeUnreadNum'));
  await expect(app.toast()).toHaveText('登录已过期，请重新登录');
});

test('an account without login right is told to wait', async ({ app, page }) => {
  await app.start();
  await app.text('同意').click();
  await app.login('norights');
  await expect(page.getByRole('alertdialog')).toContainText('账号暂无系统登录权限，等待平台人事分配账号权限');
  await app.confirm();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await expect(page.getByPlaceholder('请输入账号/手机号')).toBeVisible();
});

test('changed grants ask for a new login', async ({ app, page }) => {
  await app.open('agent');
  // The grant is removed after the login, so the app has to notice the difference when the user
  // comes back to it.
  app.backend.records.accounts[0]?.grants.delete('houseBtn');
  await app.comeBack();
  await expect(app.toast()).toHaveText('权限变更，请重新登录');
  await expect(page.getByPlaceholder('请输入账号/手机号')).toBeVisible();
});

test('a user without any grant is shown the ways out', async ({ app }) => {
  await app.open('agent');
  // Losing this grant leads to a page of its own and not to the login, as the loss of `houseBtn`
  // does.
  app.backend.records.accounts[0]?.grants.delete('ableLogin');
  await app.comeBack();
  await expect(app.text('暂无权限，请联系管理员')).toBeVisible();
  await expect(app.text('切换角色')).toBeVisible();
  await app.text('切换账号').click();
  await expect(app.text('用户注册')).toBeVisible();
});

test('a login without a backend fails and can be tried again', async ({ app, page }) => {
  await app.start();
  await app.text('同意').click();
  // Cuts off the requests to the backend but not the page's own files, so the form stays usable.
  await page.route('**/fetch/**', (route) => route.abort());
  await app.login('agent');
  await expect(app.toast()).toHaveText('登录失败');
  await page.unroute('**/fetch/**');
  await app.clearToast();
  await app.login('agent');
  await expect(app.tab('我的')).toBeVisible();
});

test('page visits wait in the database and go up in one upload', async ({ app, page }) => {
  await app.openByLogin('agent');
  // Counts just the uploads that contain an event of type 1, so that others don't disturb the
  // numbers below.
  const batches = () =>
    app.backend.records.trackingUploads.filter(({ dataList }) =>
      dataList.some(({ eventType }) => eventType === 1),
    );
  const openPageAndReturn = async () => {
    await app.goTo('AboutUs');
    await app.back();
  };

  // The app uploads once at the start. That upload has ended when the home tab's visit is stored.
  await expect.poll(() => page.evaluate(() => zvhm.viewedPages())).toContain('HomePage');
  for (const name of ['房源', '客源', '我的']) await app.tab(name).click();

  // After a failed upload, the page visits wait for the next upload.
  app.backend.intercept('/app/event/push', { status: 500 });
  await openPageAndReturn();
  // The upload at the start is the first request and the failed one the second. The failed one
  // must not appear among the batches.
  await expect.poll(() => app.requestsTo('/app/event/push').length).toBe(2);
  expect(batches()).toHaveLength(0);

  await openPageAndReturn();
  await expect.poll(() => batches().length).toBe(1);
  // Looks up the newest batch on each call, so the same function reads the second upload further
  // down.
  const visits = () => batches().at(-1)?.dataList ?? [];
  expect(visits().map(({ pageName }) => pageName)).toEqual([
    'HomePage',
    'HousePage',
    'CustomerPage',
    'MinePage',
  ]);
  expect(visits()[1]).toMatchObject({ scene: '1026', lastScene: '1003', userName: '陈晓明' });

  // After an upload, the app deletes the uploaded page visits, but keeps newer ones.
  await expect.poll(() => page.evaluate(() => zvhm.viewedPages())).not.toContain('HousePage');
  await app.tab('首页').click();
  await openPageAndReturn();
  await expect.poll(() => batches().length).toBe(2);
  expect(visits().map(({ pageName }) => pageName)).toEqual(['MinePage', 'HomePage']);
});

test('a page whose code does not arrive can be tried again', async ({ app, page }) => {
  await app.open('agent');
  // Matches the page's script with anything between its name and the ending, such as
  // `/ChooseRole-ab12.js`.
  const code = /\/ChooseRole[^/]*\.js$/;
  await page.route(code, (route) => route.abort());
  await app.goTo('ChooseRole');
  await expect(app.text('暂无网络，请稍后重试')).toBeVisible();
  await page.unroute(code);
  await app.text('重新加载').click();
  await expect(app.text('切换角色')).toBeVisible();
});

test('a page whose code is still loading can be left', async ({ app, page }) => {
  await app.open('agent');
  let arrive = () => {};
  // The function given to a promise runs at once, so `arrive` is the real resolver before the
  // first request can be held.
  const arrived = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  await page.route(/\/ChooseRole[^/]*\.js$/, async (route) => {
    await arrived;
    await route.continue();
  });
  const open = () => app.goTo('ChooseRole');
  await open();
  await expect(page.getByRole('progressbar', { name: '加载中' }).last()).toBeVisible();
  await app.back();
  await expect(app.tab('我的')).toBeVisible();
  // Opens the page again while its code is still held back. Leaving it during the first attempt
  // must not keep the second one from showing it.
  await open();
  arrive();
  await expect(app.text('切换角色')).toBeVisible();
});

test('brand and background are shown before any script runs', async ({ app, page }) => {
  // With all scripts blocked, whatever is visible comes from the HTML and its styles. A ratio of 1
  // requires the whole picture to be inside the window.
  await page.route(/\.js$/, (route) => route.abort());
  await page.goto(app.backend.url);
  await expect(page.locator('#launch svg')).toBeInViewport({ ratio: 1 });
});
