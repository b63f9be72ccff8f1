/*
 * Checks `authCodeIn` with Android texts and iOS records, with and without a code; if a text
 * repeats the mark, the first code must win.
 */
import { authCodeIn } from './authCode';

test.each([
  ['resultStatus=9000 auth_code=>a1b2c3 ', 'a1b2c3'],
  ['auth_code=>a1auth_code=>b2', 'a1'],
  ['resultStatus=6001', undefined],
  ['', undefined],
  [{ result: 'success=true; auth_code=a1b2c3; scope=auth_user' }, 'a1b2c3'],
  [{ result: 'success=false;result_code=6001' }, undefined],
  [{}, undefined],
  [undefined, undefined],
])('the code in %j is %s', (answer, code) => {
  expect(authCodeIn(answer)).toBe(code);
});
