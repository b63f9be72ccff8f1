/*
 * Picks between content, failure page and skeleton by the state of a record view.
 */
import type { ReactNode } from 'react';
import { LoadingFailed } from '@/component/LoadingFailed';
import { RetryLine } from '@/component/zvComponent/lists/RetryLine';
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
  const { record, hasFailed, isOutdated, reload } = view;
  // Tested before hasFailed, so a record already held stays visible even if a later load fails.
  if (record)
    return (
      <>
        {isOutdated && <RetryLine what="最新数据" onRetry={reload} />}
        {children(record)}
      </>
    );
  // Only this full failure page uses onRetry; the retry line above a record calls reload.
  return hasFailed ? (
    <LoadingFailed onRetry={onRetry ?? reload} />
  ) : (
    <SkeletonLoader _Type="estateOperationDetail" />
  );
}
