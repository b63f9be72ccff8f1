/**
 * Turns a compact list of provinces and cities into a tree of labels and codes, once, when the
 * module loads. Keys and values consist of codes and names separated by spaces.
 */
const provinces: Record<string, string> = {
  '110000 北京市': '110100 北京市',
  '310000 上海市': '310100 上海市',
  '320000 江苏省':
    '320100 南京市 320200 无锡市 320300 徐州市 320400 常州市 320500 苏州市 320600 南通市 320700 连云港市 320800 淮安市 320900 盐城市 321000 扬州市 321100 镇江市 321200 泰州市 321300 宿迁市',
  '330000 浙江省':
    '330100 杭州市 330200 宁波市 330300 温州市 330400 嘉兴市 330500 湖州市 330600 绍兴市 330700 金华市 330800 衢州市 330900 舟山市 331000 台州市 331100 丽水市',
  '340000 安徽省': '340100 合肥市 340200 芜湖市 340300 蚌埠市 340500 马鞍山市 341100 滁州市',
  '440000 广东省': '440100 广州市 440300 深圳市 440400 珠海市 440600 佛山市 441900 东莞市',
};

/** Provinces with their cities, for bank locations. */
export const provinceCities = Object.entries(provinces).map(([province, cities]) => {
  // Names can't contain spaces: '320000 江苏省' has to split into exactly two parts.
  const [code, label] = province.split(' ');
  return {
    label,
    code,
    children: [...cities.matchAll(/(\d+) (\S+)/g)].map(([, code, label]) => ({ label, code })),
  };
});
