/*
 * Checks which tag or text an order shows for its status. Both tag functions decide in the same
 * order: a pending record has no tag, a lapsed one reads 超保护期 unless its next step is pending or
 * passed, and only then does the next step's code choose the tag.
 */
import { auditStates, dealState, subscribeTag, takeLookTag, wordedState } from './orderStatus';

const takeLookTime = '2024-05-01 10:00';

test.each([
  ['a pending report', { status: 0, takeLookStatus: 1, takeLookTime, isOverTime: true }, undefined],
  ['no viewing yet', { status: 1, takeLookStatus: null, takeLookTime: '' }, undefined],
  ['a code in digits', { status: 1, takeLookStatus: '2', takeLookTime }, '带看驳回'],
  ['passed in time', { status: 1, takeLookStatus: 1, takeLookTime, isOverTime: true }, '带看通过'],
  ['run out without a viewing', { status: 1, takeLookStatus: null, isOverTime: true }, '超保护期'],
])('tag of a report: %s', (_, report, text) => {
  expect(takeLookTag(report)?.text).toBe(text);
});

// The last two cases show that passing outlasts the protection period, while a rejection gives way
// to 超保护期.
test.each([
  ['a pending viewing', { status: 0, subscribeStatus: 2 }, undefined],
  ['no subscription', { status: 1, subscribeStatus: -1 }, undefined],
  ['rejected', { status: 1, subscribeStatus: 1 }, '认购驳回'],
  ['passed in time', { status: 1, subscribeStatus: 2, isOverTime: true }, '认购通过'],
  ['rejected and run out', { status: 1, subscribeStatus: 1, isOverTime: true }, '超保护期'],
])('tag of a viewing: %s', (_, takeLook, text) => {
  expect(subscribeTag(takeLook)?.text).toBe(text);
});

// undefined converts to NaN, which finds no entry, just like the unknown codes 0 and 99.
test.each([
  [1, '认购待审核'],
  ['6', '草网签审核驳回'],
  [10, '退单中'],
  [12, '无效'],
  [0, '状态错误'],
  [99, '状态错误'],
  [undefined, '状态错误'],
])('a deal with the status %j reads %s', (status, text) => {
  expect(dealState(status).text).toBe(text);
});

// The text is split only if it has both the dot and 超报备保护期.
test.each([
  ['审核通过·超报备保护期', '审核通过·', '超报备保护期'],
  ['超报备保护期', '超报备保护期', undefined],
  ['审核通过·其他', '审核通过·其他', undefined],
  [null, '', undefined],
])('the status text %s', (statusString, text, aside) => {
  expect(wordedState(auditStates, { status: 1, statusString })).toMatchObject({ text, color: '#3CB298' });
  // toMatchObject ignores properties it isn't given, so an unexpected aside would go unnoticed
  // above.
  expect(wordedState(auditStates, { status: 1, statusString }).aside).toBe(aside);
});
