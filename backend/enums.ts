/** The server's enumerations, as the app stores them. Keys are numbers: some screens compare strictly. */
const entries = (values: string[], first: number) =>
  values.map((value, index) => ({ key: index + first, value }));

export const enums = {
  newHouseSaleStatus: entries(['即将开盘', '排卡中', '在售', '售罄'], 1),
  houseKeeperType: entries(
    [
      '住宅',
      '别墅',
      '写字楼',
      '商铺',
      '商住',
      '底商',
      '商业办公楼',
      '酒店式公寓',
      '车库',
      '工业厂房',
      '平房',
    ],
    1,
  ),
};
