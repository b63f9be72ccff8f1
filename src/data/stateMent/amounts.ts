type Amount = number | string | null | undefined;

/** Yuan in whole cents. Yuan themselves add up and compare a hair off. */
export const centsOf = (amount: Amount) => {
  const yuan = Number(amount || 0);
  return Math.sign(yuan) * Math.round(Number((Math.abs(yuan) * 100).toPrecision(15)));
};

export const sumOf = (amounts: readonly Amount[]) =>
  amounts.reduce<number>((sum, amount) => sum + centsOf(amount), 0) / 100;

/** An amount as it would be typed. */
export const typedAmount = (amount: Amount) => ((amount ?? '') === '' ? '' : String(sumOf([amount])));

export const differenceOf = (after: Amount, before: Amount) => (centsOf(after) - centsOf(before)) / 100;

/** From nothing up to what remains, which may be a debt. */
export const isWithinRemaining = (amount: Amount, remaining: Amount) => {
  const [cents, limit] = [centsOf(amount), centsOf(remaining)];
  return cents === 0 || (Math.sign(cents) === Math.sign(limit) && Math.abs(cents) <= Math.abs(limit));
};
