/*
 * Builds the label rows that store cards and store headers share, so that labels and the "-" for
 * missing values stay the same in both.
 */
import type { RecordRow } from '@/component/records/RecordRows';
import type { StoreStatisticsRow } from '@/data/innerCanalManager/statistics/types';

/**
 * Uses `||`, so an empty string becomes "-" as well.
 */
const known = (text: string | undefined) => text || '-';

export const operatorLabel = (isInnerCanal: boolean) => (isInnerCanal ? '内渠运营' : '外渠');

/**
 * The order matters: manager first, then operator. Each row carries its phone number in `call`.
 */
export const storePeople = (store: StoreStatisticsRow, isInnerCanal: boolean): RecordRow[] => [
  { label: '负责人', value: known(store.managerName), call: store.managerPhone },
  { label: operatorLabel(isInnerCanal), value: known(store.operateUserName), call: store.operateUserPhone },
];

export const storeBrand = ({ brandName }: StoreStatisticsRow) => ({ label: '品牌', value: known(brandName) });
export const storeAddress = ({ storeAddress }: StoreStatisticsRow) => ({
  label: '门店地址',
  value: known(storeAddress),
});
