/*
 * Tests paging at three levels: addPage on single replies, a list kept in a slice, and a pager on
 * a bare holder. For the slice, openList joins the list's handlers, a reducer and the creators
 * around a local state, and logs the requests in the order they are sent. A test answers a request
 * by its index in that log, so it decides which reply comes late, fails or never arrives. The
 * expectations then compare the log and the visible state.
 */
import type { PageResult } from '@/core/types';
import { RefreshState } from '@/utils/RefreshState';
import { createSlice } from './createSlice';
import { listCreators } from './listCreators';
import {
  addPage,
  changesOn,
  createPager,
  emptyList,
  type ListHolder,
  type PagedList,
  type PageReply,
  type Paging,
} from './pagedList';
import { sliceList } from './sliceList';

const { Idle, HeaderRefreshing, FooterRefreshing, NoMoreData, Failure, EmptyData } = RefreshState;

interface Row {
  id: number | string;
}

const rowsOf = (...ids: Row['id'][]) => ids.map((id) => ({ id }));
/**
 * The total follows from the page count, two records a page: pageOf(1, 3) tells of 6 and pageOf(2,
 * 2) of 4. Replies for one list must therefore name the same number of pages, unless the test
 * wants the total to change.
 */
const pageOf = (page: number, totalPages: number, ...ids: Row['id'][]): PageResult<Row> => ({
  data: rowsOf(...ids),
  page,
  totalPages,
  totalRecords: totalPages * 2,
});

describe('a reply decides how a list goes on', () => {
  // Page 1 is held, so a reply for page 2 is appended to rows 1 and 2, while one for page 1
  // replaces them.
  const held = { ...emptyList, page: 1, rows: rowsOf(1, 2), total: 2 };
  // With a size of 2, one bare row is a short page and ends the list, whereas two leave it open.
  // The last two replies hold no page, so addPage returns undefined, and with it neither a loading
  // state nor rows.
  test.each<[string, PageReply<Row>, number, RefreshState | undefined, Row['id'][]]>([
    ['more pages follow', pageOf(1, 3, 8, 9), 1, Idle, [8, 9]],
    ['the last page', pageOf(2, 2, 3), 2, NoMoreData, [1, 2, 3]],
    ['no records at all', { ...pageOf(1, 0), data: null as never }, 1, EmptyData, []],
    ['a full page of bare rows', rowsOf(3, 4), 2, Idle, [1, 2, 3, 4]],
    ['a short page of bare rows', rowsOf(3), 2, NoMoreData, [1, 2, 3]],
    ['no bare rows at first', [], 1, EmptyData, []],
    ['no bare rows after full pages', [], 2, NoMoreData, [1, 2]],
    ['an account without login right', undefined, 1, undefined, []],
    ['a refusal that came as an answer', { code: -29666 } as never, 1, undefined, []],
  ])('%s', (_, reply, page, loading, ids) => {
    const next = addPage<Row>(held, reply, { page, size: 2 });
    expect(next?.loading).toBe(loading);
    expect(next?.rows.map(({ id }) => id) ?? []).toEqual(ids);
    // Even when an empty page adds nothing, the rows must be a new array.
    expect(next?.rows).not.toBe(held.rows);
  });

  test('pinned rows stand first and only once', () => {
    // The pinned id is a string and the backend's is the number 7. Ids are compared as strings, so
    // the 7 on the second page is dropped.
    const pinned = rowsOf('7');
    const first = addPage<Row>(emptyList, pageOf(1, 2, 1, 2), { page: 1, size: 2 }, pinned);
    const second = addPage<Row>(first ?? emptyList, pageOf(2, 2, 7, 3), { page: 2, size: 2 }, pinned);
    expect(second?.rows.map(({ id }) => id)).toEqual(['7', 1, 2, 3]);
  });
});

interface State {
  keyword: string;
  statusKeys: number[];
  status: number[];
  rejectPage: number;
  rejects: Row[];
  rejectsLoading: RefreshState;
}

/**
 * The pending and applied filters differ, so a test can tell which of them was written.
 */
const initialState: State = {
  keyword: 'old',
  statusKeys: [1],
  status: [5],
  rejectPage: 1,
  rejects: [],
  rejectsLoading: Idle,
};

const SIZE = 2;

/** A list of a slice whose requests the test answers. */
function openList() {
  const definition = sliceList<State, Row>({
    type: 'STATEMENT_REJECT_LIST',
    fields: { page: 'rejectPage', rows: 'rejects', loading: 'rejectsLoading' },
    noChoice: { statusKeys: [] },
    size: SIZE,
  });
  const reducer = createSlice(initialState, {
    ...definition.handlers,
    UPDATE_STATEMENT_SEARCH: ['keyword'],
    RESET_STATEMENT_DATA: () => initialState,
  });
  let state = initialState;
  // Does the work of a store with thunks: a function gets dispatch and a getState that reads the
  // current state, anything else goes through the reducer.
  const dispatch = (action: unknown): unknown => {
    if (typeof action === 'function') return action(dispatch, () => state);
    state = reducer(state, action as never);
    return action;
  };

  const asked: string[] = [];
  const replies: ((reply: PageReply<Row> | Promise<never>) => void)[] = [];
  const creators = listCreators(() => state, definition, {
    request:
      ({ keyword }) =>
      ({ page, size }) => {
        // The size is logged only when it exceeds one page, so "old 1-4" means page 1 with four
        // rows.
        asked.push(size > SIZE ? `${keyword} ${page}-${size}` : `${keyword} ${page}`);
        return new Promise((resolve) => replies.push(resolve));
      },
    filterInForce: ({ status }) => ({ statusKeys: status }),
  });
  return {
    dispatch,
    asked,
    refresh: () => dispatch(creators.refresh()),
    restart: () => dispatch(creators.restart()),
    load: () => dispatch(creators.load()),
    resetFilter: () => dispatch(creators.resetFilter()),
    proofFilterIndex: () => dispatch(creators.proofFilterIndex()),
    // Resolving with a rejected promise makes the request fail. The timeout lets the pending
    // promise steps of the pager run before the test looks at the state.
    answer: async (request: number, reply: PageReply<Row> | Promise<never>) => {
      replies[request]?.(reply);
      await new Promise((done) => setTimeout(done));
    },
    state: () => state,
    // Loading state, page, then row ids: [Idle, 2, 1, 2, 3, 4] is page 2 with rows 1 to 4.
    shown: () => [state.rejectsLoading, state.rejectPage, ...state.rejects.map(({ id }) => id)],
  };
}

/**
 * A function, because a rejected promise made up front would count as unhandled until a test used
 * it.
 */
const noNetwork = () => Promise.reject(new Error('no network'));

test('a failed page is asked for again, with the query of the first page', async () => {
  const list = openList();
  // Settles without a reply.
  await list.refresh();
  expect(list.shown()).toEqual([HeaderRefreshing, 1]);
  await list.answer(0, pageOf(1, 3, 1, 2));
  // The request took its keyword when the first page was asked for, so later pages are still
  // logged with "old".
  list.dispatch({ type: 'UPDATE_STATEMENT_SEARCH', keyword: 'typed since' });

  await list.load();
  // One at a time.
  await list.load();
  expect(list.shown()).toEqual([FooterRefreshing, 1, 1, 2]);
  await list.answer(1, noNetwork());
  expect(list.shown()).toEqual([Failure, 1, 1, 2]);

  await list.load();
  await list.answer(2, pageOf(2, 3, 3, 4));
  expect(list.shown()).toEqual([Idle, 2, 1, 2, 3, 4]);
  await list.load();
  expect(list.asked).toEqual(['old 1', 'old 2', 'old 2', 'old 3']);
});

test('a superseded reply changes nothing', async () => {
  const list = openList();
  await list.refresh();
  await list.answer(0, pageOf(1, 3, 1, 2));
  await list.load();
  list.dispatch({ type: 'UPDATE_STATEMENT_SEARCH', keyword: 'new' });
  await list.restart();
  // The restart has made this request outdated, so its rows must not end up in the new list.
  await list.answer(1, pageOf(2, 3, 3, 4));
  expect(list.shown()).toEqual([HeaderRefreshing, 1]);
  await list.answer(2, pageOf(1, 1, 9));
  expect(list.shown()).toEqual([NoMoreData, 1, 9]);

  await list.restart();
  // The reset sets loading back to Idle. The reply to request 3 is still the newest, but the list
  // no longer waits for it.
  list.dispatch({ type: 'RESET_STATEMENT_DATA' });
  await list.answer(3, pageOf(1, 1, 9));
  expect(list.state()).toEqual(initialState);
});

test('a refresh asks once for all rows that are there, and the list goes on from them', async () => {
  const list = openList();
  await list.refresh();
  await list.answer(0, pageOf(1, 4, 1, 2));
  await list.load();
  await list.answer(1, pageOf(2, 4, 3, 4));

  await list.refresh();
  // The end is reached meanwhile: the next page waits for the refresh.
  list.load();
  expect(list.shown()).toEqual([Idle, 2, 1, 2, 3, 4]);
  // Two pages of two rows are held, so a single request for four covers them.
  expect(list.asked).toEqual(['old 1', 'old 2', 'old 1-4']);
  await list.answer(2, pageOf(1, 4, 1, 2, 30, 4));
  expect(list.shown()).toEqual([FooterRefreshing, 2, 1, 2, 30, 4]);
  await list.answer(3, pageOf(3, 4, 5, 6));

  await list.refresh();
  await list.answer(4, noNetwork());
  expect(list.shown()).toEqual([Failure, 3, 1, 2, 30, 4, 5, 6]);
  await list.load();
  await list.answer(5, pageOf(1, 1, 1, 2));
  expect(list.asked.slice(3)).toEqual(['old 3', 'old 1-6', 'old 1-6']);
  // The repeated request wanted six rows and got two, so the page falls from 3 to 1 and the next
  // load would count from there.
  expect(list.shown()).toEqual([NoMoreData, 1, 1, 2]);
});

// In the first case the total stays 6 but row 2 is already held; in the second the total drops
// from 6 to 4. Either sign is enough for the reply to be discarded.
test.each<[string, PageReply<Row>]>([
  ['a row that is there already has moved to the next page', pageOf(2, 3, 2, 3)],
  ['another total tells that rows have gone, and others moved up', pageOf(2, 2, 4, 5)],
])('%s: the pages are asked for again together', async (_, moved) => {
  const list = openList();
  await list.refresh();
  await list.answer(0, pageOf(1, 3, 1, 2));
  await list.load();
  await list.answer(1, moved);
  expect(list.shown()).toEqual([FooterRefreshing, 1, 1, 2]);
  // Row 1 is missing here but stays until a later refresh, and 0, 3 and 4 go behind the held rows.
  // Four rows at two a page make page 2.
  await list.answer(2, pageOf(1, 2, 0, 2, 3, 4));
  expect(list.asked).toEqual(['old 1', 'old 2', 'old 1-4']);
  // The user has passed the first two, so they keep their places.
  expect(list.shown()).toEqual([Idle, 2, 1, 2, 0, 3, 4]);
});

test('a row that has changed meanwhile is still the same, whatever it is known by', async () => {
  const pager = createPager<{ houseId: string; price: number }>(2);
  let list: PagedList<{ houseId: string; price: number }> = emptyList;
  const holder: ListHolder<{ houseId: string; price: number }> = {
    read: () => list,
    apply: (event, received) => {
      list = { ...list, ...(received ?? changesOn(true)[event as 'START_LOAD']) };
    },
  };
  const estates = ['a', 'b', 'c', 'd', 'e'].map((houseId) => ({ houseId, price: 1 }));
  // The rows are copied, or the price change below would reach the rows already held and the test
  // would prove nothing.
  const request = async ({ page, size }: Paging) => ({
    data: estates.slice((page - 1) * size, page * size).map((estate) => ({ ...estate })),
    page,
    totalPages: Math.ceil(estates.length / size),
    totalRecords: estates.length,
  });
  await pager.refresh(holder, request);
  for (const estate of estates) estate.price = 2;
  // Page 2 now brings b and c with a total of 6 instead of 5, so four rows are asked for from the
  // top: new, a, b, c. They are matched by houseId, since the price differs; a and b keep their
  // places with the new price.
  estates.unshift({ houseId: 'new', price: 2 });
  await pager.load(holder);
  expect(list.rows.map(({ houseId, price }) => `${houseId}${price}`)).toEqual(['a2', 'b2', 'new2', 'c2']);
});

test('a failed first page is what the next load asks for', async () => {
  const list = openList();
  await list.refresh();
  await list.answer(0, noNetwork());
  await list.load();
  await list.answer(1, pageOf(1, 2, 1, 2));
  // No rows are held after the failure, so load asks for page 1, not page 2.
  expect(list.asked).toEqual(['old 1', 'old 1']);
  expect(list.shown()).toEqual([Idle, 1, 1, 2]);
});

test('the filter menu opens with the filter in force and can be emptied', () => {
  const list = openList();
  list.proofFilterIndex();
  expect(list.state().statusKeys).toEqual([5]);
  list.resetFilter();
  // Emptying the menu leaves the applied status alone.
  expect(list.state()).toMatchObject({ statusKeys: [], status: [5] });
});
