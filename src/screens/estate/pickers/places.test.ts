/*
 * Checks formatDistance's units, rounding, separators and unreadable input; exactly 1000 still
 * reads in metres.
 */
import { formatDistance } from './places';

test.each([
  ['850', '850.00m'],
  ['1000', '1000.00m'],
  ['1,234', '1.23km'],
  ['', '0.00m'],
  [null, '0.00m'],
  ['附近', ''],
])('a distance of %s reads %s', (distance, text) => {
  expect(formatDistance(distance)).toBe(text);
});
