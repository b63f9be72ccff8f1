/*
 * Pins down the display helpers, mostly with tables of inputs and expected results. Missing values
 * get particular attention, because the helpers answer them differently: with an empty text, a
 * placeholder, a dash, a zero amount or the input itself.
 */
import {
  abbreviateText,
  checkIsEmptyString,
  coordinateText,
  formatDateToCN,
  getdiffdate,
  groupArray,
  isEmptyObject,
  phoneNumberShield,
  priceToFixedAndThousandCut,
  replaceEmpty,
  splitStrings,
  valueFormat,
  yuan,
} from './format';

// Only an object's own keys count: 5 has none and is empty, whereas a key with the value undefined
// still counts.
test.each([
  [null, true],
  [undefined, true],
  [{}, true],
  [[], true],
  [5, true],
  [{ a: undefined }, false],
  [[0], false],
  ['a', false],
])('isEmptyObject(%j) is %s', (value, expected) => {
  expect(isEmptyObject(value)).toBe(expected);
});

test.each([
  [null, true],
  [undefined, true],
  ['', true],
  [0, false],
  [false, false],
  [' ', false],
])('checkIsEmptyString(%j) is %s', (value, expected) => {
  expect(checkIsEmptyString(value)).toBe(expected);
});

// In binary, 1.005 * 100 comes out just below 100.5. Cutting it to 15 digits first restores 100.5,
// which rounds to 101 cents.
test.each([
  [0, '¥0.00'],
  [null, '¥0.00'],
  [undefined, '¥0.00'],
  ['', '¥0.00'],
  ['0', '¥0.00'],
  [Number.NaN, '¥0.00'],
  [1.005, '¥1.01'],
  [-1.005, '¥-1.01'],
  [999.999, '¥1,000.00'],
  [-1234.5, '¥-1,234.50'],
  ['1234567.891', '¥1,234,567.89'],
  ['12,345.60', '¥12,345.60'],
])('priceToFixedAndThousandCut(%j) is %s', (value, expected) => {
  expect(priceToFixedAndThousandCut(value)).toBe(expected);
  expect(priceToFixedAndThousandCut(value, '')).toBe(expected.slice(1));
  // Only the place of the minus sign differs: ¥-1.01 becomes -¥1.01.
  expect(yuan(value)).toBe(expected.replace('¥-', '-¥'));
});

// Below 10000 the input comes back as it is, even null; undefined turns into 0 through the default
// parameter. 99999999 / 1e4 rounds to 10000.00, which is too long for 万, so 亿 is taken. 1e16 is
// too long for every unit and stays with the largest.
test.each([
  [undefined, 0, ''],
  [null, null, ''],
  [-50000, -50000, ''],
  [9999, 9999, ''],
  [10000, '1.00', '万'],
  [12345, '1.23', '万'],
  [99990000, '9999.00', '万'],
  [99999999, '1.00', '亿'],
  [1e8, '1.00', '亿'],
  [2.5e8, '2.50', '亿'],
  [1e12, '1.00', '万亿'],
  [1e16, '10000.00', '万亿'],
  ['12,345.60', '1.23', '万'],
])('valueFormat(%j) is %j %s', (amount, value, unit) => {
  expect(valueFormat(amount)).toEqual({ value, unit });
});

test('groupArray keeps a shorter last group', () => {
  expect(groupArray([1, 2, 3, 4, 5], 2)).toEqual([[1, 2], [3, 4], [5]]);
  expect(groupArray([], 10)).toEqual([]);
  expect(groupArray(null, 10)).toEqual([]);
});

test('texts are shortened, masked and split; missing ones have a stand-in', () => {
  expect(phoneNumberShield('13812345678')).toBe('138****5678');
  expect(phoneNumberShield('')).toBe('');
  expect(phoneNumberShield(null)).toBeNull();

  expect(abbreviateText('阳光花园小区')).toBe('阳光花园小...');
  expect(abbreviateText('阳光花园小')).toBe('阳光花园小');
  expect(abbreviateText(null)).toBeNull();
  // The default parameter replaces undefined but not null.
  expect(abbreviateText()).toBe('');

  expect(replaceEmpty(' 已 联系\n客户\u3000')).toBe('已联系客户');
  expect(replaceEmpty(null)).toBe('');

  expect(splitStrings('2024-01-05 10:20:30')).toBe('2024-01-05');
  // Splitting '' gives one empty part, which counts as missing.
  expect(splitStrings('')).toBe('暂无数据');
});

// dayjs reads undefined as the current time, so missing values need a check of their own. The
// timestamp is built from local time because the result is formatted in local time.
test.each([
  ['2023-01-05 23:59:59', '2023年01月05日'],
  ['2023-01-05', '2023年01月05日'],
  [new Date(2023, 0, 5).getTime(), '2023年01月05日'],
  ['没有日期', '-'],
  ['', '-'],
  [null, '-'],
  [undefined, '-'],
])('formatDateToCN(%j) is %s', (value, expected) => {
  expect(formatDateToCN(value)).toBe(expected);
});

// '' and null would convert to 0, a real coordinate, so they are sorted out before the conversion.
test.each([
  [120.629023, '120.62902'],
  ['31.3', '31.30000'],
  ['', ''],
  [null, ''],
  ['?', ''],
])('coordinateText(%j) is %j', (value, expected) => {
  expect(coordinateText(value)).toBe(expected);
});

// A missing or unreadable day becomes NaN. Comparisons with NaN are false, so the loop adds no
// day.
test.each([
  ['2024-02-27', '2024-03-01', ['2024-02-27', '2024-02-28', '2024-02-29', '2024-03-01']],
  ['2023-02-28', '2023-03-01', ['2023-02-28', '2023-03-01']],
  ['2023-12-31', '2024-01-01', ['2023-12-31', '2024-01-01']],
  ['2024-05-01', '2024-05-01', ['2024-05-01']],
  ['2024-05-02', '2024-05-01', []],
  ['2024-05-02', null, []],
  [undefined, '2024-05-02', []],
  ['2024-05-02', '不限', []],
])('getdiffdate(%s, %s)', (start, end, days) => {
  expect(getdiffdate(start, end)).toEqual(days);
});
