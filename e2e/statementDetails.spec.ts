/*
 * Plays the settlement of statements through the app's pages while the test keeps the backend's
 * records in hand. A test takes a live statement from `backend.records`, opens it as one or more
 * users, taps through a step, and then checks the page, the requests sent or the record itself.
 * Store statements move from internal audit to director, store owner and finance; developers'
 * statements are passed or rejected by finance and corrected by an operator. Because page and test
 * share the records, changing a status between two taps plays a colleague who was faster.
 * Intercepted or held answers play failures and late responses, so the order of intercept, tap and
 * release matters.
 */
import { takeOfficeStep } from '../backend/office.ts';
import { houseStatus, type ShopStatement, shopStatus } from '../backend/records/settlements.ts';
import type { Backend } from '../backend/server.ts';
import { type App, expect, test } from './app.ts';
import { person, tapUntilVisible } from './people.ts';
import { card } from './settlementSteps.ts';

/** The first store's statements that wait for the internal audit. Combined (组合) ones are left out. */
function waitingOf({ records }: Backend) {
  // Way 3 and the exclusion of combined statements give the callers entries that can be combined
  // with each other, since a combination takes one store and one way.
  const found = records.shopStatements.filter(
    ({ status, terms, isCombination }) =>
      status === shopStatus.audit && terms.store.id === 'store-1' && terms.way === 3 && !isCombination,
  );
  // The cast lets callers destructure two statements without a check. The filter does not enforce
  // that number, so the records have to hold at least two matches.
  return found as [ShopStatement, ShopStatement, ...ShopStatement[]];
}

/**
 * Returns the record itself and not a copy, so a test that sets `status` on it changes what the
 * backend works with. `isFit` receives the number of earlier rejections and accepts any number by
 * default.
 */
const houseStatement = ({ records }: Backend, status: number, isFit = (_rejections: number) => true) => {
  const found = records.houseStatements.find(
    (entry) => entry.status === status && isFit(entry.rejections.length),
  );
  // Failing here names the cause, where a missing record would otherwise surface later as an
  // unclear page error.
  if (!found) throw new Error('no statement');
  return found;
};

test('a store is paid: internal audit, director, store owner and finance, one after the other', async ({
  browser,
  backend,
}) => {
  // Four users log in.
  test.slow();
  // The id is needed for the office steps on the records, the number for finding the card on the
  // pages.
  const [{ id, number }] = waitingOf(backend);

  const auditor = await person(browser, backend, 'auditor');
  // Starts and ends on the list: it opens the card, passes the statement and then finds the new
  // status on the card again. That is why it can run a second time after the withdrawal.
  const pass = async () => {
    await tapUntilVisible(card(auditor, number), auditor.button('通过'));
    await auditor.button('通过').click();
    await expect(auditor.text('是否确认该结佣单')).toBeVisible();
    // The double click checks that an impatient second tap sends nothing more; the request count
    // after both passes relies on it.
    await auditor.button('确定').dblclick();
    await expect(auditor.toast()).toHaveText('通过成功');
    await expect(card(auditor, number)).toContainText('待总监确认');
  };
  await expect(card(auditor, number)).toContainText('待内审确认');
  await pass();
  await tapUntilVisible(card(auditor, number), auditor.button('撤回'));
  await auditor.button('撤回').click();
  await expect(auditor.toast()).toHaveText('撤回成功');
  await expect(auditor.button('通过')).toBeVisible();
  // A withdrawal leaves the detail page open with the pass button back on it. `pass` begins with a
  // tap on the card, so the list has to be in front first.
  await auditor.back();
  await pass();
  // Two passes with a double click each must give 2 requests. A second tap that got through would
  // make it 3 or 4.
  expect(auditor.requestsTo('/settlement/orderCombination/updateSettlementStatusV2')).toHaveLength(2);

  const director = await person(browser, backend, 'director');
  await tapUntilVisible(card(director, number), director.button('确认'));
  await director.button('确认').click();
  await director.button('确定').click();
  await expect(director.toast()).toHaveText('确认成功');
  await expect(card(director, number)).toContainText('待店东确认');

  const owner = await person(browser, backend, 'shopkeeper');
  await tapUntilVisible(card(owner, number), owner.button('确认'));
  const taxNumber = owner.page.getByRole('textbox', { name: '纳税人识别号' });
  // The first confirm button only leads to the invoice form, so the tax number field is the sign
  // that the tap has worked.
  await tapUntilVisible(owner.button('确认'), taxNumber);
  await taxNumber.click();
  // Focus moves to another field before the edit button is tapped, so the button is tried on a
  // field that is not being edited. The number must survive this; just the clear button empties
  // it.
  await owner.field('发票抬头').click();
  await owner.button('编辑纳税人识别号').click();
  await expect(taxNumber).not.toHaveValue('');
  await owner.button('清空纳税人识别号').click();
  await expect(taxNumber).toHaveValue('');
  // Without a tax number the store owner cannot confirm, so the form has to be filled again before
  // the flow goes on.
  await expect(owner.button('确定')).toBeDisabled();
  await taxNumber.fill('91320500TEST');
  await owner.button('确定').click();
  await expect(owner.toast()).toHaveText('确认成功');
  await expect(card(owner, number)).toContainText('待店东开票');
  // Looks past the toast: the typed number must have reached the company's record, which is also
  // marked as confirmed.
  expect(backend.records.invoiceCompanies[0]).toMatchObject({
    taxpayersNo: '91320500TEST',
    isConfirmed: true,
  });

  // The invoice and the finance confirmation are made directly on the records, in this order,
  // because the statement now waits for the invoice. Finance logs in afterwards and so loads the
  // finished state.
  takeOfficeStep(backend.records, id, '店东开票');
  takeOfficeStep(backend.records, id, '财务确认');
  const finance = await person(browser, backend, 'finance');
  await expect(card(finance, number)).toContainText('财务已确认');
  await tapUntilVisible(card(finance, number), finance.text('结佣单信息'));
  await expect(finance.text('已开票')).toBeVisible();
  // The anchors match whole button names only, so a longer label that contains one of these words
  // does not count. A finished statement offers none of the three actions.
  await expect(finance.page.getByRole('button', { name: /^(通过|确认|撤回)$/ })).toHaveCount(0);
});

test('statements of one store are combined to the cent, and taken apart again', async ({ app, backend }) => {
  const [one, two] = waitingOf(backend);
  // These are the live line objects, so the amounts assigned to them below are the ones that the
  // backend combines.
  const [first, second] = [one.parts[0]?.line, two.parts[0]?.line];
  if (!first || !second) throw new Error('no sales');
  // The combined total must be 0.3, not 0.30000000000000004.
  Object.assign(first, { commission: 0.1, companyIncome: 0, dealPrize: 0, total: 0.1 });
  Object.assign(second, { commission: 0.2, companyIncome: 0, dealPrize: 0, total: 0.2 });
  // The sale's full commission is set far away from the 0.2 that its line pays, so the check for
  // ¥56,518.20 below can tell the two figures apart.
  second.sale.subscription.commission = 56_518.2;
  // Its way is not looked at, so the refusal about the store is expected whichever way it has.
  const stranger = backend.records.shopStatements.find(
    ({ terms, status }) => terms.store.id !== 'store-1' && status === shopStatus.audit,
  );
  // Same store and same status as the picked ones, which leaves the way as the reason for the
  // refusal.
  const otherWay = backend.records.shopStatements.find(
    ({ terms, status }) => terms.store.id === 'store-1' && terms.way === 1 && status === shopStatus.audit,
  );

  await app.open('auditor');
  await app.text('店东对账').first().click();
  await app.button('组合抵扣').click();
  await app.button('下一步').click();
  await app.expectToast('请先选中结佣单');
  const search = app.page.getByPlaceholder('请输入楼盘名称、地址、结佣单号、认购编号');
  // Searching by the full number narrows the list to one row, and the wait for exactly one
  // checkbox keeps the click from hitting a row of the previous result. A statement that was not
  // found searches for an empty text.
  const pick = async (number = '') => {
    await search.fill(number);
    await search.press('Enter');
    await expect(app.page.getByRole('checkbox')).toHaveCount(1);
    await app.page.getByRole('checkbox').click();
  };
  // The first pick sets the store and the way that later picks are measured against.
  await pick(one.number);
  for (const [statement, refusal] of [
    [stranger, '请选中同一门店下的结佣单'],
    [otherWay, '请选中同一结佣方式的结佣单'],
  ] as const) {
    await pick(statement?.number);
    await app.expectToast(refusal);
  }
  await pick(two.number);
  // Four picks were made, but the two refused ones must not count.
  await expect(app.text('已选择2个结佣单')).toBeVisible();
  await app.button('下一步').click();
  await expect(app.text('结佣单明细(2)')).toBeVisible();
  await expect(app.text('¥0.30')).toHaveCount(3);
  await expect(app.entry('成交佣金')).toContainText('¥56,518.20');

  const path = '/settlement/orderCombination/combinationSave';
  // Only the first attempt gets this answer. The second tap on the same button reaches the backend
  // and succeeds, which shows that the selection has survived the failure.
  backend.intercept(path, { code: 500, message: '系统维护中' });
  await app.button('生成').click();
  await app.expectToast('系统维护中');
  // With Playwright's clock installed, `runFor(3000)` fires the page's timers that fall due within
  // three seconds, without the test waiting that long.
  await app.page.clock.install();
  await app.page.clock.runFor(3000);
  await app.button('生成').click();
  await expect(app.toast()).toHaveText('生成成功');
  await app.page.clock.runFor(3000);
  // The refused attempt is in the list of requests too, hence the last one. The ids come in the
  // order of picking.
  expect(app.requestsTo(path).at(-1)).toMatchObject([{ combinationId: one.id }, { combinationId: two.id }]);
  // The new combination is expected at the head of the records. The check on `isCombination` keeps
  // the test from going on with an ordinary statement if it is not there.
  const [combination] = backend.records.shopStatements;
  if (!combination?.isCombination) throw new Error('not combined');
  await expect(card(app, combination.number)).toContainText('待内审确认');

  await app.button('取消组合').first().click();
  await expect(app.toast()).toHaveText('取消成功');
  // Taking it apart has to do both: remove the combination and bring the single statements back to
  // the list.
  await expect(app.text(combination.number)).toHaveCount(0);
  await expect(card(app, one.number)).toBeVisible();
});

test('a developer’s statement is rejected, corrected and passed', async ({ browser, backend }) => {
  // No earlier rejection means that the reason typed below is the only one that the history can
  // show.
  const statement = houseStatement(backend, houseStatus.pending, (rejections) => rejections === 0);
  const { id, number } = statement;
  // Takes the app as a parameter because finance and the operator open the same statement in
  // separate browser sessions.
  const find = (app: App) => tapUntilVisible(app.text(number), app.text('入账时间：').last());

  const finance = await person(browser, backend, 'finance', '楼盘对账');
  await find(finance);
  const reason = finance.page.getByRole('textbox', { name: '驳回原因' });
  await tapUntilVisible(finance.button('驳回'), reason);
  await reason.fill('金额');
  // Leaving with typed text asks first. Cancelling keeps the form open, so the full reason can
  // replace the shorter one and be submitted.
  await finance.back();
  await expect(finance.text('确认退出当前页面吗？')).toBeVisible();
  await finance.text('取消').click();
  await reason.fill('金额不符');
  await finance.text('提交').click();
  await expect(finance.text('对账单')).toHaveCount(0);
  await expect(finance.text('驳回原因：金额不符')).toBeVisible();

  // The operator logs in after the rejection, so the list is loaded with the rejected state.
  const operator = await person(browser, backend, 'operator', '楼盘对账');
  await find(operator);
  await expect(operator.text('金额不符').last()).toBeVisible();
  await tapUntilVisible(operator.button('历史驳回'), operator.text('历史驳回原因'));
  await expect(operator.text('金额不符').last()).toBeVisible();
  await operator.back();
  await tapUntilVisible(operator.text('编辑'), operator.button('保存并生成对账单'));
  await operator.button('保存并生成对账单').click();
  // `statement` is the live record, so polling it waits until the save has arrived. The correction
  // puts the statement back to pending, and finance can judge it again.
  await expect.poll(() => statement.status).toBe(houseStatus.pending);

  // Finance still has the page from before the correction, so it leaves the list and enters it
  // anew.
  await finance.back();
  await finance.text('楼盘对账').first().click();
  await find(finance);
  await expect(finance.text('待审核').last()).toBeVisible();
  await finance.button('审核通过').dblclick();
  await expect(finance.button('审核通过')).toHaveCount(0);
  expect(statement.status).toBe(houseStatus.passed);
  // Comparing the whole array also fixes its length: one rejection with status 2 and one pass with
  // status 4, although the pass button was clicked twice. The reason must not leak into the pass,
  // whose message is empty.
  expect(finance.requestsTo('/settlement/examine/updateSettlementStatus')).toEqual([
    { message: '金额不符', operateType: 1, settlementId: id, settlementNo: number, settlementStatus: 2 },
    expect.objectContaining({ message: '', settlementId: id, settlementNo: number, settlementStatus: 4 }),
  ]);
});

// Registers one test per answer. The codes differ, but in both cases the user must read the
// message of the answer and keep the pass button for another attempt.
for (const { name, answer, text } of [
  { name: 'refused', answer: { code: 500, message: '系统维护中' }, text: '系统维护中' },
  { name: 'left to the app to tell', answer: { code: -29666, message: '请稍后再试' }, text: '请稍后再试' },
])
  test(`an audit that is ${name} leaves the statement open`, async ({ app, backend }) => {
    const { id } = houseStatement(backend, houseStatus.pending);
    await app.open('finance');
    await app.goTo('StateMentDetail', { settlementId: id, reportNo: '' });
    backend.intercept('/settlement/examine/updateSettlementStatus', answer);
    await app.button('审核通过').click();
    await expect(app.toast()).toHaveText(text);
    await expect(app.button('审核通过')).toBeVisible();
  });

test('a statement that somebody else has passed meanwhile says so', async ({ app, backend }) => {
  const statement = houseStatement(backend, houseStatus.pending);
  await app.open('operator');
  await app.goTo('StateMentDetail', { settlementId: statement.id, reportNo: '' });
  // Waits until the pending state is on the page. If the status changed earlier, the page would
  // load the passed state at once and offer no button to tap.
  await expect(app.entry('结佣单号')).toContainText(statement.number);
  statement.status = houseStatus.passed;
  await app.button('无效对账单').click();
  await expect(app.text('是否确认无效该对账单')).toBeVisible();
  await app.button('确认').click();
  await expect(app.toast()).toHaveText('数据已更新，请确认后再提交');
  // The page has to reload itself after the refusal: the new status appears and the button goes,
  // without the user reopening it.
  await expect(app.text('待开票')).toBeVisible();
  await expect(app.button('无效对账单')).toHaveCount(0);
  expect(statement.status).toBe(houseStatus.passed);
});

test('a rejection that comes too late loses no text and shows the new state below', async ({
  app,
  backend,
}) => {
  const statement = houseStatement(backend, houseStatus.pending);
  await app.open('finance');
  await app.goTo('StateMentDetail', { settlementId: statement.id, reportNo: '' });
  await app.button('驳回').click();
  const reason = app.page.getByRole('textbox', { name: '驳回原因' });
  await reason.fill('金额不符');
  // The status changes while the rejection form is open, so the form is submitted for a statement
  // that can no longer be rejected.
  statement.status = houseStatus.passed;
  await app.button('提交').click();
  await expect(app.toast()).toHaveText('该对账单已处理，请刷新后查看');
  await expect(reason).toHaveValue('金额不符');
  await app.clearToast();
  await app.back();
  // The text was never accepted, so going back asks for confirmation again. The detail page below
  // must then show the new state instead of the one from which the form was opened.
  await app.button('确认').click();
  await expect(app.text('待开票')).toBeVisible();
  await expect(app.button('审核通过')).toHaveCount(0);
});

test('a late refusal of a rejection closes no page after the user has gone back', async ({
  app,
  backend,
}) => {
  const statement = houseStatement(backend, houseStatus.pending);
  await app.open('finance');
  await app.goTo('StateMentDetail', { settlementId: statement.id, reportNo: '' });
  await app.button('驳回').click();
  await app.page.getByRole('textbox', { name: '驳回原因' }).fill('金额不符');
  const path = '/settlement/examine/updateSettlementStatus';
  // `isHeld` keeps the answer back until `releaseResponse`, which gives the test time to leave the
  // form.
  const answer = backend.intercept(path, { code: -29666, isHeld: true });
  await app.button('提交').click();
  // The request has to be on its way before the form is left, otherwise there would be no late
  // answer to receive.
  await expect.poll(() => app.requestsTo(path)).toHaveLength(1);
  // Goes back through the app's navigation directly. No prompt about the typed text is answered
  // here, unlike after `app.back()` in the test above.
  await app.page.evaluate(() => zvhm.NavigationService.goBack());
  await app.releaseResponse(answer);
  // A page closed by mistake would disappear only after the answer has been handled. Checking
  // before that would pass too early.
  await app.settle();
  await expect(app.heading('对账单')).toBeVisible();
});

test('a store’s statement with missing data shows the rest', async ({ app, backend }) => {
  const path = '/settlement/orderCombination/getSettlementDetailApp';
  await app.open('auditor');
  // First the details and the company are null as a whole, then a detail exists but lacks its
  // room. The second case must show a placeholder in the room's entry.
  backend.intercept(path, { data: { combinationId: 'bare', details: null, company: null } });
  await app.goTo('StateMentShopDetail', { combinationId: 'bare' });
  await expect(app.text('结佣单信息')).toBeVisible();
  await app.back();
  backend.intercept(path, { data: { combinationId: 'sparse', details: [{ refId: 102, roomInfo: null }] } });
  await app.goTo('StateMentShopDetail', { combinationId: 'sparse' });
  await expect(app.entry('房间')).toContainText('暂无数据');
});

test('the platform reads the commission of a sale beside the part that its store is paid this time', async ({
  app,
  backend,
}) => {
  const [{ id, parts }] = waitingOf(backend);
  const [part] = parts;
  if (!part) throw new Error('no sale');
  // The spread makes a new line but keeps the same `sale` object, so the next assignment reaches
  // the sale itself. 28,259.10 is half of 56,518.20: the store is paid half of the commission this
  // time.
  part.line = { ...part.line, commission: 28_259.1 };
  part.line.sale.subscription.commission = 56_518.2;
  await app.open('auditor');
  await app.goTo('StateMentShopDetail', { combinationId: id });
  await expect(app.entry('成交佣金')).toContainText('¥56,518.20');
  // `..` steps up to the parent element, which holds the label together with its amount.
  await expect(app.text('本次成交佣金').last().locator('..')).toContainText('¥28,259.10');
});

test('a statement that was taken back after the user had left it opens in its current state', async ({
  app,
  backend,
}) => {
  // A statement that waits for the director has passed the audit, and the auditor can still
  // withdraw it.
  const statement = backend.records.shopStatements.find(({ status }) => status === shopStatus.director);
  if (!statement) throw new Error('no statement');
  const path = '/settlement/orderCombination/withdrawV2';
  await app.open('auditor');
  await app.text('店东对账').first().click();
  await app.goTo('StateMentShopDetail', { combinationId: statement.id });
  const answer = backend.intercept(path, { isHeld: true });
  await app.button('撤回').click();
  await expect.poll(() => app.requestsTo(path)).toHaveLength(1);
  await app.page.evaluate(() => zvhm.NavigationService.goBack());
  await app.releaseResponse(answer);
  await app.expectToast('撤回成功');
  // The record moves on after the late answer. Opening the statement again must show this status,
  // not the one that the withdrawal would have left, in which the pass button is offered.
  statement.status = shopStatus.invoice;
  await app.goTo('StateMentShopDetail', { combinationId: statement.id });
  await expect(app.text('待开票')).toBeVisible();
  await expect(app.button('通过')).toHaveCount(0);
});

test('a store without a contract is passed by the internal audit as soon as it has one', async ({
  app,
  backend,
}) => {
  const [statement] = waitingOf(backend);
  const company = backend.records.invoiceCompanies[0] ?? {};
  // Neither photos nor a contract period are left, the state in which passing is refused.
  Object.assign(company, { agreementPhotos: [], contractFrom: '' });
  await app.open('auditor');
  await app.goTo('StateMentShopDetail', { combinationId: statement.id });
  await app.button('通过').click();
  await app.confirm();
  await app.expectToast('请补齐门店合作分销合同和合作周期后，再确认该结佣单');
  // The refusal comes before the status request is sent, so the statement is untouched.
  expect(app.requestsTo('/settlement/orderCombination/updateSettlementStatusV2')).toEqual([]);
  await app.settle();
  // Only the start of the contract is filled in and the photos stay empty, yet the pass goes
  // through. The page is not reopened either, so the second tap has to work with the company's
  // current data.
  Object.assign(company, { contractFrom: '2026-01-01' });
  await app.button('通过').click();
  await app.confirm();
  await app.expectToast('通过成功');
  expect(statement.status).not.toBe(shopStatus.audit);
});

test('a statement that fails to load can be tried again', async ({ app, backend }) => {
  const [{ id, number }] = waitingOf(backend);
  await app.open('auditor');
  backend.intercept('/settlement/orderCombination/getSettlementDetailApp', {
    code: 500,
    message: '系统维护中',
  });
  await app.goTo('StateMentShopDetail', { combinationId: id });
  // The failure is used up by the first load, so this tap gets the real statement.
  await app.text('加载失败，点击重新加载').click();
  await expect(app.entry('结佣单号')).toContainText(number);
});

test('a statement that a colleague has combined meanwhile is no longer offered or selected', async ({
  app,
  backend,
}) => {
  const [one] = waitingOf(backend);
  await app.open('auditor');
  await app.text('店东对账').first().click();
  await app.button('组合抵扣').click();
  const search = app.page.getByPlaceholder('请输入楼盘名称、地址、结佣单号、认购编号');
  await search.fill(one.number);
  await search.press('Enter');
  const row = app.page.getByRole('checkbox');
  await expect(row).toHaveCount(1);
  await row.click();
  await app.button('下一步').click();
  // The change comes after the selection has been taken to the next page, so only the attempt to
  // combine can discover it.
  one.status = shopStatus.store;
  await app.button('生成').click();
  await expect(app.toast()).toContainText(`${one.number}已被处理，不再选中`);
  // Both traces have to go: the row in the list and the entry in the count of selected statements.
  await expect(row).toHaveCount(0);
  await expect(app.text('已选择0个结佣单')).toBeVisible();
});

test('a statement that a store must pay back cannot simply be confirmed', async ({ app, backend }) => {
  const [statement] = waitingOf(backend);
  const [part] = statement.parts;
  // With the deal prize at 0 it cannot make up for the negative commission, so the page shows
  // -¥1,000.00.
  if (part) part.line = { ...part.line, commission: -1000, dealPrize: 0 };
  await app.open('auditor');
  await app.goTo('StateMentShopDetail', { combinationId: statement.id });
  await expect(app.text('-¥1,000.00').first()).toBeVisible();
  await app.button('通过').click();
  await app.confirm();
  await expect(app.toast()).toHaveText('该结佣单为门店应退款项，请通过组合抵扣处理');
});
