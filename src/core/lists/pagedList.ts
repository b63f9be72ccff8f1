import { requestFor } from '@/core/httpRequest';
import type { PageResult } from '@/core/types';
import { latestOnly } from '@/utils/latestOnly';
import { pause } from '@/utils/pause';
import { RefreshState } from '@/utils/RefreshState';

export interface PagedList<Row> {
  /** The last page received. */
  page: number;
  rows: Row[];
  loading: RefreshState;
  /** The number of records on all pages. May be unknown until the last page. */
  total: number | undefined;
}

export interface Paging {
  page: number;
  size: number;
}

/** Some endpoints return only the page's rows. Null means no rows, undefined a failure. */
export type PageReply<Row> = PageResult<Row> | Row[] | null | undefined;

/** Requests one page. The other params stay the same for all pages. */
export type PageRequest<Row> = (paging: Paging) => Promise<PageReply<Row>>;

export type ListEvent = 'START_REFRESH' | 'START_LOAD' | 'GET_SUCCESS' | 'GET_FAIL';

export const emptyList: PagedList<never> = { page: 1, rows: [], loading: RefreshState.Idle, total: 0 };

/** What changes in a list's state when a request starts or fails. */
export const changesOn = (keepPreviousRows = false) => ({
  START_REFRESH: { ...(keepPreviousRows ? undefined : emptyList), loading: RefreshState.HeaderRefreshing },
  START_LOAD: { loading: RefreshState.FooterRefreshing },
  GET_FAIL: { loading: RefreshState.Failure },
});

/** Returns a reply's rows; [] if there are none. */
export const rowsOf = <Row>(reply: PageReply<Row>): Row[] =>
  Array.isArray(reply) ? reply : (reply?.data ?? []);

/** Like `rowsOf`, but undefined if the request failed. */
export const rowsIfLoaded = <Row>(reply: PageReply<Row>) => (reply === undefined ? undefined : rowsOf(reply));

export const mapRows = <Row, Other>(reply: PageResult<Row> | null, read: (row: Row) => Other) =>
  reply && { ...reply, data: rowsOf(reply).map(read) };

interface Received<Row> {
  rows: Row[];
  /** The number of records on all pages, if known. */
  total?: number;
  isLast: boolean;
}

/** Reads a reply. Returns undefined if the request failed. */
export function receivedFrom<Row>(
  reply: PageReply<Row>,
  page: number,
  size: number,
): Received<Row> | undefined {
  if (reply === undefined) return undefined;
  const rows = rowsOf(reply);
  const { totalPages = null, totalRecords = null } = Array.isArray(reply) || !reply ? {} : reply;
  const total = totalRecords === null ? undefined : Number(totalRecords);
  return {
    rows,
    // If there are rows, a total of 0 means unknown.
    total: rows.length > 0 ? total || undefined : total,
    isLast: totalPages === null ? rows.length < size : Number(totalPages) <= page,
  };
}

/** The list's state after receiving a page. */
export function listOf<Row>(rows: Row[], page: number, received: Received<Row>) {
  const { isLast, total = isLast ? rows.length : undefined } = received;
  const { EmptyData, NoMoreData, Idle } = RefreshState;
  const loading = rows.length === 0 || total === 0 ? EmptyData : isLast ? NoMoreData : Idle;
  return { page, rows, total, loading } satisfies PagedList<Row>;
}

/** Reads and changes a list, wherever it is kept. */
export interface ListHolder<Row> {
  read: () => PagedList<Row>;
  /** Updates the list after an event. Only `GET_SUCCESS` comes with a new list, `received`. */
  apply: (event: ListEvent, received?: PagedList<Row>) => void;
}

const isBusy = ({ loading }: PagedList<unknown>) =>
  loading === RefreshState.HeaderRefreshing || loading === RefreshState.FooterRefreshing;

const hasRows = ({ rows }: PagedList<unknown>) => rows.length > 0;

const TYPING_PAUSE_MS = 300;

const aborted = (signal: AbortSignal) =>
  new Promise<undefined>((resolve) => {
    signal.addEventListener('abort', () => resolve(undefined));
  });

interface ListQuery<Row> {
  request: PageRequest<Row>;
  /** Rows that come first, wherever the backend has them. */
  pinned: Row[];
  /** The number of records according to the last response. */
  total?: number;
  /** Whether records were added since the first page loaded. They are fetched along with the last page. */
  hasGrown?: boolean;
  /** If not 0, the next load requests this many rows from the top instead of the next page. */
  missingRows: number;
}

/** Returns a stable key for a row. The `id` of an event or a note isn't enough: it may be its record's. */
export type KeyOf<Row> = (row: Row) => unknown;

/**
 * Loads the pages of one list. A reply is ignored if the list was restarted, reloaded or reset meanwhile.
 * The methods' promises never reject, even if a request fails.
 */
export function createPager<Row>(keyOf: KeyOf<Row>, size = 10) {
  let query: ListQuery<Row> | undefined;
  const runs = latestOnly();
  let reloading: Promise<void> | undefined;

  /** A row without a key counts as unique. */
  const idOf = (row: Row) => String(keyOf(row) ?? '') || row;

  /**
   * Appends the rows that aren't listed yet. Old rows keep their positions, as the user may have scrolled
   * past them.
   */
  function join(rows: Row[], received: Row[]) {
    const known = new Set(rows.map(idOf));
    return [...rows, ...received.filter((row) => !known.has(idOf(row)))];
  }

  async function loadPage({ request }: ListQuery<Row>, paging: Paging) {
    // The list shows all failures alike. The request has already shown the backend's reason, if any.
    const reply = await request(paging).catch(() => undefined);
    return receivedFrom(reply, paging.page, size);
  }

  /** Loads the first `count` rows, in several requests if the backend returns fewer than requested. */
  async function loadFirst(asked: ListQuery<Row>, count: number) {
    const first = await loadPage(asked, { page: 1, size: count });
    const step = first?.rows.length ?? 0;
    if (!step || first?.isLast || count <= size) return first;
    const pages = Math.ceil(Math.min(count, first?.total ?? count) / step);
    const others = Array.from({ length: pages - 1 }, (_, index) =>
      requestFor('background', () => loadPage(asked, { page: index + 2, size: step })),
    );
    return (await Promise.all(others)).reduce(
      (received, next) => received && next && { ...next, rows: join(received.rows, next.rows) },
      first,
    );
  }

  /** Loads the next page. Also loads rows that new or removed records have moved to other pages. */
  async function loadNext(asked: ListQuery<Row>, { rows, page }: PagedList<Row>) {
    const next = await loadPage(asked, { page: page + 1, size });
    if (!next) return undefined;
    const { total = asked.total ?? 0, isLast } = next;
    const before = asked.total ?? total;
    const known = new Set(rows.slice(asked.pinned.length).map(idOf));
    const isUncounted = next.total === undefined;
    // Without a total, rows may have moved up unnoticed.
    asked.hasGrown ||=
      (isUncounted && next.rows.length > 0) ||
      total > before ||
      next.rows.some((row) => known.has(idOf(row)));
    // If records were removed, later ones have moved up to loaded pages, so these pages load again.
    const gone = Math.max(0, before - total);
    const from = Math.max(1, page + 1 - Math.ceil(gone / size));
    const movedUp = Array.from({ length: page + 1 - from }, (_, index) =>
      loadPage(asked, { page: from + index, size }),
    );
    // Records that were added meanwhile are shown at the end, so they load with the last page.
    const loadAll = async () => {
      const all = await loadFirst(asked, total || (page + 1) * size);
      // Without a total, this is only a precaution: its failure must not withhold the last page.
      if (!all) return isUncounted ? next : undefined;
      // A row without a key may be listed already: its id is the row itself.
      return { ...all, rows: all.rows.filter((row) => idOf(row) !== row) };
    };
    const added = isLast && asked.hasGrown ? [loadAll()] : [];
    const others = await Promise.all([...movedUp, next, ...added]);
    if (!others.every((received) => received !== undefined)) return undefined;
    return { ...next, rows: others.map((received) => received.rows).reduce(join) };
  }

  /** Waits for rows and updates the list, unless it was restarted, reloaded or reset meanwhile. */
  async function take(
    holder: ListHolder<Row>,
    asked: ListQuery<Row>,
    coming: Promise<Received<Row> | undefined>,
    listWith: (received: Received<Row>) => PagedList<Row>,
    awaits: (list: PagedList<Row>) => boolean = isBusy,
  ) {
    const { signal } = runs.start();
    const received = await Promise.race([coming, aborted(signal)]);
    if (signal.aborted || !awaits(holder.read())) return;
    if (!received) return holder.apply('GET_FAIL');
    asked.total = received.total;
    holder.apply('GET_SUCCESS', listWith(received));
  }

  async function loadMissing(
    holder: ListHolder<Row>,
    asked: ListQuery<Row>,
    awaits?: (list: PagedList<Row>) => boolean,
  ) {
    const { missingRows, pinned } = asked;
    const listWith = (received: Received<Row>) => {
      // After an empty first page, the next load requests the first page again.
      asked.missingRows = received.rows.length ? 0 : size;
      const pages = received.rows.length / size;
      const page = received.isLast ? Math.ceil(pages) : Math.floor(pages);
      return listOf(join(pinned, received.rows), Math.max(1, page), received);
    };
    await take(holder, asked, loadFirst(asked, missingRows), listWith, awaits);
  }

  /** Starts again with the first page. */
  async function restart(holder: ListHolder<Row>, request: PageRequest<Row>, pinned: Row[] = []) {
    query = { request, pinned, missingRows: size };
    holder.apply('START_REFRESH');
    await loadMissing(holder, query);
  }

  return {
    restart,

    /** Reloads all rows loaded so far, and keeps the user's place in the list. */
    async reload(holder: ListHolder<Row>, request: PageRequest<Row>, pinned: Row[] = []) {
      const list = holder.read();
      if (!hasRows(list) || list.loading === RefreshState.HeaderRefreshing)
        return restart(holder, request, pinned);
      query = { request, pinned, missingRows: list.page * size };
      const own = loadMissing(holder, query, hasRows);
      reloading = own;
      await own;
      if (reloading === own) reloading = undefined;
    },

    /**
     * Shows the list as loading, and waits for a pause in typing. Resolves with false if the user typed on,
     * or if the list was restarted, reloaded or reset meanwhile.
     */
    async awaitTyping(holder: ListHolder<Row>) {
      const { signal } = runs.start();
      holder.apply('START_REFRESH');
      await pause(TYPING_PAUSE_MS);
      return !signal.aborted && isBusy(holder.read());
    },

    /** Loads the next page, or retries what failed. */
    async load(holder: ListHolder<Row>) {
      while (reloading) await reloading;
      const list = holder.read();
      if (!query || isBusy(list)) return;
      const asked = query;
      holder.apply('START_LOAD');
      if (asked.missingRows) return loadMissing(holder, asked);
      await take(holder, asked, loadNext(asked, list), (received) =>
        listOf(join(holder.read().rows, received.rows), list.page + 1, received),
      );
    },
  };
}
