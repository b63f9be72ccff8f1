/*
 * Checks how the statuses picked in the filter become the comma-joined codes of a request.
 */
import { requestedCodes } from './StateMentStatusData';

// 10, 11.1 and 11 all ask for 11, which is sent once.
test.each([
  [[], false, '-1,1,2,3,4,5,6,7,8,9,10,11,12,13,14,15,16,17,18,19'],
  [[], true, '9,10,11,12,13,14,15,16,17,18,19'],
  [[5, 6], false, '4,7'],
  [[10, 11.1, 11], true, '11'],
  [[12, 14, 15], true, '13,15'],
  [[2, 8], false, '2,8,9,10,11,12,13,14,15,16,17,18,19'],
])('the chosen statuses %j (shop: %s) request the codes %s', (picked, isShop, asked) => {
  expect(requestedCodes(picked, isShop)).toBe(asked);
});
