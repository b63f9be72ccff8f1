import type { ReactNode } from 'react';
import { LoadingFailed } from '@/component/LoadingFailed';
import { RetryLine } from '@/component/zvComponent/lists/RetryLine';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import type { RecordResult } from '@/core/useRecord';

interface LoadedTabProps<Held> {
  result: RecordResult<Held>;
  /** Runs instead of `reload` when the user retries a failed load. May reload other records, too. */
  onRetry?: () => void;
  children: (record: Held) => ReactNode;
}

/** Shows a tab's record, or its skeleton or failure. */
export function LoadedTab<Held>({ result, onRetry, children }: LoadedTabProps<Held>) {
  const { record, hasFailed, isStale, reload } = result;
  if (record)
    return (
      <>
        {isStale && <RetryLine what="最新数据" onRetry={reload} />}
        {children(record)}
      </>
    );
  return hasFailed ? (
    <LoadingFailed onRetry={onRetry ?? reload} />
  ) : (
    <SkeletonLoader _Type="estateOperationDetail" />
  );
}
