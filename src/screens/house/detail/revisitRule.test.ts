/*
 * Checks the texts that `revisitRule` builds from JSON, and its null results.
 */
import { revisitRule } from './revisitRule';

// The string '1' works as `ruleUnit`, which is converted before comparing, but not as `againType`,
// because `switch` compares strictly.
test.each([
  [{ againType: 1 }, '首访一致'],
  [{ againType: 2, ruleValue: 7, ruleUnit: 1 }, '固定期限7天'],
  [{ againType: 2, ruleValue: 48, ruleUnit: 2 }, '固定期限48小时'],
  [{ againType: 3, ruleValue: 2, ruleUnit: '1', ruleProtectionValue: 5 }, '每次递减2天，最低保护期5天'],
  [{ againType: '1' }, null],
  [null, null],
])('%j reads %s', (rule, text) => {
  expect(revisitRule(JSON.stringify(rule))).toBe(text);
});

test.each(['', undefined, '首访一致'])('an unreadable rule returns null: %s', (json) => {
  expect(revisitRule(json)).toBeNull();
});
