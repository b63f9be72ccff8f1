import { NewHouseCell } from '@/component/house/NewHouseCell';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import type { NewHouseListItem } from '@/data/house/HouseApi';

/** The selected estate, or a skeleton while it loads. */
export const EstateCard = ({ house }: { house?: NewHouseListItem }) =>
  house ? <NewHouseCell item={house} isCompact /> : <SkeletonLoader _Type="list" listNum={1} />;
