import { differenceOf, isWithinRemaining, sumOf } from '../src/utils/amounts.ts';
import { type AuthorityKey, roleMap } from '../src/utils/authority.ts';
import { worksIn } from './access.ts';
import type { Account } from './accounts.ts';
import { ApiError } from './endpoint.ts';
import { holdersOf } from './grants.ts';
import { isReturned } from './records/homeReturns.ts';
import type { Signing, Subscription } from './records/orders.ts';
import {
  type HouseStatement,
  houseStatus,
  type SellingChange,
  type Settlements,
  type SharedAmounts,
  type ShopStatement,
  type ShopStatus,
  type StatementLine,
  shopStatus,
} from './records/settlements.ts';
import { FINANCE } from './roles.ts';

export const sharedAmounts = {
  commission: { name: '成交佣金', part: '本次成交佣金' },
  companyIncome: { name: '公司收入', part: '本次公司收入' },
  dealPrize: { name: '成交奖', part: '本次成交奖' },
};
export const sharedKeys = Object.keys(sharedAmounts) as (keyof SharedAmounts)[];

export const isSettled = ({ status }: HouseStatement) => status >= houseStatus.passed;
const isUnderWay = ({ status }: HouseStatement) =>
  status === houseStatus.pending || status === houseStatus.rejected;

/** What the developer owes for the deal in total; 0 after the home was returned. */
export const worthOf = (subscription: Subscription) =>
  isReturned(subscription) ? 0 : sumOf(sharedKeys.map((key) => subscription[key]));

const settledLines = ({ houseStatements }: Settlements, sale: Signing) =>
  houseStatements.filter(isSettled).flatMap(({ lines }) => lines.filter(isOf(sale)));

const isSold = ({ status }: Signing) => status === 'passed' || status === 'withdrawing';

/** What remains to be settled of a sale's amounts. Negative amounts must be paid back. */
export function balanceOf(settlements: Settlements, sale: Signing): SharedAmounts {
  const settled = settledLines(settlements, sale);
  const left = (key: keyof SharedAmounts) =>
    differenceOf(isSold(sale) ? sale.subscription[key] : 0, sumOf(settled.map((line) => line[key])));
  return {
    commission: left('commission'),
    companyIncome: left('companyIncome'),
    dealPrize: left('dealPrize'),
  };
}

/** What the developer still owes for a sale in total. If negative, the developer gets a refund. */
export const remainingTotal = (settlements: Settlements, sale: Signing) =>
  differenceOf(
    isSold(sale) ? worthOf(sale.subscription) : 0,
    sumOf(settledLines(settlements, sale).map(({ total }) => total)),
  );

const isOf =
  (sale: Signing) =>
  (line: StatementLine): boolean =>
    line.sale === sale;

/** The sale's pending or rejected statement. While there is one, the sale can't be added to another. */
export const openStatementOf = ({ houseStatements }: Settlements, sale: Signing) =>
  houseStatements.find((statement) => isUnderWay(statement) && statement.lines.some(isOf(sale)));

export const canBeSettled = (settlements: Settlements, sale: Signing) => {
  const balance = balanceOf(settlements, sale);
  return (
    sale.status !== 'withdrawing' &&
    !openStatementOf(settlements, sale) &&
    (remainingTotal(settlements, sale) !== 0 || sharedKeys.some((key) => balance[key] !== 0))
  );
};

const saleName = ({ subscription }: Signing) => `成销单${subscription.number}`;

/** Throws while the home's return is being decided, because the sale's amounts are uncertain. */
export function requireNoPendingReturn(sale: Signing) {
  if (sale.status === 'withdrawing') throw new ApiError(`${saleName(sale)}退单中，请待财务审核后再处理`);
}

function faultOf(settlements: Settlements, line: StatementLine) {
  const balance = balanceOf(settlements, line.sale);
  for (const key of sharedKeys)
    if (!isWithinRemaining(line[key], balance[key])) {
      const { part, name } = sharedAmounts[key];
      // Includes the current amount, because the open page may be outdated.
      return `${part}应处于 0 至 剩余${name} 之间，现剩余${balance[key].toFixed(2)}元`;
    }
  const parts = sumOf(sharedKeys.map((key) => line[key]));
  const remaining = remainingTotal(settlements, line.sale);
  // The total must cover `parts`. If less remains to be settled, `remaining` is enough.
  if (differenceOf(line.total, Math.min(parts, remaining)) < 0)
    return '本次总计可结不能小于此楼盘的本次成交佣金、本次公司收入、本次成交奖总和';
  // A refund can be settled in parts: if `remaining` is -100, a total of -40 is allowed.
  if (differenceOf(line.total, Math.max(remaining, Math.min(0, parts))) > 0)
    return `本次总计可结不能大于剩余可结金额${remaining.toFixed(2)}元`;
}

/** Throws if the line can't be settled. If the sale's amounts changed after `since`, the error says so. */
export function requireFitting(settlements: Settlements, line: StatementLine, since?: string) {
  const { sale } = line;
  requireNoPendingReturn(sale);
  const fault = faultOf(settlements, line);
  if (!fault) return;
  const { subscription } = sale;
  if (isReturned(subscription) && sharedKeys.some((key) => line[key] > 0))
    throw new ApiError(`${saleName(sale)}已退单，请从对账单中移除，或将对账单无效`);
  const hasChanged = since && subscription.changes.some(({ time }) => time >= since);
  throw new ApiError(`${saleName(sale)}${hasChanged ? '的金额已变更，' : '：'}${fault}`);
}

/** What the store gets for a sale. The developer pays `total`, which includes the platform's income. */
export const shopTotal = ({ commission, dealPrize }: StatementLine) => sumOf([commission, dealPrize]);

export const owedFor = ({ parts }: ShopStatement, sale: Signing) =>
  sumOf(parts.filter(({ line }) => line.sale === sale).map(({ line }) => shopTotal(line)));

/** A debt gets the terms of an unpaid statement for the same sale, so that the two can be combined. */
export function termsOf({ shopStatements }: Settlements, statement: ShopStatement) {
  const debt = statement.parts.find(({ line }) => shopTotal(line) < 0);
  const unpaid = shopStatements.find(
    (other) => debt && other.status !== shopStatus.done && owedFor(other, debt.line.sale) > 0,
  );
  return unpaid?.terms ?? statement.terms;
}

/**
 * Finds a sale that the store would still be paid for although the home was returned. Other statements can
 * reduce the payment once the store has confirmed them.
 */
export const unreclaimedIn = ({ shopStatements }: Settlements, statement: ShopStatement) =>
  statement.parts
    .map(({ line }) => line.sale)
    .find((sale) => {
      const own = owedFor(statement, sale);
      const others = shopStatements.filter((other) => other !== statement && !confirmGrants[other.status]);
      const total = sumOf([own, ...others.map((other) => owedFor(other, sale))]);
      return isReturned(sale.subscription) && own > 0 && total > 0;
    });

/**
 * Whether the auditor's confirmation can be withdrawn: until the store confirms or, if a returned home must
 * be offset, until the payment.
 */
export function canBeWithdrawn(settlements: Settlements, statement: ShopStatement) {
  const { status } = statement;
  if (confirmGrants[status]) return status !== shopStatus.audit;
  return status !== shopStatus.done && unreclaimedIn(settlements, statement) !== undefined;
}

/** Says what to do next if a returned home blocks the payment of a store's statement. */
function offsetStep(settlements: Settlements, statement: ShopStatement, sale: Signing) {
  const debt = settlements.shopStatements.find(
    (other) => confirmGrants[other.status] && owedFor(other, sale) < 0,
  );
  if (debt && debt.status !== shopStatus.audit) return `请待店东确认抵扣它的结佣单${debt.number}`;
  if (canBeWithdrawn(settlements, statement)) return '无需确认，请联系内审撤回该结佣单';
  return debt ? '请将其应退的结佣单组合抵扣' : '请待运营生成其应退的对账单并审核通过后，再组合抵扣';
}

export function requirePayable(settlements: Settlements, statement: ShopStatement) {
  for (const { line } of statement.parts) requireNoPendingReturn(line.sale);
  const returned = unreclaimedIn(settlements, statement);
  if (returned)
    throw new ApiError(`${saleName(returned)}已退单，${offsetStep(settlements, statement, returned)}`);
  // Stores repay debts through lower payments for other sales.
  if (sumOf(statement.parts.map(({ line }) => shopTotal(line))) < 0)
    throw new ApiError('该结佣单为门店应退款项，请通过组合抵扣处理');
}

/** Throws if a home is being returned, or was returned and isn't deducted on a passed statement yet. */
export function requireBillable(settlements: Settlements, { lines }: HouseStatement) {
  for (const { sale } of lines) {
    requireNoPendingReturn(sale);
    if (isReturned(sale.subscription) && remainingTotal(settlements, sale) < 0)
      throw new ApiError(`${saleName(sale)}已退单，请待运营生成其应退的对账单并审核通过`);
  }
}

/** Who is responsible for a developer's statement: its author or, after they left, all statement editors. */
export const editorsOf = (accounts: Account[], { author }: HouseStatement) =>
  accounts.includes(author) ? [author] : holdersOf({ accounts }, 'stateMentEditBtn');

/** The grant that a user needs to confirm a store's statement, by the statement's status. */
export const confirmGrants: Partial<Record<ShopStatus, AuthorityKey>> = {
  [shopStatus.audit]: 'stateMentShopDetailPassBtn',
  [shopStatus.director]: 'stateMentShopDetailDirectorConfirmBtn',
  [shopStatus.store]: 'stateMentShopDetailSureBtn',
};

/** Auditors of a sale's change, by status. */
export const changeAuditors: Partial<Record<SellingChange['status'], { name: string; roles: string[] }>> = {
  1: { name: '运营', roles: [roleMap.houseOperator] },
  2: { name: '总监', roles: [roleMap.estateS, roleMap.estateD] },
  3: { name: '财务', roles: [FINANCE] },
};

/** Whether the account sees the statement. Store owners see only those of their own stores. */
export const seesShopStatement = (account: Account, { terms }: ShopStatement) =>
  account.grants.has('stateMentReportDimension')
    ? worksIn(account, terms.store)
    : account.grants.has('stateMentShopBtn');

export const matches = (search: unknown, values: string[]) => {
  const text = String(search ?? '')
    .trim()
    .toLowerCase();
  return !text || values.some((value) => value.toLowerCase().includes(text));
};

export const tradingNumber = ({ subscription }: Signing) => `JY${subscription.number.slice(2)}`;

/** Texts by which a sale is found. */
export const saleTexts = (sale: Signing) => {
  const { number, takeLook, agent } = sale.subscription;
  const { estate, buyer, number: reported } = takeLook.report;
  return [reported, number, tradingNumber(sale), estate.name, estate.address, buyer.name, agent.name];
};

/** Texts by which a statement is found. */
export const statementTexts = (
  { number, estate }: Pick<HouseStatement, 'number' | 'estate'>,
  lines: StatementLine[],
) => [
  number,
  estate.name,
  estate.address,
  ...lines.flatMap(({ sale: { subscription } }) => [
    subscription.number,
    subscription.takeLook.report.number,
  ]),
];
