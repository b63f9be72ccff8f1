/*
 * Turns a store row into a `StatisticsCard`: brand, region, address and people become label rows,
 * and the store itself serves as the object with the counts.
 */
import type { StoreStatisticsRow } from '@/data/innerCanalManager/statistics/types';
import { useSlice } from '@/store/appStore';
import { StatisticsCard } from './StatisticsCard';
import { storeAddress, storeBrand, storePeople } from './storeRows';

interface StoreStatisticsCardProps {
  store: StoreStatisticsRow;
  onPress: () => void;
}

export function StoreStatisticsCard({ store, onPress }: StoreStatisticsCardProps) {
  const { isInnerCanal } = useSlice('innerCanalData');
  // Joins both names without a separator. If one is missing, the other stands alone; if both are,
  // the empty result is shown as "-".
  const region = `${store.storeRegionName ?? ''}${store.storeDistrictName ?? ''}`;
  return (
    <StatisticsCard
      title={store.storeName || '-'}
      rows={[
        storeBrand(store),
        { label: '区域商圈', value: region || '-' },
        storeAddress(store),
        ...storePeople(store, isInnerCanal),
      ]}
      counts={store}
      link="查看明细"
      onPress={onPress}
    />
  );
}
