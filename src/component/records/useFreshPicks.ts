import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { RefreshState } from '@/utils/RefreshState';
import { freshPicks } from './freshPicks';

interface PicksOptions<Row> {
  /** The list in which they were picked. */
  rows: readonly Row[];
  loading: RefreshState;
  /** What the list was asked for: rows of another query say nothing about those of this one. */
  asked: string | undefined;
  keyOf: (row: Row) => string;
  picked: Row[];
  onPick: (rows: Row[]) => void;
  /** Looks for one that the list doesn't show: it may have been picked under another search, or stand further down. */
  find?: (row: Row) => Promise<Row | undefined>;
  /** Whatever happens to the rows, none passes another. */
  keepsOrder?: boolean;
}

/**
 * Whenever the list was brought up to date, the picks are what their records are now. Tells what has become of them
 * until the user picks anew.
 */
export function useFreshPicks<Row>(options: PicksOptions<Row>) {
  const { rows, loading, asked, keyOf, picked, onPick, find, keepsOrder } = options;
  const [notice, setNotice] = useState<{ text: string; picked: Row[] }>();
  /** The rows of each query in the order in which they stood last, also those whose page isn't loaded any more. */
  const known = useRef(new Map<string | undefined, readonly Row[]>());
  const lastBusy = useRef<RefreshState>(undefined);
  const update = useEffectEvent((former: readonly Row[], present: readonly Row[], isWhole: boolean) => {
    const fresh = freshPicks(picked, former, present, { keyOf, isWhole, keepsOrder });
    if (!fresh) return;
    onPick(fresh.picked);
    setNotice(fresh);
  });
  const findOthers = useEffectEvent(async () => {
    const listed = new Set(rows.map(keyOf));
    const others = picked.filter((row) => !listed.has(keyOf(row)));
    if (!find || !others.length) return;
    // Of one that can't be looked for nothing is known.
    const found = await Promise.all(others.map((row) => find(row).catch(() => row)));
    update(
      others,
      found.filter((row) => row !== undefined),
      true,
    );
  });
  const compare = useEffectEvent(() => {
    if (loading === RefreshState.HeaderRefreshing || loading === RefreshState.FooterRefreshing) {
      lastBusy.current = loading;
      return;
    }
    const isNextPage = lastBusy.current === RefreshState.FooterRefreshing;
    lastBusy.current = undefined;
    const former = known.current.get(asked) ?? [];
    const listed = new Set(rows.map(keyOf));
    known.current.set(asked, [...rows, ...former.filter((row) => !listed.has(keyOf(row)))]);
    const isWhole = loading === RefreshState.NoMoreData || loading === RefreshState.EmptyData;
    if (picked.length) update(former, rows, isWhole);
    if (!isNextPage && loading !== RefreshState.Failure) findOthers();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the rows say when to compare
  useEffect(() => compare(), [rows, loading]);

  return notice?.picked === picked ? notice.text : undefined;
}
