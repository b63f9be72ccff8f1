import type { ReactNode } from 'react';
import { LoadingFailed } from '@/component/LoadingFailed';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { SkeletonLoader, type SkeletonType } from '@/component/zvComponent/lists/SkeletonLoader';
import { useRecord } from '@/core/useRecord';

interface EstatePartProps<Entry> {
  houseId: string;
  load: (houseId: string) => Promise<Entry[]>;
  skeleton?: SkeletonType;
  children: (entries: Entry[]) => ReactNode;
}

/** Loads a part of an estate and renders its entries, or says that there are none or that loading failed. */
export function EstatePart<Entry>({ houseId, load, skeleton = 'list', children }: EstatePartProps<Entry>) {
  const { record: entries, hasFailed, reload } = useRecord({ id: houseId, request: load });
  if (entries?.length) return children(entries);
  if (hasFailed) return <LoadingFailed onRetry={reload} />;
  return entries ? <EmptyState Type="emptyData" _Flex /> : <SkeletonLoader _Type={skeleton} />;
}
