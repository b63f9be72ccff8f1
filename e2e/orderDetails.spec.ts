/*
 * Tests the detail pages of orders, above all when answers come late, are refusals or belong to
 * another order. The tests take their orders from the backend's records, act through the pages and
 * then compare the screen, the requests received and the records, which change in place. For races
 * they hold a response, wait until its request has arrived, move on to another page and only then
 * release it. Some tests also move the page's clock ahead instead of waiting.
 */
import type { Report } from '../backend/records/orders.ts';
import { type App, expect, test } from './app.ts';
import { tapUntilVisible } from './people.ts';

const asAuditor = { isCheck: true, hasReportInfo: true };
const agentView = { hasCaseInfo: true };

/** The visible tab of the top page. Covered pages remain in the document. */
const front = (app: App) => app.page.getByRole('tabpanel').last();

/** The agent's reports with this status, newest first. */
function reports({ backend }: App, status: string) {
  // The filter returns a new array, so sorting it leaves the order of the records alone. Dates are
  // compared as text, which matches their order in time because the year comes first and all parts
  // have a fixed width: 2026-12-02 sorts before 2026-12-01 here.
  const found = backend.records.reports
    .filter((report) => report.agent.login === 'agent' && report.status === status)
    .sort((a, b) => b.createdAt.localeCompare(a.createdAt));
  // The cast promises two reports or more, but nothing checks that. With fewer, the destructured
  // variable is undefined, and the test stops when it reads a property of it.
  return found as [Report, Report, ...Report[]];
}

/**
 * The first passed subscription that goes back to one of the agent's own reports, so both the
 * agent and the auditor have a use for it. Throws if there is none, instead of letting a test go
 * on with undefined.
 */
const soldHome = ({ backend }: App) => {
  const subscription = backend.records.subscriptions.find(
    ({ status, takeLook }) => status === 'passed' && takeLook.report.agent.login === 'agent',
  );
  if (!subscription) throw new Error('no subscription');
  return subscription;
};

test('an auditor passes one report and rejects the next', async ({ app, page }) => {
  await app.open('auditor');
  await app.text('报备审核').first().click();
  await app.button('筛选').click();
  await page.getByRole('checkbox', { name: '待审核' }).click();
  await app.text('确定').click();
  // Both reports are fetched before the first is audited. A later call would no longer find the
  // first one among the pending reports, and would return others under these names.
  const [first, second] = reports(app, 'pending');

  await tapUntilVisible(app.text(first.number), app.text('报备人姓名：'));
  await expect(app.entry('报备人姓名')).toContainText('陈晓明');
  await page.getByRole('button', { name: '通过' }).click();
  await expect(app.text('确认审核通过该报备单吗？')).toBeVisible();
  // The second click of the pair must not audit the report twice.
  await app.text('确认').dblclick();
  await expect(app.toast()).toHaveText('审核完成');
  await expect(page.getByRole('tab', { name: '带看', exact: true })).toBeVisible();
  // Equality with a list of one entry checks the fields sent and also that the double click led to
  // a single request.
  expect(app.requestsTo('/estateOperation/checkReport')).toEqual([
    { checkRemark: '', id: first.id, status: 1 },
  ]);
  expect(first.status).toBe('passed');

  await tapUntilVisible(app.text(second.number), app.text('报备人姓名：'));
  await app.tap(page.getByRole('button', { name: '驳回' }));
  // The reason is still empty, so this attempt has to be turned down.
  await app.text('提交').click();
  await app.expectToast('请输入驳回原因');
  await page.getByRole('textbox', { name: '驳回原因' }).fill('号码与到访客户不一致，请核实后重新提交信息');
  await page.clock.install();
  // Moves the page's time ahead by three seconds between the refused attempt and the next one,
  // without really waiting.
  await page.clock.runFor(3000);
  await app.text('提交').click();
  await expect(app.toast()).toHaveText('驳回成功');
  await page.clock.runFor(3000);
  await expect(app.text(second.number)).toHaveCount(0);
  await app.goTo('EstateReportDetail', { reportId: second.id, ...asAuditor });
  // Covers the first 18 of the 21 characters typed above, so it passes whether the page shows the
  // rest or not.
  await expect(app.entry('驳回原因')).toContainText('号码与到访客户不一致，请核实后重新提');
  await expect(page.getByRole('button', { name: '通过' })).toHaveCount(0);
});

test('an action on a page opened from a message affects its own order', async ({ app, page }) => {
  await app.open('auditor');
  const [first, second] = reports(app, 'pending');
  // Holds the answer for the first report. The poll below makes sure that its request has arrived
  // before the second page opens, or else the second report's request might be the one that is
  // held.
  const late = app.backend.intercept('/report/detail/v2', { isHeld: true });
  await app.goTo('EstateReportDetail', { reportId: first.id, ...asAuditor });
  await expect.poll(() => app.requestsTo('/report/detail/v2')).toHaveLength(1);
  await app.goTo('EstateReportDetail', { reportId: second.id, ...asAuditor });
  await expect(app.entry('报备单号')).toContainText(second.number);
  // The first report's data arrives while the second report is on the screen. A page that accepted
  // whatever answer came last would now show the wrong number.
  await app.releaseResponse(late);
  await expect(app.entry('报备单号')).toContainText(second.number);

  await app.tap(page.getByRole('button', { name: '驳回' }));
  await page.getByRole('textbox', { name: '驳回原因' }).fill('重复报备');
  await app.text('提交').click();
  await expect(page.getByRole('tab', { name: '带看', exact: true })).toBeVisible();
  // The rejection must go to the report that was visible, although the other one's data arrived
  // later.
  expect([first.status, second.status]).toEqual(['pending', 'rejected']);

  // The list has replaced the report's page, so the back button leads home.
  await app.back();
  await expect(app.tab('首页')).toBeVisible();
  await app.goTo('EstateReportDetail', { reportId: second.id, ...asAuditor });
  await expect(app.entry('驳回原因')).toContainText('重复报备');
  await expect(app.entry('报备单号')).toContainText(second.number);
  await page.getByRole('tab', { name: '项目进度' }).last().click();
  await expect(app.text('报备单驳回：重复报备')).toBeVisible();
});

test('a late response to a rejection leaves the next report open', async ({ app, page }) => {
  await app.open('auditor');
  const [first, second] = reports(app, 'pending');
  const path = '/estateOperation/checkReport';
  await app.goTo('EstateReject', { houseVerifyId: first.id, rejectType: 0 });
  await page.getByRole('textbox', { name: '驳回原因' }).fill('客户重复');
  // Held from here on, so that the user can leave the form while the rejection is still under way.
  const rejection = app.backend.intercept(path, { isHeld: true });
  await app.text('提交').click();
  await expect.poll(() => app.requestsTo(path)).toHaveLength(1);
  await page.goBack();
  await app.text('确认').click();
  await expect(app.text('驳回原因')).toBeHidden();
  await app.goTo('EstateReportDetail', { reportId: second.id, ...asAuditor });
  await expect(app.entry('报备单号')).toContainText(second.number);
  await app.releaseResponse(rejection);
  // The toast shows that the late answer has been handled. Without waiting for it, the next check
  // could pass before the answer had any chance to close or replace the page.
  await expect(app.toast()).toHaveText('驳回成功');
  await expect(app.entry('报备单号')).toContainText(second.number);
});

test('a second auditor is told that a report has been audited, and sees the outcome', async ({
  app,
  page,
}) => {
  await app.open('auditor');
  const [report] = reports(app, 'pending');
  if (!report) throw new Error('no report waits');
  await app.goTo('EstateReportDetail', { reportId: report.id, ...asAuditor });
  await expect(page.getByRole('button', { name: '通过' })).toBeVisible();
  // Changes the record behind the open page, as a colleague's audit would. The page still shows
  // its old buttons, so the next tap acts on outdated data.
  report.status = 'rejected';
  report.checkRemark = '重复报备';
  await page.getByRole('button', { name: '通过' }).click();
  await app.text('确认').click();
  await expect(app.toast()).toHaveText(/刷新/);
  // The test doesn't open the page again, so the page itself must have loaded the new state after
  // the refusal.
  await expect(app.entry('驳回原因')).toContainText('重复报备');
  await expect(page.getByRole('button', { name: '通过' })).toHaveCount(0);
});

test('a refusal leaves the report as it is', async ({ app }) => {
  await app.open('agent');
  const [report] = reports(app, 'pending');
  await app.goTo('EstateReportDetail', { reportId: report.id, ...agentView });
  app.backend.intercept('/estateOperation/invalidReport', { code: 500, message: '系统维护中' });
  await app.text('无效报备单').click();
  await app.text('确认').click();
  await expect(app.toast()).toHaveText('系统维护中');
  // The action must remain on offer after the refusal, so that the user can try again.
  await expect(app.text('无效报备单')).toBeVisible();
  expect(report.status).toBe('pending');
});

/** Makes the clipboard work only during a tap, as on an iPhone. */
function copyOnlyInTaps() {
  // The original methods are kept, since the replacements below call them.
  const { write, writeText } = Clipboard.prototype;
  const unlessLate = <Given>(copy: (given: Given) => Promise<void>) =>
    function (this: Clipboard, given: Given) {
      // The browser sets window.event only while it runs an event's listeners. A copy that starts
      // after waiting for a response finds it undefined and is rejected, so the copying has to
      // begin within the tap itself.
      return window.event ? copy.call(this, given) : Promise.reject(new Error('too late'));
    };
  Object.assign(Clipboard.prototype, { write: unlessLate(write), writeText: unlessLate(writeText) });
  // Makes the older way of copying fail as well, so that it can't serve as a fallback.
  document.execCommand = () => false;
}

test('the full phone numbers of a customer are loaded on demand', async ({ app, page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await app.open('agent');
  // Runs after the app has been opened, because loading a document would discard the patched
  // methods.
  await page.evaluate(copyOnlyInTaps);
  const report = reports(app, 'passed').find(({ customer }) => customer.phones.length === 2);
  if (!report) throw new Error('no customer with two numbers');
  const [phone, other] = report.customer.phones;
  await app.goTo('EstateReportDetail', { reportId: report.id, ...agentView });
  // Both numbers are masked at first, with three digits, four stars and four digits: 13877776666
  // would appear as 138****6666.
  await expect(app.entry('客源电话')).toHaveText(/^客源电话：\d{3}\*{4}\d{4},\d{3}\*{4}\d{4}$/);

  await app.text('查看').click();
  const dialog = page.getByRole('dialog');
  await expect(dialog).toHaveText(`提示${phone}复制${other}复制关闭`);
  await dialog.getByRole('button', { name: `复制${other}` }).click();
  await expect(app.toast()).toHaveText('复制成功');
  expect(await app.pasted()).toBe(other);
  await app.clearToast();

  await page.getByRole('button', { name: '拨打客源电话' }).click();
  await expect(dialog).toHaveText(`是否要拨打电话${phone}拨打${other}拨打关闭`);
  await dialog.getByText('关闭').click();
  // Each dialog asks the backend for the numbers anew and states its purpose, with operType 1 for
  // viewing and 3 for calling. Only the listed fields are compared, but the list must have exactly
  // two entries.
  expect(app.requestsTo('/estateOperation/record/customer/phoneAll')).toMatchObject([
    { channel: 2, sourceId: report.id, sourceType: 1, occurPageType: 1, operType: 1 },
    { operType: 3 },
  ]);

  // Nothing is copied if the backend can't log the copying.
  app.backend.intercept('/estateOperation/saveRecord', { code: 500, message: '无法记录' });
  await app.text('一键复制').click();
  await expect(app.toast()).toHaveText('无法记录');
  // The clipboard still holds the number copied from the dialog earlier.
  expect(await app.pasted()).toBe(other);
  await app.wait(3000);
  await app.text('一键复制').click();
  await expect(app.toast()).toHaveText('复制成功');
  const lines = (await app.pasted()).split('\n');
  expect(lines.at(0)).toBe(`报备单号：${report.number}`);
  expect(lines.at(-2)).toBe(`客源电话：${phone},${other}`);
});

test('a customer’s deals lead from the report to the home', async ({ app, page }) => {
  await app.open('agent');
  const subscription = soldHome(app);
  const { report } = subscription.takeLook;
  // Makes the first attempt to load fail, so that the way through the deals begins with a retry.
  app.backend.intercept('/custom/deal/report/detail', { code: 500, message: '稍后再试' });
  await app.goTo('CustomerReportDetail', { reportId: report.id });
  await app.text('加载失败，点击重新加载').click();
  await expect(app.entry('报备单号')).toContainText(report.number);
  // This page shows only the masked number, which can be copied but not called.
  await expect(page.getByRole('button', { name: '复制客源电话' })).toBeVisible();
  await expect(page.getByRole('button', { name: '拨打客源电话' })).toHaveCount(0);

  await app.text('查看带看单').click();
  await expect(app.text(/^已录认购/)).toBeVisible();
  await page.getByRole('button', { name: '带看单1' }).click();
  await page.getByRole('img', { name: '图片 1/1' }).click();
  await tapUntilVisible(app.text('审核通过').last(), app.text('认购编号：'));
  await expect(app.entry('认购编号')).toContainText(subscription.number);
  // The page shows the amount with separators, so 1234567 is expected as 1,234,567.
  await expect(app.entry('成交GMV')).toContainText(subscription.money.toLocaleString('en'));
});

test('each page shows the history of its own order', async ({ app, page }) => {
  await app.open('auditor');
  const subscription = soldHome(app);
  const { takeLook } = subscription;
  // A pending report has no sale in its history, while the subscription does. That makes it
  // visible if one page shows the other's entries.
  const [other] = reports(app, 'pending');
  await app.goTo('CustomeSubscribeDetail', {
    id: subscription.id,
    reportId: takeLook.report.id,
    takeLookId: takeLook.id,
  });
  await page.getByRole('tab', { name: '项目进度' }).click();
  await expect(front(app).getByText('新增成销单')).toBeVisible();

  await app.waitForScrollEnd();
  await app.goTo('EstateReportDetail', { reportId: other.id, ...asAuditor });
  await expect(app.entry('报备单号')).toContainText(other.number);
  await page.getByRole('tab', { name: '项目进度' }).last().click();
  await expect(front(app).getByText('新增报备单')).toBeVisible();
  await expect(front(app).getByText('新增成销单')).toHaveCount(0);
  await app.back();
  // Going back must bring up the subscription's own history, not the one loaded last.
  await expect(front(app).getByText('新增成销单')).toBeVisible();

  await page.getByRole('tab', { name: '跟进信息' }).click();
  await app.waitForScrollEnd();
  await app.goTo('AddEstateFollowInfo', { subscribeId: subscription.id });
  await page.getByRole('textbox', { name: '跟进信息' }).fill('客户下周来签约');
  await app.text('提交').click();
  await expect(app.toast()).toHaveText('跟进成功');
  await expect(front(app).getByText('客户下周来签约')).toBeVisible();

  // Notes that others have added appear when the order is opened again, even if the order fails to load.
  await app.back();
  const [own] = subscription.notes;
  // Put straight into the record, as if another user had written it. The copy keeps the remaining
  // fields of a real note, but gets an id of its own.
  if (own) subscription.notes.unshift({ ...own, id: 'later', memo: '已提醒客户' });
  for (const [name, path] of [
    ['CustomeSubscribeDetail', '/custom/deal/Subscriptions/detail'],
    ['EstateSubscribeDetail', '/subscribe/detail/v2'],
  ] as const) {
    // Keeps failing however often the page asks. The notes have to appear without the order's
    // details.
    app.backend.intercept(path, { status: 500, times: Infinity });
    await app.goTo(name, { id: subscription.id, reportId: takeLook.report.id, takeLookId: takeLook.id });
    await page.getByRole('tab', { name: '跟进信息' }).last().click();
    await expect(front(app).getByText('已提醒客户')).toBeVisible();
  }
});

// The three pages differ in what happens on leaving: only EstateReject asks for confirmation and
// stays open beneath the question, while the other two close at once.
for (const { name, params, asks } of [
  { name: 'EstateReject', params: { houseVerifyId: 'x', rejectType: 1 }, asks: true },
  { name: 'EstateTakeLookTurnBack', params: { id: 'x' }, asks: false },
  { name: 'EstateTakeLookAgainReject', params: { id: 'x' }, asks: false },
] as const)
  test(`${name}: a refused rejection, and leaving the page`, async ({ app, page }) => {
    await app.open('auditor');
    await app.goTo(name, params);
    const reason = page.getByRole('textbox', { name: '驳回原因' });
    await reason.fill('资料不全');
    await page.clock.install();
    // Counts calls by the reason typed, whatever path a page sends it to. A missing body makes
    // JSON.stringify return undefined, which the template turns into text, so that includes can
    // still be called.
    const sent = () =>
      app.backend.calls.filter(({ body }) => `${JSON.stringify(body)}`.includes('资料不全')).length;
    await app.text('提交').click();
    // No order has the id x, so the backend refuses the rejection.
    await expect(app.toast()).toHaveText('单据不存在或无权查看');
    await page.clock.runFor(4000);
    await app.text('提交').click();
    // A refusal must not lock the form: the second attempt has to reach the backend too.
    await expect.poll(sent).toBe(2);
    await page.clock.runFor(4000);
    await page.goBack();
    await expect(app.text('确认退出当前页面吗？')).toHaveCount(asks ? 1 : 0);
    await expect(reason).toHaveCount(asks ? 1 : 0);
  });
