import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import type { RefreshState } from '@/utils/RefreshState';
import {
  changesOn,
  createPager,
  emptyList,
  type ListHolder,
  type PagedList,
  type PageReply,
  type Paging,
} from './pagedList';

interface PagedListOptions<Row, Query extends object> {
  /** What reloads the list: the first page loads at once, and anew whenever a value in here changes. */
  query: Query;
  /**
   * Sends one page's request. What it reads beside the query, such as a text that is still being typed, counts from
   * the next refresh on; load-more repeats the last one.
   */
  request: (params: Query & Paging) => Promise<PageReply<Row>>;
  /** False while there is nothing to ask for. */
  enabled?: boolean;
  size?: number;
  /** The old rows stay until the new first page has arrived. */
  keepRows?: boolean;
  /** Rows that stand first whatever the backend finds. They are told by their `id`. */
  pinned?: Row[];
}

/** A paged list that belongs to one screen. `list` is what a `RefreshListView` needs of it. */
export function usePagedList<Row, Query extends object>(options: PagedListOptions<Row, Query>) {
  const { query, enabled = true } = options;
  const [{ holder, pager, subscribe, changeRows }] = useState(() => createHolder<Row>(options));
  const { rows, loading, total } = useSyncExternalStore(subscribe, holder.read);

  const refresh = async () => {
    if (!enabled) return;
    await pager.refresh(holder, (paging) => options.request({ ...query, ...paging }), options.pinned);
  };
  const start = useEffectEvent(refresh);
  const values = JSON.stringify(query);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the values say when to start anew
  useEffect(() => {
    start();
  }, [values, enabled]);

  const load = () => pager.load(holder);
  return {
    rows,
    total,
    refreshState: loading as RefreshState,
    /** Both settle once the page has arrived or failed. */
    refresh,
    load,
    /** For what the user changes in the rows that are there. */
    changeRows,
    list: { data: rows, refreshState: loading, onHeaderRefresh: refresh, onFooterRefresh: load },
  };
}

function createHolder<Row>({ size, keepRows }: { size?: number; keepRows?: boolean }) {
  const changes = changesOn(keepRows);
  const listeners = new Set<() => void>();
  let list: PagedList<Row> = emptyList;
  const change = (values: Partial<PagedList<Row>>) => {
    list = { ...list, ...values };
    for (const listener of listeners) listener();
  };
  const holder: ListHolder<Row> = {
    read: () => list,
    apply: (event, received) => change(event === 'GET_SUCCESS' ? { ...received } : changes[event]),
  };
  return {
    holder,
    pager: createPager<Row>(size),
    changeRows: (edit: (rows: Row[]) => Row[]) => change({ rows: edit(list.rows) }),
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
}
