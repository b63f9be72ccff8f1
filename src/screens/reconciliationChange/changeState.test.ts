/*
 * Checks the label and colour of each status code, and that a missing status looks pending.
 */
import { changeState } from './changeState';

test.each([
  [1, '待审核', '#FF6010'],
  [2, '审核通过', '#3CB298'],
  [3, '驳回', '#E64340'],
  [4, '无效', '#CCCCCC'],
  [undefined, '待审核', '#FF6010'],
])('label and colour of status %s', (status, text, color) => {
  expect(changeState(status)).toMatchObject({ text, color });
});
