import type { ReactNode } from 'react';
import { LoadingFailed } from '@/component/LoadingFailed';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import type { RecordView } from '@/core/useRecord';

interface LoadedTabProps<Held> {
  view: RecordView<Held>;
  children: (record: Held) => ReactNode;
}

/** A tab that loads its record by itself. */
export function LoadedTab<Held>({ view: { record, hasFailed, reload }, children }: LoadedTabProps<Held>) {
  if (record) return children(record);
  return hasFailed ? <LoadingFailed onRetry={reload} /> : <SkeletonLoader _Type="estateOperationDetail" />;
}
