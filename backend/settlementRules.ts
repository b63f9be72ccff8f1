import { differenceOf, isWithinRemaining, sumOf } from '../src/state/stateMent/amounts.ts';
import type { AuthorityKey } from '../src/utils/authority.ts';
import type { Account } from './accounts.ts';
import { Refusal } from './endpoint.ts';
import type { Signing } from './records/orders.ts';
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

export const sharedAmounts = {
  commission: { name: '成交佣金', part: '本次成交佣金' },
  companyIncome: { name: '公司收入', part: '本次公司收入' },
  dealPrize: { name: '成交奖', part: '本次成交奖' },
};
export const sharedKeys = Object.keys(sharedAmounts) as (keyof SharedAmounts)[];

export const isSettled = ({ status }: HouseStatement) => status >= houseStatus.passed;
const isUnderWay = ({ status }: HouseStatement) =>
  status === houseStatus.pending || status === houseStatus.rejected;

/** What statements that have passed leave to settle of a sale. A home given back leaves a debt. */
export function balanceOf({ houseStatements }: Settlements, sale: Signing): SharedAmounts {
  const settled = houseStatements.filter(isSettled).flatMap(({ lines }) => lines.filter(isOf(sale)));
  const left = (key: keyof SharedAmounts) =>
    differenceOf(
      sale.status === 'passed' ? sale.subscription[key] : 0,
      sumOf(settled.map((line) => line[key])),
    );
  return {
    commission: left('commission'),
    companyIncome: left('companyIncome'),
    dealPrize: left('dealPrize'),
  };
}

const isOf =
  (sale: Signing) =>
  (line: StatementLine): boolean =>
    line.sale === sale;

/** The statement that still decides about a sale. Until then no other can have it. */
export const openStatementOf = ({ houseStatements }: Settlements, sale: Signing) =>
  houseStatements.find((statement) => isUnderWay(statement) && statement.lines.some(isOf(sale)));

export const canBeSettled = (settlements: Settlements, sale: Signing) => {
  const balance = balanceOf(settlements, sale);
  return !openStatementOf(settlements, sale) && sharedKeys.some((key) => balance[key] !== 0);
};

export function requireFitting(settlements: Settlements, line: StatementLine) {
  const balance = balanceOf(settlements, line.sale);
  for (const key of sharedKeys)
    if (!isWithinRemaining(line[key], balance[key])) {
      const { part, name } = sharedAmounts[key];
      throw new Refusal(`${part}应处于 0 至 剩余${name} 之间`);
    }
  if (differenceOf(line.total, sumOf(sharedKeys.map((key) => line[key]))) < 0)
    throw new Refusal('本次总计可结不能小于此楼盘的本次成交佣金、本次公司收入、本次成交奖总和');
  // A debt takes nothing away from the other amounts: each can be settled alone.
  const most = sumOf(sharedKeys.map((key) => Math.max(0, balance[key])));
  if (differenceOf(line.total, most) > 0)
    throw new Refusal(`本次总计可结不能大于剩余可结金额${most.toFixed(2)}元`);
}

/**
 * What the store gets for a sale: what is settled of its amounts, without what the platform keeps. The line's total
 * is the developer's, and may be more.
 */
export const shopTotal = ({ commission, dealPrize }: StatementLine) => sumOf([commission, dealPrize]);

/** Who confirms a store's statement. The last steps are done at the office. */
export const confirmGrants: Partial<Record<ShopStatus, AuthorityKey>> = {
  [shopStatus.audit]: 'stateMentShopDetailPassBtn',
  [shopStatus.director]: 'stateMentShopDetailDirectorConfirmBtn',
  [shopStatus.store]: 'stateMentShopDetailSureBtn',
};

/** Who audits a change of a sale at each status. */
export const changeAuditors: Partial<Record<SellingChange['status'], { name: string; roles: string[] }>> = {
  1: { name: '运营', roles: ['A230'] },
  2: { name: '总监', roles: ['A231', 'A232'] },
  3: { name: '财务', roles: ['A261'] },
};

/** Store owners see the statements of their store only. */
export const seesShopStatement = ({ grants, storeId }: Account, { terms }: ShopStatement) =>
  grants.has('stateMentReportDimension') ? terms.store.id === storeId : grants.has('stateMentShopBtn');

export const matches = (search: unknown, values: string[]) => {
  const text = String(search ?? '')
    .trim()
    .toLowerCase();
  return !text || values.some((value) => value.toLowerCase().includes(text));
};

/** By which a sale is found. */
export const saleTexts = ({ subscription }: Signing) => {
  const { number, estate, customer, agent } = subscription.takeLook.report;
  return [number, subscription.number, estate.name, estate.address, customer.name, agent.name];
};

/** By which a statement of these sales is found. */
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
