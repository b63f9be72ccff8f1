/*
 * Holds the state behind a statistics page and fetches its rows and totals. The query being edited
 * is kept apart from the queries last sent for rows and for totals, so typing a keyword requests
 * nothing until `load` is called.
 */
import { useState } from 'react';
import type { KeyOf, PageReply, Paging } from '@/core/lists/pagedList';
import { usePagedList } from '@/core/lists/usePagedList';
import { useRecord } from '@/core/useRecord';
import { normalizeKeyword } from '@/utils/normalizeInput';
import type { StatisticsQuery } from './StatisticsPage';
import type { Totals } from './StatisticsTotalsHeader';

/**
 * Shared by the requests for rows and totals, so both cover the same stores and period. Order is
 * left out, as totals don't depend on it.
 */
export const statisticsParams = ({ range, keyword }: StatisticsQuery) => ({
  startTime: range.startTime,
  endTime: range.endTime,
  searchText: normalizeKeyword(keyword),
});

interface StatisticsOptions<Row> {
  start: () => StatisticsQuery;
  rows: (query: StatisticsQuery, paging: Paging) => Promise<PageReply<Row>>;
  totals?: (query: StatisticsQuery) => Promise<Totals>;
  keyOf: KeyOf<Row>;
}

/** Keeps the query, rows and totals of a `StatisticsPage`. */
export function useStatistics<Row>({ start, rows, totals, keyOf }: StatisticsOptions<Row>) {
  const [query, setQuery] = useState(start);
  /** The query of the loaded rows. A new `reloadCount` loads them again, even for the same query. */
  const [asked, setAsked] = useState<{ reloadCount: number; query: StatisticsQuery }>();
  // The query of the loaded totals. It lags behind `asked` after a mere change of order.
  const [totalled, setTotalled] = useState<{ reloadCount: number; query: StatisticsQuery }>();
  const { list } = usePagedList({
    reloadOn: ['orders'],
    query: { asked },
    keyword: asked?.query.keyword,
    enabled: !!asked,
    request: ({ page, size }) => rows(asked?.query ?? query, { page, size }),
    keyOf,
  });
  // The id contains `reloadCount`, so a repeated load of an equal query still gets a new id.
  const total = useRecord({
    id: totals && totalled && JSON.stringify(totalled),
    request: async () => totals?.(totalled?.query ?? query),
  });

  // Opening a page sets both counts to 1. Two changes of order then raise `asked` to 3 and leave
  // `totalled` at 1, so the totals aren't fetched again.
  const load = (next: StatisticsQuery, withTotals: boolean) => {
    const reloadCount = (asked?.reloadCount ?? 0) + 1;
    setAsked({ reloadCount, query: next });
    // A new keyword changes the totals, too.
    if (withTotals || next.keyword !== totalled?.query.keyword) setTotalled({ reloadCount, query: next });
  };
  // `shownQuery` describes the rows on screen, while `query` may already hold a keyword that
  // hasn't been searched for.
  return {
    ...list,
    query,
    shownQuery: asked?.query ?? query,
    onQuery: setQuery,
    load,
    totals: totals && total,
  };
}
