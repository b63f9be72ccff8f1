import { type ReactNode, useState } from 'react';
import { LoadingFailed } from '@/component/LoadingFailed';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { SkeletonLoader, type SkeletonType } from '@/component/zvComponent/lists/SkeletonLoader';
import { useLoading } from '@/core/useRecord';
import type { HouseSlice } from '@/state/house/reducer';
import { useSlice } from '@/store/appStore';

type Load = (houseId: string) => Promise<void>;

/** Loads a part of an estate anew for its own page. The slice counts only while it holds that estate. */
export function useEstatePart(houseId: string, load: Load) {
  const house = useSlice('house');
  const [isLoaded, setLoaded] = useState(false);
  const isHeld = house.houseId === houseId;
  const loading = useLoading(houseId, isLoaded && isHeld, async (id) => {
    await load(id);
    setLoaded(true);
  });
  return { ...loading, house: isHeld ? house : undefined };
}

interface EstatePartProps<Entry> {
  houseId: string;
  load: Load;
  skeleton?: SkeletonType;
  entriesOf: (house: HouseSlice) => Entry[];
  children: (entries: Entry[]) => ReactNode;
}

/** The entries of a part of an estate; in their place it says that there are none, or that they can't be had. */
export function EstatePart<Entry>(props: EstatePartProps<Entry>) {
  const { houseId, load, skeleton = 'list', entriesOf, children } = props;
  const { house, isAnswered, hasFailed, reload } = useEstatePart(houseId, load);
  const entries = house ? entriesOf(house) : [];
  if (entries.length > 0) return children(entries);
  if (hasFailed) return <LoadingFailed onRetry={reload} />;
  return isAnswered ? <EmptyState Type="emptyData" _Flex /> : <SkeletonLoader _Type={skeleton} />;
}
