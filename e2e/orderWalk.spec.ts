/*
 * Walks one order through report, viewing, revisit and subscription on two phones, the agent's and
 * the auditor's, which share one backend. Each stage depends on the one before: the agent records
 * it, the auditor passes it, and both reopen their lists to see the other's work. At the end the
 * test compares the agent's figures with those from the start, counts the writing requests, and
 * checks which other users can open the subscription.
 */
import { type App, expect, test } from './app.ts';
import { row } from './formSteps.ts';
import {
  addPhoto,
  openOrders,
  pass,
  passSubscription,
  pickTime,
  recordSubscription,
  recordViewing,
  reportCustomer,
  submit,
} from './orderSteps.ts';
import { phoneOf, tapUntilVisible } from './people.ts';

/**
 * The order matters: the expected counts near the end of the test are matched to these paths by
 * position.
 */
const WRITES = [
  '/custom/add',
  '/estateOperation/addReport',
  '/estateOperation/checkReport',
  '/custom/takelook/save',
  '/custom/takelook/check',
  '/custom/takeLookAgain/submitTakeLookAgain',
  '/estateOperation/auditTakeLookAgain',
  '/subscribe/save',
  '/subscribe/checkSuccess',
  '/estateOperation/addSubscribeLog',
];

/** The agent's figures for this month, from the home page. */
async function achievements(app: App) {
  // The wait begins before the tap, or a quick answer could be missed. The start date must be the
  // first of a month, which picks out the month's request from those with another start.
  const answer = app.page.waitForResponse(
    (response) =>
      response.url().includes('store/agent/kanban') &&
      response.request().postDataJSON().startDate.endsWith('-01'),
  );
  await app.pageTab('本月').click();
  const { data } = await (await answer).json();
  // The caller adds to these figures, so they must be numbers: "3" + 1 would give "31".
  for (const name in data) data[name] = Number(data[name]);
  // Two levels above the label is the element whose text contains all five figures in a row.
  const table = app.text('认购业绩').locator('xpath=../..');
  const { totalCustomerNum, reportNum, takeLookNum, subscribeNum, subscribeCommission } = data;
  // Gives at least two decimals and groups the thousands: 40000.5 becomes "40,000.50".
  const commission = subscribeCommission.toLocaleString('en', { minimumFractionDigits: 2 });
  // The pattern ends with `$`, so a commission with further digits after it doesn't match.
  await expect(table).toHaveText(
    new RegExp(
      `总客源${totalCustomerNum}报备${reportNum}带看${takeLookNum}认购${subscribeNum}认购业绩¥${commission}$`,
    ),
  );
  return { totalCustomerNum, reportNum, takeLookNum, subscribeNum, subscribeCommission };
}

test('an order walks from its report to a changed subscription, for all who may see it', async ({
  browser,
  backend,
}) => {
  test.setTimeout(180_000);
  const { records } = backend;
  // A function and not a list, because the orders created during the walk must be included when it
  // is called again.
  const orders = () => [
    ...records.reports,
    ...records.takeLooks,
    ...records.revisits,
    ...records.subscriptions,
  ];
  // Keyed by the order objects themselves, so the last check can tell the orders that existed
  // before the walk from the new ones.
  const before = new Map(orders().map((order) => [order, order.status]));
  const [agent, auditor] = await Promise.all([
    phoneOf(browser, backend, 'agent'),
    phoneOf(browser, backend, 'auditor'),
  ]);
  const start = await achievements(agent);

  await openOrders(agent, '报备');
  await agent.page.getByRole('button', { name: '新增报备' }).click();
  await agent.page.getByRole('button', { name: /^添加楼盘/ }).click();
  // Two estates in one form make two reports. The first will be passed and walk on, the second
  // will be rejected.
  for (const index of [0, 1]) await agent.page.getByRole('checkbox').nth(index).click();
  await agent.text('保存').last().click();
  await expect(agent.text('楼盘：')).toHaveCount(2);
  await reportCustomer(agent, '顾行舟');
  // Relies on new reports being appended to the records, in the order of the estates.
  const [first, second] = records.reports.slice(-2);
  if (!first || !second) throw new Error('no reports');

  // The auditor opens the new report while another report is open.
  const other = records.reports.find(({ status }) => status === 'pending');
  await auditor.goTo('EstateReportDetail', { reportId: other?.id ?? '', isCheck: true });
  await expect(auditor.text(other?.number ?? '').last()).toBeVisible();
  // The same page is opened again with another id. It must show the new report's number before
  // "通过" is tapped, or the wrong report could be passed.
  await auditor.goTo('EstateReportDetail', { reportId: first.id, isCheck: true });
  await expect(auditor.text(first.number).last()).toBeVisible();
  await pass(auditor, '审核完成');
  await openOrders(auditor, '报备');
  await tapUntilVisible(auditor.visibleText(second.number), auditor.text('报备人姓名：'));
  await auditor.page.getByRole('button', { name: '驳回' }).click();
  await auditor.field('驳回原因').fill('预算不符');
  await submit(auditor, '提交', '驳回成功');

  await openOrders(agent, '报备');
  await expect(agent.visibleText('驳回原因：预算不符')).toBeVisible();
  await tapUntilVisible(agent.visibleText('录带看').first(), row(agent, '带看时间'));
  // "录带看" was tapped on the first match, whichever order that was. This makes sure that the form
  // belongs to the passed report.
  await expect(agent.text(first.number).last()).toBeVisible();
  await recordViewing(agent);
  await openOrders(auditor, '带看');
  await tapUntilVisible(auditor.visibleText(first.number), auditor.text('带看单：'));
  await pass(auditor, '审核完成');

  await openOrders(agent, '带看');
  await tapUntilVisible(agent.visibleText('录复访').first(), row(agent, '复访时间'));
  await pickTime(agent, '复访时间');
  await addPhoto(agent);
  await submit(agent, '保存', '保存成功');
  // Saving the revisit leads back to the lists, so the subscription is recorded from there without
  // going home.
  await tapUntilVisible(agent.visibleText('录认购').first(), row(agent, '认购时间'));
  await recordSubscription(agent);

  await openOrders(auditor, '复访');
  await tapUntilVisible(auditor.visibleText(first.number), auditor.text('复访单：'));
  await pass(auditor, '通过成功');
  await auditor.pageTab('认购').click();
  await tapUntilVisible(auditor.visibleText(first.number), auditor.field('供应商打款'));
  // The commission entered here is changed below, and the log must then show both values.
  await passSubscription(auditor, {
    供应商打款: '50000',
    成交佣金: '37800',
    公司收入: '12600',
    成交奖: '8000',
  });

  await tapUntilVisible(auditor.visibleText(first.number), auditor.text('修改金额'));
  await tapUntilVisible(auditor.text('修改金额'), auditor.field('成交佣金'));
  await auditor.field('成交佣金').fill('40000.5');
  // `submit` would not do here: after this change the amount is expected on the page, not the
  // order lists.
  await auditor.text('确认').dblclick();
  await expect(auditor.text('¥40,000.50').last()).toBeVisible();
  await auditor.page.getByRole('button', { name: '日志' }).click();
  await expect(auditor.text('成交佣金：37800 改为 40000.5')).toBeVisible();

  await openOrders(agent, '成交');
  await expect(agent.visibleText('认购审核通过').first()).toBeVisible();
  // `achievements` reads the home page, so the agent must return there first.
  await agent.back();
  // The number of reports grows by one although two were saved, one of which was rejected. The
  // commission grows by the changed 40000.5 and not by the 37800 entered first.
  expect(await achievements(agent)).toEqual({
    totalCustomerNum: start.totalCustomerNum + 1,
    reportNum: start.reportNum + 1,
    takeLookNum: start.takeLookNum + 1,
    subscribeNum: start.subscribeNum + 1,
    subscribeCommission: start.subscribeCommission + 40_000.5,
  });
  await agent.tap(agent.tab('客源'));
  await agent.text('顾行舟').click();
  await agent.text('成交详情').click();
  // The customer's page counts both reports, the rejected one included.
  for (const count of ['报备 (2)', '带看 (1)', '认购 (1)']) await expect(agent.text(count)).toBeVisible();

  const sent = WRITES.map((path) => agent.requestsTo(path).length);
  // The counts include the auditor's requests. Two estates took a single "addReport",
  // "checkReport" was sent once to pass and once to reject, and the double taps sent nothing
  // twice.
  expect(sent).toEqual([1, 1, 2, 1, 1, 1, 1, 1, 1, 1]);
  // Only orders from before the walk are compared; none of them may have changed its status, so
  // each action touched just its own order.
  expect(orders().filter((order) => before.has(order) && before.get(order) !== order.status)).toEqual([]);

  const subscription = records.subscriptions.at(-1);
  if (!subscription) throw new Error('no subscription');
  const { id, number, takeLook } = subscription;
  // Logs the phone in as another user and opens the subscription by its ids, without any list. A
  // user without the right must see the failure text and no customer name.
  const check = async (phone: App, login: string, maySee: boolean) => {
    await phone.page.evaluate(() => zvhm.NavigationService.resetToLoginPage());
    await phone.login(login);
    await expect(phone.tab('我的')).toBeVisible();
    await phone.goTo('EstateSubscribeDetail', { id, takeLookId: takeLook.id, reportId: first.id });
    await expect(phone.text(maySee ? number : '加载失败，点击重新加载')).toBeVisible();
    if (!maySee) await expect(phone.text('顾行舟')).toHaveCount(0);
  };
  // Users who may see the subscription log in on one phone, users who may not on the other.
  const readers = async () => {
    // One after another, since each check replaces the login of the phone that they share.
    for (const login of ['shopkeeper', 'operator', 'director', 'outer', 'manager'])
      await check(agent, login, true);
  };
  const strangers = async () => {
    // Not even a colleague in the agent's store (`13900001001`) may see the subscription.
    for (const login of ['13900001001', 'finance']) await check(auditor, login, false);
  };
  // The two groups can run side by side because each has a phone to itself.
  await Promise.all([readers(), strangers()]);
});
