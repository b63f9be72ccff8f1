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

/** The entries of a part of an estate; in their place it says that there are none, or that they can't be had. */
export function EstatePart<Entry>({ houseId, load, skeleton = 'list', children }: EstatePartProps<Entry>) {
  const { record: entries, hasFailed, reload } = useRecord({ id: houseId, request: load });
  if (entries?.length) return children(entries);
  if (hasFailed) return <LoadingFailed onRetry={reload} />;
  return entries ? <EmptyState Type="emptyData" _Flex /> : <SkeletonLoader _Type={skeleton} />;
}
