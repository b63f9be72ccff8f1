/*
 * Handles changes to the amounts of a completed sale, and returns of its home, from request to
 * final approval. `add` and `edit` put a change into audit at status 1, and each approval in
 * `check` moves it on through 2 and 3 to 6, where `apply` writes it to the subscription. A
 * rejected change can be edited and starts again; a cancelled one can't. A sale has at most one
 * change under audit, which `openChangeOf` looks up. `followReturn` keeps the sale in step with a
 * return and must run after the status is set.
 */
import { randomUUID } from 'node:crypto';
import type { SellingChangeRecord } from '../../src/data/sellingChange/types.ts';
import { centsOf, differenceOf, sumOf } from '../../src/utils/amounts.ts';
import { roleMap } from '../../src/utils/authority.ts';
import { ApiError, type Call, type EndpointTable, paginate, requireGrant } from '../endpoint.ts';
import { notifyOfNewAmounts, notifyOfOrder } from '../orderNotifications.ts';
import { noteReturn } from '../records/homeReturns.ts';
import type { Signing } from '../records/orders.ts';
import type { ChangedAmounts, SellingChange } from '../records/settlements.ts';
import { noteChange } from '../records/subscriptionChanges.ts';
import { notifyOfReturnedHome, notifyOfSellingChange } from '../settlementNotifications.ts';
import { changeAuditors, matches, saleTexts, tradingNumber } from '../settlementRules.ts';
import { dateTime, isBetween, newestFirst } from '../time.ts';

const amountNames: Record<keyof ChangedAmounts, string> = {
  payment: '供应商打款',
  commission: '成交佣金',
  companyIncome: '公司收入',
  dealPrize: '成交奖',
};
/**
 * This order is also the order in which `readAfter` reads the amounts, and so decides which error
 * is thrown first.
 */
const amountKeys = Object.keys(amountNames) as (keyof ChangedAmounts)[];

/**
 * Statuses 1 and 2 are the audit steps before finance and have no constant.
 */
const WITH_FINANCE = 3;
const REJECTED = 4;
const INVALID = 5;
const PASSED = 6;
const [ADDITION, DEDUCTION, RETURN] = [1, 2, 3];

/**
 * Relies on the numbering: 1 to 3 wait for an auditor, and everything from `REJECTED` up is out of
 * the audit.
 */
const isUnderAudit = ({ status }: SellingChange) => status < REJECTED;

/**
 * Calls `read` once per amount, so a reader that throws stops at the first bad one. The cast is
 * needed because `Object.fromEntries` loses the key names.
 */
const amounts = (read: (key: keyof ChangedAmounts) => number) =>
  Object.fromEntries(amountKeys.map((key) => [key, read(key)])) as unknown as ChangedAmounts;

const saleFacts = (sale: Signing): SellingChangeRecord => {
  const { subscription } = sale;
  const { number, estate } = subscription.takeLook.report;
  return {
    sellId: sale.id,
    tradingNum: tradingNumber(sale),
    subscribeNum: subscription.number,
    reportNum: number,
    newHouseName: estate.name,
    ...subscription.room,
    buildingArea: subscription.buildingArea,
    signAmount: subscription.money,
    cooperativeCompanyName: sale.agency.name,
  };
};

const presentAmounts = ({ subscription }: Signing) => amounts((key) => subscription[key]);

/** What editing a rejected change starts from: the sale's current amounts plus the change's differences. */
function correctable({ type, sale, before, after }: SellingChange) {
  const present = presentAmounts(sale);
  // Carries the requested difference over to today's amount. If a change from 1000 to 1200 was
  // rejected and the sale now stands at 1100, the form starts at 1300. A deduction larger than
  // what is left stops at 0.
  const moved = (key: keyof ChangedAmounts) =>
    Math.max(0, sumOf([present[key], differenceOf(after[key], before[key])]));
  return { from: present, after: type === RETURN ? after : amounts(moved) };
}

function recordOf(change: SellingChange): SellingChangeRecord {
  const { id, type, status, sale } = change;
  // A rejected change is shown against the sale's present amounts, because `edit` compares the
  // sent `From` values with those. Other changes show the amounts stored with them.
  const { from, after } =
    status === REJECTED ? correctable(change) : { from: change.before, after: change.after };
  // Each amount becomes three fields. A commission raised from 1000 to 1200 gives `commission`
  // 1200, `commissionFrom` 1000 and `commissionDifference` 200.
  return {
    ...saleFacts(sale),
    id,
    type,
    status,
    ...after,
    ...Object.fromEntries(
      amountKeys.flatMap((key) => [
        [`${key}From`, from[key]],
        [`${key}Difference`, differenceOf(after[key], from[key])],
      ]),
    ),
  };
}

function list(call: Call) {
  const { records, body } = call;
  // The auditors' page and the applicants' page share this list, and `isCheck` decides which grant
  // is needed.
  requireGrant(call, body.isCheck ? 'sellingChangeAuditBtn' : 'sellingChangeBtn');
  const found = records.sellingChanges.filter(
    ({ type, status, createdAt, sale }) =>
      type === body.type &&
      (!body.status || body.status === status) &&
      isBetween(createdAt, body.startTime, body.endTime) &&
      matches(body.searchText, saleTexts(sale)),
  );
  return paginate(found, body, recordOf);
}

/**
 * Rejected, cancelled and passed changes don't count, so a sale can get a new change after any of
 * them.
 */
const openChangeOf = ({ records }: Call, sale: Signing) =>
  records.sellingChanges.find((change) => change.sale === sale && isUnderAudit(change));

const canBeChanged = (call: Call, sale: Signing) => sale.status === 'passed' && !openChangeOf(call, sale);

function changeable(call: Call) {
  requireGrant(call, 'sellingChangeBtn');
  const found = call.records.sales.filter(
    (sale) => canBeChanged(call, sale) && matches(call.body.searchText, saleTexts(sale)),
  );
  // Sorting in place is harmless to the records, since `filter` has made a new array.
  return paginate(found.sort(newestFirst), call.body, (sale) => {
    const { agent, takeLook } = sale.subscription;
    const { buyer, store, estate } = takeLook.report;
    return {
      ...saleFacts(sale),
      id: sale.id,
      newHouseAddress: estate.address,
      customerName: buyer.name,
      customerPhone: buyer.phones.join(','),
      agentUserName: agent.name,
      agentUserPhone: agent.phone,
      checkTime: sale.createdAt,
      commission: sale.subscription.commission,
      storeName: store.name,
    };
  });
}

function findSale(call: Call, wanted: unknown) {
  const sale = call.records.sales.find(({ id }) => id === wanted);
  if (!sale) throw new ApiError('成销单不存在');
  // A sale being withdrawn gets its own message, as it may become valid again. Any other status
  // than passed is reported as already returned.
  if (sale.status === 'withdrawing') throw new ApiError(`成销单${sale.subscription.number}退单中`);
  if (sale.status !== 'passed') throw new ApiError(`成销单${sale.subscription.number}已退单`);
  return sale;
}

/** The selected sales that can still be changed. If none can, throws the first one's reason. */
function picked(call: Call) {
  requireGrant(call, 'sellingChangeBtn');
  // The request body is itself the array of ids. Anything else counts as an empty selection.
  const ids: string[] = Array.isArray(call.body) ? call.body : [];
  const sales = ids
    .map((id) => call.records.sales.find((sale) => sale.id === id))
    .filter((sale) => sale !== undefined && canBeChanged(call, sale)) as Signing[];
  // If no sale qualifies, the first id fails one of these two checks, which together mirror
  // `canBeChanged`. Without ids the loop does nothing and the reply holds an empty list.
  if (!sales.length) for (const id of ids) requireNoOther(call, findSale(call, id));
  return [{ signChooseListDTOS: sales.map((sale) => ({ ...saleFacts(sale), ...presentAmounts(sale) })) }];
}

function find(call: Call, wanted: unknown) {
  const { grants } = call.account;
  // The audit grant is enough to read a change; accounts without it need the applicant's grant.
  if (!grants.has('sellingChangeAuditBtn')) requireGrant(call, 'sellingChangeBtn');
  const change = call.records.sellingChanges.find(({ id }) => id === wanted);
  if (!change) throw new ApiError('该变更不存在');
  return change;
}

/** Reads the sale's new amounts and checks them like the app's form. */
function readAfter(type: SellingChange['type'], before: ChangedAmounts, sent: Record<string, unknown>) {
  // A return sets all amounts to zero, whatever the request contains.
  if (type === RETURN) return amounts(() => 0);
  const after = amounts((key) => {
    const from = sent[`${key}From`] as number | string | undefined;
    // Unedited fields keep the sale's current amount, even if it has changed since the form was opened.
    if (from !== undefined && differenceOf(sent[key] as number, from) === 0) return before[key];
    // The `From` value is what the form showed. If the user edited 1000 to 1200 while the sale
    // moved to 1100, the edit rests on an old amount and is refused. An untouched 1000 would have
    // become 1100 above.
    if (from !== undefined && differenceOf(from, before[key]) !== 0)
      throw new ApiError(`成销单${sent.subscribeNum}的${amountNames[key]}已变化，请刷新后重新修改`);
    // Without a `From` value there is nothing to compare, and a missing amount keeps the sale's
    // current one.
    const value = Number(sent[key] ?? before[key]);
    // The way to cents and back refuses amounts finer than a cent, such as 12.345.
    if (!Number.isFinite(value) || value < 0 || centsOf(value) / 100 !== value)
      throw new ApiError(`请正确填写${amountNames[key]}`);
    return value;
  });
  const differences = amounts((key) => differenceOf(after[key], before[key]));
  // Single amounts may stay equal, but none may move against the type of the change.
  if (type === ADDITION && amountKeys.some((key) => differences[key] < 0))
    throw new ApiError('追加时修改后金额不得小于原金额');
  if (type === DEDUCTION && amountKeys.some((key) => differences[key] > 0))
    throw new ApiError('扣减时修改后金额不得大于原金额');
  // The payment is left out on purpose of the rule: a change to it alone is refused.
  if (!differences.commission && !differences.companyIncome && !differences.dealPrize)
    throw new ApiError('成交佣金、公司收入和成交奖请至少修改一项');
  return after;
}

function requireNoOther(call: Call, sale: Signing) {
  if (openChangeOf(call, sale)) throw new ApiError(`成销单${sale.subscription.number}已有变更在审核中`);
}

function add(call: Call) {
  requireGrant(call, 'sellingChangeBtn');
  const items: Record<string, unknown>[] = call.body.commissionChangeDTOS ?? [];
  if (items.length === 0) throw new ApiError('请先选中成销单');
  // Every item is checked before any is stored, so one bad item keeps the whole request out of the
  // records.
  const changes = items.map((item): SellingChange => {
    const sale = findSale(call, item.sellId);
    requireNoOther(call, sale);
    const type = Number(item.type) as SellingChange['type'];
    if (![ADDITION, DEDUCTION, RETURN].includes(type)) throw new ApiError('变更类型有误');
    const before = presentAmounts(sale);
    const createdAt = dateTime(Date.now());
    return {
      id: randomUUID(),
      type,
      status: 1,
      sale,
      before,
      after: readAfter(type, before, item),
      createdAt,
    };
  });
  // `requireNoOther` can't notice two items for the same sale, as neither is stored yet. The set
  // can: two items for one sale give a size of 1 against a length of 2.
  if (new Set(changes.map(({ sale }) => sale)).size < changes.length)
    throw new ApiError('同一成销单不能重复选择');
  // New changes go to the front, because `list` filters them without sorting.
  call.records.sellingChanges.unshift(...changes);
  for (const change of changes) notifyOfSellingChange(call.records, change);
  return true;
}

function edit(call: Call) {
  requireGrant(call, 'sellingChangeBtn');
  const change = find(call, call.body.id);
  if (change.status !== REJECTED) throw new ApiError('该变更状态已变化，请刷新后查看');
  const sale = findSale(call, change.sale.id);
  // A rejected change doesn't block its sale, so another one may have been opened in the meantime.
  requireNoOther(call, sale);
  const before = presentAmounts(sale);
  // `readAfter` runs before the assignment, so invalid amounts leave the rejected change
  // untouched. Status 1 sends it through all audit steps again, now measured from the present
  // amounts.
  Object.assign(change, { before, after: readAfter(change.type, before, call.body), status: 1 });
  notifyOfSellingChange(call.records, change);
  return true;
}

function invalidate(call: Call) {
  requireGrant(call, 'sellingChangeBtn');
  const change = find(call, call.body.id);
  if (!isUnderAudit(change)) throw new ApiError('该变更状态已变化，请刷新后查看');
  change.status = INVALID;
  // Reads the new status, so it must follow the line above. A return cancelled while with finance
  // makes the sale valid again here.
  followReturn(call, change);
  notifyOfSellingChange(call.records, change);
  return true;
}

/** Applies an approved change. Notifies the sale's agent of a return, a new commission or a new prize. */
function apply({ records, account }: Call, { type, sale, before, after }: SellingChange) {
  const { subscription } = sale;
  // A return is noted on the subscription and ends here, so its zero amounts are never written
  // over the real ones.
  if (type === RETURN) {
    noteReturn(records, subscription, {
      outcome: 'withdrawn',
      account,
      time: dateTime(Date.now()),
    });
    notifyOfOrder(records, sale);
    notifyOfReturnedHome(records, sale);
    return;
  }
  // Keeps unchanged amounts out of the subscription's change notes.
  const changed = amountKeys.filter((key) => after[key] !== before[key]);
  noteChange(
    subscription,
    account,
    changed.map((key) => ({ label: amountNames[key], old: before[key], value: after[key] })),
  );
  Object.assign(subscription, after);
  // A change to the payment or the company's income alone sends no such notice.
  if (changed.some((key) => key === 'commission' || key === 'dealPrize')) notifyOfNewAmounts(records, sale);
}

/**
 * Marks the deal as being withdrawn while finance decides on the return of its home. If the return is
 * rejected or cancelled, the deal is valid again.
 */
function followReturn({ records, account }: Call, { type, status, sale }: SellingChange) {
  // A passed return is left out because `apply` has already noted the home as withdrawn.
  if (type !== RETURN || status === PASSED) return;
  const isWithFinance = status === WITH_FINANCE;
  // Acts when the two disagree. Moving from 2 to 3 marks a passed sale as withdrawing, and a
  // rejection at 3 notes it as kept. A rejection at 1 or 2 finds both sides false and does
  // nothing.
  if (isWithFinance === (sale.status === 'withdrawing')) return;
  const outcome = isWithFinance ? 'withdrawing' : 'kept';
  noteReturn(records, sale.subscription, { outcome, account, time: dateTime(Date.now()) });
}

function check(call: Call) {
  requireGrant(call, 'sellingChangeAuditBtn');
  const { account, body } = call;
  const change = find(call, body.id);
  // Each status under audit has its own auditor. A status without an entry means there is nothing
  // left to decide.
  const auditor = changeAuditors[change.status];
  if (!auditor) throw new ApiError('该变更已处理，请刷新后查看');
  // The super manager can decide at every step; others need one of the roles for the current one.
  if (account.role !== roleMap.superManager && !auditor.roles.includes(account.role))
    throw new ApiError(`该变更待${auditor.name}审核`);
  if (body.changeType !== PASSED && body.changeType !== REJECTED) throw new ApiError('审核状态有误');
  const sent = body.commissionChangeDTO ?? {};
  // The sent status is the one the auditor saw. If someone else has approved the step since, this
  // stops the request from deciding the next one unseen.
  if (sent.status !== change.status) throw new ApiError('该变更状态已变化，请刷新后查看');
  // Auditors may correct the amounts, and the correction is kept even with a rejection. It is
  // measured against the amounts stored with the change. Invalid input throws here, before the
  // status moves.
  change.after = readAfter(change.type, change.before, sent);
  // Approval goes from 1 to 2, from 2 to 3 and from 3 to 6. The amounts reach the sale at the last
  // step alone.
  if (body.changeType === REJECTED) change.status = REJECTED;
  else if (change.status === WITH_FINANCE) {
    change.status = PASSED;
    apply(call, change);
  } else change.status = change.status === 1 ? 2 : WITH_FINANCE;
  followReturn(call, change);
  notifyOfSellingChange(call.records, change);
  return true;
}

/** Changes to a sale's amounts, and returned homes. */
export const sellingChangeEndpoints: EndpointTable = {
  'POST /selling/change/list': list,
  'POST /selling/change/selectList': changeable,
  'POST /selling/change/selectedList': picked,
  'POST /selling/change/detail': (call) => recordOf(find(call, call.body.id)),
  'POST /selling/change/add': add,
  'POST /selling/change/edit': edit,
  'POST /selling/change/invalid': invalidate,
  'POST /selling/change/check': check,
};
