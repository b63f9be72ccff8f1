import { houseKinds } from '../src/utils/houseKinds.ts';

/** The server's enumerations, as the app stores them. Keys are numbers: some screens compare strictly. */
const entries = (values: string[], first: number) =>
  values.map((value, index) => ({ key: index + first, value }));

export const enums = {
  newHouseSaleStatus: entries(['即将开盘', '排卡中', '在售', '售罄'], 1),
  houseKeeperType: entries(houseKinds, 1),
};
