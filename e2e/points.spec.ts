/*
 * Tests points, the daily sign-in, the wheel, product exchanges and the withdrawal of cash, from
 * the user's page down to the requests sent. The tests share the backend's `records` with the app:
 * they read expected values there and change entries to play the part of another user or an
 * administrator. `backend.intercept` fails, delays or holds single responses, which puts the page
 * into states that a quick backend would hide. Where a tap must not act twice, the test counts
 * requests, since the page alone can't show a duplicate.
 */
import type { Locator } from '@playwright/test';
import { pointsOf } from '../backend/records/points.ts';
import type { Backend } from '../backend/server.ts';
import { expect, test } from './app.ts';
import { decide, person } from './people.ts';

/**
 * Returns the very object that the records hold, so it can be put into other records, such as
 * `banned`. An unknown login throws here, with its name, instead of failing later as undefined.
 */
const accountOf = ({ records }: Backend, login: string) => {
  const account = records.accounts.find((entry) => entry.login === login);
  if (!account) throw new Error(`nobody logs in as ${login}`);
  return account;
};

test('an agent signs in and opens the envelope, each once', async ({ app, backend }) => {
  await app.open('agent');
  await app.tab('我的').click();
  await app.button('注册领红包 积分兑黄金').click();
  await expect(app.text('+5 积分')).toBeVisible();
  await app.button('确认').click();
  await expect(app.button('今日已签到')).toBeDisabled();
  expect(app.requestsTo('/activity/point/sign/in')).toHaveLength(1);

  // Read only after the sign-in, because that has just changed the balance by 5.
  const points = pointsOf(backend.records, accountOf(backend, 'agent'));
  await expect(app.text(String(points))).toBeVisible();
  await app.button('领红包').click();
  // A normal click would wait forever, since the envelope keeps swaying.
  await app.button('打开红包').dblclick({ force: true });
  await expect(app.text('¥8.88元')).toBeVisible();
  await app.button('关闭').click();
  // The envelope brings 88 points besides the cash. Although it was tapped twice, the points are
  // added once.
  await expect(app.text(String(points + 88))).toBeVisible();
  expect(app.requestsTo('/activity/envelopes/collar/register/trans')).toHaveLength(1);
  await app.wait(3000);
  await app.button('领红包').click();
  await expect(app.text('老用户暂时无法领取该好礼')).toBeVisible();
});

test('balance and sign-in are shown without the products', async ({ app, backend }) => {
  await app.open('agent');
  // Only the first request fails, so tapping the message further down loads the products normally.
  backend.intercept('/activity/point/app/award/page', { status: 500 });
  await app.goTo('PointsActivity');
  await app.button('确认').click();
  await expect(app.button('今日已签到')).toBeVisible();
  await app.text('商品加载失败，点击重新加载').click();
  await expect(app.button(/积分$/).first()).toBeVisible();
});

test('without the login right, accounts and balances are unknown', async ({ app, backend }) => {
  await app.open('agent');
  // These failures must last, because the cash page opened later asks for the account and the
  // balance again.
  for (const path of ['point/app/detail', 'envelopes/account/detail', 'envelopes/balance'])
    backend.intercept(`/activity/${path}`, { code: -29001, times: Infinity });
  await app.goTo('PointsActivity');
  await app.confirm();
  await expect(app.text('活动加载失败，点击重新加载')).toBeVisible();
  // Unknown values appear as dashes. A 0 would tell users that their points or money are gone.
  await expect(app.text('--')).toHaveCount(2);
  await app.button('红包提现').click();
  await app.confirm();
  await expect(app.text('账户加载失败，点击重新加载')).toBeVisible();
  await expect(app.text('余额加载失败，点击重新加载')).toBeVisible();
});

test('the entries stay while the activity loads again after a failure', async ({ app, backend }) => {
  const path = '/activity/point/app/detail';
  await app.open('agent');
  backend.intercept(path, { status: 500 });
  await app.goTo('PointsActivity');
  const retry = app.text('活动加载失败，点击重新加载');
  await expect(retry).toBeVisible();
  // The position is taken in the failed state and compared with the one during the reload, so
  // entries that jump or vanish fail the test.
  const place = await app.button('积分明细').boundingBox();
  // A held response keeps the page in its loading state for as long as the checks need.
  backend.intercept(path, { isHeld: true });
  await retry.click();
  await expect(retry).toBeHidden();
  // The short timeout makes a vanished entry fail quickly instead of waiting for it to come back.
  expect(await app.button('积分明细').boundingBox({ timeout: 1000 })).toEqual(place);
});

test('both rows of a draw are listed, even on different pages', async ({ app, page, backend }) => {
  const path = '/activity/point/app/flow';
  const draw = { id: 'draw', operateTime: '2026-12-01 10:00:00' };
  // With the prize, these 14 rows fill the first page with 15. The cost of the draw is row 16,
  // alone on the second page.
  const others = Array.from({ length: 14 }, (_, row) => ({ id: `${row}`, typeName: `第${row}行` }));
  const cost = [{ ...draw, typeName: '大转盘抽奖', point: '10', useType: '2' }];
  // Shares its id and time with the cost row. A list that drops rows with a known id would lose
  // one of the two.
  const prize = { ...draw, typeName: '大转盘中奖', point: '50', useType: '1' };
  // The first request gets the last of these responses.
  backend.intercept(path, { data: { data: cost, page: 2, totalPages: 2, totalRecords: 16 } });
  backend.intercept(path, { data: { data: [...others, prize], page: 1, totalPages: 2, totalRecords: 16 } });
  await app.open('agent');
  await app.goTo('PointsAddHistoryList');
  await expect(app.text('第0行')).toBeVisible();
  // The wheel scrolls whatever lies under the mouse, so the mouse has to be over the list first.
  await page.mouse.move(180, 600);
  // The second page is loaded while scrolling, so one turn of the wheel may stop at the end of the
  // first. Each retry scrolls again.
  await expect(async () => {
    await page.mouse.wheel(0, 20_000);
    await expect(app.text('大转盘抽奖')).toBeInViewport({ timeout: 500 });
  }).toPass();
  await expect(app.text('+50')).toBeVisible();
  await expect(app.text('10')).toBeVisible();
});

test('a sign-in without a response is tried again at the first tap', async ({ app, backend }) => {
  await app.open('agent');
  // Fails the sign-in that the page sends by itself on opening. The tap on 去签到 then meets a normal
  // backend.
  backend.intercept('/activity/point/sign/in', { status: 500 });
  await app.goTo('PointsActivity');
  await app.expectToast('网络异常，请先确认是否已提交');
  await app.button('去签到').click();
  await expect(app.text('+5 积分')).toBeVisible();
});

test('a product is exchanged for points, and the store hands it out', async ({ app, backend, browser }) => {
  await app.open('agent');
  app.backend.intercept('/activity/point/app/exchange/Detail', {
    data: { prizePoint: '60', restPoint: '2285', stock: '9' },
  });
  await app.goTo('PointsProductDetail', { awardId: 'product-4' });
  await app.button('立即兑换').click();
  await expect(app.text('您确认兑换该商品吗？')).toBeVisible();
  await app.text('确定').click();
  await expect(app.text('您的兑换码为')).toBeVisible();
  // The pattern matches an element that holds eight digits and nothing else, which keeps out phone
  // numbers and longer texts.
  const code = await app.text(/^\d{8}$/).innerText();
  await app.button('关闭').click();
  await expect(app.button('超出个人上限')).toBeDisabled();

  const staff = await person(browser, backend, 'shopkeeper');
  await staff.goTo('PointsAwardConfirmList');
  await expect(staff.text(code)).toBeVisible();
  await staff.button('核销').click();
  await staff.expectToast('请输入兑换号');
  const field = staff.page.getByPlaceholder('请输入兑换码进行核销');
  await field.fill('1');
  await staff.button('清空').click();
  // Enters the code in one go, as pasting does, with spaces around and inside it: 12345678 would
  // arrive as " 1234 5678 ". The page must still find the exchange.
  await staff.page.keyboard.insertText(` ${code.slice(0, 4)} ${code.slice(4)} `);
  // The focused field shows only the caret, without the browser's outline.
  await expect(field).toBeFocused();
  await expect(field).toHaveCSS('outline-width', '0px');
  await staff.wait(3000);
  await staff.button('核销').click();
  await staff.button('确认核销').click();
  await expect(staff.toast()).toHaveText('核销成功');
  await expect(staff.text(code)).toBeHidden();
  await staff.clearToast();
  await staff.text('已核销').click();
  await expect(staff.text(code)).toBeVisible();

  await app.goTo('PointsExchangeHistoryList');
  await expect(app.text('已兑换')).toBeVisible();
});

test('an exchange that was closed opens again at once', async ({ app, page }) => {
  await app.open('shopkeeper');
  await app.goTo('PointsAwardConfirmList');
  const exchange = app.button(/未核销/).first();
  // A trial click waits until the button could be clicked but doesn't click it. This has to happen
  // while the clock still runs.
  await exchange.click({ trial: true });
  await app.stopClock();
  // Taps by coordinates, without the waiting that a locator's click does, and then lets exactly
  // 500 ms pass. The dialog therefore has to open again within half a second of its closing.
  const tap = async (target: Locator) => {
    const { x, y } = (await target.boundingBox()) ?? { x: 0, y: 0 };
    await page.mouse.click(x + 20, y + 20);
    await page.clock.runFor(500);
  };
  await tap(exchange);
  await tap(app.button('取消'));
  await expect(app.button('取消')).toBeHidden();
  await tap(exchange);
  await expect(app.button('确认核销')).toBeVisible();
});

test('repeated taps hand out only one product', async ({ app, page }) => {
  const path = '/activity/point/app/award/verify';
  await app.open('shopkeeper');
  await app.goTo('PointsAwardConfirmList');
  await app
    .button(/未核销/)
    .first()
    .click();
  const confirm = app.button('确认核销');
  await confirm.click({ trial: true });
  const { x, y } = (await confirm.boundingBox()) ?? { x: 0, y: 0 };
  // The point is fixed before the first tap. Later taps hit whatever lies there by then, as a
  // finger that keeps tapping would.
  const tap = () => page.mouse.click(x + 60, y + 20);
  await app.stopClock();
  await tap();
  await expect(app.toast()).toHaveText('核销成功');
  // Twelve taps 350 ms apart cover 4.2 seconds, long enough for the list to come back and the next
  // dialog to open under the finger.
  for (let taps = 0; taps < 12; taps += 1) {
    await page.clock.runFor(350);
    await tap();
  }
  expect(app.requestsTo(path)).toHaveLength(1);
  // The taps have also opened the next product, but not handed it out.
  await expect(confirm).toBeVisible();
  // After a full second without a tap, the same point works again. This shows that the button was
  // only guarded against quick taps and isn't dead.
  await page.clock.runFor(1000);
  await tap();
  await expect.poll(() => app.requestsTo(path).length).toBe(2);
});

test('a user who hands out a product second is told that it is gone', async ({ app, page, backend }) => {
  await app.open('shopkeeper');
  await app.goTo('PointsAwardConfirmList');
  // Takes the first exchange that hasn't been handed out. The test needs its code for the search
  // and the record itself for the change below.
  const [exchange] = backend.records.exchanges.filter(({ verification }) => !verification);
  if (!exchange) throw new Error('no exchange is open');
  await app.button('搜索').click();
  await page.getByPlaceholder('请输入经纪人姓名、手机号、门店、兑换码').fill(exchange.code);
  await page.keyboard.press('Enter');
  await expect(app.text(/^经纪人：/)).toHaveCount(1);
  await app.text(exchange.code).click();
  // Plays the other user, who hands out the product while this user's dialog is already open. If
  // it were set before the search, the list would not offer the exchange at all.
  exchange.verification = { account: exchange.account, time: '2026-12-01 10:00:00' };
  await app.button('确认核销').click();
  await expect(app.text('该兑换码已核销，请勿重复操作')).toBeVisible();
  await app.text('确定').click();
  // Confirming the message must also refresh the list, where the search for this code now finds
  // nothing open.
  await expect(app.text(/^经纪人：/)).toHaveCount(0);
  await expect(app.text(/没有找到/)).toBeVisible();
});

test('the wheel turns until the prize is known, once a day', async ({ app, backend }) => {
  await app.open('agent');
  await app.goTo('LuckyWheel');
  await expect(app.text('每日1次(10积分)')).toBeVisible();
  // The answer takes five seconds, so the wheel has to keep turning without knowing where to stop.
  backend.intercept('/activity/point/app/turnPlate', { delay: 5000 });
  await app.button('抽奖').dblclick();
  await expect(app.button('开心收下')).toBeVisible({ timeout: 15_000 });
  // The backend picks the prize, so the expected points are read from its record. Any second draw
  // caused by the double tap would end up in `others`.
  const [draw, ...others] = backend.records.draws;
  expect(others).toEqual([]);
  await expect(app.text(`+${draw?.point} 积分`)).toBeVisible();
  await app.button('开心收下').click();
  await app.button('抽奖').click();
  await app.expectToast('今天抽奖机会已用完，请明天再来');
  // The tap after the first draw was refused without a request, so the count stays at 1.
  expect(app.requestsTo('/activity/point/app/turnPlate')).toHaveLength(1);
  await app.text('中奖记录').click();
  await expect(app.text(`${draw?.point}积分`)).toBeVisible();
});

test('the latest wins show the prize only after the wheel', async ({ app, page, backend }) => {
  // Counts how often the list of wins was requested, which shows whether it was loaded again too
  // early.
  const wins = () => app.requestsTo('/activity/point/app/turnPlate/record').length;
  await app.open('agent');
  await app.goTo('PointsActivity');
  await app.button('确认').click();
  await app.goTo('LuckyWheel');
  await expect(app.text('每日1次(10积分)')).toBeVisible();
  await app.stopClock();
  // The pattern ends with the path, so a request for `turnPlate/record` doesn't match it.
  const drawn = page.waitForResponse(/turnPlate$/);
  await app.button('抽奖').click();
  await drawn;
  await app.text('中奖记录').click();
  // The draw is already answered but the wheel still turns. The list must stay empty and must not
  // be requested again, or it would give the prize away.
  await page.clock.runFor(3500);
  await expect(app.text('暂无中奖记录')).toBeVisible();
  expect(wins()).toBe(1);
  // Together with the 3.5 seconds above, 12.5 seconds have passed, enough for the wheel to come to
  // rest.
  await page.clock.runFor(9000);
  await expect(app.button('开心收下')).toBeVisible();
  await app.button('开心收下').click();
  await expect(app.text(`${backend.records.draws[0]?.point}积分`)).toBeVisible();
});

test('a failed draw says why and promises nothing', async ({ app, context, backend }) => {
  await app.open('agent');
  await app.goTo('LuckyWheel');
  await expect(app.text('每日1次(10积分)')).toBeVisible();
  await context.setOffline(true);
  await app.button('抽奖').click();
  await app.expectToast('抽奖失败');
  await context.setOffline(false);
  backend.intercept('/activity/point/app/turnPlate', { code: -1, message: '活动已结束' });
  await app.button('抽奖').click();
  await expect(app.toast()).toHaveText('活动已结束');
  await expect(app.toast()).toBeHidden();
  await expect(app.button('抽奖')).toBeEnabled();
  // Checked once more after the button is enabled, so a second message following the first would
  // be noticed.
  await expect(app.toast()).toBeHidden();
});

test('cash is paid to the account that the user has bound', async ({ app, context, backend }) => {
  await app.open('agent');
  const account = accountOf(backend, 'agent');
  // 1250 cents are the 12.50 yuan that the page must offer. No points come with this entry.
  backend.records.envelopes.push({
    id: 'e',
    account,
    time: '2026-12-01 10:00:00',
    cents: 1250,
    point: 0,
  });
  await app.goTo('CashoutDetail');
  await expect(app.text('当前可提现12.50元')).toBeVisible();
  const withdraw = async (amount: string, answer: string) => {
    await app.field('提现金额').fill(amount);
    await app.button('确认提现').click();
    await app.expectToast(answer);
    await app.wait(3000);
  };
  // The three amounts meet one rule each: 8.8 is below the minimum of 8.88, 20 is more than the
  // 12.50 available, and 9 passes both and stops at the missing account.
  await withdraw('8.8', '提现金额8.88元起');
  await withdraw('20', '金额不足');
  await withdraw('9', '请绑定您的支付宝帐号');

  await app.text('请绑定收款账户').click();
  // Returns the page that opens for the consent. The wait begins before the tap so that the
  // opening can't be missed.
  const consent = async () => {
    const opened = context.waitForEvent('page');
    await app.text('绑定支付宝账号').click();
    return opened;
  };
  await decide(await consent(), '拒绝');
  await app.expectToast('绑定失败');
  await app.wait(3000);

  // This consent page stays open while the user aborts the binding in the app. Agreeing there
  // afterwards must have no effect, so no request for the user's data may follow.
  const late = await consent();
  await app.button('中止绑定').click();
  await expect(app.text(/是否确认中止/)).toBeVisible();
  await app.text('确定').click();
  await expect(app.button('中止绑定')).toBeHidden();
  await decide(late, '同意授权');
  await app.wait(3000);
  expect(app.requestsTo('/activity/envelopes/alipay/userInfo')).toEqual([]);

  // The account arrives a second late, yet it must already be shown when the success message
  // appears. The `isVisible` below looks once and doesn't wait, so it catches a message that comes
  // too soon.
  backend.intercept('/activity/envelopes/account/detail', { delay: 1000 });
  await decide(await consent(), '同意授权');
  await expect(app.toast()).toHaveText('绑定成功');
  expect(await app.text('已绑定').isVisible()).toBe(true);
  await app.clearToast();
  await app.back();

  await expect(app.text('帐号管理').last()).toBeVisible();
  await app.text('全部提现').click();
  await expect(app.field('提现金额')).toHaveValue('12.5');
  // An amount with a dangling dot is accepted and sent as 12, which leaves 0.50 of the 12.50.
  await app.field('提现金额').fill('12.');
  await app.button('确认提现').click();
  await expect(app.text(/您的提现申请已经收到/)).toBeVisible();
  await app.text('确定').click();
  await expect(app.text('当前可提现0.50元')).toBeVisible();
  expect(app.requestsTo('/activity/envelopes/withdrawal')[0]).toMatchObject({ transAmount: '12' });
  await app.text('提现记录').click();
  await expect(app.text('处理中')).toBeVisible();

  await app.goTo('CashoutAccountManage');
  await app.text('已绑定').click();
  await app.button('解除绑定').click();
  await app.text('确定').click();
  await expect(app.text('未绑定').last()).toBeVisible();
  expect(backend.records.payAccounts.has(accountOf(backend, 'agent').userId)).toBe(false);
});

test('a bound account that fails to load is not shown as unbound', async ({ app, context, backend }) => {
  await app.open('agent');
  await app.goTo('CashoutAccountManage');
  await expect(app.text('未绑定')).toBeVisible();
  // Keeps failing until `recover` is called. The binding itself succeeds, so the page must report
  // a loading error and not claim that no account is bound.
  const recover = backend.intercept('/activity/envelopes/account/detail', { status: 500, times: Infinity });
  const consent = context.waitForEvent('page');
  await app.text('绑定支付宝账号').click();
  await decide(await consent, '同意授权');
  await app.expectToast('绑定成功');
  const retry = app.text('账户加载失败，点击重新加载');
  await expect(retry).toBeVisible();
  await recover();
  await retry.click();
  await expect(app.text('已绑定')).toBeVisible();
});

test('a withdrawal waits for the account, if the page has not loaded it yet', async ({ app, backend }) => {
  const account = accountOf(backend, 'agent');
  const { envelopes, payAccounts } = backend.records;
  envelopes.push({ id: 'e', account, time: '2026-12-01 10:00:00', cents: 1250, point: 0 });
  // The account is bound from the start, so a request to bind one would be wrong at every point of
  // this test.
  payAccounts.set(account.userId, { id: 'pay', accountName: '晴川', accountId: '2088', accountType: 1 });
  await app.open('agent');
  const path = '/activity/envelopes/account/detail';
  const release = backend.intercept(path, { isHeld: true });
  await app.goTo('CashoutDetail');
  await app.field('提现金额').fill('10');
  const failure = app.text('账户加载失败，点击重新加载');
  // This must come after the page's own request, since the latest interception answers first and
  // the page would otherwise get the 500 meant for the withdrawal.
  const refuse = backend.intercept(path, { isHeld: true, status: 500 });
  await app.button('确认提现').click();
  // Both requests have to be under way before the first is released. Otherwise the withdrawal
  // could simply use the account that the page has loaded.
  await expect.poll(() => app.requestsTo(path)).toHaveLength(2);
  await app.releaseResponse(release);
  await expect(failure).toBeHidden();
  await refuse();
  await app.expectToast('提现失败');
  await expect(failure).toBeVisible();
  await app.wait(3000);
  backend.intercept(path, { code: -29001 });
  await app.button('确认提现').click();
  await expect(app.text(/^账号暂无系统登录权限/)).toBeVisible();
  // Lets everything pending finish before counting, since the count is taken once and would miss a
  // message that comes later.
  await app.settle();
  expect(await app.toast().filter({ hasText: '请绑定' }).count()).toBe(0);
  await app.confirm();
  await app.wait(3000);
  // No interception is left, so the third attempt reads the account and goes through.
  await app.button('确认提现').click();
  await expect(app.text(/您的提现申请已经收到/)).toBeVisible();
});

test('the whole balance is withdrawn if it comes with thousands commas', async ({ app, backend }) => {
  const { userId } = accountOf(backend, 'agent');
  backend.records.payAccounts.set(userId, { id: '1', accountName: '林', accountId: '1', accountType: 1 });
  // The balance is a text with a comma, as the page shows it. The same answer is given several
  // times in case the page asks again.
  backend.intercept('/activity/envelopes/balance', { times: 9, data: '12,345.60' });
  await app.open('agent');
  await app.goTo('CashoutDetail');
  await expect(app.text('当前可提现12,345.60元')).toBeVisible();
  await app.text('全部提现').click();
  await app.button('确认提现').click();
  // The amount is sent without the comma and the trailing zero. The array has one element, so a
  // second withdrawal would fail the check too.
  await expect
    .poll(() => app.requestsTo('/activity/envelopes/withdrawal'))
    .toMatchObject([{ transAmount: '12345.6' }]);
});

test('leaving during the sign-in does not cause a second one', async ({ app, page, backend }) => {
  await app.open('agent');
  // The sign-in is still unanswered when the user leaves, so the page that opens next can't rely
  // on the first one having finished.
  const signIn = backend.intercept('/activity/point/sign/in', { isHeld: true });
  await app.goTo('PointsActivity');
  await expect(app.toast()).toHaveText('签到中...');
  await page.goBack();
  await app.releaseResponse(signIn);
  await app.goTo('PointsActivity');
  await expect(app.button('今日已签到')).toBeDisabled();
  // Waits for requests that may still follow, because a second sign-in sent late would otherwise
  // escape the count.
  await app.settle();
  expect(app.requestsTo('/activity/point/sign/in')).toHaveLength(1);
});

test('a user who is on another page when the activity loads is signed in on the return', async ({
  app,
  page,
  backend,
}) => {
  await app.open('agent');
  const detail = backend.intercept('/activity/point/app/detail', { isHeld: true });
  await app.goTo('PointsActivity');
  // The entries would move when the sign-in panel appears above them.
  await expect(app.text('账户积分')).toBeVisible();
  await expect(app.button('积分明细')).toBeHidden();
  await app.goTo('PointsAddHistoryList');
  await expect(app.heading('积分明细')).toBeVisible();
  await app.releaseResponse(detail);
  // The activity has loaded, but another page covers it. Signing in now would show the result
  // where the user can't see it.
  expect(app.requestsTo('/activity/point/sign/in')).toEqual([]);
  await page.goBack();
  await expect(app.text('+5 积分')).toBeVisible();
  expect(app.requestsTo('/activity/point/sign/in')).toHaveLength(1);
});

test('a user who is banned while looking at a product can then only leave the activity', async ({
  app,
  page,
  backend,
}) => {
  const notice = app.text('您已被管理员封禁，暂时无法参与门店活动').last();
  await app.open('agent');
  await app.goTo('PointsActivity');
  await app.button('确认').click();
  await app.tap(app.text('便携折叠雨伞'));
  await expect(app.button('立即兑换')).toBeEnabled();
  // The ban comes after the product was loaded, so the button is still enabled and the exchange
  // itself is the first to be refused.
  backend.records.banned.add(accountOf(backend, 'agent'));
  await app.button('立即兑换').click();
  await app.text('确定').click();
  await expect(notice).toBeVisible();
  // On the product page the notice goes away by itself. Back on the activity it returns with a
  // button, and confirming it leads out.
  await expect(notice).toBeHidden();
  await page.goBack();
  await expect(notice).toBeVisible();
  await app.text('确定').click();
  await expect(app.tab('我的')).toBeVisible();
});

test('a banned user can only leave the activity', async ({ app, backend }) => {
  await app.open('agent');
  backend.records.banned.add(accountOf(backend, 'agent'));
  await app.goTo('PointsActivity');
  await expect(app.text('您已被管理员封禁，暂时无法参与门店活动')).toBeVisible();
  // A banned user must not be signed in automatically, so not even an attempt may reach the
  // backend.
  expect(app.requestsTo('/activity/point/sign/in')).toEqual([]);
  await app.text('确定').click();
  await expect(app.tab('我的')).toBeVisible();
});
