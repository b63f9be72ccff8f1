import { useEffect, useEffectEvent } from 'react';
import type { RecordKind } from './events';
import { notifyRecordsChanged } from './submissions';

export type RowStatus = number | string | null | undefined;

/**
 * Reloads the lists of this kind if the opened record's `status` differs from the one in the tapped row.
 * `rowStatus` is undefined if no row was tapped.
 */
export function useRowStatus(kind: RecordKind, rowStatus: RowStatus, status: RowStatus) {
  const isLoaded = status !== undefined;
  const compare = useEffectEvent(() => {
    // The same code may be a number in the list and a text in the record.
    if (isLoaded && rowStatus !== undefined && String(status) !== String(rowStatus))
      notifyRecordsChanged(kind);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change on the page reloads the lists itself
  useEffect(() => compare(), [isLoaded]);
}
