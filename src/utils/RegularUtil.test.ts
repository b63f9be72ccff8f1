/*
 * Checks the text patterns with accepted and rejected samples, and the masking of phone numbers
 * alone and in lists.
 */
import { maskPhones, RegularUtil } from './RegularUtil';

const { NumberRegular, NumberOrENRegular, checkout_mobliePhone, mobileNumberChange } = RegularUtil;

test.each([
  ['NumberRegular', NumberRegular, ['0', '12', '100.', '12.34'], ['.5', '-1', '1.234', '1,000', '1.2.3']],
  ['NumberOrENRegular', NumberOrENRegular, ['a', '11010119900307123X'], ['a b', '密码123', 'a\n']],
  [
    'checkout_mobliePhone',
    checkout_mobliePhone,
    ['13812345678'],
    ['1381234567', '138123456789', '03812345678', '138 1234567'],
  ],
])('%s', (_name, accepts, good, bad) => {
  expect(good.filter((value) => !accepts(value))).toEqual([]);
  // Comparing filtered lists with `[]` makes a failure show the offending values.
  expect([...bad, '', null, undefined].filter(accepts)).toEqual([]);
});

// Masking needs at least seven digits in a row, three to keep in front and four behind, so
// '123456' stays.
test.each([
  ['13812345678', '138****5678'],
  ['电话13812345678', '电话138****5678'],
  ['123456', '123456'],
  ['', ''],
  [null, null],
  [undefined, undefined],
])('mobileNumberChange(%j) is %j', (value, expected) => {
  expect(mobileNumberChange(value)).toBe(expected);
  expect(maskPhones(value)).toBe(expected);
});

test('maskPhones leaves no number of a list readable', () => {
  // Each part between commas is masked by itself; '120' is too short to change.
  expect(maskPhones('13812345678,13987654321,120')).toBe('138****5678,139****4321,120');
});
