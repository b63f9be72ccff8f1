import { NewHouseCell } from '@/component/house/NewHouseCell';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import type { NewHouseListItem } from '@/data/house/HouseApi';

/** The chosen estate in the sheet. The sheet may be open while another one loads. */
export const EstateCard = ({ house }: { house?: NewHouseListItem }) =>
  house ? <NewHouseCell item={house} /> : <SkeletonLoader _Type="list" listNum={1} />;
