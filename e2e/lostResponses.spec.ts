/*
 * Checks what the app does when the backend may have carried out a request but the reply is lost,
 * late or an error. The tests pick or add records in the backend, arrange the reply with
 * `intercept` just before the action, and then compare the app's messages with the records and the
 * number of requests. As the records are the backend's own objects, a test can read the true
 * outcome from them, or change one to play a colleague. An interception without `times` serves a
 * single request, so the next attempt gets a normal reply.
 */
import { auditStatus } from '../backend/records/estateAudits.ts';
import { shopStatus } from '../backend/records/settlements.ts';
import { expect, test } from './app.ts';
import { pickTime } from './orderSteps.ts';
import { tapUntilVisible } from './people.ts';

/**
 * Shown when the app can't tell whether its request was carried out. The tests wait for it before
 * they try again.
 */
const UNSURE = '网络异常，请先确认是否已提交';
const QUESTION = '上次提交的提现申请未收到回复，可能已经存在。确认再次提交？';

test('after a lost response, the account shows the withdrawal, and another one needs a confirmation', async ({
  app,
  page,
  backend,
}) => {
  const path = '/activity/envelopes/withdrawal';
  const account = backend.records.accounts.find(({ login }) => login === 'agent');
  if (!account) throw new Error('no agent');
  // 5000 cents are 50.00元, the balance from which the amounts below are taken.
  backend.records.envelopes.push({ id: 'e', account, time: '2026-12-01 10:00:00', cents: 5000, point: 0 });
  backend.records.payAccounts.set(account.userId, {
    id: 'pay',
    accountName: '晴川',
    accountId: '2088',
    accountType: 1,
  });
  await app.open('agent');
  await app.goTo('CashoutDetail');
  await page.getByRole('textbox', { name: '提现金额' }).fill('10');
  // The backend still carries out a request marked `isLost`; just the reply is missing. That is
  // why the balance drops to 50.00 - 10.00 = 40.00 below.
  backend.intercept(path, { isLost: true });
  await app.button('确认提现').click();
  await expect(app.toast()).toHaveText(UNSURE);
  await expect(app.text('当前可提现40.00元')).toBeVisible();

  // The app asks before it sends a second request, even with another amount.
  await page.getByRole('textbox', { name: '提现金额' }).fill('10.5');
  await tapUntilVisible(app.button('确认提现'), app.text(QUESTION));
  await app.text('取消').click();
  await expect(app.text(QUESTION)).toBeHidden();
  // Cancelling the question must not send anything, so the first request is still the only one.
  expect(app.requestsTo(path).length).toBe(1);
  await tapUntilVisible(app.button('确认提现'), app.text(QUESTION));
  await app.text('确定').click();
  await expect(app.text(/您的提现申请已经收到/)).toBeVisible();
  // 40.00 - 10.50 = 29.50, so both withdrawals were booked, each once.
  await expect(page.getByText('当前可提现29.50元')).toBeVisible();
});

test('a new customer is saved once, as first sent, whatever fails during the report', async ({
  app,
  backend,
}) => {
  const { customers, estates } = backend.records;
  const estate = estates.find(({ release }) => release.status === auditStatus.passed);
  await app.open('agent');
  await app.goTo('EstateAddReport', {
    newHouseId: estate?.id ?? '',
    newHouseData: { name: estate?.name, buildingAdress: '' } as never,
  });
  const save = () => app.text('保存').last().click();
  // Taken before the first save, so that `slice(count)` at the end holds just the customers added
  // here.
  const count = customers.length;
  await app.page.getByRole('radio', { name: '新增客源' }).click();
  await app.field('客源名称').fill('章书桓');
  await app.page.getByRole('radio', { name: '男', exact: true }).click();
  await app.field('客源电话').fill('13877776666');
  await app.page.getByRole('checkbox', { name: '2星' }).click();
  await pickTime(app, '到访日期');

  // The response is lost, and the list with the new customer fails to load.
  backend.intercept('/custom/add', { isLost: true });
  // Without this list the app can't look up the customer it has just sent, so it has to remember
  // that the first save may have worked.
  backend.intercept('/custom/report/create/page', { status: 500 });
  await save();
  await app.expectToast(UNSURE);
  await app.field('客源名称').fill('章书恒');
  // This attempt fails at the report itself, a later step than saving the customer. The third
  // attempt must therefore not start again with a new customer.
  backend.intercept('/estateOperation/addReport', { code: 1, message: '该楼盘暂停报备' });
  await save();
  await app.expectToast('该楼盘暂停报备');
  await app.field('客源名称').fill('张书恒');
  await save();
  await app.expectToast('新增报备单成功');
  // Three saves with three spellings leave one customer, under the name in the first request.
  expect(customers.slice(count).map(({ name }) => name)).toEqual(['章书桓']);
});

test('a note that is repeated while the first is pending is saved as a second one', async ({
  app,
  page,
  backend,
}) => {
  const path = '/custom/follow/add';
  await app.open('agent');
  const customer = backend.records.customers.find(({ agent }) => agent?.login === 'agent');
  if (!customer) throw new Error('no customer');
  // Four seconds keep the first note pending while the second one is written and sent.
  backend.intercept(path, { delay: 4000 });
  const write = async () => {
    await app.goTo('AddFollow', { customId: customer.id });
    await page.getByRole('textbox', { name: '跟进信息' }).last().fill('周末再来看房');
    await app.text('提交').last().click();
  };
  await write();
  await page.evaluate(() => zvhm.NavigationService.goBack());
  // The first form must be gone before the next one opens, or the locators with `last()` could
  // still find the old form.
  await expect(app.text('提交')).toHaveCount(0);
  await write();
  await expect(app.toast()).toHaveText('跟进成功');
  // Equal text for the same customer doesn't make the second note a repetition to be dropped: both
  // requests go out.
  expect(app.requestsTo(path).length).toBe(2);
});

test('customers whom a colleague has assigned leave the selection; the next tap assigns the others', async ({
  app,
  backend,
}) => {
  const path = '/replace/agent/custom';
  const agent = backend.records.accounts.find(({ name }) => name === '陈晓明');
  // Customers of the agent's own store who have no agent yet and aren't invalidated. The first two
  // are assigned together, the third is kept for the lost response.
  const customers = backend.records.customers
    .filter((customer) => !customer.agent && !customer.invalidation && customer.store.id === agent?.storeId)
    .slice(0, 3);
  const [first, second, third] = customers;
  if (!agent || !first || !second || !third) throw new Error('no customers');
  await app.open('manager');
  const assign = async (customerIds: string[]) => {
    await app.goTo('CustomerAgent', {
      storeId: agent.storeId ?? '',
      customers: customers.filter(({ id }) => customerIds.includes(id)).map(({ id, name }) => ({ id, name })),
    });
  };
  const choose = async () => {
    await app.text('陈晓明').click();
    await app.confirm();
  };
  await assign([first.id, second.id]);
  await app.text('陈晓明').waitFor();
  // Changes the record behind the app's back, once the page is open. The page still believes that
  // both customers are free.
  first.agent = agent;
  // Holds back the list with which the app checks its selection, so that the test can tap again
  // before the answer is known.
  const check = backend.intercept('/customPool/list', { isHeld: true });
  await choose();
  await app.clearToast();
  // This question is still about both customers.
  await app.text('陈晓明').click();
  const question = app.text('是否将客源分配给该经纪人');
  await expect(question).toBeVisible();
  // The answer removes the first customer from the selection, so a question that was asked about
  // two customers has to close.
  await app.releaseResponse(check);
  await expect(question).toBeHidden();
  await app.expectToast(new RegExp(`${first.name}已被分配，不再选中$`));
  await choose();
  await expect(app.toast()).toHaveText('分配成功');
  // `toBe` compares identity: the customer must refer to the very account record of this agent.
  expect(second.agent).toBe(agent);

  // After a lost response, the page "客源分配" closes, and the customer's page no longer offers "分配".
  await app.goTo('CustomerPoolDetail', { id: third.id });
  await app.button('分配').click();
  backend.intercept(path, { isLost: true });
  await choose();
  await expect(app.toast()).toHaveText(UNSURE);
  await expect(app.text('客源分配')).toBeHidden();
  await expect(app.text('客源详情')).toBeVisible();
  await expect(app.button('分配')).toHaveCount(0);
  // One request each for the refused, the repeated and the lost assignment. The question that
  // closed by itself sent none.
  expect(app.requestsTo(path).length).toBe(3);
});

test('an order whose audit got no response shows its current status, and cannot be audited again', async ({
  app,
  backend,
}) => {
  const report = backend.records.reports.find(({ status }) => status === 'pending');
  if (!report) throw new Error('no report waits');
  await app.open('auditor');
  await app.goTo('EstateReportDetail', { reportId: report.id });
  await app.button('通过').click();
  // The delay leaves time to make the reload of the order fail too, before the app notices that
  // the audit got no reply.
  backend.intercept('/estateOperation/checkReport', { isLost: true, delay: 3000 });
  await app.text('确认').last().click();
  // Once the audit request is out, the failure set up next can hit only a later load of the order.
  await expect.poll(() => app.requestsTo('/estateOperation/checkReport').length).toBe(1);
  // The order can't be reloaded either, so the app doesn't learn whether the audit succeeded.
  backend.intercept('/report/detail/v2', { status: 500 });
  await expect(app.toast()).toHaveText(UNSURE);
  // The interception is used up by now, so this load succeeds and brings the status that the audit
  // has set.
  await app.text('最新数据加载失败，点击重新加载').click();
  await expect(app.button('通过')).toHaveCount(0);
  await expect(app.text('报备保护期：')).toBeVisible();
  expect(report.status).toBe('passed');
});

test('after a lost response, the next tap does not undo a confirmation', async ({ app, backend }) => {
  const path = '/settlement/orderCombination/updateSettlementStatusV2';
  const statement = backend.records.shopStatements.find(
    ({ status, parts }) => status === shopStatus.audit && parts.every(({ line }) => line.commission > 0),
  );
  if (!statement) throw new Error('nothing to confirm');
  await app.open('auditor');
  await app.goTo('StateMentShopDetail', { combinationId: statement.id });
  backend.intercept(path, { isLost: true });
  await app.button('通过').click();
  await app.text('确定').click();
  await expect(app.toast()).toHaveText(UNSURE);
  // Remembers the status that the lost request has set, to show below that the tap alone doesn't
  // change it.
  const confirmed = statement.status;
  expect(confirmed).not.toBe(shopStatus.audit);

  const question = app.text(/^上次操作未收到回复/);
  await tapUntilVisible(app.button('撤回'), question);
  // The question is open but not yet answered, so the statement must still be confirmed.
  expect(statement.status).toBe(confirmed);
  await app.text('确定').click();
  await expect(app.toast()).toHaveText('撤回成功');
  expect(statement.status).toBe(shopStatus.audit);
});

test('a lost response does not lead to a second audit of a change', async ({ app, backend }) => {
  const change = backend.records.sellingChanges.find(({ status, type }) => status === 1 && type === 1);
  if (!change) throw new Error('nothing to audit');
  await app.open('manager');
  await app.goTo('SellingChangeDetail', { id: change.id, tabIndex: 0, isCheck: true, tabText: '佣金追加' });
  backend.intercept('/selling/change/check', { isLost: true });
  await app.button('审核通过').click();
  await app.text('确定').click();
  await expect(app.toast()).toHaveText(UNSURE);
  // The status went from 1 to 2 although the app got no reply.
  expect(change.status).toBe(2);
  // The usual confirmation comes first. Only after it does the app ask about the lost reply, so a
  // second audit would take a further, deliberate answer.
  await tapUntilVisible(app.button('审核通过'), app.text('是否确认通过该变更'));
  await app.text('确定').click();
  await expect(app.text(/^上次操作未收到回复/)).toBeVisible();
  expect(change.status).toBe(2);
});

test('after a lost response, a renamed new agency still needs a confirmation', async ({ app, backend }) => {
  const path = '/company/cooperative/addCooperativeCompany';
  const { agencies } = backend.records;
  const count = agencies.length;
  await app.open('operator');
  await app.goTo('CooperativeCompanyAdd');
  await app.field('代理名称').fill('晴川代里');
  backend.intercept(path, { isLost: true });
  await app.button('保存').click();
  await app.expectToast(UNSURE);
  await app.field('代理名称').fill('晴川代理');
  await tapUntilVisible(app.button('保存'), app.text(/^上次提交的代理商未收到回复/));
  // The corrected name differs from the one sent, yet the list has grown by one: the second tap
  // has so far only asked.
  expect(agencies).toHaveLength(count + 1);
});
