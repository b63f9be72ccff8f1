/*
 * Computes the figures and charts of a city's data board for the requested days. The endpoints
 * start from `periodOf`, which checks the grant and gathers the orders of the period, together
 * with the sales that count as deals. Charts over time cut the period into spans with `spansOf`,
 * compute one value per span, and pass names and values to `seriesInfo` in the same order. Nothing
 * is cached or stored, so each request counts anew from the records.
 */
import type { DataBoardAnswers, SeriesInfo } from '../../src/data/dataBoard/types.ts';
import { type Call, type EndpointTable, requireGrant } from '../endpoint.ts';
import { innerChannel, storeTermsOf } from '../records/settlements.ts';
import {
  agentsOf,
  type Days,
  daysOf,
  dealStateOf,
  hasPassedWithin,
  isIn,
  ordersWithin,
  type StageOrder,
  type StageOrders,
} from '../statistics.ts';
import { DAY, day, isBetween, startOfDay, timeOf } from '../time.ts';

/** Homes to sell per day. */
const DAILY_TARGET = 0.5;

const TOP = 10;

/**
 * A sale whose subscription is known to exist, so that sums of money can read it without a check.
 * The filter in `periodOf` ensures this.
 */
interface Deal extends StageOrder {
  subscription: NonNullable<StageOrder['subscription']>;
}

/** The requested days, with the city's orders. */
interface Period {
  days: { from: string; to: string };
  orders: StageOrders;
  /** Passed sales, except those withdrawn or being withdrawn. */
  deals: Deal[];
}

/**
 * All endpoints of the board call this, even where they need only the days, so the grant is
 * checked for each of them.
 */
function periodOf(call: Call): Period {
  requireGrant(call, 'dataBoardBtn');
  const { records, body } = call;
  const days = daysOf(call);
  // An order counts for the city of the store that reported it, not for the city of the estate.
  const inCity = ({ report }: StageOrder) => isIn(report.store, { cityId: body.cityCode });
  const all = ordersWithin(records, days);
  const orders = {
    report: all.report.filter(inCity),
    takeLook: all.takeLook.filter(inCity),
    subscribe: all.subscribe.filter(inCity),
    sign: all.sign.filter(inCity),
    sell: all.sell.filter(inCity),
  };
  // A deal needs both a passed sale and a subscription whose state is sold or settled. Without a
  // subscription, `state` is undefined and the sale is left out.
  const deals = orders.sell.filter((entry): entry is Deal => {
    const state = entry.subscription && dealStateOf(records, entry.subscription);
    return entry.order.status === 'passed' && (state === 'sold' || state === 'settled');
  });
  return { days, orders, deals };
}

/**
 * Depends on the terms of the store that made the report, not on anything saved with the order.
 */
const isInner = ({ records }: Call, { report }: StageOrder) =>
  storeTermsOf(records, report.store).channel === innerChannel;

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** Splits the period into days; if there are more than `most`, into up to five spans. Omits future days. */
function spansOf({ from, to }: Period['days'], most = Number.POSITIVE_INFINITY) {
  const start = timeOf(`${from} 00:00:00`);
  // Stops at today, so charts don't end in a row of empty days.
  const end = Math.min(timeOf(`${to} 00:00:00`), startOfDay(Date.now()));
  // Both ends count, hence the 1: from the 1st to the 3rd is three days. Rounding absorbs the hour
  // that a clock change adds or takes away. A period that lies wholly in the future gives 0 and
  // thus no spans.
  const count = Math.max(0, Math.round((end - start) / DAY) + 1);
  // With `most` at 7, a period of 31 days gets spans of 7 days: 1-7, 8-14, 15-21, 22-28 and 29-31.
  // The last one is cut off at the end. Eight days give four spans of two days.
  const size = count > most ? Math.ceil(count / 5) : 1;
  return Array.from({ length: Math.ceil(count / size) }, (_, index) => ({
    from: day(start + index * size * DAY),
    to: day(Math.min(end, start + ((index + 1) * size - 1) * DAY)),
  }));
}

/**
 * Up to this many days, a chart shows each day on its own. Longer periods are joined into spans.
 */
const WEEK = 7;

/** For example "12/1", "12/1-6" or "11/28-12/3". */
function spanName({ from, to }: { from: string; to: string }) {
  // Drops the year and leading zeros: "2024-12-01" becomes "12-01" and then "12/1".
  const short = (text: string) => text.slice(5).split('-').map(Number).join('/');
  if (from === to) return short(from);
  // The month of the end is left out if year and month are the same as at the start.
  return `${short(from)}-${from.slice(0, 7) === to.slice(0, 7) ? Number(to.slice(8)) : short(to)}`;
}

/**
 * Keeps the type of the entries, so filtered deals still have their subscription.
 */
const within = <Entry extends StageOrder>(entries: Entry[], { from, to }: Days) =>
  entries.filter(({ order }) => isBetween(order.createdAt, from, to));

/** A chart's data. If all values are 0 or null, `coordinates` is empty, and the app shows no chart. */
const seriesInfo = (names: string[], series: Record<string, (number | null)[]>): SeriesInfo => ({
  keyWords: Object.keys(series),
  dataList: Object.values(series),
  coordinates: Object.values(series).flat().some(Boolean) ? names : [],
});

/**
 * Shows one point per day however long the period is, as `spansOf` gets no maximum here. `stages`
 * gives the orders to count and the name of each line.
 */
function dailyInfo({ days, orders }: Period, stages: Partial<Record<keyof StageOrders, string>>) {
  const spans = spansOf(days);
  const counts = (stage: keyof StageOrders) => {
    // Counts all orders in one pass, and the days are then looked up. Days without orders are
    // missing from the map and become 0, so each line has as many points as there are names.
    const byDay = new Map<string, number>();
    for (const { order } of orders[stage]) {
      const date = order.createdAt.slice(0, 10);
      byDay.set(date, (byDay.get(date) ?? 0) + 1);
    }
    return spans.map(({ from }) => byDay.get(from) ?? 0);
  };
  return seriesInfo(
    spans.map(spanName),
    Object.fromEntries(
      Object.entries(stages).map(([stage, name]) => [name, counts(stage as keyof StageOrders)]),
    ),
  );
}

/** Districts with subscriptions or sales, most sales first. */
function regionInfo(subscribed: StageOrder[], deals: Deal[], districtOf: (entry: StageOrder) => string) {
  const count = (entries: StageOrder[], name: string) =>
    entries.filter((entry) => districtOf(entry) === name).length;
  // Names come from both lists, so a district that has only sales still gets a row. Equal sales
  // are ordered by subscriptions.
  const rows = [...new Set([...subscribed, ...deals].map(districtOf))]
    .map((name) => ({ name, subscribed: count(subscribed, name), sold: count(deals, name) }))
    .sort((a, b) => b.sold - a.sold || b.subscribed - a.subscribed);
  return seriesInfo(
    rows.map(({ name }) => name),
    { 认购套数: rows.map((row) => row.subscribed), 成交套数: rows.map((row) => row.sold) },
  );
}

function indicators(call: Call): DataBoardAnswers['indicatorsInfo'] {
  const { days, orders, deals } = periodOf(call);
  // Counts all requested days, including future ones, unlike `spansOf`. The target therefore
  // covers the full period: 30 days call for 15 homes, and 6 deals give a completion of 0.4.
  const count = Math.round((timeOf(`${days.to} 00:00:00`) - timeOf(`${days.from} 00:00:00`)) / DAY) + 1;
  const amounts = deals.map(({ subscription }) => subscription);
  return {
    completion: deals.length / (DAILY_TARGET * count),
    totalGMV: sum(amounts.map(({ money }) => money)),
    payment: sum(
      amounts.map(({ commission, companyIncome, dealPrize }) => commission + companyIncome + dealPrize),
    ),
    companyIncome: sum(amounts.map(({ companyIncome }) => companyIncome)),
    reportNumber: orders.report.length,
    takeLookNumber: orders.takeLook.length,
    subscribeNumber: orders.subscribe.length,
  };
}

/** The platform's income in each span of days, and the total of all spans before it. */
function retained(call: Call) {
  const { days, deals } = periodOf(call);
  const spans = spansOf(days, WEEK);
  const added = spans.map((span) =>
    sum(within(deals, span).map(({ subscription }) => subscription.companyIncome)),
  );
  // The second series sums the spans before each one: added income of 5, 3 and 4 gives 0, 5 and 8.
  // It starts at 0 because income from before the period isn't included.
  return seriesInfo(spans.map(spanName), {
    新增留存: added,
    原有留存: added.map((_, index) => sum(added.slice(0, index))),
  });
}

function top(call: Call): DataBoardAnswers['topInfo'] {
  // Groups by the estate object and not by its name, so two estates of the same name stay apart.
  // `subscribeAllNumber` is the number of deals.
  return [...Map.groupBy(periodOf(call).deals, ({ report }) => report.estate)]
    .map(([{ name }, deals]) => ({ newHouseName: name, subscribeAllNumber: deals.length }))
    .sort((a, b) => b.subscribeAllNumber - a.subscribeAllNumber)
    .slice(0, TOP);
}

function channels(call: Call): DataBoardAnswers['channelInfo'] {
  const { deals } = periodOf(call);
  // Without deals there are no shares, and dividing by their number would give NaN.
  if (deals.length === 0) return {};
  const localCompany = deals.filter((deal) => isInner(call, deal)).length / deals.length;
  // The shares are fractions that add up to 1: three inner deals out of four give 0.75 and 0.25.
  return { localCompany, otherCompany: 1 - localCompany };
}

function channelDetail(call: Call) {
  const { days, deals } = periodOf(call);
  const spans = spansOf(days, WEEK);
  const rows = spans.map((span) => {
    const sold = within(deals, span);
    const inner = sold.filter((deal) => isInner(call, deal)).length;
    return { inner, outer: sold.length - inner };
  });
  // A span without sales has no share, so it gets null and not 0. `seriesInfo` treats both as
  // nothing to show when it decides whether the chart is empty.
  return seriesInfo(spans.map(spanName), {
    内渠单量: rows.map(({ inner }) => inner),
    外渠单量: rows.map(({ outer }) => outer),
    内渠占比: rows.map(({ inner, outer }) => (inner + outer ? inner / (inner + outer) : null)),
    外渠占比: rows.map(({ inner, outer }) => (inner + outer ? outer / (inner + outer) : null)),
  });
}

/** New stores and agents of the period, by specialist. */
function storeActivation(call: Call): DataBoardAnswers['storeInfo'] {
  const { days } = periodOf(call);
  const { records, body } = call;
  // Only stores with status 1 count, and their agents are counted through them.
  const stores = records.stores.filter(
    (store) => store.status === 1 && isIn(store, { cityId: body.cityCode }),
  );
  // Stores without a specialist share the value undefined, so they form one group of their own,
  // named 未分配.
  const specialists = [...new Set(stores.map(({ specialist }) => specialist))];
  const rows = specialists.map((specialist) => {
    const own = stores.filter((store) => store.specialist === specialist);
    return {
      userName: specialist?.name ?? '未分配',
      activationAgentNumber: agentsOf(records, own).filter(({ joinedStoreAt }) =>
        isBetween(joinedStoreAt, days.from, days.to),
      ).length,
      activationStoreNumber: own.filter((store) => hasPassedWithin(store, days)).length,
    };
  });
  // Rows without new stores or agents are hidden. They add 0 to the total, so it still equals the
  // sum of the rows shown.
  return {
    totalStoreNumber: sum(rows.map(({ activationStoreNumber }) => activationStoreNumber)),
    activationDetailDTOS: rows
      .filter((row) => row.activationAgentNumber + row.activationStoreNumber > 0)
      .sort((a, b) => b.activationStoreNumber - a.activationStoreNumber),
  };
}

/** Each brand's share of sales, in percent. */
function platforms(call: Call): DataBoardAnswers['platFormInfo'] {
  const { deals } = periodOf(call);
  const brandOf = ({ report }: StageOrder) => report.store.company.brand;
  // Without deals there are no brands either, so nothing is divided by 0. Each share is rounded to
  // one decimal by itself, so the sum can miss 100: three equal brands get 33.3 each.
  return [...new Set(deals.map(brandOf))]
    .map((name) => ({
      name,
      value: Number(
        ((100 * deals.filter((deal) => brandOf(deal) === name).length) / deals.length).toFixed(1),
      ),
    }))
    .sort((a, b) => b.value - a.value);
}

export const dataBoardEndpoints: EndpointTable = {
  'POST /dataBoard/indicators': indicators,
  'POST /dataBoard/retained': retained,
  'POST /dataBoard/region/deal': (call) => {
    // Districts here are those of the estates. The local variant below uses the districts of the
    // stores.
    const { orders, deals } = periodOf(call);
    return regionInfo(orders.subscribe, deals, ({ report }) => report.estate.district.label);
  },
  'POST /dataBoard/broken/line': (call) =>
    dailyInfo(periodOf(call), { report: '报备', takeLook: '带看', subscribe: '认购' }),
  'POST /dataBoard/conversion': (call) => {
    // Uses one period for the lines and the ratio, so both rest on the same orders. `conversion`
    // is viewings per subscription: 30 viewings and 12 subscriptions give 2.5. Without
    // subscriptions it is null.
    const period = periodOf(call);
    const { takeLook, subscribe } = period.orders;
    return {
      ...dailyInfo(period, { takeLook: '到访', subscribe: '认购' }),
      conversion: subscribe.length ? Number((takeLook.length / subscribe.length).toFixed(1)) : null,
    };
  },
  'POST /dataBoard/top': top,
  'POST /dataBoard/channel': channels,
  'POST /dataBoard/channel/detail': channelDetail,
  'POST /dataBoard/region/local/deal': (call) => {
    const { orders, deals } = periodOf(call);
    // Applied to subscriptions as well as deals, so both series cover the inner channel only.
    const inner = (entry: StageOrder) => isInner(call, entry);
    return regionInfo(
      orders.subscribe.filter(inner),
      deals.filter(inner),
      ({ report }) => report.store.district.label,
    );
  },
  'POST /dataBoard/store/activation': storeActivation,
  'POST /dataBoard/platform/deal': platforms,
};
