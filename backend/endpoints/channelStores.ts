/*
 * Reports on passed stores, their companies, agents and reported orders for a region, search text
 * and period. `wantedStores` checks the grant and picks the stores, and both `totals` and `table`
 * build on it. The period doesn't narrow that choice. It applies to each figure separately, by the
 * date that belongs to it.
 */
import type { ChannelStoreTotals } from '../../src/data/dataCenter/channelStore/ChannelStoreApi.ts';
import { type Call, type EndpointTable, paginate, requireGrant } from '../endpoint.ts';
import { type Partner, partnerStatus } from '../records/companies.ts';
import type { Store } from '../records/stores.ts';
import { regionCities } from '../regions.ts';
import { matches } from '../settlementRules.ts';
import { agentsOf, countStages, hasPassedWithin, isIn, ordersWithin } from '../statistics.ts';
import { isBetween } from '../time.ts';

const SPECIALIST = '2';

/**
 * Returns a filter by region and search text. The text must occur in `names`. If `queryType` is `SPECIALIST`,
 * it must occur in the specialist's name or phone number instead.
 */
function isWanted({ body }: Call) {
  // A partner without a specialist yields empty texts instead of failing.
  const textsOf = (partner: Partner, names: string[]) =>
    body.queryType === SPECIALIST ? [partner.specialist?.name ?? '', partner.specialist?.phone ?? ''] : names;
  return (partner: Partner & Parameters<typeof isIn>[0], names: string[]) =>
    isIn(partner, body) && matches(body.search, textsOf(partner, names));
}

const daysOf = ({ body }: Call) => ({ from: body.startTime, to: body.endTime });

function wantedStores(call: Call) {
  // `totals` and `table` have no check of their own, so they rely on this one.
  requireGrant(call, 'dataCenterStoreBtn');
  const wanted = isWanted(call);
  return call.records.stores.filter(
    (store) => store.status === partnerStatus.passed && wanted(store, [store.name]),
  );
}

function totals(call: Call): ChannelStoreTotals {
  const { records } = call;
  const days = daysOf(call);
  const stores = wantedStores(call);
  const wanted = isWanted(call);
  // Lets a company be found by the name of one of its stores, whatever that store's status. The
  // company's own name isn't searched.
  const storeNames = (company: Store['company']) =>
    records.stores.filter((store) => store.company === company).map(({ name }) => name);
  // Companies and stores count by when they passed, agents by when they joined. If a store passed
  // last year and an agent joined it this week, this week's figures gain an agent but no store.
  return {
    companyNumTotal: records.companies.filter(
      (company) => hasPassedWithin(company, days) && wanted(company, storeNames(company)),
    ).length,
    storeNumTotal: stores.filter((store) => hasPassedWithin(store, days)).length,
    agentNumTotal: agentsOf(records, stores).filter(({ joinedStoreAt }) =>
      isBetween(joinedStoreAt, days.from, days.to),
    ).length,
    reportNumTotal: countStages(ordersWithin(records, days), ({ report }) => stores.includes(report.store))
      .reportCount,
  };
}

const ASCENDING = 1;

function table(call: Call) {
  const orders = ordersWithin(call.records, daysOf(call));
  // Counts are needed for all matching stores, not just one page, because sorting by count comes
  // before paging.
  const rows = wantedStores(call).map((store) => ({
    store,
    count: countStages(orders, ({ report }) => report.store === store).reportCount,
  }));
  const { orderBy } = call.body;
  // Without `orderBy`, rows stay in the order of the records. 1 turns counts of 3, 1, 2 into 1, 2,
  // 3, and any other truthy value into 3, 2, 1. Sorting affects only the array made by `map`.
  if (orderBy) rows.sort((a, b) => (orderBy === ASCENDING ? a.count - b.count : b.count - a.count));
  return paginate(rows, call.body, ({ store, count }) => ({
    id: store.id,
    cityName: regionCities.find(({ code }) => code === store.cityCode)?.label ?? '',
    companyName: store.company.name,
    storeName: store.name,
    areaTrade: `${store.district.label}/${store.tradeArea.label}`,
    legalPersonName: store.company.legalPerson,
    legalPersonMobile: store.company.legalPersonPhone,
    agentName: agentsOf(call.records, [store])
      .map(({ name }) => name)
      .join('、'),
    reportNum: String(count),
    externalName: store.specialist?.name ?? '',
  }));
}

/** New companies, stores and agents, and the stores' report counts. */
export const channelStoreEndpoints: EndpointTable = {
  'POST /report/getChannelStoreDetail': totals,
  'POST /report/getChannelStoreTable': table,
  'POST /report/getStoreList': (call) => {
    // This list doesn't go through `wantedStores`, so it needs its own check.
    requireGrant(call, 'dataCenterStoreBtn');
    const { records, body } = call;
    const found = records.stores.filter(
      ({ status, name }) => status === partnerStatus.passed && matches(body.keyword, [name]),
    );
    return paginate(found, body, ({ id, name }) => ({ id, name }));
  },
};
