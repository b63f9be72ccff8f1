/*
 * Lists stores with their order counts; a tap on one opens `InnerCanalStoreData` with the list's
 * period and order.
 */
import { useParams } from '@/core/hooks';
import { StoreStatistics } from './StoreStatistics';

export default function InnerCanalStoreDetailList() {
  return (
    <StoreStatistics
      title="门店明细"
      searchPlaceholder="门店名称、品牌、区域、商圈、门店地址、报备编号、认购编号、楼盘名称、楼盘地址、运营姓名/电话、负责人姓名/电话"
      params={useParams('InnerCanalStoreDetailList')}
      opens="InnerCanalStoreData"
    />
  );
}
