/*
 * Checks that the figures in both channels agree at every level: totals against stores, stores
 * against agents, and operators against their stores. Each request goes through `ask`, which adds
 * the shared period and page size. `sumOf` and `totalsOf` then turn rows and totals into arrays in
 * the order of `counts`, so that they can be compared directly.
 */
import { testBackend } from './testBackend.ts';
import { DAY, day } from './time.ts';

interface Rows {
  data: Record<string, number & string>[];
  totalRecords: number;
}
type Totals = Record<string, number>;

const counts = ['report', 'takeLook', 'subscribe', 'sign', 'sell'];
/**
 * A count that a row lacks is taken as 0: rows with a reportCount of 2 and 3 and nothing else give
 * [5, 0, 0, 0, 0].
 */
const sumOf = ({ data }: Rows) =>
  counts.map((key) => data.reduce((sum, row) => sum + (row[`${key}Count`] ?? 0), 0));
const totalsOf = (totals: Totals) => counts.map((key) => totals[`${key}TotalCount`]);

describe.each([
  ['inner', 'inner', 'operateUserId'],
  ['outer', 'outer', 'outerUserId'],
])('in the %s channel', (channel, login, operatorKey) => {
  const { as } = testBackend();
  // `sumOf` sees only the rows of one page, so the size must not be smaller than the number of
  // rows.
  const period = { startTime: day(Date.now() - 60 * DAY), endTime: day(Date.now()), size: 100 };
  const ask = <Reply>(path: string, more = {}) =>
    as(login)<Reply>(`POST /${channel}Canal/${path}`, { ...period, ...more });

  test.each(['', '湖', 'BB'])(
    'the totals for "%s" are the sum of the stores, and each store is the sum of its agents',
    (searchText) => {
      const stores = ask<Rows>('data/list', { searchText });
      const totals = ask<Totals>('data', { searchText });
      expect(totalsOf(totals)).toEqual(sumOf(stores));
      expect(totals.storeTotalCount).toBe(stores.totalRecords);
      expect(totals.reportTotalCount).toBeGreaterThan(0);
      if (searchText) return;
      for (const store of stores.data) {
        const { storeId } = store;
        expect(sumOf(ask<Rows>('data/user', { storeId }))).toEqual(sumOf({ data: [store], totalRecords: 1 }));
        expect(totalsOf(ask<Totals>('data', { storeId }))).toEqual(sumOf({ data: [store], totalRecords: 1 }));
      }
    },
  );

  test("an operator's figures are the sum of their stores", () => {
    const operators = ask<Rows>('user/list', { orderByVO: { orderType: 1, seq: 1 } });
    expect(totalsOf(ask<Totals>('user/count'))).toEqual(sumOf(operators));
    const [best] = operators.data;
    expect(best?.reportCount).toBeGreaterThan(0);
    // The store list, narrowed to one operator, must add up to that operator's own row.
    expect(sumOf(ask<Rows>('data/list', { [operatorKey]: best?.userId }))).toEqual(
      sumOf({ data: operators.data.slice(0, 1), totalRecords: 1 }),
    );
  });
});
