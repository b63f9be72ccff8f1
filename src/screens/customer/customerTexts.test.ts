/*
 * Pins down the customer texts at their edges, where 0, '0', '', null and undefined lead to
 * different results.
 */
import { aptitudeText, budgetText, rangeText, roomsText, takeLookText } from './customerTexts';

// A 0 is kept beside a real amount, but a missing end is dropped with its dash.
test.each([
  [100, 300, '100-300万元'],
  [0, 300, '0-300万元'],
  [100, null, '100万元'],
  ['', 300, '300万元'],
  [0, 0, ''],
  [undefined, undefined, ''],
])('a down payment from %p to %p', (firstPayBudgetFrom, firstPayBudgetTo, text) =>
  expect(budgetText({ firstPayBudgetFrom, firstPayBudgetTo })).toBe(text),
);

// Here a missing end is filled with 0 instead, and '0' at both ends gives the last argument.
test.each([
  [100, 300, '100-300万'],
  [100, null, '100-0万'],
  ['', 300, '0-300万'],
  ['0', '0', '0'],
  [0, undefined, ''],
])('a budget from %p to %p', (from, to, text) => expect(rangeText(from, to, '万', '0')).toBe(text));

// A 6 reads "5 or more", and one missing end empties the text.
test.each([
  [2, 3, '2居-3居'],
  ['4', '6', '4居-5居以上'],
  [2, null, ''],
])('rooms from %p to %p', (from, to, text) => expect(roomsText(from, to)).toBe(text));

test('visits are counted up to five', () =>
  expect([undefined, 5, 6].map(takeLookText)).toEqual(['0次', '5次', '5次以上']));

// The -1 is looked up and not found, whereas '' and null must be stopped earlier, as Number turns
// both into 0, a valid code.
test('an unknown aptitude code has no text', () =>
  expect([0, 2, -1, '', null].map(aptitudeText)).toEqual([
    '不具备',
    '未知',
    undefined,
    undefined,
    undefined,
  ]));
