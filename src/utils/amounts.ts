/** An amount as the backend sends it: a number, or a text such as "12345.6" or "12,345.60". */
export type Amount = number | string | null | undefined;

/** Reads an amount. Returns 0 if there is none. */
export const amountOf = (amount: Amount) => Number.parseFloat(String(amount).replaceAll(',', '')) || 0;

/** Converts yuan to whole cents, which add up and compare without rounding errors. */
export const centsOf = (amount: Amount) => {
  const yuan = amountOf(amount);
  return Math.sign(yuan) * Math.round(Number((Math.abs(yuan) * 100).toPrecision(15)));
};

export const sumOf = (amounts: readonly Amount[]) =>
  amounts.reduce<number>((sum, amount) => sum + centsOf(amount), 0) / 100;

/** The amount as text for an input; empty if there is none. */
export const typedAmount = (amount: Amount) => ((amount ?? '') === '' ? '' : String(sumOf([amount])));

export const differenceOf = (after: Amount, before: Amount) => (centsOf(after) - centsOf(before)) / 100;

/** Whether the amount is between 0 and `remaining`, which may be negative. */
export const isWithinRemaining = (amount: Amount, remaining: Amount) => {
  const [cents, limit] = [centsOf(amount), centsOf(remaining)];
  return cents === 0 || (Math.sign(cents) === Math.sign(limit) && Math.abs(cents) <= Math.abs(limit));
};
