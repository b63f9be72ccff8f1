import { AppStorage, type EnumEntry } from '@/core/AppStorage';

const standardTypes: EnumEntry[] = [
  '楼盘基础信息',
  '佣金政策',
  '楼盘相册',
  '户型介绍',
  '楼盘介绍',
  '楼盘动态',
  '楼盘卖点',
  '周边配套',
  '客户规则',
  '激励政策',
  '角色信息',
].map((value, index) => ({ key: index + 1, value }));

/** The parts of an estate's information that can be reported, for filters. The first entry is no part. */
export const knownCorrectionTypes = () => AppStorage.get('enumsJson')?.newHouseCorrectType?.slice(1) ?? [];

/** The same for the form, which can do without the backend's list. */
export const correctionTypes = () =>
  AppStorage.get('enumsJson')?.newHouseCorrectType?.length ? knownCorrectionTypes() : standardTypes;
