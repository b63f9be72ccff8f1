/*
 * Follows a subscription from the agent's form through the auditor's decision and later
 * corrections to the sale made from it. Each test picks a fitting record from `backend.records`,
 * opens its page directly with `idsOf` and the parameters of a role, and then compares the page,
 * the requests sent and the record itself. The records are live objects: a change made before a
 * page opens shapes what it loads, and a finished request can be read back from them. Confirming
 * taps are often doubled, to prove that one submission results.
 */
import type { Subscription } from '../backend/records/orders.ts';
import { type App, expect, test } from './app.ts';
import { addPhoto } from './orderSteps.ts';

const asAuditor = { isCheck: true, hasReportInfo: true };
const agentView = { hasCaseInfo: true };

/**
 * The detail page needs all three ids, which are found by walking from the subscription to its
 * viewing and on to the report.
 */
const idsOf = ({ id, takeLook }: Subscription) => ({
  id,
  takeLookId: takeLook.id,
  reportId: takeLook.report.id,
});

/**
 * Returns the records themselves, not copies, so that tests can prepare them and later read the
 * result from them. Subscriptions that already have a draft signing are left out. The cast
 * promises at least two entries but checks nothing at run time: with fewer, destructuring yields
 * `undefined`.
 */
function subscriptions({ backend }: App, status: string) {
  const { subscriptions: all, draftSignings } = backend.records;
  return all.filter(
    (subscription) =>
      subscription.status === status &&
      subscription.takeLook.report.agent.login === 'agent' &&
      !draftSignings.some((signing) => signing.subscription === subscription),
  ) as [Subscription, Subscription, ...Subscription[]];
}

test('an agent records a subscription', async ({ app, page }) => {
  await app.open('agent');
  const { subscriptions: all, takeLooks } = app.backend.records;
  // Needs a passed viewing of this agent that no subscription refers to yet, so that saving
  // creates its first one.
  const takeLook = takeLooks.find(
    (entry) =>
      entry.status === 'passed' &&
      entry.report.agent.login === 'agent' &&
      !all.some((subscription) => subscription.takeLook === entry),
  );
  if (!takeLook) throw new Error('no viewing');
  await app.goTo('EstateSubscribeEdit', {
    reportId: takeLook.report.id,
    takeLookId: takeLook.id,
    ...agentView,
  });
  await expect(app.entry('报备单号')).toContainText(takeLook.report.number);
  await expect(app.button(/^(复制|拨打)客源电话$/)).toHaveCount(0);

  // Typed key by key, so that the field can refuse the hyphen by itself and keep A3.
  await app.field('楼栋').pressSequentially('A-3');
  await expect(app.field('楼栋')).toHaveValue('A3');
  await app.field('单元').fill('2');
  await app.field('楼层').fill('11');
  await app.field('房间号').fill('1102');
  // The third decimal is refused, not rounded: 89.567 is sent as 89.56, where rounding would give
  // 89.57.
  await app.field('建筑面积').pressSequentially('89.567');
  await app.field('成交GMV').fill('1050000');
  // Edits the first digit of 1050000: the caret goes behind the 1, Backspace leaves 050000, and
  // the 2 makes it 2050000. A field that dropped the leading zero in between, or moved the caret,
  // would end with another amount.
  for (const key of ['Home', 'ArrowRight', 'Backspace', '2']) await app.field('成交GMV').press(key);
  await app.text('保存').click();
  await app.expectToast('请选择认购时间');
  await page.getByRole('button', { name: '认购时间' }).click();
  await app.text('确定').click();
  await addPhoto(app, 0);
  await app.wait(3000);
  await app.text('保存').click();
  await app.expectToast('请上传客户证件');
  await addPhoto(app, 1);
  await addPhoto(app, 2);

  // Looking at another order in between leaves the form as it is.
  const [other] = subscriptions(app, 'passed');
  await app.goTo('EstateSubscribeDetail', { ...idsOf(other), ...agentView });
  await expect(app.entry('认购编号')).toContainText(other.number);
  await app.back();
  await expect(app.field('楼栋')).toHaveValue('A3');
  await app.back();
  await expect(app.text('确认退出当前页面吗？')).toBeVisible();
  await app.text('取消').click();

  await app.wait(3000);
  // The second tap must not save again; `again` below collects any further request and has to be
  // empty.
  await app.text('保存').dblclick();
  await expect(app.toast()).toHaveText('新增成功');
  await expect(page.getByRole('tab', { name: '认购', exact: true })).toBeVisible();
  const [sent, ...again] = app.requestsTo('/subscribe/save');
  expect(again).toEqual([]);
  expect(sent).toMatchObject({
    block: 'A3',
    buildingArea: '89.56',
    money: '2050000',
    payment: '',
    takeLookId: takeLook.id,
    attachmentList: [{ type: 0 }, { type: 1 }, { type: 2 }],
  });
  // `all` is the backend's own array, so the new subscription is its last entry.
  expect(all.at(-1)).toMatchObject({ takeLook, status: 'pending', money: 2050000 });
});

test('the form lists unmasked phone numbers for calling, without a further grant', async ({ app, page }) => {
  const { accounts, reports } = app.backend.records;
  const agent = accounts.find(({ login }) => login === 'agent');
  // Both grants are taken away before the app opens, so the session starts without them.
  agent?.grants.delete('desensitizationCustomerPhoneDetail');
  agent?.grants.delete('showCustomerPhoneBtn');
  await app.open('agent');
  const report = reports.find((entry) => entry.agent === agent && entry.customer.phones.length === 2);
  if (!report) throw new Error('no customer with two numbers');
  const [phone, other] = report.customer.phones;
  await app.goTo('EstateSubscribeEdit', { reportId: report.id, takeLookId: '' });
  await expect(app.button('复制客源电话')).toBeVisible();
  await app.button('拨打客源电话').click();
  // The dialog's text is read as one run: the question, each number followed by its 拨打 button, and
  // then 关闭.
  await expect(page.getByRole('dialog')).toHaveText(`是否要拨打电话${phone}拨打${other}拨打关闭`);
});

test('an auditor completes a subscription; a refusal keeps what was typed', async ({ app, page }) => {
  await app.open('auditor');
  const [first, second] = subscriptions(app, 'pending');
  // A payment of 0 must not count as filled in, so the first attempt is refused although the prize
  // has been typed.
  first.payment = 0;
  // Such a fraction is typical of floating-point sums; the passed record must hold 906000.
  first.money = 905999.9999999999;
  await app.goTo('EstateSubscribeDetail', { ...idsOf(first), ...asAuditor });
  await app.field('成交奖').fill('8000');
  await page.getByRole('button', { name: '通过' }).click();
  await app.expectToast('请正确填写供应商打款');
  await app.field('供应商打款').fill('52000.5');

  // The typed amount is still there after the user has opened another order, and after a refusal.
  const [signing] = app.backend.records.draftSignings;
  if (!signing) throw new Error('no draft signing');
  await app.goTo('EstateDraftDetail', {
    id: signing.id,
    type: 0,
    subscribeId: signing.subscription.id,
    reportId: signing.subscription.takeLook.report.id,
    ...asAuditor,
  });
  await expect(app.text('草网签信息')).toBeVisible();
  await app.back();
  await expect(app.field('供应商打款')).toHaveValue('52000.5');

  await app.wait(3000);
  // Refuses a single call: the first confirmation fails and leaves the record pending, and the
  // second one gets through.
  app.backend.intercept('/subscribe/checkSuccess', { code: 500, message: '系统维护中' });
  await page.getByRole('button', { name: '通过' }).click();
  await expect(app.text('确认审核通过该认购单信息吗？')).toBeVisible();
  await app.text('确认').click();
  await expect(app.toast()).toHaveText('系统维护中');
  await expect(app.field('供应商打款')).toHaveValue('52000.5');
  expect(first.status).toBe('pending');

  await app.wait(3000);
  await page.getByRole('button', { name: '通过' }).click();
  await app.text('确认').dblclick();
  await expect(app.toast()).toHaveText('审核通过');
  await expect(page.getByRole('tab', { name: '认购', exact: true })).toBeVisible();
  // One refused and one accepted request; the double tap on the second confirmation adds none.
  expect(app.requestsTo('/subscribe/checkSuccess')).toHaveLength(2);
  expect(first).toMatchObject({ status: 'passed', money: 906000, payment: 52000.5, dealPrize: 8000 });

  // Another order's page shows its own amounts, not those typed for the first order.
  await app.goTo('EstateSubscribeDetail', { ...idsOf(first), ...asAuditor });
  // Waits until the first order's page has loaded its amounts, so that anything carried over from
  // it would show up in the second order.
  await expect(app.text('修改金额')).toBeVisible();
  await app.goTo('EstateSubscribeDetail', { ...idsOf(second), ...asAuditor });
  await expect(app.field('供应商打款')).toHaveValue(String(second.payment));
  await page.getByRole('button', { name: '驳回' }).click();
  await app.field('驳回原因').fill('房号有误');
  await app.text('提交').click();
  await expect(app.toast()).toHaveText('驳回成功');
  await expect(page.getByRole('tab', { name: '认购', exact: true })).toBeVisible();
  expect([first.status, second.status]).toEqual(['passed', 'rejected']);
  await app.goTo('EstateSubscribeDetail', { ...idsOf(second), ...asAuditor });
  await expect(app.entry('驳回原因')).toContainText('房号有误');
});

// Both runs open the same kind of order as auditor; only the `isAgent` parameter differs, and with
// it the wording of the state.
for (const isAgent of [false, true])
  test(`changed amounts show ${isAgent ? 'where the deal is followed' : 'at once'} and in the log`, async ({
    app,
    page,
  }) => {
    await app.open('auditor');
    const [subscription] = subscriptions(app, 'passed');
    await app.goTo('EstateSubscribeDetail', { ...idsOf(subscription), ...asAuditor, isAgent });
    const state = isAgent ? '认购审核通过' : '审核通过';
    await expect(app.text(state)).toBeVisible();
    await app.text('修改金额').click();

    await page.getByRole('button', { name: '编辑成交佣金' }).click();
    await page.getByRole('button', { name: '清空成交佣金' }).click();
    // An emptied commission must be refused, not taken for 0.
    await expect(app.field('成交佣金')).toHaveValue('');
    await app.text('确认').click();
    await expect(app.toast()).toHaveText('请正确填写成交佣金');
    await app.wait(3000);
    await app.field('成交佣金').fill('43210.5');
    await app.text('确认').dblclick();
    await expect(app.text('¥43,210.50')).toBeVisible();
    await expect(app.text(state)).toBeVisible();
    expect(app.requestsTo('/estateOperation/addSubscribeLog')).toHaveLength(2);

    if (isAgent) return;
    await page.getByRole('button', { name: '日志' }).click();
    await expect(app.text('今天').last()).toBeVisible();
    // The log gives the plain number, while the page formats the same amount as ¥43,210.50.
    await expect(app.text(/改为 43210.5$/)).toBeVisible();
  });

test('an agent withdraws a subscription from where its deal is followed', async ({ app, page }) => {
  await app.open('agent');
  const [subscription] = subscriptions(app, 'pending');
  await app.goTo('EstateSubscribeDetail', { ...idsOf(subscription), ...agentView, isAgent: true });
  await expect(app.text('认购待审核')).toBeVisible();
  await expect(page.getByRole('button', { name: '通过' })).toHaveCount(0);
  await app.text('无效认购单').click();
  await app.text('确认').dblclick();
  await expect(app.toast()).toHaveText('无效成功');
  await expect(page.getByRole('tab', { name: '认购', exact: true })).toBeVisible();
  expect(app.requestsTo('/subscribe/editInvalid')).toHaveLength(1);
  expect(subscription.status).toBe('invalid');
  // Opens the page afresh, so the status comes from a new load and not from what the first page
  // remembered.
  await app.goTo('EstateSubscribeDetail', { ...idsOf(subscription), ...agentView, isAgent: true });
  await expect(app.text('无效').first()).toBeVisible();
});

test('a sale shows its contracts, papers and subscription', async ({ app, page }) => {
  await app.open('operator');
  const [sale] = app.backend.records.sales;
  if (!sale) throw new Error('no sale');
  sale.status = 'rejected';
  sale.checkRemark = '发票缺失';
  const { subscription } = sale;
  // A prize of 0 has to read 暂无数据 on the sale's page, as checked below.
  subscription.dealPrize = 0;
  const ids = idsOf(subscription);
  await app.goTo('EstateSubscribeDetail', { ...ids, ...asAuditor });
  await expect(app.entry('认购编号')).toContainText(subscription.number);
  // Lets the first load of the sale fail; tapping the failure text must load it again, this time
  // with success.
  app.backend.intercept('/custom/sell/detail', { code: 500, message: '稍后再试' });
  await app.goTo('EstateDraftDetail', {
    id: sale.id,
    type: 1,
    subscribeId: ids.id,
    reportId: ids.reportId,
    ...asAuditor,
  });
  await app.text('加载失败，点击重新加载').click();
  await expect(app.text('草签信息')).toBeVisible();
  await expect(app.text('网签信息')).toBeVisible();
  // The parent of the label holds label and value together, so the exact text also rules out a
  // displayed 0.
  await expect(app.text('成交奖').last().locator('xpath=..')).toHaveText('成交奖暂无数据');
  await expect(app.entry('驳回原因')).toContainText('发票缺失');
  await expect(page.getByRole('button', { name: '成销单1' })).toBeVisible();
  // The subscription's page below has a tab of the same name. `last` takes the one of the page on
  // top.
  await page.getByRole('tab', { name: '认购信息' }).last().click();
  await expect(page.getByRole('tabpanel').last().getByText(subscription.number)).toBeVisible();
  await expect(app.text('修改金额')).toHaveCount(0);

  // The page below still shows the same subscription.
  await app.back();
  await expect(page.getByRole('tab')).toHaveText(['认购信息', '项目进度', '跟进信息']);
  await expect(app.entry('认购编号')).toContainText(subscription.number);
});

test('fields without a value are left out of a subscription’s correction', async ({ app }) => {
  await app.open('auditor');
  const [subscription] = subscriptions(app, 'passed');
  // Removes the key itself instead of setting 0, so the record has no payment at all. The
  // correction must then leave out `changePayment` and not send an empty one.
  Reflect.deleteProperty(subscription, 'payment');
  await app.goTo('EstateSubscribeDetail', { ...idsOf(subscription), ...asAuditor });
  await app.text('修改金额').click();
  await app.field('成交奖').fill('777');
  await app.text('确认').click();
  await expect(app.field('成交奖')).toBeHidden();
  const [sent] = app.requestsTo('/estateOperation/addSubscribeLog');
  expect(sent).toMatchObject({ changeDealPrize: '777' });
  expect(sent).not.toHaveProperty('changePayment');
});

test('leaving typed amounts needs a confirmation', async ({ app, page }) => {
  await app.open('auditor');
  const [pending] = subscriptions(app, 'pending');
  const [passed] = subscriptions(app, 'passed');
  // Leaving by the app's own way back and by the browser's history must both ask first.
  const leave = [() => app.back(), () => page.goBack()];
  // Each entry holds a function, so the second page is opened only when its turn comes, after the
  // first has been left.
  const pages: [open: () => Promise<unknown>, amount: string][] = [
    [() => app.goTo('EstateSubscribeDetail', { ...idsOf(pending), ...asAuditor }), '供应商打款'],
    [
      async () => {
        await app.goTo('EstateSubscribeDetail', { ...idsOf(passed), ...asAuditor });
        await app.text('修改金额').click();
      },
      '成交佣金',
    ],
  ];
  for (const [open, amount] of pages) {
    await open();
    await app.field(amount).fill('321');
    for (const way of leave) {
      await way();
      await expect(app.text('确认退出当前页面吗？')).toBeVisible();
      await app.text('取消').click();
      await expect(app.field(amount)).toHaveValue('321');
    }
    await page.goBack();
    // The form for changing amounts has a 确认 of its own; the dialog's is the last one.
    await app.text('确认').last().click();
    await expect(app.field(amount)).toBeHidden();
  }
});
