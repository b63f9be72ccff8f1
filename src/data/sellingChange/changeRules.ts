import { type ComparedFields, fingerprint } from '@/core/comparedFields';
import { type Amount, amountOf, differenceOf } from '@/utils/amounts';
import { type ChangedAmount, changedAmounts, type SellingChangeRecord } from './types';

/** The tabs' indexes: higher commissions, lower ones, returned homes. */
export const [ADDITION, DEDUCTION, RETURN] = [0, 1, 2];

export const differenceIn = (change: SellingChangeRecord, amount: ChangedAmount) =>
  amountOf(change[`${amount}Difference`]);

const withAmounts = (
  change: SellingChangeRecord,
  read: (amount: ChangedAmount) => Amount,
): SellingChangeRecord => ({
  ...change,
  ...Object.fromEntries(changedAmounts.map(({ key }) => [key, amountOf(read(key))])),
});

/** Keeps only the changed amounts. The others become 0, which the form shows as an empty field. */
export const toForm = (change: SellingChangeRecord) =>
  withAmounts(change, (amount) => (differenceIn(change, amount) ? change[amount] : 0));

/** Fills in the original values of unchanged amounts. */
export const fromForm = (form: SellingChangeRecord) =>
  withAmounts(form, (amount) => (differenceIn(form, amount) ? form[amount] : form[`${amount}From`]));

const AMOUNT = /^(0|[1-9]\d*)(\.\d{0,2})?$/;

/** Returns the form with the typed amount. Ignores invalid text. */
export function enterAmount(form: SellingChangeRecord, amount: ChangedAmount, text: string) {
  if (text && !AMOUNT.test(text)) return form;
  const difference = text ? differenceOf(text, form[`${amount}From`]) : 0;
  return { ...form, [amount]: text, [`${amount}Difference`]: difference };
}

/** Submitting, auditing or invalidating a change is refused if its sale, status or amounts are outdated. */
export const passedFacts: ComparedFields<SellingChangeRecord> = {
  sellId: true,
  status: true,
  payment: true,
  paymentFrom: true,
  commission: true,
  commissionFrom: true,
  companyIncome: true,
  companyIncomeFrom: true,
  dealPrize: true,
  dealPrizeFrom: true,
  // The differences needn't be compared: they follow from the amounts.
  paymentDifference: false,
  commissionDifference: false,
  companyIncomeDifference: false,
  dealPrizeDifference: false,
  id: false,
  type: false,
  subscribeNum: false,
  tradingNum: false,
  reportNum: false,
  newHouseName: false,
  cooperativeCompanyName: false,
  block: false,
  blockCell: false,
  floor: false,
  roomNumber: false,
  buildingArea: false,
  signAmount: false,
};

/**
 * Puts the user's edits back into reloaded sale changes (成销变更). An edit is dropped if the backend now has
 * another status or other amounts.
 */
export const keepEdits = (
  loaded: SellingChangeRecord[],
  before: SellingChangeRecord[],
  edited: SellingChangeRecord[],
) => {
  if (loaded === before) return edited;
  const known = before.map((change) => fingerprint(change, passedFacts));
  return loaded.map((change) => {
    const edit = edited[known.indexOf(fingerprint(change, passedFacts))];
    return edit && edit.status === change.status ? edit : change;
  });
};

/** Returns an error if 追加 lowers an amount, or 扣减 raises one. */
export function directionFault(tabIndex: number, change: SellingChangeRecord, amount: ChangedAmount) {
  const difference = differenceIn(change, amount);
  if (tabIndex === ADDITION && difference < 0) return '追加时修改后金额不得小于原金额';
  if (tabIndex === DEDUCTION && difference > 0) return '扣减时修改后金额不得大于原金额';
  return undefined;
}

/** An addition or deduction must change an amount other than the supplier payment. */
export const lacksRequiredChange = (tabIndex: number, change: SellingChangeRecord) =>
  tabIndex !== RETURN &&
  !differenceIn(change, 'commission') &&
  !differenceIn(change, 'companyIncome') &&
  !differenceIn(change, 'dealPrize');

/** A returned home's amounts are sent as 0. */
export const toSend = (tabIndex: number, change: SellingChangeRecord): SellingChangeRecord =>
  tabIndex === RETURN ? { ...change, payment: 0, commission: 0, companyIncome: 0, dealPrize: 0 } : change;
