/*
 * Tests that birthdays in the backend's various forms become one Chinese calendar day, and that
 * this day is padded again for sending.
 */
import { birthdayText, formatDate } from './birthday';

// In the summer row, 15:00 UTC plus 9 hours is midnight on 5 July; 8 hours would still give 4
// July.
test.each([
  ['1990-01-05', '1990-1-5'],
  ['1990-01-05 00:00:00', '1990-1-5'],
  // China had daylight saving time that summer.
  ['1990-07-04T15:00:00.000+0000', '1990-7-5'],
  ['1999-12-31T16:00:00Z', '2000-1-1'],
  [Date.UTC(1980, 0, 4, 16), '1980-1-5'],
  ['', ''],
  [null, ''],
  ['未知', ''],
])('%s is the birthday %s', (value, day) => {
  expect(birthdayText(value)).toBe(day);
});

test('a birthday is sent with two digits for month and day', () => {
  expect(formatDate('1990-1-5')).toBe('1990-01-05');
});
