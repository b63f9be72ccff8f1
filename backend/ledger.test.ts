/*
 * Checks two reports against the records behind them: the ledger of subscriptions with its
 * matching table, and the totals per store. The first test leads one subscription through its
 * stages and asks both views after each change; the second compares totals with the sum of their
 * rows.
 */
import { sellSubscription, signSubscription } from './records/orders.ts';
import { testBackend } from './testBackend.ts';
import { day } from './time.ts';

interface Page {
  totalRecords: number;
  data: { id: string; storeName: string; reportNum: string; status: string }[];
}
const today = day(Date.now());
const days = { startTime: today, endTime: today };

test('a subscription is in the ledger once it has passed, with its current status', () => {
  const { records, as } = testBackend();
  const ledger = (filter: object) =>
    as('manager')<Page>('POST /report/newHouseParameterReport/v3', { ...days, ...filter }).totalRecords;
  const table = (filter: object) =>
    as('manager')<Page>('POST /report/newHouseParameterData/v2', { ...days, ...filter }).totalRecords;
  const before = ledger({});
  // A rejected subscription isn't in the ledger, so its copy starts outside it too.
  const old = records.subscriptions.find(({ status }) => status === 'rejected');
  if (!old) throw new Error('there is always one');
  // An unusual room makes the copy findable by floor and number together, as `9904`.
  const room = { ...old.room, floor: '99', roomNumber: '04' };
  const subscription = { ...old, id: 'new', number: 'RG-NEW', room, createdAt: `${today} 10:00:00` };
  // The records hold this very object, so the status changes below take effect without a request.
  records.subscriptions.push(subscription);
  expect(ledger({})).toBe(before);
  subscription.status = 'passed';
  expect(ledger({})).toBe(before + 1);
  expect(ledger({ startTime: '2020-01-01', endTime: '2020-12-31' })).toBe(0);

  const search = 'rg-new';
  // Tries each status code and keeps those that find the subscription, which shows that it has
  // exactly one status. The lower-case search must still match `RG-NEW`.
  const found = () => [1, 2, 3, 4, 5, 6].filter((queryStatus) => ledger({ search, queryStatus }) === 1);
  const inTable = () =>
    [1, 2, 3, 4, 5, 6].filter((code) => table({ search, queryType: '6', queryStatus: String(code) }) === 1);
  expect([found(), inTable()]).toEqual([[1], [1]]);
  // The sale builds on the signing, so the subscription goes through both in this order.
  signSubscription(records, subscription);
  sellSubscription(records, subscription);
  expect([found(), inTable()]).toEqual([[3], [3]]);
  subscription.status = 'withdrawing';
  // The same state has code 4 in the ledger but 5 in the table. Withdrawal takes precedence over
  // the sale that already exists.
  expect([found(), inTable()]).toEqual([[4], [5]]);
  // `queryType` picks the searched field: 5 matches the number of the subscription, 4 the room,
  // and 1 neither of them.
  expect(ledger({ search, queryType: 1 })).toBe(0);
  expect(ledger({ search, queryType: 5 })).toBe(1);
  expect(ledger({ search: '9904', queryType: 4 })).toBe(1);
});

test('the totals of the stores are the sum of their rows, in each region and for each specialist', () => {
  const { records, as } = testBackend();
  const ask = as('outer');
  const { reports } = records;
  // Empty dates mean no limit, which is why the first total can equal the count of all reports.
  const month = { startTime: '', endTime: '' };
  const [store] = records.stores;
  const filters = [
    {},
    { areaId: store?.district.value },
    { search: store?.specialist?.name, queryType: '2' },
    { search: store?.name, queryType: '1' },
  ];
  const counts = filters.map((filter) => {
    // The rows must fit on one page, or their sum would fall short of the total.
    const body = { ...month, ...filter, size: 50 };
    const total = ask<{ reportNumTotal: number }>('POST /report/getChannelStoreDetail', body).reportNumTotal;
    const rows = ask<Page>('POST /report/getChannelStoreTable', { ...body, orderBy: 2 }).data;
    const numbers = rows.map(({ reportNum }) => Number(reportNum));
    // `orderBy: 2` puts the most reports first. The figures arrive as text and are converted
    // before comparing, since "9" would sort after "10".
    expect(numbers).toEqual(numbers.toSorted((a, b) => b - a));
    expect(numbers.reduce((sum, number) => sum + number, 0)).toBe(total);
    return total;
  });
  expect(counts[0]).toBe(reports.length);
  expect(counts[1]).toBeLessThan(reports.length);
  // Compares the store objects by identity, so reports must refer to the same object as
  // `records.stores`.
  expect(counts[3]).toBe(reports.filter((report) => report.store === store).length);
});
