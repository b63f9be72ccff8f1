import type { CustomerBudget } from '@/data/customer/types';
import { checkIsEmptyString } from '@/utils/format';
import { SELECTLIST } from '@/utils/selectLists';

type End = number | string | null | undefined;

const isSet = (end: End) => !checkIsEmptyString(end);
const isAmount = (end: End) => isSet(end) && end !== 0;

/** A customer's budget for the down payment, as shown in lists. Empty if unknown. */
export function budgetText({ firstPayBudgetFrom: from, firstPayBudgetTo: to }: CustomerBudget = {}) {
  if (!Number(from) && !Number(to)) return '';
  return `${[from, to].filter(isSet).join('-')}万元`;
}

export const takeLookText = (count: number | null | undefined) =>
  (count ?? 0) > 5 ? '5次以上' : `${count ?? 0}次`;

/** A range such as "100-300万". Empty if both ends are missing or the number 0; the text "0" is a value. */
export function rangeText(from: End, to: End, unit: string, zero = `0${unit}`) {
  if (!isAmount(from) && !isAmount(to)) return '';
  if (from === '0' && to === '0') return zero;
  return `${isSet(from) ? from : 0}-${isSet(to) ? to : 0}${unit}`;
}

const rooms = (count: End) => (Number(count) === 6 ? '5居以上' : `${count}居`);

export const roomsText = (from: End, to: End) =>
  isAmount(from) && isAmount(to) ? `${rooms(from)}-${rooms(to)}` : '';

/** Describes whether the customer may buy a home; undefined if unknown. 0 is a valid code. */
export const aptitudeText = (code: End) => (isSet(code) ? SELECTLIST.buyAptitude[Number(code)] : undefined);
