import { useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import type { RecordKind } from '@/core/events';
import { useFollowing } from '@/core/visibility';
import { readWord } from '@/utils/normalizeInput';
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
  request: (params: Query & Paging, word: string) => Promise<PageReply<Row>>;
  /** What a row is known by, however else it changes. */
  keyOf: KeyOf<Row>;
  /** The kinds of records whose changes the rows show. */
  shows: readonly RecordKind[];
  /** The text in the search. Applied when the user searches, filters or pulls to refresh. */
  word?: string;
  /** The query follows each letter that is typed: a change of it counts after a pause, or with `restart` at once. */
  debounced?: boolean;
  /** False while there is nothing to ask for. */
  enabled?: boolean;
  size?: number;
  /**
   * The old rows stay until the same query is answered anew. `untilFailure` keeps them for another query too, until that
   * one has failed.
   */
  keepRows?: boolean | 'untilFailure';
  /** Rows that stand first whatever the backend finds. */
  pinned?: Row[];
  /** Where the list is kept, if its page shows more of it than the rows. */
  place?: ListPlace<Row>;
}

/**
 * The usual list: it lives in its page and goes with it. Several behind tabs, each with filters, are a `ListFamily`.
 * `list` is what a `RefreshListView` needs.
 */
export function usePagedList<Row, Query extends object>(options: PagedListOptions<Row, Query>) {
  const { query, enabled = true } = options;
  const [place] = useState(() => options.place ?? createListPlace<Row>(options));
  const { holder, pager, changeRows } = place;
  const { rows, loading, total, wordInForce } = usePlace(place, (list) => list);
  /** Counts how often the list was to start anew. */
  const [turn, setTurn] = useState(0);

  const ask = async (way: 'restart' | 'reload') => {
    if (!enabled) return;
    // Nobody has searched yet for what stands in the field when the list follows a change.
    const word = way === 'restart' ? readWord(options.word ?? '') : wordInForce;
    place.search(word);
    await pager[way](holder, (paging) => options.request({ ...query, ...paging }, word), options.pinned);
  };
  /** The turn of the last start. Some lists come with the first letter. */
  const lastTurn = useRef(options.word ? turn : undefined);
  const start = useEffectEvent(async () => {
    const isTyped = options.debounced && lastTurn.current === turn;
    lastTurn.current = turn;
    if (isTyped && !(await pager.awaitTyping(holder))) return;
    // What belongs to another choice is no answer to this one.
    if (options.keepRows === true) changeRows(() => []);
    await ask('restart');
    if (options.keepRows === 'untilFailure' && holder.read().loading === RefreshState.Failure)
      changeRows(() => []);
  });
  useFollowing(options.shows, async () => {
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
    wordInForce,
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
      keyExtractor: (row: Row, place?: number) => String(options.keyOf(row) ?? place),
      refreshState: loading,
      onHeaderRefresh: () => ask('restart'),
      onFooterRefresh: load,
      searchedFor: wordInForce,
    },
  };
}

interface PlacedList<Row> extends PagedList<Row> {
  /** The word for which the list was asked. */
  wordInForce: string;
}

export function createListPlace<Row>({
  keyOf,
  size,
  keepRows,
}: Pick<PagedListOptions<Row, object>, 'keyOf' | 'size' | 'keepRows'>) {
  const changes = changesOn(!!keepRows);
  const listeners = new Set<() => void>();
  let list: PlacedList<Row> = { ...emptyList, wordInForce: '' };
  const change = (values: Partial<PlacedList<Row>>) => {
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
    search: (wordInForce: string) => change({ wordInForce }),
    changeRows: (edit: (rows: Row[]) => Row[]) => change({ rows: edit(list.rows) }),
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
}

export type ListPlace<Row> = ReturnType<typeof createListPlace<Row>>;

/** What a component shows of a list; it follows nothing else. */
export const usePlace = <Row, Part>(place: ListPlace<Row>, partOf: (list: PlacedList<Row>) => Part) =>
  useSyncExternalStore(place.subscribe, () => partOf(place.read()));
