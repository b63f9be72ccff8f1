import { changeParts } from './changeParts';

/** Returns the line with its highlighted parts in angle brackets. */
const drawn = (line: string) =>
  changeParts(line)
    .map(({ text, color }) => (color ? `<${text}>` : text))
    .join('');

test.each([
  ['楼栋已更正', '楼栋已更正'],
  ['认购金额：100 改为 200', '认购金额：<100 改为 200>'],
  ['调整：公司收入：600', '调整：<公司收入>：600'],
  ['将【楼栋】由【3】改为【5】', '将<【楼栋】>由<【3】>改为<【5】>'],
  ['备注：【楼栋】有误', '备注：<【楼栋】>有误'],
  ['空括号【】不算', '空括号【】不算'],
])('%s', (line, expected) => expect(drawn(line)).toBe(expected));
