/*
 * Tests what the app does around its pages: polling for sounds, error reports, version offers,
 * notifications, prompts and the back button. Events from outside are triggered through `zvhm` in
 * the page, and their effects are read from the screen, from `platformCalls` or from the backend's
 * records. Tests that depend on timers install the page's clock before the app opens, and then
 * move it themselves.
 */
import type { Page } from '@playwright/test';
import appConfig from '../app.config.ts';
import { type App, expect, test } from './app.ts';

const SOUND_PATH = '/push/register/user/info/getSoundFiles/201';
const pollsOf = (app: App) => app.requestsTo(SOUND_PATH).length;
const soundsPlayed = (page: Page) =>
  page.evaluate(() => zvhm.platformCalls.filter(({ call }) => call === 'playReportSound').length);
const loginForm = (page: Page) => page.getByPlaceholder('请输入登录密码');

test('a sound announces reported customers until the session ends, which also unbinds the phone', async ({
  app,
  page,
}) => {
  // Must come before the app opens, so that its timers start on this clock. The test moves
  // `page.clock` directly, since `app.wait` would install the clock again and so reset it.
  await page.clock.install();
  await app.open('agent');
  // Read while the login is the only session, to compare it with the token sent at the end.
  const [token] = app.backend.records.sessions.keys();
  expect(pollsOf(app)).toBe(0);

  app.backend.records.reportSounds.push({}, {});
  // Starts waiting before the clock moves, or the response could arrive unnoticed. Two reports are
  // waiting, but they make one sound.
  const sound = page.waitForResponse(/report\..*wav/);
  await page.clock.fastForward(30_000);
  expect((await sound).ok()).toBe(true);
  expect(await soundsPlayed(page)).toBe(1);

  // A failed poll shows no message, and polling continues.
  app.backend.intercept(SOUND_PATH, { code: -1, message: 'down' });
  // The successful poll was the first, so the failed ones bring the count to 2 and 3.
  for (const count of [2, 3]) {
    await page.clock.fastForward(30_000);
    await expect.poll(() => pollsOf(app)).toBe(count);
    // Wait for the response: the next poll is scheduled only then.
    await app.settle();
    await expect(app.toast()).toBeHidden();
  }

  // Even if unbinding fails, the login page must open.
  app.backend.intercept('/push/register/user/info/unbound', { status: 500 });
  await page.evaluate(() => zvhm.NavigationService.resetToLoginPage());
  await expect(loginForm(page)).toBeVisible();
  const unbound = () => app.backend.calls.find(({ path }) => path.endsWith('/unbound'));
  // The request must still carry the token of the session that is ending.
  await expect.poll(() => unbound()?.headers.authorization).toBe(`Bearer ${token}`);
  // Leaves time for three more polls at 30 seconds each, but the count must stay at 3.
  await page.clock.runFor(90_000);
  expect(pollsOf(app)).toBe(3);
});

test('an uncaught error is reported without what people have entered', async ({ app, page }) => {
  const fail = (text: string) =>
    page.evaluate((message) => {
      // Throws outside the evaluated function. Otherwise the error would reject `evaluate` here
      // instead of remaining uncaught in the page.
      setTimeout(() => {
        throw new Error(message);
      });
    }, text);
  await app.start();
  await fail('before the consent');
  await app.text('同意').click();
  await app.login('agent');
  await expect(app.tab('我的')).toBeVisible();
  await app.goTo('FindPassword', { loginName: '13800000000' });
  await fail('boom');

  const { errorReports } = app.backend.records;
  // Exactly one report: the error from before the consent must not be sent later, either.
  await expect.poll(() => errorReports.length).toBe(1);
  expect(errorReports[0]).toMatch(/"name":"FindPassword","params":\["loginName"\]/);
  // Expects the route index and user name, then the error with at least one stack line that ends
  // in a line and column number, such as `:12:34`.
  expect(errorReports[0]).toMatch(
    /\n {16}routeIndex: 1\n {16}userName: 陈晓明\n(.*\n)* {16}Error: boom\n( {16}at .*:\d+:\d+\)?\n)+ {12}$/,
  );
  expect(errorReports[0]).not.toContain('13800000000');
  await expect(app.toast()).toBeHidden();
});

test('a new version can be declined unless it is forced', async ({ app, page }) => {
  await app.open('agent');
  const version = app.backend.records.latestVersion;
  const offer = page.getByRole('dialog');
  // A response without `force` forces nobody.
  Object.assign(version, { currentVersion: '1.10.2', memo: '修复已知问题', force: undefined });
  await page.reload();
  await expect(offer).toContainText('发现新版本V1.10.2修复已知问题');
  await offer.getByText('暂不更新').click();
  await expect(offer).toBeHidden();

  Object.assign(version, { force: true, mandatoryLogin: true });
  await page.reload();
  await expect(loginForm(page)).toBeVisible();
  // The list must match completely, so there is no button to decline.
  await expect(offer.getByRole('button')).toHaveText(['立即更新']);
  await page.goBack();
  await expect(offer).toBeVisible();
  // The backend now offers the version that the app already has, so the restart after the update
  // finds nothing newer.
  version.currentVersion = appConfig.version ?? '';
  await offer.getByText('立即更新').click();
  await expect(app.text(/^跳过/)).toBeVisible();
  await expect(offer).toBeHidden();
});

test('an opened notification leads a logged-in user to the messages', async ({ app, page }) => {
  const openNotification = () =>
    page.evaluate(() =>
      zvhm.emitNative('NotificationEvent', { notificationEventType: 'notificationOpened', extras: {} }),
    );
  const messages = app.tab('消息');
  await page.clock.install();
  await app.start();
  await app.text('同意').click();
  await openNotification();
  await page.clock.runFor(2000);
  await expect(loginForm(page)).toBeVisible();

  await app.login('agent');
  // The notification opened before the login is not made up for afterwards: the app starts on its
  // first tab.
  await expect(app.tab('首页')).toHaveAttribute('aria-selected', 'true');
  await app.goTo('Setting');
  await openNotification();
  await expect(messages).toHaveAttribute('aria-selected', 'true');

  // The user opens a notification while the app is still starting.
  await page.goto(app.backend.url);
  await expect(app.text(/^跳过/)).toBeVisible();
  await openNotification();
  await expect(messages).toHaveAttribute('aria-selected', 'true');
  // Gives timers left from the start five more seconds, in which none may lead away from the
  // messages.
  await page.clock.runFor(5000);
  await expect(messages).toHaveAttribute('aria-selected', 'true');
});

test('an overlay remains open on its page when a notification leads to the messages', async ({
  app,
  page,
}) => {
  await app.open('agent');
  for (const [opener, layer] of [
    [app.text('打电话').first(), app.text(/^是否拨打/)],
    [app.button('搜索'), page.getByRole('dialog')],
  ] as const) {
    await app.tab('客源').click();
    await opener.click();
    await expect(layer).toBeVisible();
    await page.evaluate(() =>
      zvhm.emitNative('NotificationEvent', { notificationEventType: 'notificationOpened', extras: {} }),
    );
    await expect(app.tab('消息')).toHaveAttribute('aria-selected', 'true');
    await expect(layer).toBeHidden();
    await app.tab('首页').click();
  }
});

test('a prompt that fails leaves the page alone, is reported, and the next one opens', async ({
  app,
  page,
}) => {
  await app.open('agent');
  // The cast lets the test send types that the event doesn't declare, such as `Unknown`.
  const prompt = (ModalType: string) =>
    page.evaluate((type) => zvhm.emit('changeAuthmodal', { ModalType: type as 'Store' }), ModalType);
  await prompt('Unknown');
  await expect.poll(() => app.backend.records.errorReports.length).toBeGreaterThan(0);
  await expect(app.tab('我的')).toBeVisible();
  await prompt('Store');
  await expect(app.text('去认证')).toBeVisible();
});

test('the back button asks before it discards input, whatever the browser showed before the app', async ({
  app,
  page,
}) => {
  // Simulates browsers that skip history entries added without a tap.
  await page.addInitScript(() => {
    // Keeps the browser's own function. The replacement calls it only shortly after a user's
    // action and otherwise drops the entry silently.
    const { pushState } = history;
    history.pushState = (...entry) => {
      if (navigator.userActivation.isActive) pushState.apply(history, entry);
    };
  });
  // Puts another page into the history first, where the back button would lead if the app didn't
  // hold it.
  await page.goto(`${app.backend.url}/codes`);
  await app.open('agent');
  await app.goTo('Feedback');
  const note = page.getByRole('textbox').last();
  // `fill` alone is no user action. The click is one, so entries that the app adds now are not
  // skipped.
  await note.click();
  await note.fill('半句话');
  await page.goBack();
  await expect(app.text('确认退出当前页面吗？')).toBeVisible();
});

test('two quick presses of the back button leave two pages, not the app', async ({ app, page }) => {
  await app.open('agent');
  const open = (name: 'Setting' | 'AboutUs') => app.goTo(name);
  await open('Setting');
  await expect(app.text('设置中心')).toBeVisible();
  await open('AboutUs');
  // Both pages must be open before the test goes back, or there would be fewer than two to leave.
  await expect(app.text('设置中心')).toBeHidden();
  // Both calls run in the same script, so the second comes before the app can react to the first.
  // Two calls of `page.goBack` would wait in between.
  await page.evaluate(() => {
    history.back();
    history.back();
  });
  await expect(app.tab('首页')).toBeVisible();
});
