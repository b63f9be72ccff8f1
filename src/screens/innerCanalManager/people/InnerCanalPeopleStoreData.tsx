/*
 * Shows store statistics limited to one person, whose id goes in a different field for each
 * channel: operateUserId for the inner, outerUserId for the outer.
 */
import { useParams } from '@/core/hooks';
import { useSlice } from '@/store/appStore';
import { StoreStatistics } from '../statistics/StoreStatistics';

/** The stores that one person of the channel looks after. */
export default function InnerCanalPeopleStoreData() {
  // Splits userId off, so params holds only the filter.
  const { userId, ...params } = useParams('InnerCanalPeopleStoreData');
  const { isInnerCanal } = useSlice('innerCanalData');
  return (
    <StoreStatistics
      title="门店数据"
      searchPlaceholder="门店名称、区域、商圈、门店地址、报备编号、认购编号、楼盘名称、楼盘地址、运营姓名/电话、负责人姓名/电话"
      params={params}
      operator={isInnerCanal ? { operateUserId: userId } : { outerUserId: userId }}
      opens="InnerCanalPeopleStoreDetail"
    />
  );
}
