import { useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import type { RecordKind } from '@/core/events';
import { useReloadOnChange } from '@/core/visibility';
import { normalizeKeyword } from '@/utils/normalizeInput';
import { RefreshState } from '@/utils/RefreshState';
import {
  changesOn,
  createPager,
  emptyList,
  type KeyOf,
  type ListHolder,
  type PagedList,
  type PageReply,
  type Paging,
} from './pagedList';

interface PagedListOptions<Row, Query extends object> {
  /** Params of `request`. The first page loads when the list mounts and whenever one of these changes. */
  query: Query;
  /** Requests one page, for the applied keyword. */
  request: (params: Query & Paging, keyword: string) => Promise<PageReply<Row>>;
  keyOf: KeyOf<Row>;
  /** The list reloads when records of these kinds change. */
  reloadOn: readonly RecordKind[];
  /** The text in the search field. Applied when the user searches, filters or pulls to refresh. */
  keyword?: string;
  /** Whether a new query is applied only after a pause in typing. `restart` applies it at once. */
  debounced?: boolean;
  /** While this is false, the list neither starts nor reloads. */
  enabled?: boolean;
  size?: number;
  /**
   * Whether the old rows stay visible during a pull-to-refresh. With `untilFailure`, they also stay while a
   * new query loads, and disappear only if it fails.
   */
  keepPreviousRows?: boolean | 'untilFailure';
  /** Rows that always come first. */
  pinned?: Row[];
  /** Holds the list's state. Pass one if components outside the list read it, too. */
  controller?: ListController<Row>;
}

/**
 * The usual paged list, kept in its page's state. For several lists with filters behind tabs, use a
 * `ListsDefinition`. The returned `list` has the props of a `RefreshListView`.
 */
export function usePagedList<Row, Query extends object>(options: PagedListOptions<Row, Query>) {
  const { query, enabled = true } = options;
  const [controller] = useState(() => options.controller ?? createListController<Row>(options));
  const { holder, pager, changeRows } = controller;
  const { rows, loading, total, appliedKeyword } = useListSelector(controller, (list) => list);
  /** Counts the calls of `restart`. */
  const [reloadCount, setReloadCount] = useState(0);

  const ask = async (way: 'restart' | 'reload') => {
    if (!enabled) return;
    // A reload keeps the last searched keyword, as the field may hold text not yet searched for. Debounced
    // lists search for all typed text.
    const isApplied = way === 'restart' || options.debounced;
    const keyword = isApplied ? normalizeKeyword(options.keyword ?? '') : appliedKeyword;
    controller.search(keyword);
    await pager[way](holder, (paging) => options.request({ ...query, ...paging }, keyword), options.pinned);
  };
  /** `reloadCount` when `start` last ran. If `restart` was called since, the list loads without delay. */
  const lastReloadCount = useRef(options.keyword ? reloadCount : undefined);
  const start = useEffectEvent(async () => {
    const isTyped = options.debounced && lastReloadCount.current === reloadCount;
    lastReloadCount.current = reloadCount;
    if (isTyped && !(await pager.awaitTyping(holder))) return;
    // With `true`, only a pull-to-refresh keeps the old rows. That doesn't call `start`.
    if (options.keepPreviousRows === true) changeRows(() => []);
    await ask('restart');
    if (options.keepPreviousRows === 'untilFailure' && holder.read().loading === RefreshState.Failure)
      changeRows(() => []);
  });
  useReloadOnChange(options.reloadOn, async () => {
    await ask('reload');
    return holder.read().loading !== RefreshState.Failure;
  });
  const values = JSON.stringify(query);
  // biome-ignore lint/correctness/useExhaustiveDependencies: new values restart the list
  useEffect(() => {
    start();
  }, [values, reloadCount, enabled]);

  const load = () => pager.load(holder);
  return {
    rows,
    total,
    refreshState: loading as RefreshState,
    appliedKeyword,
    /**
     * Loads the first page again, but only after the next render. So it uses a keyword or filter that was set
     * in the same event.
     */
    restart: () => setReloadCount((former) => former + 1),
    /** Reloads the rows and keeps the scroll position. Resolves after the response. */
    reload: () => ask('reload'),
    load,
    /** Changes the loaded rows without a request, for example to mark messages as read. */
    changeRows,
    list: {
      data: rows,
      keyExtractor: (row: Row, index?: number) => String(options.keyOf(row) ?? index),
      refreshState: loading,
      onHeaderRefresh: () => ask('restart'),
      onFooterRefresh: load,
      searchedFor: appliedKeyword,
    },
  };
}

interface ListState<Row> extends PagedList<Row> {
  /** The keyword of the last request. */
  appliedKeyword: string;
}

export function createListController<Row>({
  keyOf,
  size,
  keepPreviousRows,
}: Pick<PagedListOptions<Row, object>, 'keyOf' | 'size' | 'keepPreviousRows'>) {
  const changes = changesOn(!!keepPreviousRows);
  const listeners = new Set<() => void>();
  let list: ListState<Row> = { ...emptyList, appliedKeyword: '' };
  const change = (values: Partial<ListState<Row>>) => {
    list = { ...list, ...values };
    for (const listener of listeners) listener();
  };
  const read = () => list;
  const holder: ListHolder<Row> = {
    read,
    apply: (event, received) => change(event === 'GET_SUCCESS' ? { ...received } : changes[event]),
  };
  return {
    read,
    holder,
    pager: createPager<Row>(keyOf, size),
    search: (appliedKeyword: string) => change({ appliedKeyword }),
    changeRows: (edit: (rows: Row[]) => Row[]) => change({ rows: edit(list.rows) }),
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
}

export type ListController<Row> = ReturnType<typeof createListController<Row>>;

/** Selects a part of a list; re-renders only when that changes. */
export const useListSelector = <Row, Part>(
  controller: ListController<Row>,
  partOf: (list: ListState<Row>) => Part,
) => useSyncExternalStore(controller.subscribe, () => partOf(controller.read()));
