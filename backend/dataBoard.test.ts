/*
 * Checks the dashboard's figures by comparing them with each other and with the records behind
 * them. Each test calls `testBackend` for itself, asks the routes as the manager, and changes the
 * records in place between two requests. Expected values come from an earlier reply, another route
 * or a count over the records, so no test depends on a fixed amount. The order matters for that
 * reason: the figures to compare with have to be read before the records change.
 */
import { sellSubscription, signSubscription } from './records/orders.ts';
import { dealStateOf } from './statistics.ts';
import { testBackend } from './testBackend.ts';
import { day } from './time.ts';

interface Indicators {
  totalGMV: number;
  companyIncome: number;
  reportNumber: number;
  takeLookNumber: number;
  subscribeNumber: number;
}
interface Series {
  coordinates: string[];
  dataList: number[][];
}

const today = day(Date.now());
/**
 * A day is 86,400,000 ms here, counted back from the current moment and then cut to a day by
 * `day`.
 */
const daysAgo = (days: number) => day(Date.now() - days * 86_400_000);
/**
 * The default covers a reply without the requested series, such as a missing `dataList[1]`, which
 * then counts as 0.
 */
const sum = (numbers: number[] = []) => numbers.reduce((total, number) => total + number, 0);

test('a sale raises every figure of its day and city, and no other', () => {
  const { records, as } = testBackend();
  // The filter is spread last, so it can add a city or replace the dates of today.
  const board = <Reply>(path: string, filter: object = {}) =>
    as('manager')<Reply>(`POST /dataBoard/${path}`, { startDate: today, endDate: today, ...filter });
  const sold = (filter?: object) => ({
    gmv: board<Indicators>('indicators', filter).totalGMV,
    regions: sum(board<Series>('region/deal', filter).dataList[1]),
    top: sum(
      board<{ subscribeAllNumber: number }[]>('top', filter).map(
        ({ subscribeAllNumber }) => subscribeAllNumber,
      ),
    ),
    channels: sum(board<Series>('channel/detail', filter).dataList.slice(0, 2).flat()),
  });
  // Filters that must not see the sale. The second one is sent together with today's `startDate`
  // and `endDate`, so the figures stay unchanged only if the user-defined dates win.
  const elsewhere = [
    { cityCode: '320200' },
    { userDefinedStartDate: daysAgo(9), userDefinedEndDate: daysAgo(2) },
  ];
  // The first two entries include the sale and the last two don't. The comparison below tells them
  // apart by `index < 2`, so the order has to stay the same in both lists.
  const before = [sold(), sold({ cityCode: '320500' }), ...elsewhere.map(sold)];
  const subscription = records.subscriptions.find((entry) => dealStateOf(records, entry) === 'subscribed');
  if (!subscription) throw new Error('there is always one');
  signSubscription(records, subscription);
  sellSubscription(records, subscription);
  const raised = ({ gmv, regions, top, channels }: ReturnType<typeof sold>) => ({
    gmv: gmv + subscription.money,
    regions: regions + 1,
    top: top + 1,
    channels: channels + 1,
  });
  expect([sold(), sold({ cityCode: '320500' }), ...elsewhere.map(sold)]).toEqual(
    before.map((figures, index) => (index < 2 ? raised(figures) : figures)),
  );
  // Withdrawing the subscription has to take its sale out of all four figures again.
  subscription.status = 'withdrawn';
  expect(sold()).toEqual(before[0]);
});

test("a sale counts for the channel in its store's terms, whoever follows up on the store", () => {
  const { records, as } = testBackend();
  const days = { startDate: daysAgo(60), endDate: today };
  // Both sides are rounded to six digits and compared as text, so 3 of 4 deals gives "0.750000"
  // whatever the floating-point remainder is.
  const share = () =>
    as('manager')<{ localCompany: number }>('POST /dataBoard/channel', days).localCompany.toFixed(6);
  const sold = records.sales.filter(({ subscription }) =>
    /^(sold|settled)$/.test(String(dealStateOf(records, subscription))),
  );
  const inner = sold.filter(({ subscription }) => {
    const { store } = subscription.takeLook.report;
    return records.storeTerms.some((terms) => terms.store === store && terms.channel === 100);
  });
  expect(share()).toBe((inner.length / sold.length).toFixed(6));
  // The inner channel now follows up on every store with status 1. If the share depended on
  // follow-ups, it would rise here.
  for (const { id } of records.stores.filter(({ status }) => status === 1))
    as('inner')('POST /innerCanal/store/follow/save', { storeId: id, message: '已回访' });
  expect(share()).toBe((inner.length / sold.length).toFixed(6));
});

test('estates with the same name are ranked separately', () => {
  const { records, as } = testBackend();
  const counts = () =>
    as('manager')<{ subscribeAllNumber: number }[]>('POST /dataBoard/top', {
      startDate: daysAgo(60),
      endDate: today,
    }).map(({ subscribeAllNumber }) => subscribeAllNumber);
  const before = counts();
  // With a single entry, merging estates by name would go unnoticed.
  expect(before.length).toBeGreaterThan(1);
  // Ranking by name instead of by estate would now collapse the list into one entry.
  for (const estate of records.estates) estate.name = '云栖花园';
  expect(counts()).toEqual(before);
});

test('the charts of a period, the channel stores and the home page add up to the same figures', () => {
  const { records, as } = testBackend();
  const days = { startDate: daysAgo(40), endDate: today };
  const ask = <Reply>(path: string) => as('manager')<Reply>(`POST /${path}`, { ...days, size: 1 });
  const { reportNumber, takeLookNumber, subscribeNumber, companyIncome } =
    ask<Indicators>('dataBoard/indicators');
  const counts = [reportNumber, takeLookNumber, subscribeNumber];
  // The series come in the order of `counts`. The conversion chart below has no series for
  // reports, hence `slice(1)`.
  expect(ask<Series>('dataBoard/broken/line').dataList.map(sum)).toEqual(counts);
  expect(ask<Series>('dataBoard/conversion').dataList.map(sum)).toEqual(counts.slice(1));
  // The additions of the period have to sum up to the income, and so do the last addition and the
  // last earlier total. With additions of 2, 3 and 5, the earlier totals are 0, 2 and 5: 2 + 3 + 5
  // = 10 and 5 + 5 = 10.
  const [added, before] = ask<Series>('dataBoard/retained').dataList;
  expect([sum(added), (added?.at(-1) ?? 0) + (before?.at(-1) ?? 0)]).toEqual([companyIncome, companyIncome]);

  const stores = as('manager')<Record<string, number>>('POST /report/getChannelStoreDetail', {
    startTime: days.startDate,
    endTime: days.endDate,
  });
  expect(stores.reportNumTotal).toBe(reportNumber);
  expect(ask<{ totalStoreNumber: number }>('dataBoard/store/activation').totalStoreNumber).toBe(
    stores.storeNumTotal,
  );

  // Marks all orders as passed, because the home page counts no others.
  for (const order of [...records.reports, ...records.takeLooks, ...records.subscriptions])
    order.status = 'passed';
  const { reportNum, takeLookNum, subscribeNum } = ask<Record<string, number>>(
    'dataBoard/store/manager/kanban',
  );
  expect([reportNum, takeLookNum, subscribeNum]).toEqual(counts);
});
