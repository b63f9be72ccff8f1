/*
 * Plays settlements through the endpoints of a test backend, from a sale to the payment of its
 * store, including changes, combinations and returned homes. `start` supplies the records and
 * helpers that act as a certain login, while `takeOfficeStep` stands for work done in the office.
 * The tests pick seeded records by their state and stop with an error if none fits. They then
 * check lists, messages and refusals. Many steps read the first entry of a list right after adding
 * to it, so their order matters.
 */
import { closeAccount } from './departures.ts';
import { officeTasks, takeOfficeStep } from './office.ts';
import { historyOf } from './orderHistory.ts';
import { draftOf } from './orderRules.ts';
import { noteReturn } from './records/homeReturns.ts';
import { type ShopStatement, shopStatus } from './records/settlements.ts';
import { requirePayable } from './settlementRules.ts';
import { testBackend } from './testBackend.ts';

// biome-ignore lint/suspicious/noExplicitAny: responses are plain JSON
type Row = any;
interface Page {
  data: Row[];
  totalRecords: number;
}

/**
 * The numbers from -1 to 19, which include all statuses that the tests expect.
 */
const allStatuses = Array.from({ length: 21 }, (_, index) => index - 1).join(',');
/**
 * Starts with the HTTP method, so an action is simply appended, such as `/withdrawV2`.
 */
const V2 = 'POST /settlement/orderCombination';

/**
 * Each test calls this for its own backend. The helpers work on the returned `records`, so a test
 * can read or alter these directly between calls.
 */
function start() {
  const { records, as } = testBackend();
  // `query` comes last, so that a test can narrow the statuses, for example to '3'.
  const houseList = (login: string, query = {}) =>
    as(login)<Page>('POST /settlement/getList', { settlementStatus: allStatuses, size: 99, ...query }).data;
  const shopList = (login: string, query = {}) =>
    as(login)<Page>(`${V2}/findPageListApp`, { settlementStatus: allStatuses, size: 99, ...query }).data;
  const sales = (query = {}) =>
    as('operator')<Page>('POST /settlement/getSell', { size: 99, search: '', ...query }).data;
  // Makes the entry that the form would send for a row of `sales`, settling all that remains.
  // `changes` replaces single amounts, and the total stays as it was unless it is given too. Rows
  // of `sales` have no `settlementNo`, so a new statement is made unless a test adds one.
  const item = (row: Row, changes = {}) => ({
    settlementNo: row.settlementNo,
    list: [
      {
        sellId: row.sellId,
        currentCommission: row.currentCommission,
        currentCompanyCommission: row.currentCompanyCommission,
        currentDealPrize: row.currentDealPrize,
        totalCommission: row.currentSettlementPrice,
        ...changes,
      },
    ],
  });
  const save = (...items: object[]) => as('operator')('POST /settlement/addSettlement', { param: items });
  // Status 4 passes a statement, 2 rejects it with the message as the reason.
  const decide = (settlementId: string, settlementStatus: number, message = '') =>
    as('finance')('POST /settlement/examine/updateSettlementStatus', {
      settlementId,
      settlementStatus,
      message,
    });
  // `settlementStatus` is the step asked for: 17 passes the statement to the director and 11 to
  // the store. 12 is the store's own confirmation, which leads to status 13.
  const confirm = (login: string, combinationId: string, settlementStatus: number) =>
    as(login)(`${V2}/updateSettlementStatusV2`, { combinationId, settlementStatus });
  /** Gives a home back, with all approvals. */
  const giveBack = (sellId?: string) => {
    // Type 3 is a return. Types 1 and 2 raise and lower the amounts.
    as('operator')('POST /selling/change/add', { commissionChangeDTOS: [{ sellId, type: 3 }] });
    // New changes are at the front, so this must directly follow the request.
    const id = records.sellingChanges[0]?.id;
    for (const login of ['operator', 'director', 'finance']) {
      // Loaded again for each login, because an audit with the data from before the previous one
      // is refused.
      const commissionChangeDTO = as(login)('POST /selling/change/detail', { id });
      as(login)('POST /selling/change/check', { id, changeType: 6, commissionChangeDTO });
    }
  };
  return { records, as, houseList, shopList, sales, item, save, decide, confirm, giveBack };
}

/**
 * Goes by the name, because the rows of sales have no store id.
 */
const fromFirstStore = ({ storeName }: Row) => storeName === '安栖湖西店';

test('a sale is settled: statement, rejection, correction, and every confirmation of the store', () => {
  const { records, as, houseList, shopList, sales, item, save, decide, confirm } = start();
  // Must not have a draft yet, because the test takes the draft's steps itself.
  const subscription = records.subscriptions.find(
    (entry) =>
      entry.status === 'passed' &&
      entry.takeLook.report.store.id === 'store-1' &&
      !records.draftSignings.some((draft) => draft.subscription === entry),
  );
  if (!subscription) throw new Error('no subscription to sell');
  const search = subscription.number;
  expect(sales({ search })).toEqual([]);
  // Two draft steps are needed, and even after both there is nothing to settle. The home counts as
  // a sale from the next step on.
  takeOfficeStep(records, subscription.id, '草网签');
  takeOfficeStep(records, subscription.id, '草网签');
  expect(sales({ search })).toEqual([]);
  takeOfficeStep(records, subscription.id, '成销');
  const [sale] = sales({ search });
  expect(sale.currentCommission).toBe(subscription.commission);

  save(item(sale));
  // The pending statement holds the sale, so it can't be chosen for another one.
  expect(sales({ search })).toEqual([]);
  const [made] = houseList('finance', { search });
  expect(made).toMatchObject({ status: 3, settlementCommission: sale.currentSettlementPrice });
  decide(made.settlementId, 2, '金额不符');
  const [rejected] = houseList('operator', { search });
  expect(rejected).toMatchObject({ status: 2, rejectReason: '金额不符' });
  // With its number, the rejected statement is corrected instead of a new one being made. The
  // commission drops to 1000.1, while the other amounts and the total remain complete. That is why
  // 100,010 cents are deducted below and no company income is left.
  save({ ...item(sale, { currentCommission: 1000.1 }), settlementNo: made.settlementNo });
  expect(() => save({ ...item(sale), settlementNo: 'JS0' })).toThrow('不存在');
  decide(made.settlementId, 4);
  // The id is still the same after the correction.
  expect(houseList('operator', { search })).toMatchObject([{ settlementId: made.settlementId, status: 4 }]);
  // The rest of the commission can go on the next statement.
  expect(sales({ search })).toMatchObject([
    { balanceCommission: (subscription.commission * 100 - 100_010) / 100, balanceCompanyCommission: 0 },
  ]);

  const statusOf = (login: string) => shopList(login, { search })[0]?.status;
  // Passing the developer's statement has created the one for the store.
  const id = shopList('auditor', { search })[0]?.combinationId;
  const detail = (login: string) => as(login)<Row>(`${V2}/getSettlementDetailApp`, { combinationId: id });
  // The director's turn comes after the auditor's, and the shopkeeper lacks the grant for the
  // auditor's step.
  expect(() => confirm('director', id, 11)).toThrow('状态已变化');
  expect(() => confirm('shopkeeper', id, 17)).toThrow('暂无权限');
  confirm('auditor', id, 17);
  expect(() => confirm('auditor', id, 11)).toThrow('暂无权限');
  confirm('director', id, 11);
  // The store hasn't confirmed yet, so the auditor could still take the statement back. After the
  // store's confirmation below, this is over.
  expect(detail('shopkeeper')).toMatchObject({ shopIsFirstConfirm: true, isWithdrawn: true });
  // The first confirmation requires the company's invoice data, which the shopkeeper then
  // completes.
  expect(() => confirm('shopkeeper', id, 12)).toThrow('公司信息');
  const company = as('shopkeeper')<Row>('GET /settlement/getCompanyInfoByStoreId', { storeId: 'store-1' });
  as('shopkeeper')('POST /settlement/editCompanyById', { ...company, taxpayersNo: '91320500TEST' });
  confirm('shopkeeper', id, 12);
  expect(detail('auditor')).toMatchObject({ shopIsFirstConfirm: false, isWithdrawn: false });
  expect(statusOf('finance')).toBe(13);
  // Invoice and payment happen outside the app, so the office takes these two steps.
  takeOfficeStep(records, id, '店东开票');
  takeOfficeStep(records, id, '财务确认');
  expect(detail('finance').settlementAuditFlow).toEqual({
    operatorConfirm: true,
    directorAuditPass: true,
    companyLeaderConfirm: true,
    companyLeaderInvoice: true,
    financeConfirm: true,
  });
  // After the payment, no step for this statement may be left in the office.
  expect(
    officeTasks(records)
      .flatMap(({ steps }) => steps)
      .some((step) => step.id === id),
  ).toBe(false);
});

test('no sale is settled twice, by the wrong people, or above what remains', () => {
  const { as, houseList, sales, item, save, decide } = start();
  const [first, second] = sales();
  // Returns the error, so that its code and message can both be checked.
  const refusal = (...items: object[]) => {
    try {
      save(...items);
    } catch (error) {
      return error as { code: number; message: string };
    }
    // Outside the `try`, because the `catch` would otherwise return this error as if it were a
    // refusal.
    throw new Error('accepted');
  };
  const limit = /本次成交佣金应处于 0 至 剩余成交佣金 之间，现剩余-?\d+\.\d\d元/;
  // One cent too much, computed in cents: 1000.35 becomes 100,036 and then 1000.36. The single
  // amounts are checked before the total, so the commission is what the message names.
  const above = Math.round(first.balanceCommission * 100 + 1) / 100;
  expect(refusal(item(first, { currentCommission: above, totalCommission: above * 9 })).message).toMatch(
    limit,
  );
  expect(refusal(item(first, { currentCommission: -1 })).message).toMatch(limit);
  // A fraction of a cent is refused before it is compared with the balance.
  expect(refusal(item(first, { currentCommission: 0.001 })).message).toBe('请正确填写本次成交佣金');
  // The total must cover the three amounts, which are unchanged here.
  expect(refusal(item(first, { totalCommission: 0 })).message).toMatch('本次总计可结不能小于');
  // One cent above what remains in total, while the three amounts still fit.
  const aboveAll = first.currentSettlementPrice + 0.01;
  expect(refusal(item(first, { totalCommission: aboveAll })).message).toMatch('本次总计可结不能大于');
  // Each entry would fit on its own, but both are for the same sale.
  expect(refusal(item(first), item(first)).message).toMatch('不能重复');
  expect(refusal().message).toMatch('至少选中');
  // These amounts must be accepted, although 0.1 + 0.2 is above 0.3 in floating point.
  save(
    item(first, {
      currentCommission: 0.1,
      currentCompanyCommission: 0.2,
      currentDealPrize: 0,
      totalCommission: 0.3,
    }),
  );
  // The sale is on a pending statement now, even though most of it is still unsettled.
  expect(refusal(item(first))).toMatchObject({
    code: -29666,
    message: expect.stringContaining('已在对账单'),
  });
  // Finance audits statements but can't make them. The operator is refused the opposite below.
  expect(() => as('finance')('POST /settlement/addSettlement', { param: [item(second)] })).toThrow(
    '暂无权限',
  );

  const [{ settlementId, settlementNo }] = houseList('operator', { search: first.subscribeNum });
  expect(() =>
    as('operator')('POST /settlement/examine/updateSettlementStatus', { settlementId, settlementStatus: 4 }),
  ).toThrow('暂无权限');
  decide(settlementId, 4);
  // A passed statement is final: it can't be passed again, invalidated or edited.
  expect(() => decide(settlementId, 4)).toThrow('已处理');
  expect(() => as('operator')('GET /settlement/invalid', { id: settlementId })).toThrow('已处理');
  expect(refusal({ ...item(first), settlementNo })).toMatchObject({ code: -29666 });
});

test('the statements of a sale add up to what its store is owed, to the cent', () => {
  const { shopList, houseList, sales, item, save, decide } = start();
  const [sale] = sales();
  const search = sale.subscribeNum;
  // Loads the row again each time, because the remaining amounts shrink with each passed
  // statement.
  const settle = (amounts: object) => {
    const [{ currentSettlementPrice: total, ...row }] = sales({ search });
    // `total` is all that remains to be settled for this sale.
    save(item({ ...row, currentSettlementPrice: total }, amounts));
    // The sale gets several statements, so the search is limited to pending ones.
    decide(houseList('finance', { search, settlementStatus: '3' })[0].settlementId, 4);
  };
  // Takes the whole total but only a part of the commission. The two later statements therefore
  // have a total of 0 and still settle the rest of the commission, which the limits allow.
  settle({ currentCommission: 1000.35, currentCompanyCommission: 0, currentDealPrize: 0 });
  settle({ currentCommission: 0.1 });
  settle({});
  // Whole cents can be added without floating point errors.
  const owed = shopList('finance', { search }).map(({ totalCommission }) =>
    Math.round(totalCommission * 100),
  );
  // One for the store per passed statement.
  expect(owed).toHaveLength(3);
  expect(owed.reduce((sum, cents) => sum + cents, 0)).toBe(
    Math.round((sale.balanceCommission + sale.balanceDealPrize) * 100),
  );
  expect(sales({ search })).toEqual([]);
});

test('statements with the same store and terms are combined, and split again', () => {
  const { records, as, shopList } = start();
  const auditor = as('auditor');
  // Looks for a request to confirm, which names the statement's number.
  const isAskedFor = ({ combinationNo }: Row) =>
    records.messages.some(({ content }) => content.includes(`结佣单${combinationNo}等待`));
  const rows = () => auditor<Page>(`${V2}/findPageList`, { size: 99 }).data;
  // Kept for comparison with the list after everything has been split again.
  const before = rows();
  const own = before.filter((row) => fromFirstStore(row) && row.settlementWay === 3);
  const [one, two] = own;
  // Each of these breaks one condition for combining with `one`: a different store, or the same
  // store with a different way.
  const other = before.find((row) => !fromFirstStore(row));
  const otherWay = before.find((row) => fromFirstStore(row) && row.settlementWay !== 3);
  expect(() => auditor(`${V2}/combinationSave`, [one, other])).toThrow('同一门店');
  expect(() => auditor(`${V2}/combinationSave`, [one, otherWay])).toThrow('同一结佣方式');
  auditor(`${V2}/combinationSave`, [one, two]);
  // The parts are no longer statements of their own, so they can't be combined again.
  expect(() => auditor(`${V2}/combinationSave`, [one])).toThrow('不存在');
  const [combination] = shopList('shopkeeper');
  // The request for the combination replaces those for its parts.
  expect([combination, one, two].map(isAskedFor)).toEqual([true, false, false]);
  // Whoever still has a part open learns the number of the combination.
  expect(() => auditor(`${V2}/getSettlementDetailApp`, one)).toThrow(`已组合为${combination.combinationNo}`);
  expect(combination).toMatchObject({
    orderType: 2,
    status: 9,
    totalCommission: Math.round((one.totalCommission + two.totalCommission) * 100) / 100,
  });
  // Both parts are gone, and the combination isn't offered for combining.
  expect(rows()).toHaveLength(before.length - 2);
  auditor(`${V2}/combinationRevocation`, { combinationId: combination.combinationId });
  // Splitting withdraws the request for the combination and renews those for the parts.
  expect([combination, one, two].map(isAskedFor)).toEqual([false, true, true]);
  auditor(`${V2}/combinationSave`, [one, two]);
  const [again] = shopList('shopkeeper');
  // Combining the same statements again gives a new number.
  expect(again.combinationNo).not.toBe(combination.combinationNo);
  auditor(`${V2}/combinationRevocation`, { combinationId: again.combinationId });
  // Sorted, because splitting may put the statements back in a different order.
  const idsOf = (list: Row[]) => list.map(({ combinationId }) => combinationId).sort();
  expect(idsOf(rows())).toEqual(idsOf(before));
});

test('an addition passes operations, director and finance, and can then be settled', () => {
  const { records, as, sales } = start();
  const operator = as('operator');
  const [sale] = sales();
  const query = { type: 1, size: 99, searchText: sale.subscribeNum };
  const [group] = operator<Row[]>('POST /selling/change/selectedList', [sale.sellId]);
  // The amounts as the form receives them, with which `submit` fills whatever a test doesn't
  // change.
  const [picked] = group.signChooseListDTOS;
  const submit = (changes: object) =>
    operator('POST /selling/change/add', { commissionChangeDTOS: [{ ...picked, type: 1, ...changes }] });
  // A different payment alone doesn't count as a change of the amounts.
  expect(() => submit({ payment: picked.payment + 5 })).toThrow('至少修改一项');
  // An addition can't lower an amount.
  expect(() => submit({ commission: picked.commission - 1 })).toThrow('不得小于');
  const commission = picked.commission + 0.1;
  submit({ commission });
  // A sale can't have a second addition while the first is being audited.
  expect(() => submit({ commission })).toThrow('审核中');

  // Loaded for each check, since an audit must be based on the latest state.
  const current = () => operator<Page>('POST /selling/change/list', query).data[0];
  const { id, tradingNum } = current();
  expect(operator<Page>('POST /selling/change/list', { ...query, searchText: tradingNum }).data).toHaveLength(
    1,
  );
  // The difference must be exactly 0.1, although subtracting the two commissions in floating point
  // might not give that.
  expect(current()).toMatchObject({
    status: 1,
    commissionFrom: picked.commission,
    commissionDifference: 0.1,
  });
  const check = (login: string, changeType = 6) =>
    as(login)('POST /selling/change/check', { id, changeType, commissionChangeDTO: current() });
  expect(() => check('finance')).toThrow('待运营审核');
  check('operator');
  // Type 4 rejects. The change can be edited afterwards and then needs all three audits again.
  check('director', 4);
  expect(() => check('director')).toThrow('已处理');
  operator('POST /selling/change/edit', current());
  for (const login of ['operator', 'director', 'finance']) {
    // Checked before each audit: the sale keeps its amounts until finance, the last one, has
    // agreed.
    expect(sales({ search: sale.subscribeNum })[0].balanceCommission).toBe(sale.balanceCommission);
    check(login);
  }
  expect(current().status).toBe(6);
  expect(sales({ search: sale.subscribeNum })[0].balanceCommission).toBe(commission);
  const subscription = records.sellingChanges[0]?.sale.subscription;
  expect(subscription?.commission).toBe(commission);
  // The subscription keeps a readable record of the change, and the agent who reported the buyer
  // gets a message.
  expect(subscription?.changes[0]?.texts).toEqual([`成交佣金：${picked.commission} 改为 ${commission}`]);
  expect(records.messages.find(({ title }) => title === '成销单金额变更')?.account).toBe(
    subscription?.takeLook.report.agent,
  );
});

test('a change affects only the amounts that the user edited, based on the current ones of the sale', () => {
  const { records, as, sales } = start();
  const operator = as('operator');
  const [{ sellId, subscribeNum }] = sales();
  const list = (type: number) =>
    operator<Page>('POST /selling/change/list', { type, searchText: subscribeNum }).data[0];
  // Fills the form like a page that was just opened. The `From` fields hold the amounts seen at
  // that moment, by which the backend notices an outdated page.
  const entered = (type: number, difference: number) => {
    const [
      {
        signChooseListDTOS: [sale],
      },
    ] = operator<Row[]>('POST /selling/change/selectedList', [sellId]);
    const from = {
      paymentFrom: sale.payment,
      commissionFrom: sale.commission,
      companyIncomeFrom: sale.companyIncome,
      dealPrizeFrom: sale.dealPrize,
    };
    // The edited commission comes last, so that it replaces the one of the sale.
    return { ...sale, ...from, type, commission: sale.commission + difference };
  };
  const add = (change: Row) => operator('POST /selling/change/add', { commissionChangeDTOS: [change] });
  const check = (login: string, change: Row, changeType = 6) =>
    as(login)('POST /selling/change/check', { id: change.id, changeType, commissionChangeDTO: change });

  const opened = entered(1, 200);
  add(opened);
  // Rejected, so the addition rests while a deduction changes the same sale.
  check('operator', list(1), 4);
  add({ ...entered(2, -300), payment: opened.payment - 50 });
  // Kept from before the operator's audit, to be used as an outdated page below.
  const seenByOperator = list(2);
  check('operator', seenByOperator);
  // An audit from an outdated page is refused.
  expect(() => check('director', seenByOperator)).toThrow('状态已变化');
  check('director', list(2));
  check('finance', list(2));
  const { commission, payment } = opened;
  // With a commission of 10,000, the addition asks for 10,200 and the deduction leaves 9,700. The
  // addition then keeps its difference of 200 and leads from 9,700 to 9,900. The payment wasn't
  // edited in it, so it simply follows the sale.
  expect(list(1)).toMatchObject({
    payment: payment - 50,
    paymentDifference: 0,
    commissionFrom: commission - 500,
    commission: commission - 300,
  });
  // `opened` is outdated: it has the amounts from before the deduction.
  expect(() => add(opened)).toThrow('已变化');
  operator('POST /selling/change/edit', list(1));
  for (const login of ['operator', 'director', 'finance']) check(login, list(1));
  // After the addition has passed, the deduction is still in effect.
  const sale = records.sales.find(({ id }) => id === sellId);
  expect(sale?.subscription).toMatchObject({ payment: payment - 50, commission: commission - 300 });
});

test('a store is paid once the office has added the contract of its company', () => {
  const { records, shopList, confirm } = start();
  const [waiting] = shopList('auditor', { settlementStatus: '9' }).filter(fromFirstStore);
  const invoice = records.invoiceCompanies[0];
  if (!invoice) throw new Error('no company');
  // Removes the contract from the seeded company, so that the auditor can't pass the statement.
  Object.assign(invoice, { agreementPhotos: [], contractFrom: '', contractTo: '' });
  // Ways 3 and 4 go to the director first, the others directly to the store.
  const pass = () => confirm('auditor', waiting.combinationId, waiting.settlementWay > 2 ? 17 : 11);
  expect(pass).toThrow('合作分销合同');
  takeOfficeStep(records, invoice.company.id, '补录合同');
  pass();

  const { contractTo } = invoice;
  // A contract that has ended is renewed by the same step, up to the same date as before.
  invoice.contractTo = '2020-12-31';
  takeOfficeStep(records, invoice.company.id, '补录合同');
  expect(invoice.contractTo).toBe(contractTo);
});

test('a returned home: its deal is withdrawn, statements mark it, and its store repays through lower payments', () => {
  const { records, as, houseList, shopList, sales, item, save, decide, confirm } = start();
  const list = sales().filter(fromFirstStore);
  // From the same store, so that the payment for one can offset the debt of the other.
  const [first, other] = list;
  const search = first.subscribeNum;
  const sale = records.sales.find(({ id }) => id === first.sellId);
  if (!sale) throw new Error('no sale');
  // Returns the whole row of the sale's first statement, not just the status.
  const statusOf = () => houseList('finance', { search })[0];

  // Half of the commission is settled, but not paid to the store yet. The rest is on a pending statement.
  const half = Math.floor(first.balanceCommission / 2);
  const companyIncome = first.balanceCompanyCommission;
  // All of the company's income but no prize. With 10,000 and 3,000, this settles 5,000 and a
  // total of 8,000.
  const part = { currentCommission: half, currentDealPrize: 0, totalCommission: half + companyIncome };
  save(item(first, part));
  decide(statusOf().settlementId, 4);
  const [paid] = shopList('auditor', { search });
  const [rest] = sales({ search });
  expect(rest.currentSettlementPrice).toBe(first.currentSettlementPrice - half - companyIncome);
  save(item(rest));
  // Kept, because `statusOf` finds another statement once the debt is submitted.
  const waiting = statusOf().settlementId;

  const change = () =>
    as('operator')<Page>('POST /selling/change/list', { type: 3, searchText: search }).data[0];
  const check = (login: string, changeType = 6) =>
    as(login)('POST /selling/change/check', { id: change().id, changeType, commissionChangeDTO: change() });
  // The sale, its subscription and its draft must change their status together.
  const states = () =>
    [sale, sale.subscription, draftOf(records, sale.subscription)].map((order) => order?.status);
  as('operator')('POST /selling/change/add', { commissionChangeDTOS: [{ sellId: first.sellId, type: 3 }] });
  check('operator');
  check('director');
  // The director has agreed and finance has yet to decide. Until then, the pending statement can't
  // pass.
  expect(states()).toEqual(Array(3).fill('withdrawing'));
  expect(() => decide(waiting, 4)).toThrow(`${search}退单中`);
  // A rejected return restores all three orders, and the request can be submitted again.
  check('finance', 4);
  expect(states()).toEqual(Array(3).fill('passed'));
  as('operator')('POST /selling/change/edit', change());
  for (const login of ['operator', 'director', 'finance']) check(login);
  expect(states()).toEqual(Array(3).fill('withdrawn'));
  // The return is listed under the login that decided last, and the earlier approvals stay in the
  // history.
  const events = historyOf(records, sale.subscription.takeLook.report).map(({ action, account }) => [
    action,
    account?.login,
  ]);
  expect(events).toContainEqual(['已退单', 'finance']);
  for (const name of ['认购单', '草网签单', '成销单'])
    expect(events.map(([action]) => action)).toContain(`${name}审核通过`);

  // A statement with amounts to pay for a returned home can't pass, but it can be rejected and
  // then invalidated.
  expect(() => decide(waiting, 4)).toThrow(`${search}已退单`);
  decide(waiting, 2, '已退单');
  as('operator')('GET /settlement/invalid', { id: waiting });
  // The store can't be paid either, as nobody has made the statement that reclaims the money.
  expect(() => confirm('auditor', paid.combinationId, 17)).toThrow(`${search}已退单，请待运营`);

  // The deal is worth 0 now, so what was settled before is left as a negative amount.
  const [debt] = sales({ search });
  expect(debt).toMatchObject({ currentCommission: -half, currentSettlementPrice: -half - companyIncome });
  // 0 is above the negative remainder. A refund may be settled in parts, but the total can't be
  // higher than its amounts.
  expect(() => save(item(debt, { totalCommission: 0 }))).toThrow('不能大于');
  save(item(debt));
  decide(statusOf().settlementId, 4);
  expect(sales({ search })).toEqual([]);
  save(item(other));
  decide(houseList('finance', { search: other.subscribeNum })[0].settlementId, 4);
  const [owed] = shopList('auditor', { search: other.subscribeNum });
  // The sale has two statements for the store now, the unpaid one and the debt.
  const toGiveBack = shopList('auditor', { search }).find(({ totalCommission }) => totalCommission < 0);
  // A store can't confirm a negative payment on its own, so it must be combined with others.
  expect(() => confirm('auditor', toGiveBack.combinationId, 17)).toThrow('组合抵扣');
  as('auditor')(`${V2}/combinationSave`, [paid, toGiveBack, owed]);
  const [combination] = shopList('auditor', { search });
  // The unpaid half and the debt cancel out, which leaves the payment for the other sale.
  expect(combination.totalCommission).toBe(owed.totalCommission);
  confirm('auditor', combination.combinationId, 17);
});

test('the seeds contain every status, for each role that works with them', () => {
  const { as, houseList, shopList } = start();
  // Sorted as numbers, because the default order compares texts and would put 11 before 9.
  const statuses = (rows: Row[], key = 'status') =>
    [...new Set(rows.map((row) => row[key]))].sort((a, b) => a - b);
  expect(statuses(houseList('operator'))).toEqual([-1, 2, 3, 4, 7, 8]);
  // All four roles find a statement at each step, whoever's turn it is.
  for (const login of ['shopkeeper', 'auditor', 'director', 'finance'])
    expect(statuses(shopList(login))).toEqual([9, 11, 13, 15, 16, 17]);
  const changes = as('finance')<Page>('POST /settlement/change/getList', { size: 99 }).data;
  expect(statuses(changes, 'changeStatus')).toEqual([1, 2, 3]);
  for (const type of [1, 2, 3])
    expect(statuses(as('director')<Page>('POST /selling/change/list', { type, isCheck: true }).data)).toEqual(
      [1, 2, 3, 4, 5, 6],
    );
});

test('a new agency of an estate owes nothing for earlier sales', () => {
  const { records, as, houseList, sales, item, save } = start();
  const bind = (newHouseId: string, cooperativeCompanyId: string) =>
    as('operator')('GET /company/cooperative/bindingCompany', { newHouseId, cooperativeCompanyId });
  const invoiced = records.houseStatements.find(({ status }) => status === 7);
  const [first] = sales();
  // A different estate of the same agency, needed for the joint submission at the end.
  const second = sales().find(
    ({ houseId, cooperativeCompanyId: agency }) =>
      houseId !== first.houseId && agency === first.cooperativeCompanyId,
  );
  if (!invoiced || !second) throw new Error('there are some');
  const { lines, estate } = invoiced;
  // Collects the places that show the agency of earlier sales, to compare them before and after.
  const told = () => [
    houseList('finance', { search: invoiced.number })[0].cooperativeCompanyName,
    as('finance')<Row>('GET /settlement/getDetail', { id: invoiced.id }),
    as('manager')<Page>('POST /estateOperation/finishedSaleList', {
      cooperativeCompanyId: first.cooperativeCompanyId,
      size: 999,
    }),
    as('manager')('GET /custom/sell/detail', { sellId: lines[0]?.sale.id }),
  ];
  const before = told();
  for (const id of [estate.id, second.houseId]) {
    // Searched again in each round, because the agency found first belongs to an estate once it is
    // bound.
    const other = records.agencies.find(
      ({ id: agency, isValid }) => isValid && records.estates.every((each) => each.agency.id !== agency),
    );
    bind(id, other?.id ?? '');
  }
  expect(told()).toEqual(before);
  // Both were sold by the same agency, so they can be submitted together.
  save(item(first), item(second));
});

test('the office neither bills nor pays for a returned home until the money is reclaimed', () => {
  const { houseList, records, as, sales, item, save, decide, shopList, confirm, giveBack } = start();
  const unpaid = records.shopStatements.find(({ status }) => status === shopStatus.finance);
  const sale = unpaid?.parts[0]?.line.sale;
  // Has several homes, so that the mark can be checked on the returned one alone.
  const bill = records.houseStatements.find(({ status, lines }) => status === 4 && lines.length > 1);
  if (!unpaid || !sale || !bill?.lines[0]) throw new Error('there are some');
  // The payment to a store and the invoice to a developer are blocked in the same way: the home is
  // returned, the office step fails, the operator is told the sum, and the debt is submitted and
  // passed.
  for (const [id, step, given] of [
    [unpaid.id, '财务确认', sale],
    [bill.id, '开票', bill.lines[0].sale],
  ] as const) {
    giveBack(given.id);
    const search = given.subscription.number;
    expect(() => takeOfficeStep(records, id, step)).toThrow(`${search}已退单`);
    const told = records.messages.filter(({ content }) => content.includes(`${search}已退单，已结算`));
    expect(told.map(({ account }) => account.login)).toContain('operator');
    const [debt] = sales({ search });
    expect(debt.houseName).toMatch(/^【已退单】/);
    save(item(debt));
    // The statement that was just saved is at the front.
    decide(records.houseStatements[0]?.id ?? '', 4);
  }
  const [row] = houseList('finance', { search: bill.number });
  expect(row.houseName).toMatch(/^【已退单】/);
  const { list } = as('finance')<Row>('GET /settlement/getDetail', { id: bill.id });
  expect(list.map(({ roomInfo }: Row) => roomInfo.startsWith('【已退单】'))).toEqual(
    bill.lines.map((_, index) => index === 0),
  );
  // The debt is settled with the developer, so nothing keeps the invoice back any longer.
  takeOfficeStep(records, bill.id, '开票');
  expect(bill.status).toBe(7);

  // The office can't pay for the returned home yet. Another payment must first be reduced by that sum.
  const pay = () => takeOfficeStep(records, unpaid.id, '财务确认');
  // The store's side is still open, since its debt isn't offset yet.
  expect(pay).toThrow('已退单');
  const search = sale.subscription.number;
  const debt = shopList('auditor', { search }).find(({ totalCommission }) => totalCommission < 0);
  expect(debt.houseName).toMatch(/^【已退单】/);
  // Larger than the debt, so that the combination stays positive and the store can confirm it.
  const next = sales().find(
    ({ storeName, currentCommission }) =>
      storeName === debt.storeName && currentCommission > -debt.totalCommission,
  );
  save(item(next));
  decide(records.houseStatements[0]?.id ?? '', 4);
  const [other] = shopList('auditor', { search: next.subscribeNum });
  as('auditor')(`${V2}/combinationSave`, [debt, other]);
  const [combination] = records.shopStatements;
  if (!combination) throw new Error('not combined');
  confirm('auditor', combination.id, debt.settlementWay > 2 ? 17 : 11);
  // The store hasn't confirmed the statement that offsets the payment.
  expect(pay).toThrow(`请待店东确认抵扣它的结佣单${combination.number}`);
  // Puts the combination past the store's confirmation. From here on its negative part counts
  // against the unpaid statement.
  combination.status = shopStatus.invoice;
  pay();
  expect(unpaid.status).toBe(shopStatus.done);
});

// The payment of 2000 is allowed once it and the other statements add up to 0 or less: 2000 - 500
// leaves 1500, and 2000 + 3000 - 3000 leaves 2000, so both are blocked. 2000 + 3000 - 5000 leaves
// 0.
test.each<[reclaimed: string, others: number[], isPaid: boolean]>([
  ['nothing', [], false],
  ['all of it', [-2000], true],
  ['a part of it', [-500], false],
  ['what was paid before', [3000, -3000], false],
  ['that, too', [3000, -5000], true],
])('for a returned home, %s is reclaimed', (_reclaimed, others, isPaid) => {
  const { records } = start();
  const some = records.shopStatements.find(({ status }) => status === shopStatus.audit);
  const [part] = some?.parts ?? [];
  if (!some || !part) throw new Error('there are some');
  // Copies a seeded statement with another amount for the same sale. The prize is 0, so that the
  // commission alone decides.
  const statement = (commission: number, status: ShopStatement['status']) => ({
    ...some,
    status,
    parts: [{ ...part, line: { ...part.line, commission, dealPrize: 0 } }],
  });
  part.line.sale.subscription.status = 'withdrawn';
  part.line.sale.status = 'withdrawn';
  const own = statement(2000, shopStatus.audit);
  // The other statements are done, because those that still await a confirmation aren't counted.
  const shopStatements = [own, ...others.map((amount) => statement(amount, shopStatus.done))];
  // Replaces the seeded statements, so that none of them affects the sum.
  const pay = () => requirePayable({ ...records, shopStatements }, own);
  if (isPaid) pay();
  else expect(pay).toThrow('已退单');
});

test('a store is asked to confirm a statement until it is withdrawn, and a company without a bank account can not be paid', () => {
  const { records, as, confirm } = start();
  // With a way below 3, the auditor passes the statement straight to the store, whose owner is
  // then asked.
  const statement = records.shopStatements.find(
    ({ status, terms }) =>
      status === shopStatus.audit && terms.way < 3 && terms.store.company.owner?.storeId === terms.store.id,
  );
  const invoice = records.invoiceCompanies.find(({ company }) => company === statement?.terms.store.company);
  if (!statement || !invoice) throw new Error('no statement');
  const pass = () => confirm('auditor', statement.id, shopStatus.store);
  // Counts the requests instead of looking for one, to notice duplicates.
  const asked = () =>
    records.messages.filter(
      ({ account, content }) =>
        account === invoice.company.owner && content.includes(`${statement.number}等待您确认`),
    ).length;

  Object.assign(invoice, { contractFrom: '2024-01-01', bankAccount: '' });
  expect(pass).toThrow('没有对公账户');
  takeOfficeStep(records, `bank-${invoice.company.id}`, '补录对公账户');
  pass();
  expect(asked()).toBe(1);
  // Withdrawing takes the request back, and passing the statement again sends a single new one.
  as('auditor')(`${V2}/withdrawV2`, { id: statement.id });
  expect(asked()).toBe(0);
  pass();
  expect(asked()).toBe(1);
});

test('if the author of a statement has left, those who can edit it learn of its rejection', () => {
  const { records, as, decide } = start();
  const [statement, other] = records.houseStatements.filter(({ status }) => status === 3);
  if (!statement || !other) throw new Error('some wait');
  // The author is still there and is the one to be told, although somebody else invalidated the
  // statement.
  as('manager')('GET /settlement/invalid', { id: other.id });
  expect(records.messages[0]).toMatchObject({ title: '对账单已无效', account: other.author });
  // From now on, `editorsOf` returns the holders of the edit grant instead of the author.
  closeAccount(records, statement.author);
  decide(statement.id, 2, '缺少结算函');
  const [message] = records.messages;
  expect(message).toMatchObject({ title: '对账单已驳回', account: { login: 'manager' } });
  // The contact on the detail page is chosen by the same rule as the recipients of the message.
  expect(as('finance')<Row>('GET /settlement/getDetail', { id: statement.id }).settlementPhone).toBe(
    message?.account.phone,
  );
});

test('when a home is returned before the store confirms, the auditors are notified instead of the store', () => {
  const { records, confirm, giveBack } = start();
  const statement = records.shopStatements.find(
    ({ status, terms }) => status === shopStatus.store && terms.store.company.owner?.login === 'shopkeeper',
  );
  if (!statement) throw new Error('one waits');
  // The statement already waits for the store. The return must replace that request with one to
  // the auditors.
  giveBack(statement.parts[0]?.line.sale.id);
  expect(() => confirm('shopkeeper', statement.id, 12)).toThrow('请联系内审撤回');
  const told = records.messages.filter(({ content }) => content.includes(`${statement.number}中`));
  expect(told.map(({ account }) => account.login)).toContain('auditor');
});

test('if one home of a combination is returned, the store is still paid for the others', () => {
  const { records, as, sales, item, save, decide, shopList, giveBack } = start();
  const combination = records.shopStatements.find(({ isCombination }) => isCombination);
  const [returned, kept] = combination?.parts ?? [];
  if (!combination || !returned || !kept) throw new Error('there is one');
  // Past the store's confirmation, where withdrawing is normally no longer possible.
  combination.status = shopStatus.invoice;
  const { id: combinationId, number } = combination;
  const mayWithdraw = () => as('auditor')<Row>(`${V2}/getSettlementDetailApp`, { combinationId }).isWithdrawn;
  expect(mayWithdraw()).toBe(false);
  const search = returned.line.sale.subscription.number;
  giveBack(returned.line.sale.id);
  expect(() => takeOfficeStep(records, combinationId, '店东开票')).toThrow('请联系内审撤回');
  const told = records.messages.filter(({ content }) => content.includes(`${number}中成销单${search}已退单`));
  expect(told.map(({ account }) => account.login)).toContain('auditor');

  // The returned home makes withdrawing possible again, until the payment.
  expect(mayWithdraw()).toBe(true);
  // From now on, the combination has other terms than the store.
  combination.terms = { ...combination.terms, way: 1 };
  // The debt takes over the terms of the unpaid combination. With the store's own terms, the two
  // couldn't be combined below.
  save(item(sales({ search })[0]));
  decide(records.houseStatements[0]?.id ?? '', 4);
  // Back at the auditor, the combination can be split, so that the returned home is offset by
  // itself.
  as('auditor')(`${V2}/withdrawV2`, { id: combinationId });
  as('auditor')(`${V2}/combinationRevocation`, { combinationId });
  as('auditor')(`${V2}/combinationSave`, shopList('auditor', { search }));
  expect(shopList('auditor', { search })).toMatchObject([{ totalCommission: 0 }]);
  // The other home is a statement of its own again, under its earlier id, and goes on to the
  // store.
  as('auditor')(`${V2}/updateSettlementStatusV2`, { combinationId: kept.id, settlementStatus: 11 });
});

test('a returned home is offset against the payment to its store, even if the terms have changed since', () => {
  const { records, as, sales, item, save, decide, shopList } = start();
  // Terms that are no longer among the current ones have been replaced since the statement was
  // made.
  const unpaid = records.shopStatements.find(
    ({ status, terms }) => status === shopStatus.audit && !records.storeTerms.includes(terms),
  );
  const sale = unpaid?.parts[0]?.line.sale;
  if (!sale) throw new Error('one has old terms');
  // Records the return directly, without the three audits.
  noteReturn(records, sale.subscription, { outcome: 'withdrawn', account: null, time: '' });
  const search = sale.subscription.number;
  save(item(sales({ search })[0]));
  decide(records.houseStatements[0]?.id ?? '', 4);
  as('auditor')(`${V2}/combinationSave`, shopList('auditor', { search }));
  // The sum of 0 shows that the debt got the old terms too, since statements with different ways
  // can't be combined.
  expect(shopList('auditor', { search })).toMatchObject([{ orderType: 2, totalCommission: 0 }]);
});

test('every sale that is being withdrawn is pending with finance, who can decide on it', () => {
  const { records, as } = start();
  const returning = records.sales.filter(({ status }) => status === 'withdrawing');
  expect(returning.length).toBeGreaterThan(0);
  for (const { subscription } of returning) {
    // Status 3 is finance's step, after operations and the director.
    const query = { type: 3, status: 3, isCheck: true, searchText: subscription.number };
    const [change] = as('finance')<Page>('POST /selling/change/list', query).data;
    const told = () =>
      records.messages.filter(({ content }) => content.includes(`${subscription.number}的变更等待`));
    expect(told().map(({ account }) => account.login)).toContain('finance');
    // Rejects the return, so the subscription is valid again. The request must disappear along
    // with it.
    as('finance')('POST /selling/change/check', {
      id: change?.id,
      changeType: 4,
      commissionChangeDTO: change,
    });
    expect(subscription.status).toBe('passed');
    expect(told()).toEqual([]);
  }
});
