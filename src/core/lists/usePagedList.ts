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
  /** What reloads the list: the first page loads at once, and anew whenever a value in here changes. */
  query: Query;
  /** Sends one page's request, for the word in force. */
  request: (params: Query & Paging, keyword: string) => Promise<PageReply<Row>>;
  /** What a row is known by, however else it changes. */
  keyOf: KeyOf<Row>;
  /** The kinds of records whose changes the rows show. */
  reloadOn: readonly RecordKind[];
  /** The text in the search. Applied when the user searches, filters or pulls to refresh. */
  keyword?: string;
  /** The query follows each letter that is typed: a change of it counts after a pause, or with `restart` at once. */
  debounced?: boolean;
  /** False while there is nothing to ask for. */
  enabled?: boolean;
  size?: number;
  /**
   * The old rows stay until the same query is answered anew. `untilFailure` keeps them for another query too, until that
   * one has failed.
   */
  keepPreviousRows?: boolean | 'untilFailure';
  /** Rows that stand first whatever the backend finds. */
  pinned?: Row[];
  /** Where the list is kept, if its page shows more of it than the rows. */
  controller?: ListController<Row>;
}

/**
 * The usual list: it lives in its page and goes with it. Several behind tabs, each with filters, are a `ListsDefinition`.
 * `list` is what a `RefreshListView` needs.
 */
export function usePagedList<Row, Query extends object>(options: PagedListOptions<Row, Query>) {
  const { query, enabled = true } = options;
  const [controller] = useState(() => options.controller ?? createListController<Row>(options));
  const { holder, pager, changeRows } = controller;
  const { rows, loading, total, appliedKeyword } = useListSelector(controller, (list) => list);
  /** Counts how often the list was to start anew. */
  const [turn, setTurn] = useState(0);

  const ask = async (way: 'restart' | 'reload') => {
    if (!enabled) return;
    // Nobody has searched yet for what stands in the field when the list follows a change.
    const keyword = way === 'restart' ? normalizeKeyword(options.keyword ?? '') : appliedKeyword;
    controller.search(keyword);
    await pager[way](holder, (paging) => options.request({ ...query, ...paging }, keyword), options.pinned);
  };
  /** The turn of the last start. Some lists come with the first letter. */
  const lastTurn = useRef(options.keyword ? turn : undefined);
  const start = useEffectEvent(async () => {
    const isTyped = options.debounced && lastTurn.current === turn;
    lastTurn.current = turn;
    if (isTyped && !(await pager.awaitTyping(holder))) return;
    // What belongs to another choice is no answer to this one.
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: the values say when to start anew
  useEffect(() => {
    start();
  }, [values, turn, enabled]);

  const load = () => pager.load(holder);
  return {
    rows,
    total,
    refreshState: loading as RefreshState,
    appliedKeyword,
    /**
     * Starts at the top. What was changed in the same moment counts already: the word, and filters that only the request
     * reads.
     */
    restart: () => setTurn((former) => former + 1),
    /** Brings up to date what the list shows; the user keeps his place. As `load`, it settles with the answer. */
    reload: () => ask('reload'),
    load,
    /** For what the user changes in the rows that are there. */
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
  /** The word for which the list was asked. */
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

/** What a component shows of a list; it follows nothing else. */
export const useListSelector = <Row, Part>(
  controller: ListController<Row>,
  partOf: (list: ListState<Row>) => Part,
) => useSyncExternalStore(controller.subscribe, () => partOf(controller.read()));
