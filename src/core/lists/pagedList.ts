import { isErrorResponse, requestFor } from '@/core/httpRequest';
import type { PageResult } from '@/core/types';
import { latestOnly } from '@/utils/latestOnly';
import { pause } from '@/utils/pause';
import { RefreshState } from '@/utils/RefreshState';

export interface PagedList<Row> {
  /** The last page received. */
  page: number;
  rows: Row[];
  loading: RefreshState;
  /** How many records there are on all pages. Some backends tell it only at the end. */
  total: number | undefined;
}

export interface Paging {
  page: number;
  size: number;
}

/** Some endpoints answer with the bare rows of the page. Anything else that holds no page is a failure. */
export type PageReply<Row> = PageResult<Row> | Row[] | null | undefined;

/** Sends one page's request. Everything but the page is settled when the first page is asked for. */
export type PageRequest<Row> = (paging: Paging) => Promise<PageReply<Row>>;

export type ListEvent = 'START_REFRESH' | 'START_LOAD' | 'GET_SUCCESS' | 'GET_FAIL';

export const emptyList: PagedList<never> = { page: 1, rows: [], loading: RefreshState.Idle, total: 0 };

/** How a list changes on the events that bring no rows. */
export const changesOn = (keepPreviousRows = false) => ({
  START_REFRESH: { ...(keepPreviousRows ? undefined : emptyList), loading: RefreshState.HeaderRefreshing },
  START_LOAD: { loading: RefreshState.FooterRefreshing },
  GET_FAIL: { loading: RefreshState.Failure },
});

/** The rows of a reply. A missing list is an empty one. */
export const rowsOf = <Row>(reply: PageReply<Row>): Row[] =>
  Array.isArray(reply) ? reply : (reply?.data ?? []);

/** The same reply with other rows. */
export const mapRows = <Row, Other>(reply: PageResult<Row> | null, read: (row: Row) => Other) =>
  reply && { ...reply, data: rowsOf(reply).map(read) };

interface Received<Row> {
  rows: Row[];
  /** How many records there are, if the backend tells. */
  total?: number;
  isLast: boolean;
}

/** What a page brings. Nothing when the reply is none: a refusal, or an account without login right. */
export function receivedFrom<Row>(
  reply: PageReply<Row>,
  page: number,
  size: number,
): Received<Row> | undefined {
  if (reply === undefined || isErrorResponse(reply)) return undefined;
  const rows = rowsOf(reply);
  const { totalPages = null, totalRecords = null } = Array.isArray(reply) || !reply ? {} : reply;
  const total = totalRecords === null ? undefined : Number(totalRecords);
  return {
    rows,
    // A count of none beside rows is no count.
    total: rows.length > 0 ? total || undefined : total,
    isLast: totalPages === null ? rows.length < size : Number(totalPages) <= page,
  };
}

/** The list whose rows these are now. */
export function listOf<Row>(rows: Row[], page: number, received: Received<Row>) {
  const { isLast, total = isLast ? rows.length : undefined } = received;
  const { EmptyData, NoMoreData, Idle } = RefreshState;
  const loading = rows.length === 0 || total === 0 ? EmptyData : isLast ? NoMoreData : Idle;
  return { page, rows, total, loading } satisfies PagedList<Row>;
}

/** The place where a list is kept. */
export interface ListHolder<Row> {
  read: () => PagedList<Row>;
  /** `GET_SUCCESS` brings the new list; what the others change is in `changesOn`. */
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
  /** Rows that stand first, wherever the backend has them. */
  pinned: Row[];
  /** How many records there were, if the last page told. */
  total?: number;
  /** Records have come while the user scrolls, and moved others to later pages. */
  hasGrown?: boolean;
  /** So many rows from the top are still to be received. */
  due: number;
}

/** What a row is known by, however else it changes. */
export type KeyOf<Row> = (row: Row) => unknown;

/**
 * Asks for the pages of one list. A reply counts only while its request is the newest and the list still
 * waits for it: not after another start, nor after the list was reset. The promises settle once the page
 * has arrived, has failed or is no longer wanted, and never reject.
 */
export function createPager<Row>(keyOf: KeyOf<Row>, size = 10) {
  let query: ListQuery<Row> | undefined;
  const runs = latestOnly();
  let reloading: Promise<void> | undefined;

  /** A row that came without a key is like no other. */
  const idOf = (row: Row) => String(keyOf(row) ?? '') || row;

  /** Rows that are there keep their places: the user may have passed them. What came with them isn't added again. */
  function join(rows: Row[], received: Row[]) {
    const known = new Set(rows.map(idOf));
    return [...rows, ...received.filter((row) => !known.has(idOf(row)))];
  }

  async function loadPage({ request }: ListQuery<Row>, paging: Paging) {
    // The request has told the user what there is to tell; to the list every failure is the same.
    const reply = await request(paging).catch(() => undefined);
    return receivedFrom(reply, paging.page, size);
  }

  /** The first rows, in as many requests as it takes: a backend may give fewer rows than it is asked for. */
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

  /** The page after the rows that are there. Records may have come or gone since the page before. */
  async function loadNext(asked: ListQuery<Row>, { rows, page }: PagedList<Row>) {
    const next = await loadPage(asked, { page: page + 1, size });
    if (!next) return undefined;
    const { total = asked.total ?? 0, isLast } = next;
    const before = asked.total ?? total;
    const known = new Set(rows.slice(asked.pinned.length).map(idOf));
    asked.hasGrown ||= total > before || next.rows.some((row) => known.has(idOf(row)));
    // Where some have gone, others have moved up: to the page before, or further where a whole batch has gone.
    const gone = Math.max(0, before - total);
    const from = Math.max(1, page + 1 - Math.ceil(gone / size));
    const movedUp = Array.from({ length: page + 1 - from }, (_, index) =>
      loadPage(asked, { page: from + index, size }),
    );
    // New ones stand at the top, where the user has been already.
    const added = isLast && asked.hasGrown ? [loadFirst(asked, total || (page + 1) * size)] : [];
    const others = await Promise.all([...movedUp, next, ...added]);
    if (!others.every((received) => received !== undefined)) return undefined;
    return { ...next, rows: others.map((received) => received.rows).reduce(join) };
  }

  /** Has the holder take over what comes, unless the list was asked for something else or reset meanwhile. */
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

  async function loadDue(
    holder: ListHolder<Row>,
    asked: ListQuery<Row>,
    awaits?: (list: PagedList<Row>) => boolean,
  ) {
    const { due, pinned } = asked;
    const listWith = (received: Received<Row>) => {
      // Where there was nothing, the next load looks again.
      asked.due = received.rows.length ? 0 : size;
      const pages = received.rows.length / size;
      const page = received.isLast ? Math.ceil(pages) : Math.floor(pages);
      return listOf(join(pinned, received.rows), Math.max(1, page), received);
    };
    await take(holder, asked, loadFirst(asked, due), listWith, awaits);
  }

  /** Starts at the top, with the first page. */
  async function restart(holder: ListHolder<Row>, request: PageRequest<Row>, pinned: Row[] = []) {
    query = { request, pinned, due: size };
    holder.apply('START_REFRESH');
    await loadDue(holder, query);
  }

  return {
    restart,

    /** Brings the rows that are there up to date. The user stays where he is in the list. */
    async reload(holder: ListHolder<Row>, request: PageRequest<Row>, pinned: Row[] = []) {
      const list = holder.read();
      if (!hasRows(list) || list.loading === RefreshState.HeaderRefreshing)
        return restart(holder, request, pinned);
      query = { request, pinned, due: list.page * size };
      const own = loadDue(holder, query, hasRows);
      reloading = own;
      await own;
      if (reloading === own) reloading = undefined;
    },

    /**
     * Shows that the list loads, and waits until the user has stopped typing the query. Answers true when it is
     * time to start: to the last call alone, and not if the list has been asked for anew or reset meanwhile.
     */
    async awaitTyping(holder: ListHolder<Row>) {
      const { signal } = runs.start();
      holder.apply('START_REFRESH');
      await pause(TYPING_PAUSE_MS);
      return !signal.aborted && isBusy(holder.read());
    },

    /** Asks for the page after the last one received, or again for what couldn't be had. */
    async load(holder: ListHolder<Row>) {
      while (reloading) await reloading;
      const list = holder.read();
      if (!query || isBusy(list)) return;
      const asked = query;
      holder.apply('START_LOAD');
      if (asked.due) return loadDue(holder, asked);
      await take(holder, asked, loadNext(asked, list), (received) =>
        listOf(join(holder.read().rows, received.rows), list.page + 1, received),
      );
    },
  };
}
