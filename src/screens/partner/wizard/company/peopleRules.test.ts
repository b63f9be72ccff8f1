/*
 * Checks which message faultOf picks when several people, or several numbers of one person, are
 * invalid.
 */
import { faultOf } from './peopleRules';

const shortId = { idCardSn: '3205021985010112' };
const shortPhone = { userMobile: '1371234567' };

// Positions start at 0 and the first person's message has no number, so the third entry is called
// 人员2.
test.each([
  ['nothing filled', [{}, {}], undefined],
  ['the first one has no number', [shortPhone], '请输入正确的联系电话'],
  ['the last fault counts', [{}, shortPhone, shortId, {}], '请输入人员2的正确的身份证号'],
  ['the phone comes first', [{}, { ...shortPhone, ...shortId }], '请输入人员1的正确的联系电话'],
])('people of a company: %s', (_, people, expected) => {
  expect(faultOf(people)).toBe(expected);
});
