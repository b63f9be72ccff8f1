/*
 * Checks the splitting of log lines.
 */
import { logPieces } from './logPieces';

/** Marks names as [name] and values as <value>. */
const drawn = (line: string) =>
  logPieces(line)
    .map(({ text, look }) => (look === 'name' ? `[${text}]` : look === 'value' ? `<${text}>` : text))
    .join('');

// The fifth line splits into three parts at its colons; only the middle one, at an odd position,
// is a value.
test.each([
  ['新增楼盘', '新增楼盘'],
  ['编辑【佣金政策】和【楼盘：相册】', '编辑[【佣金政策】]和[【楼盘：相册】]'],
  ['编辑【佣金政策', '编辑【佣金政策'],
  ['状态：已通过', '状态：<已通过>'],
  ['审核：驳回，原因：价格有误', '审核：<驳回，原因>：价格有误'],
  ['备注：', '备注：'],
])('the line %s', (line, expected) => {
  expect(drawn(line)).toBe(expected);
});
