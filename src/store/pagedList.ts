import type { PageResult } from '@/core/types';
import { newestOnly } from '@/utils/newestOnly';
import { RefreshState } from '@/utils/RefreshState';

export interface PagedList<Row> {
  /** The last page received. */
  page: number;
  rows: Row[];
  loading: RefreshState;
  /** How many records there are on all pages. */
  total: number;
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
export const changesOn = (keepRows = false) => ({
  START_REFRESH: { ...(keepRows ? undefined : emptyList), loading: RefreshState.HeaderRefreshing },
  START_LOAD: { loading: RefreshState.FooterRefreshing },
  GET_FAIL: { loading: RefreshState.Failure },
});

/** The rows of a reply. A missing list is an empty one. */
export const rowsOf = <Row>(reply: PageReply<Row>): Row[] =>
  Array.isArray(reply) ? reply : (reply?.data ?? []);

const totalOf = (reply: PageReply<unknown>) => (Array.isArray(reply) ? undefined : reply?.totalRecords);

const idOf = (row: unknown) => String((row as { id?: unknown }).id);

/** The fields by one of which a list tells its rows apart. */
const KEYS = ['id', 'sellId', 'combinationId', 'settlementId', 'houseId', 'storeId', 'agentId', 'userId'];

/** What each row is known by, however else it changes: the field that differs in all of them, or else all it holds. */
function marksBy<Row>(received: Row[]) {
  const valuesOf = (key: string) => new Set(received.map((row) => (row as Record<string, unknown>)[key]));
  const key = KEYS.find((name) => {
    const values = valuesOf(name);
    return values.size === received.length && !values.has(undefined) && !values.has(null);
  });
  return (row: Row) => (key ? (row as Record<string, unknown>)[key] : JSON.stringify(row));
}

/** Whether records have come or gone since the page before: then rows have moved from one page to another. */
function hasMoved<Row>(rows: Row[], reply: PageReply<Row>, { total, pinned = [] }: ListQuery<Row>) {
  if (totalOf(reply) !== total) return true;
  const received = rowsOf(reply);
  const markOf = marksBy(received);
  const known = new Set(rows.slice(pinned.length).map(markOf));
  return received.some((row) => known.has(markOf(row)));
}

/**
 * The list with one more page; the first page replaces the rows. `pinned` rows stand first, once, wherever
 * the backend has them. Nothing when the reply holds no page.
 */
export function addPage<Row>(
  list: PagedList<Row>,
  reply: PageReply<Row>,
  { page, size }: Paging,
  pinned: Row[] = [],
): PagedList<Row> | undefined {
  const isBare = Array.isArray(reply);
  if (!isBare && typeof reply?.totalRecords !== 'number') return undefined;
  const received = rowsOf(reply);
  const isLast = isBare ? received.length < size : reply.totalPages <= page;

  const pinnedIds = new Set(pinned.map(idOf));
  const added = pinnedIds.size > 0 ? received.filter((row) => !pinnedIds.has(idOf(row))) : received;
  const rows = [...(page === 1 ? pinned : list.rows), ...added];
  const total = isBare ? rows.length : reply.totalRecords;
  const { EmptyData, NoMoreData, Idle } = RefreshState;
  return {
    page,
    rows,
    total,
    loading: rows.length === 0 || total === 0 ? EmptyData : isLast ? NoMoreData : Idle,
  };
}

/**
 * The rows that the user has passed stay where they are, as they are now: others would come to stand above him, and he
 * would never see them. What has gone leaves with the next refresh.
 */
function keepPlace<Row>(rows: Row[], received: Row[]) {
  const markOf = marksBy(received);
  const newest = new Map(received.map((row) => [markOf(row), row]));
  const kept = rows.map((row) => newest.get(markOf(row)) ?? row);
  for (const row of rows) newest.delete(markOf(row));
  return [...kept, ...newest.values()];
}

/** The place where a list is kept. */
export interface ListHolder<Row> {
  read: () => PagedList<Row>;
  /** `GET_SUCCESS` brings the new list; what the others change is in `changesOn`. */
  apply: (event: ListEvent, received?: PagedList<Row>) => void;
  /** The rows that are there are asked for again. */
  startReload?: () => void;
}

const isBusy = ({ loading }: PagedList<unknown>) =>
  loading === RefreshState.HeaderRefreshing || loading === RefreshState.FooterRefreshing;

const TYPING_PAUSE_MS = 300;

interface AskedPages extends Paging {
  /** Records have come or gone while the user scrolls. */
  haveMoved?: boolean;
}

interface ListQuery<Row> {
  request: PageRequest<Row>;
  pinned?: Row[];
  /** How many records there were, if the last page told. */
  total?: number;
  /** What was asked for in vain. */
  failed?: AskedPages;
}

const hasRows = ({ rows }: PagedList<unknown>) => rows.length > 0;

/**
 * Asks for the pages of one list. A reply counts only while its request is the newest and the list still
 * waits for it: not after another refresh, nor after the list was reset. The promises settle once the page
 * has arrived or failed, and never reject.
 */
export function createPager<Row>(size = 10) {
  let query: ListQuery<Row> | undefined;
  const runs = newestOnly();
  let reloading: Promise<void> | undefined;

  async function ask(
    holder: ListHolder<Row>,
    asked: ListQuery<Row>,
    { haveMoved, ...paging }: AskedPages,
    awaits: (list: PagedList<Row>) => boolean = isBusy,
  ) {
    const { signal } = runs.start();
    asked.failed = undefined;
    const reply = await answerOf(asked.request, paging);
    const list = holder.read();
    if (signal.aborted || !awaits(list)) return;
    const received = addPage(list, reply, paging, asked.pinned);
    if (!received) {
      asked.failed = { ...paging, haveMoved };
      return holder.apply('GET_FAIL');
    }
    if (paging.page > 1 && hasMoved(list.rows, reply, asked))
      return ask(holder, asked, { page: 1, size: paging.page * size, haveMoved: true }, awaits);
    asked.total = totalOf(reply);
    const isReload = paging.size > size;
    const page = isReload ? Math.ceil(Math.min(received.rows.length, paging.size) / size) : paging.page;
    const rows = haveMoved ? keepPlace(list.rows, received.rows) : received.rows;
    holder.apply('GET_SUCCESS', { ...received, rows, page: Math.max(1, page) });
  }

  /** Starts at the top, with the first page. */
  async function refresh(holder: ListHolder<Row>, request: PageRequest<Row>, pinned?: Row[]) {
    query = { request, pinned };
    holder.apply('START_REFRESH');
    await ask(holder, query, { page: 1, size });
  }

  return {
    refresh,

    /** Brings the rows that are there up to date, in one request. The user stays where he is in the list. */
    async reload(holder: ListHolder<Row>, request: PageRequest<Row>, pinned?: Row[]) {
      const list = holder.read();
      if (!hasRows(list) || list.loading === RefreshState.HeaderRefreshing)
        return refresh(holder, request, pinned);
      query = { request, pinned };
      holder.startReload?.();
      const own = ask(holder, query, { page: 1, size: list.page * size }, hasRows);
      reloading = own;
      await own;
      if (reloading === own) reloading = undefined;
    },

    /**
     * Shows that the list loads, and waits until the user has stopped typing the query. Answers true when it is
     * time to refresh: to the last call alone, and not if the list has been refreshed or reset meanwhile.
     */
    async awaitTyping(holder: ListHolder<Row>) {
      const { signal } = runs.start();
      holder.apply('START_REFRESH');
      await new Promise((resolve) => setTimeout(resolve, TYPING_PAUSE_MS));
      return !signal.aborted && isBusy(holder.read());
    },

    /** Asks for the page after the last one received, or again for what couldn't be had. */
    async load(holder: ListHolder<Row>) {
      if (reloading) await reloading;
      const list = holder.read();
      if (!query || isBusy(list)) return;
      holder.apply('START_LOAD');
      const next = { page: hasRows(list) ? list.page + 1 : 1, size };
      await ask(holder, query, (hasRows(list) && query.failed) || next);
    },
  };
}

/** The request has told the user what there is to tell; to the list every failure is the same. */
async function answerOf<Row>(request: PageRequest<Row>, paging: Paging) {
  try {
    return await request(paging);
  } catch {
    return undefined;
  }
}
