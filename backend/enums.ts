import { estateParts } from '../src/utils/estateParts.ts';
import { houseKinds } from '../src/utils/houseKinds.ts';
import { roleEntries } from './roles.ts';

/** Pairs each value with a key, counting from `first`. Keys are numbers, as some screens compare strictly. */
const entries = (values: string[], first: number) =>
  values.map((value, index) => ({ key: index + first, value }));

export const enums = {
  role: roleEntries,
  newHouseSaleStatus: entries(['即将开盘', '排卡中', '在售', '售罄'], 1),
  houseKeeperType: entries(houseKinds, 1),
  newHouseDecorationStandardEnum: entries(['毛坯', '简装', '精装', '豪装'], 1),
  developersRechecking: entries(['是', '否'], 1),
  newHouseType: entries(['平房', '塔楼', '塔板结合', '板楼', '高层', '洋房'], 0),
  propertyFixedYear: entries(['待定', '40年', '50年', '70年'], 0),
  waterElectricity: entries(['商电 商水', '民电 民水'], 0),
  companyAccountType: entries(['支付宝', '微信', '对公账户'], 1),
  heatingType: entries(['暂无', '自采暖', '集中供暖'], 0),
  /** What a correction (纠错) is about. The app leaves out the first entry, "全部". */
  newHouseCorrectType: entries(['全部', ...estateParts], 0),
};
