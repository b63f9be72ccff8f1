/*
 * Checks the list's paging without a component, from reading a single reply to failures, races and
 * a backend whose records change. `openList` holds replies back until the test answers them by
 * request number, which suits checks of order and timing, whereas `openShared` answers by itself
 * from records that the test can change. Both keep the list in a `makeHolder`, and one test drives
 * a pager on such a holder directly. The pager carries its query from load to load, so a list
 * starts with `reload` or `restart`; a `load` before that does nothing.
 */
import type { PageResult } from '@/core/types';
import { RefreshState } from '@/utils/RefreshState';
import {
  changesOn,
  createPager,
  emptyList,
  type ListHolder,
  listOf,
  type PagedList,
  type PageReply,
  type Paging,
  receivedFrom,
} from './pagedList';

const { Idle, HeaderRefreshing, FooterRefreshing, NoMoreData, Failure, EmptyData } = RefreshState;

interface Row {
  id: number | string;
}

const rowsOf = (...ids: Row['id'][]) => ids.map((id) => ({ id }));
/**
 * Counts two records per page, even if the last page is short. The pager compares the totals of
 * successive replies, so a test that wants no growth or removal noticed must keep `totalPages` the
 * same.
 */
const pageOf = (page: number, totalPages: number, ...ids: Row['id'][]): PageResult<Row> => ({
  data: rowsOf(...ids),
  page,
  totalPages,
  totalRecords: totalPages * 2,
});

test.each<[string, PageReply<Row>, number, RefreshState | undefined]>([
  ['more pages follow', pageOf(1, 3, 8, 9), 1, Idle],
  ['the last page', pageOf(2, 2, 3), 2, NoMoreData],
  ['no records at all', { ...pageOf(1, 0), data: null }, 1, EmptyData],
  ['nothing', null, 1, EmptyData],
  ['no count, and nothing found', { totalPages: 0 }, 1, EmptyData],
  ['no count', { data: rowsOf(3, 4), totalPages: 2 }, 1, Idle],
  ['a row, and a count of none', { ...pageOf(1, 1, 3), totalRecords: 0 }, 1, NoMoreData],
  ['counts as texts', { data: rowsOf(3, 4), totalPages: '10', totalRecords: '20' }, 9, Idle],
  ['a full page of bare rows', rowsOf(3, 4), 2, Idle],
  ['a short page of bare rows', rowsOf(3), 2, NoMoreData],
  ['no bare rows', [], 1, EmptyData],
  ['an account without login right', undefined, 1, undefined],
])("a reply decides the list's state: %s", (_, reply, page, loading) => {
  // With a size of 2, two bare rows leave the end open, while one row ends the list. A failed
  // request gives no `received`, hence `undefined` rather than a state.
  const received = receivedFrom<Row>(reply, page, 2);
  expect(received && listOf(received.rows, page, received).loading).toBe(loading);
});

const SIZE = 2;

/** Keeps the state of a list in a variable, without a component. `reset` empties the list. */
function makeHolder<Held>(keepPreviousRows = false) {
  let list: PagedList<Held> = emptyList;
  // Has no entry for `GET_SUCCESS`; that event brings its whole list as `received`.
  const changes: Record<string, Partial<PagedList<Held>>> = changesOn(keepPreviousRows);
  const holder: ListHolder<Held> = {
    read: () => list,
    apply: (event, received) => {
      list = { ...list, ...(received ?? changes[event]) };
    },
  };
  return {
    holder,
    reset: () => {
      list = emptyList;
    },
  };
}

/** A list whose requests the test answers. Its methods don't wait for the response. */
function openList() {
  const { holder, reset } = makeHolder<Row>();
  const pager = createPager<Row>(({ id }) => id, SIZE);
  const asked: string[] = [];
  const replies: ((reply: PageReply<Row> | Promise<never>) => void)[] = [];
  let typed = 'old';
  const ask = (way: 'reload' | 'restart') => async () => {
    // Read when the query starts, not when a page is requested. Later pages reuse the same request
    // function, so they keep this keyword whatever is typed since.
    const keyword = typed;
    // Not awaited: the pager's promise settles after the reply, which the test gives later, so
    // waiting here would block the test.
    pager[way](holder, ({ page, size }) => {
      asked.push(size > SIZE ? `${keyword} ${page}-${size}` : `${keyword} ${page}`);
      // `replies` and `asked` grow together, so a request has the same index in both. Resolving
      // with a rejected promise makes the request fail.
      return new Promise((resolve) => replies.push(resolve));
    });
  };
  return {
    asked,
    reset,
    type: (keyword: string) => {
      typed = keyword;
    },
    reload: ask('reload'),
    restart: ask('restart'),
    load: async () => {
      pager.load(holder);
    },
    answer: async (request: number, reply: PageReply<Row> | Promise<never>) => {
      replies[request]?.(reply);
      // A timer fires after the pending promise callbacks, so the pager has handled the reply
      // before the test looks at the list.
      await new Promise((done) => setTimeout(done));
    },
    shown: () => {
      const { loading, page, rows } = holder.read();
      return [loading, page, ...rows.map(({ id }) => id)];
    },
  };
}

/**
 * A function, so that the rejection arises when it is handed to a request. A promise created in a
 * table of cases would reject before its test could handle it.
 */
const noNetwork = () => Promise.reject(new Error('no network'));

test('a failed page is requested again, with the query of the first page', async () => {
  const list = openList();
  await list.reload();
  expect(list.shown()).toEqual([HeaderRefreshing, 1]);
  await list.answer(0, pageOf(1, 3, 1, 2));
  list.type('typed since');

  await list.load();
  // Ignored: a page is already loading.
  await list.load();
  expect(list.shown()).toEqual([FooterRefreshing, 1, 1, 2]);
  await list.answer(1, noNetwork());
  expect(list.shown()).toEqual([Failure, 1, 1, 2]);

  // The failure left `page` at 1, so this load requests page 2 again.
  await list.load();
  await list.answer(2, pageOf(2, 3, 3, 4));
  expect(list.shown()).toEqual([Idle, 2, 1, 2, 3, 4]);
  await list.load();
  expect(list.asked).toEqual(['old 1', 'old 2', 'old 2', 'old 3']);
});

test('a superseded reply changes nothing', async () => {
  const list = openList();
  await list.reload();
  await list.answer(0, pageOf(1, 3, 1, 2));
  await list.load();
  list.type('new');
  await list.restart();
  await list.answer(1, pageOf(2, 3, 3, 4));
  expect(list.shown()).toEqual([HeaderRefreshing, 1]);
  await list.answer(2, pageOf(1, 1, 9));
  expect(list.shown()).toEqual([NoMoreData, 1, 9]);

  await list.restart();
  // No newer request aborts the pending one here. Its reply is dropped because the emptied list is
  // no longer busy.
  list.reset();
  await list.answer(3, pageOf(1, 1, 9));
  expect(list.shown()).toEqual([Idle, 1]);
});

test('a superseded request settles at once', async () => {
  const { holder } = makeHolder<Row>(true);
  const pager = createPager<Row>(({ id }) => id, SIZE);
  const never = () => new Promise<never>(() => undefined);
  await pager.restart(holder, async () => pageOf(1, 3, 1, 2));
  // This request never gets a reply. The restart has to end it, or `await reload` would hang, and
  // so would the later `load`, which first waits for a running reload.
  const reload = pager.reload(holder, never);
  await pager.restart(holder, async ({ page }) => pageOf(page, 3, 2 * page, 2 * page + 1));
  await reload;
  await pager.load(holder);
  expect(holder.read().rows).toEqual(rowsOf(2, 3, 4, 5));
});

test('a reload requests all loaded rows at once, and the list continues after them', async () => {
  const list = openList();
  await list.reload();
  await list.answer(0, pageOf(1, 4, 1, 2));
  await list.load();
  await list.answer(1, pageOf(2, 4, 3, 4));

  // Two pages of two rows are loaded, so one request asks for four rows. The rows stay visible and
  // the state stays `Idle` meanwhile.
  await list.reload();
  // The list is scrolled to its end during the reload. The next page waits until the reload has ended.
  list.load();
  expect(list.shown()).toEqual([Idle, 2, 1, 2, 3, 4]);
  expect(list.asked).toEqual(['old 1', 'old 2', 'old 1-4']);
  await list.answer(2, pageOf(1, 4, 1, 2, 30, 4));
  expect(list.shown()).toEqual([FooterRefreshing, 2, 1, 2, 30, 4]);
  await list.answer(3, pageOf(3, 4, 5, 6));

  await list.reload();
  await list.answer(4, noNetwork());
  expect(list.shown()).toEqual([Failure, 3, 1, 2, 30, 4, 5, 6]);
  // The failed reload still has its six rows outstanding, so this load repeats it instead of
  // requesting page 4. The reply has just two rows, which puts the list back to page 1.
  await list.load();
  await list.answer(5, pageOf(1, 1, 1, 2));
  expect(list.asked.slice(3)).toEqual(['old 3', 'old 1-6', 'old 1-6']);
  expect(list.shown()).toEqual([NoMoreData, 1, 1, 2]);
});

/** A backend whose records others change, and a list that loads them. */
function openShared(count: number, { size = 10, most = Number.POSITIVE_INFINITY } = {}) {
  let records = Array.from({ length: count }, (_, index) => ({ key: `r${index}`, price: 1 }));
  const asked: string[] = [];
  const pager = createPager<(typeof records)[number]>(({ key }) => key, size);
  const { holder } = makeHolder<(typeof records)[number]>(true);
  const request = async (paging: Paging) => {
    asked.push(`${paging.page}x${paging.size}`);
    // The limit also shapes the page count: with `most` 50 and 130 records, a request for 130 rows
    // gets 50 and a count of 3 pages.
    const given = Math.min(paging.size, most);
    return {
      data: records.slice((paging.page - 1) * given, paging.page * given).map((record) => ({ ...record })),
      page: paging.page,
      totalPages: Math.ceil(records.length / given),
      totalRecords: records.length,
    };
  };
  return {
    asked,
    restart: (...pinned: (typeof records)[number][]) => pager.restart(holder, request, pinned),
    reload: () => pager.reload(holder, request),
    load: () => pager.load(holder),
    change: (edit: (now: typeof records) => typeof records) => {
      records = edit(records);
    },
    records: () => records,
    list: holder.read,
    keys: () => holder.read().rows.map(({ key }) => key),
  };
}

// Pinned rows are left out when the pager looks for repeated rows. Otherwise r3 on page 2 would
// look like a sign of added records, and the last page would bring a needless request for all
// rows.
test('pinned rows come first and only once', async () => {
  const shared = openShared(5, { size: 2 });
  await shared.restart({ key: 'r3', price: 0 });
  while (shared.list().loading === Idle) await shared.load();
  expect(shared.keys()).toEqual(['r3', 'r0', 'r1', 'r2', 'r4']);
  // Page 2 contains r3 again. Still, each page is requested only once.
  expect(shared.asked).toEqual(['1x2', '2x2', '3x2']);
});

test('after others have removed records, no row that has moved up is missed', async () => {
  const shared = openShared(7, { size: 2 });
  await shared.restart();
  shared.change((records) => records.slice(1));
  // Page 2 now holds r3 and r4, as r2 has moved up to page 1. The total fell from 7 to 6, so one
  // loaded page is requested again.
  await shared.load();
  expect(shared.keys()).toEqual(['r0', 'r1', 'r2', 'r3', 'r4']);
  expect(shared.asked).toEqual(['1x2', '2x2', '1x2']);
});

test('after others have removed several pages of records, no row that has moved up is missed', async () => {
  const shared = openShared(20, { size: 2 });
  await shared.restart();
  for (let page = 2; page <= 5; page += 1) await shared.load();
  // Five pages are loaded when the total falls from 20 to 15. Five removed records span up to
  // three pages of two, so pages 3 to 5 load again along with page 6.
  shared.change((records) => records.slice(5));
  while (shared.list().loading === Idle) await shared.load();
  expect(shared.keys()).toEqual(Array.from({ length: 20 }, (_, index) => `r${index}`));
});

test('after others have added records, no row appears twice, and the new ones come last', async () => {
  const shared = openShared(5, { size: 2 });
  await shared.restart();
  shared.change((records) => [
    { key: 'new', price: 1 },
    ...records.map((record) => ({ ...record, price: 2 })),
  ]);
  await shared.load();
  expect(shared.keys()).toEqual(['r0', 'r1', 'r2']);
  // Page 3 is the last one. As the total had grown from 5 to 6, all six rows are requested with
  // it, and the unlisted `new` is appended.
  await shared.load();
  expect(shared.keys()).toEqual(['r0', 'r1', 'r2', 'r3', 'r4', 'new']);
});

test.each([
  [
    'added',
    (index: number, records: { key: string; price: number }[]) => [
      { key: `new${index}`, price: 1 },
      ...records,
    ],
  ],
  ['settled', (_: number, records: { key: string; price: number }[]) => records.slice(1)],
  [
    'both',
    (index: number, records: { key: string; price: number }[]) =>
      index % 2 ? records.slice(1) : [{ key: `new${index}`, price: 1 }, ...records],
  ],
])('300 records that others change are all loaded, each once: %s', async (_, edit) => {
  const shared = openShared(300, { most: 50 });
  await shared.restart();
  // The limit of 100 makes a list that never ends fail the test instead of running on.
  for (let index = 0; shared.list().loading === Idle && index < 100; index += 1) {
    shared.change((records) => edit(index, records));
    await shared.load();
  }
  expect(shared.list().loading).toBe(NoMoreData);
  const keys = shared.keys();
  expect(new Set(keys).size).toBe(keys.length);
  // Checks one direction: removed records may stay listed, but whatever the backend still has must
  // be there.
  expect(shared.records().filter(({ key }) => !keys.includes(key))).toEqual([]);
  // When records are settled, each load requests the next page and the one before it: 27 loads and
  // the first page make 55 requests.
  expect(shared.asked.length).toBeLessThanOrEqual(60);
});

test('after a reload each load brings the next rows, even if the backend limits a page', async () => {
  const shared = openShared(300, { most: 50 });
  await shared.restart();
  for (let page = 2; page <= 12; page += 1) await shared.load();
  // Asks for 120 rows but gets 50 at a time, so three requests bring 150. The list then counts as
  // 15 pages of 10, and the next load asks for page 16.
  await shared.reload();
  const counts = [shared.keys().length];
  while (shared.list().loading === Idle) {
    await shared.load();
    counts.push(shared.keys().length);
  }
  expect(counts).toEqual(Array.from({ length: 16 }, (_, index) => 150 + index * 10));
  expect(shared.asked.at(-1)).toBe('30x10');
});

// Incoming rows are compared with those already listed, not with each other, so repeated keys
// within a response survive.
test('rows of one response with the same key are kept apart', async () => {
  const list = openList();
  await list.reload();
  await list.answer(0, pageOf(1, 2, 7, 7));
  await list.load();
  await list.answer(1, pageOf(2, 2, 8, 8));
  expect(list.shown()).toEqual([NoMoreData, 2, 7, 7, 8, 8]);
  await list.reload();
  await list.answer(2, pageOf(1, 1, 7, 7, 7, 8));
  expect(list.shown().slice(2)).toEqual([7, 7, 7, 8]);
});

// An empty key makes the row object itself the identity, so keyless rows never match one another.
test('rows without a key are kept apart', async () => {
  const shared = openShared(4, { size: 2 });
  shared.change((records) =>
    records.map((record, price) => ({ ...record, key: price ? '' : 'known', price })),
  );
  await shared.restart();
  await shared.load();
  expect(shared.list().rows.map(({ price }) => price)).toEqual([0, 1, 2, 3]);
});

test('a reload updates all loaded rows, even if the backend limits a page', async () => {
  const shared = openShared(130, { most: 50 });
  await shared.restart();
  while (shared.list().loading === Idle) await shared.load();
  shared.change((records) => records.map((record) => ({ ...record, price: 2 })));
  await shared.reload();
  expect(shared.list().rows.filter(({ price }) => price === 2)).toHaveLength(130);
  // The first 13 requests loaded the pages of 10. After the reply with 50 rows, the reload
  // continues in steps of 50.
  expect(shared.asked.slice(13)).toEqual(['1x130', '2x50', '3x50']);
});

// Without totals, a full page can't show that it is the last, so it takes an empty one to end the
// list.
test('a list of bare rows ends with an empty page', async () => {
  const list = openList();
  await list.reload();
  await list.answer(0, rowsOf(1, 2));
  await list.load();
  await list.answer(1, []);
  expect(list.shown()).toEqual([NoMoreData, 2, 1, 2]);
});

test.each<[string, Row[], () => PageReply<Row> | Promise<never>, Row['id'][]]>([
  ['fails', [], noNetwork, [1, '', 2, '']],
  ['finds a new row', rowsOf(''), () => rowsOf(9, 1, '', 2, '', ''), [1, '', 2, '', '', 9]],
])('the last request of a list without totals %s', async (_, lastPage, answer, ids) => {
  const list = openList();
  await list.reload();
  await list.answer(0, rowsOf(1, ''));
  await list.load();
  await list.answer(1, rowsOf(2, ''));
  await list.load();
  // A short or empty page ends the list. Since page 2 had rows but no total, the pager also
  // requests the first six rows, as request 3. If that fails, the last page still counts; if it
  // succeeds, its keyless rows are skipped, as they may be listed already.
  await list.answer(2, lastPage);
  await list.answer(3, answer());
  expect(list.shown()).toEqual([NoMoreData, 3, ...ids]);
});

test('the next load requests a failed first page again', async () => {
  const list = openList();
  await list.reload();
  await list.answer(0, noNetwork());
  // Nothing has loaded yet, so the first page is still outstanding and page 2 isn't requested.
  await list.load();
  await list.answer(1, pageOf(1, 2, 1, 2));
  expect(list.asked).toEqual(['old 1', 'old 1']);
  expect(list.shown()).toEqual([Idle, 1, 1, 2]);
});

test('an empty list loads again from its first page', async () => {
  const shared = openShared(15);
  const all = shared.records();
  shared.change(() => []);
  await shared.restart();
  shared.change(() => all);
  // Requesting page 2 here would show r10 to r14 and miss the first ten records.
  await shared.load();
  expect(shared.keys()).toEqual(all.slice(0, 10).map(({ key }) => key));
});
