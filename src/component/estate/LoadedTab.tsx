import type { ReactNode } from 'react';
import { LoadingFailed } from '@/component/LoadingFailed';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import type { RecordView } from '@/core/useRecord';

interface LoadedTabProps<Held> {
  view: RecordView<Held>;
  /** Loads more than this record anew. */
  onRetry?: () => void;
  children: (record: Held) => ReactNode;
}

/** A tab that loads its record by itself. */
export function LoadedTab<Held>({ view, onRetry, children }: LoadedTabProps<Held>) {
  const { record, hasFailed, reload } = view;
  if (record) return children(record);
  return hasFailed ? (
    <LoadingFailed onRetry={onRetry ?? reload} />
  ) : (
    <SkeletonLoader _Type="estateOperationDetail" />
  );
}
