/*
 * Checks the date helpers against a faked clock where the result depends on today, and with fixed
 * dates elsewhere.
 */
import { DateRangeUtil, DateUtil } from './DateUtil';

/**
 * Takes months from 1 as people write them, while `Date` counts from 0. Without an hour it is
 * noon.
 */
const setNow = (...[year, month, day, hour = 12]: [number, number, number, number?]) =>
  jest.useFakeTimers({ now: new Date(year, month - 1, day, hour) });

// The later tests set no clock, so a faked one must not leak into them.
afterEach(() => {
  jest.useRealTimers();
});

// Weeks run from Monday to Sunday: Sunday 7 January 2024 still belongs to the week that began on
// the 1st.
test.each([
  ['a Sunday', [2024, 1, 7], ['2024-01-01', '2024-01-07'], ['2024-01-01', '2024-01-31']],
  ['a Monday', [2024, 1, 8], ['2024-01-08', '2024-01-14'], ['2024-01-01', '2024-01-31']],
  ['the end of a month', [2024, 1, 31], ['2024-01-29', '2024-02-04'], ['2024-01-01', '2024-01-31']],
  ['a leap year', [2024, 2, 10], ['2024-02-05', '2024-02-11'], ['2024-02-01', '2024-02-29']],
  ['the end of a year', [2024, 12, 31], ['2024-12-30', '2025-01-05'], ['2024-12-01', '2024-12-31']],
] as const)('ranges on %s', (_name, [year, month, day], week, wholeMonth) => {
  const today = [year, month, day].map((part) => String(part).padStart(2, '0')).join('-');
  const rangeOf = (type: number | null) => [
    DateRangeUtil.timeTypeToStartTime(type),
    DateRangeUtil.timeTypeToEndTime(type),
  ];

  // Near midnight, the day in UTC may be another one.
  for (const hour of [0, 23]) {
    setNow(year, month, day, hour);
    expect(rangeOf(1)).toEqual([today, today]);
    expect(rangeOf(2)).toEqual(week);
    expect(rangeOf(3)).toEqual(wholeMonth);
    // Types without a range give '' for both start and end, hence six strings for three types.
    expect([0, 4, null].flatMap(rangeOf)).toEqual(['', '', '', '', '', '']);
  }
});

// 2024 is a leap year, so the day before 1 March is 29 February. Two days away, the plain date
// comes back.
test.each([
  ['2024-02-28 23:59:00', '2024-02-28'],
  ['2024-02-29 23:59:00', '昨天'],
  ['2024-03-01 00:00:00', '今天'],
  ['2024-03-01 23:59:59', '今天'],
  ['2024-03-02 00:00:00', '明天'],
  ['2024-03-03', '2024-03-03'],
  [null, ''],
])('_fromNow(%j) on 1 March 2024 is %j', (value, expected) => {
  setNow(2024, 3, 1);
  expect(DateUtil._fromNow(value)).toBe(expected);
});

// Only calendar days count: from 23:00 to 08:00 the next morning is 9 hours, yet the result is 1.
test.each([
  ['2024-03-02 08:00:00', '2024-03-01 23:00:00', 1],
  ['2024-03-01 00:00:00', '2024-03-01 23:00:00', 0],
  ['2024-02-28', '2024-03-01', -2],
  ['', '2024-03-01', false],
  ['2024-03-01', null, false],
])('_diff(%j, %j) in days is %j', (a, b, expected) => {
  expect(DateUtil._diff(a, b, 'days')).toBe(expected);
});

test('_format writes the time of day and nothing for a missing date', () => {
  expect(DateUtil._format('2024-03-01 08:05:09', 'HH:mm:ss')).toBe('08:05:09');
  expect(DateUtil._format('2024-03-01 08:05:09')).toBe('2024-03-01');
  expect([null, undefined, ''].map((value) => DateUtil._format(value))).toEqual(['', '', '']);
});
