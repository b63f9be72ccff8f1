/*
 * Checks which typed texts an amount accepts, how amounts pass from `toForm` through `enterAmount`
 * to `fromForm`, and when a change lacks a required amount.
 */
import { enterAmount, fromForm, lacksRequiredChange, toForm } from './changeRules';

/**
 * Company income went from 50 to 0. Only its difference of -50 tells this real 0 from the 0 of an
 * unchanged amount.
 */
const sale = {
  payment: 100,
  paymentFrom: 100,
  commission: '100.1',
  commissionFrom: '100.1',
  companyIncome: 0,
  companyIncomeFrom: 50,
  companyIncomeDifference: -50,
  dealPrize: null,
  dealPrizeFrom: null,
};

/** Each row: the text typed over "100.1", then the resulting amount and difference. */
test.each([
  ['100.3', '100.3', 0.2],
  ['12.', '12.', -88.1],
  ['0', '0', -100.1],
  ['100.10', '100.10', 0],
  ['', '', 0],
  ['01', '100.1', undefined],
  ['.5', '100.1', undefined],
  ['1.234', '100.1', undefined],
  ['-1', '100.1', undefined],
])('"%s" typed for an amount', (text, commission, commissionDifference) => {
  // Refused text returns the form as it was, and `sale` has no `commissionDifference`, hence the
  // undefined in those rows.
  const form = enterAmount(sale, 'commission', text);
  expect([form.commission, form.commissionDifference]).toEqual([commission, commissionDifference]);
});

test('only edited amounts change', () => {
  const form = toForm(sale);
  expect(form).toMatchObject({ payment: 0, commission: 0, dealPrize: 0 });
  // "100.10" equals the original, so its difference is 0 and `fromForm` takes 100.1 from
  // `commissionFrom`.
  const typed = enterAmount(enterAmount(form, 'payment', '120.5'), 'commission', '100.10');
  expect(fromForm(typed)).toMatchObject({
    payment: 120.5,
    commission: 100.1,
    companyIncome: 0,
    dealPrize: 0,
  });
});

test('a changed supplier payment alone is not enough', () => {
  const onlyPayment = { paymentDifference: 5, commissionDifference: 0 };
  expect(lacksRequiredChange(0, onlyPayment)).toBe(true);
  expect(lacksRequiredChange(2, onlyPayment)).toBe(false);
  expect(lacksRequiredChange(1, { dealPrizeDifference: -1 })).toBe(false);
});
