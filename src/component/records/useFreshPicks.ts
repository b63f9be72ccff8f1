import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { RefreshState } from '@/utils/RefreshState';
import { freshPicks } from './freshPicks';

interface PicksOptions<Row> {
  /** The list in which they were picked. */
  rows: readonly Row[];
  loading: RefreshState;
  keyOf: (row: Row) => string | number;
  picked: Row[];
  onPick: (rows: Row[]) => void;
}

/**
 * Whenever the list was brought up to date, the picks are what their records are now. Tells what has become of them
 * until the user picks anew.
 */
export function useFreshPicks<Row>({ rows, loading, keyOf, picked, onPick }: PicksOptions<Row>) {
  const [notice, setNotice] = useState<{ text: string; picked: Row[] }>();
  const before = useRef({ rows, loading });
  const compare = useEffectEvent(() => {
    const former = before.current;
    before.current = { rows, loading };
    // Rows of another query say nothing about those of the last one.
    if (former.rows === rows || former.loading === RefreshState.HeaderRefreshing || !picked.length) return;
    const isWhole = loading === RefreshState.NoMoreData || loading === RefreshState.EmptyData;
    const fresh = freshPicks(picked, former.rows, rows, { keyOf, isWhole });
    if (!fresh) return;
    onPick(fresh.picked);
    setNotice(fresh);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the rows say when to compare
  useEffect(() => compare(), [rows, loading]);
  return notice?.picked === picked ? notice.text : undefined;
}
