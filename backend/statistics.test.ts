/*
 * Checks that the counting rules agree with what the backend's endpoints and order records show.
 * The first test compares countStages with the totals of the five list endpoints for the same
 * days. The second signs and sells one subscription directly in the records, then counts again by
 * district. Each test builds its own backend, so the orders added by one don't reach the other.
 */
import { sellSubscription, signSubscription } from './records/orders.ts';
import { countStages, dealStateOf, isIn, ordersWithin } from './statistics.ts';
import { testBackend } from './testBackend.ts';
import { day } from './time.ts';

/**
 * The keys must equal those that countStages returns, since both results are compared as whole
 * objects.
 */
const lists = {
  reportCount: 'POST /estateOperation/reportList',
  takeLookCount: 'POST /estateOperation/takeLookList/V2',
  subscribeCount: 'POST /estateOperation/subscriptList',
  signCount: 'POST /estateOperation/draftList',
  sellCount: 'POST /estateOperation/finishedSaleList',
};

test('a period has as many orders as the order lists show for it', () => {
  const { records, as } = testBackend();
  const from = day(Date.now() - 30 * 86_400_000);
  const to = day(Date.now() - 10 * 86_400_000);
  const shown = Object.entries(lists).map(([key, list]) => [
    key,
    as('manager')<{ totalRecords: number }>(list, { createTimeStart: from, createTimeEnd: to }).totalRecords,
  ]);
  const counted = countStages(ordersWithin(records, { from, to }));
  expect(counted).toEqual(Object.fromEntries(shown));
  // Equality alone would also hold if both sides counted nothing, so each kind must occur in the
  // period.
  expect(Object.values(counted).every((count) => count > 0)).toBe(true);
});

test('a signing and a sale count for today, and only in the region of the store', () => {
  const { records } = testBackend();
  const subscription = records.subscriptions.find((entry) => dealStateOf(records, entry) === 'subscribed');
  if (!subscription) throw new Error('there is always one');
  const { store } = subscription.takeLook.report;
  const today = day(Date.now());
  const count = (areaId: string) =>
    countStages(ordersWithin(records, { from: today, to: today }), ({ report }) =>
      isIn(report.store, { areaId }),
    );
  // isIn treats an empty areaId as no filter, so this comparison needs a store in a second
  // district.
  const elsewhere = records.stores.find(({ district }) => district !== store.district)?.district.value ?? '';
  const before = { here: count(store.district.value), there: count(elsewhere) };
  signSubscription(records, subscription);
  // Must be checked before the sale: dealStateOf looks at a passed sale first and would then
  // return 'sold'.
  expect(dealStateOf(records, subscription)).toBe('signed');
  sellSubscription(records, subscription);
  expect(dealStateOf(records, subscription)).toBe('sold');
  // Orders count by their own creation day, so subscribeCount stays the same even though its deal
  // moved on.
  expect(count(store.district.value)).toEqual({
    ...before.here,
    signCount: before.here.signCount + 1,
    sellCount: before.here.sellCount + 1,
  });
  expect(count(elsewhere)).toEqual(before.there);
});
