import type { SellOrder } from '@/data/stateMent/sales';
import { type Amount, centsOf, isWithinRemaining, sumOf } from '@/utils/amounts';

/** The amounts that a statement settles for a sale. `limit`: the field with the remaining amount. */
export const partAmounts = [
  {
    name: 'currentCommission',
    of: '成交佣金',
    limit: 'balanceCommission',
    placeholder: '请输入本次成交佣金',
  },
  {
    name: 'currentCompanyCommission',
    of: '公司收入',
    limit: 'balanceCompanyCommission',
    placeholder: '请输入公司收入',
  },
  { name: 'currentDealPrize', of: '成交奖', limit: 'balanceDealPrize', placeholder: '请输入成交奖' },
] as const;

export type AmountName = (typeof partAmounts)[number]['name'] | 'currentSettlementPrice';
export type Amounts = Record<AmountName, number>;

/** Up to two decimals. Allows a minus, since the remaining amount can be negative. */
export const AMOUNT_PATTERN = /^((0|([1-9-](\d+)?))(\.\d{0,2})?)$/;

/** Whether the text is a number. A lone minus isn't. */
export const isAmount = (text: string) => text !== '' && !Number.isNaN(Number(text));

/** Returns the error for the first amount that isn't between 0 and the remaining one, or undefined. */
export function faultOfParts(amounts: Amounts, order: SellOrder) {
  const wrong = partAmounts.find(({ name, limit }) => !isWithinRemaining(amounts[name], order[limit]));
  return wrong && `本次${wrong.of}应处于 0 至 剩余${wrong.of} 之间`;
}

const sumOfParts = (amounts: Partial<Record<AmountName, Amount>>) =>
  sumOf(partAmounts.map(({ name }) => amounts[name]));

/** Sets the total to the sum of its parts, unless the user has entered another total. */
export const withOwnTotal = (amounts: Amounts, before: SellOrder): Amounts =>
  centsOf(before.currentSettlementPrice) === centsOf(sumOfParts(before))
    ? { ...amounts, currentSettlementPrice: sumOfParts(amounts) }
    : amounts;

export const faultOfTotal = (amounts: Amounts) =>
  centsOf(sumOfParts(amounts)) > centsOf(amounts.currentSettlementPrice)
    ? '本次总计可结不能小于此楼盘的本次成交佣金、本次公司收入、本次成交奖总和'
    : undefined;
