/*
 * Checks how a code finds its entry, first in two small tables that differ only in their matching,
 * then in tables used for display.
 */
import { codeTable } from './codeTable';
import { returnbuildingType, returndeveloperCheck, returnpropertyFixedYear } from './codeTexts';
import { dealSubscribeStatus, judgeCustomResource, takeLookStatusSubscribeColor } from './orderStatus';

const byNumber = codeTable('number', ['零', '一'], '无');
const byNumericValue = codeTable('numericValue', ['零', '一'], '无');

// null separates the two: Number(null) is 0, the first entry, while Number(undefined) is NaN and
// finds nothing.
test.each([
  [1, '一', '一'],
  ['1', '无', '一'],
  [null, '无', '零'],
  [undefined, '无', '无'],
  ['abc', '无', '无'],
  ['length', '无', '无'],
  [2, '无', '无'],
  [-1, '无', '无'],
])('code %j reads %s by number and %s by numeric value', (code, exact, converted) => {
  expect(byNumber(code)).toBe(exact);
  expect(byNumericValue(code)).toBe(converted);
});

test('tables with codes or fallbacks of their own', () => {
  // '' and null would both convert to 0 and read 平房, so returnbuildingType has to catch them
  // before its table does.
  expect(['3', '', null, 0].map(returnbuildingType)).toEqual(['板楼', '暂无数据', '暂无数据', '平房']);
  expect([null, undefined, '3'].map(returnpropertyFixedYear)).toEqual(['待定', '请选择', '70年']);
  expect(returndeveloperCheck(null)).toBe('暂无');
  expect([-1, 1, 2, 7].map(dealSubscribeStatus)).toEqual(['无', '审核驳回', '审核通过', '']);
  expect(['103', 102, null].map(judgeCustomResource)).toEqual(['流量池分账', '', '']);
  expect([1, 2, 4, -1].map(takeLookStatusSubscribeColor)).toEqual([
    '#FFF1F0',
    '#D5FEF0',
    undefined,
    undefined,
  ]);
});
