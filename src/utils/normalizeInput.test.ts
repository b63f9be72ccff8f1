/*
 * Checks how typed or pasted amounts, phone numbers and keywords are brought to a plain form. For
 * amounts, undefined means that the reader has no result, while '' marks a comma group that is
 * still incomplete.
 */
import { normalizeKeyword, readAmount, readPhone, readUnfinishedAmount } from './normalizeInput';

// A comma or space is dropped only before exactly three digits, so "12,34" keeps its comma and is
// refused.
test.each([
  ['123。45', '123.45'],
  ['１２３．４５', '123.45'],
  ['1，234.5', '1234.5'],
  ['¥1,234,567.00元', '1234567.00'],
  ['－￥12元', '-12'],
  ['1 234 ', '1234'],
  ['。5', '0.5'],
  ['-00.5', '-0.5'],
  ['89.56㎡', '89.56'],
  ['89.56 平方米', '89.56'],
  ['12,34', undefined],
  ['12,34,567', undefined],
  ['100 20', undefined],
  ['1.2万', undefined],
  ['5-3', undefined],
  ['89²', undefined],
])('the amount %s is %s', (text, amount) => expect(readAmount(text)).toBe(amount));

// "1,234" loses its comma as a complete group, so it no longer looks unfinished and gives
// undefined.
test.each([
  ['1,', '1'],
  ['1,2', ''],
  ['1，234，5', ''],
  ['050000', '50000'],
  ['.89', '0.89'],
  ['1,234', undefined],
  ['1,2x', undefined],
])('the unfinished amount %s is read as %s', (text, amount) =>
  expect(readUnfinishedAmount(text)).toBe(amount),
);

// Without "+" or "00", 86 is removed only before a full mobile number, so "8613" stays.
test.each([
  ['+86 138-0000-0001', '13800000001'],
  ['008613800000001', '13800000001'],
  ['8613800000001', '13800000001'],
  ['\u202d138 0000 0001\u202c', '13800000001'],
  ['１３８', '138'],
  ['+86', ''],
  ['8613', '8613'],
  ['138****0001', '138****0001'],
  ['0512-6543210', '0512-6543210'],
])('the phone number %s is %s', (text, phone) => expect(readPhone(text)).toBe(phone));

test.each([
  ['137 7000 1021', '13770001021'],
  ['１３７', '137'],
  ['+86 137-7000-1021', '13770001021'],
  [' 137 7000 ', '1377000'],
  ['137-7000', '1377000'],
  ['+86 137', '137'],
  ['7000-1021', '70001021'],
  ['12 34', '12 34'],
  ['王２栋', '王２栋'],
  ['Ｋ先生', 'Ｋ先生'],
  ['BB２０２６', 'BB2026'],
  [' 晴川置业（苏州） ', '晴川置业（苏州）'],
  ['3-2-101', '3-2-101'],
  ['王 先生', '王 先生'],
])('the keyword %s becomes %s', (text, keyword) => expect(normalizeKeyword(text)).toBe(keyword));
