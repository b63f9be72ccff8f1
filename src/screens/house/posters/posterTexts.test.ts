/*
 * Checks the no-data wording, the removal of repeated room counts, and area ranges with equal or
 * missing bounds.
 */
import { formatRoomInfo, returnArea } from './posterTexts';

test.each([
  [[3, 2, 3], '3居 2居'],
  [[], '暂无数据'],
  [undefined, '暂无数据'],
])('rooms %j read %s', (rooms, text) => expect(formatRoomInfo(rooms)).toBe(text));

test.each([
  ['', null, '暂无数据'],
  [90, 90, '90'],
  [undefined, 120, '0-120'],
  ['89', '120', '89-120'],
])('the area from %j to %j reads %s', (min, max, text) => expect(returnArea(min, max)).toBe(text));
