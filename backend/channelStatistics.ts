/*
 * Counts reports, visits, subscriptions, signings and sales for the inner or outer channel, by
 * store, by agent or by the channel's own staff. A `Level` describes one such grouping: who gets a
 * row, to whom an order belongs, what a search looks in and how a row is written. `countedRows`
 * does the counting for any level, and the pages and the totals both build on it, so they follow
 * the same search and period.
 */
import type { Account } from './accounts.ts';
import { type Call, paginate } from './endpoint.ts';
import { isSpecialist } from './records/companies.ts';
import type { Report } from './records/orders.ts';
import { careOf, isInnerOperator } from './records/storeCare.ts';
import type { Store } from './records/stores.ts';
import type { Records } from './records.ts';
import { countStages, ordersWithin, peopleOf, type StageOrder } from './statistics.ts';

export type Channel = 'inner' | 'outer';

/** The channel's employee who looks after the store. */
const operatorOf = (records: Records, channel: Channel, store: Store) =>
  channel === 'inner' ? careOf(records, store).operator : store.specialist;

/** Who looked after the store when the report was made. This person is credited with the report's orders. */
const operatorThen = (channel: Channel, { operator, specialist }: Report) =>
  channel === 'inner' ? operator : specialist;

/** The store's manager: the owner of its company. */
export const managerOf = ({ company }: Store) => company.owner;

type Counts = ReturnType<typeof countStages>;

/**
 * One way to group orders. `ownerOf` must return the same object that stands in `owners`, since
 * they are compared by identity, or null for an order that counts for nobody here.
 */
interface Level<Owner> {
  owners: Owner[];
  ownerOf: (entry: StageOrder) => Owner | null;
  /** Texts by which a search finds a store or person, with all their orders. */
  textsOf: (owner: Owner) => (string | undefined)[];
  /** Texts by which a search finds a single order, such as the report's number. */
  orderTexts: (entry: StageOrder) => (string | undefined)[];
  replyOf: (owner: Owner) => object;
}

/**
 * Not every order has a subscription yet, so the second text may be undefined. The search skips
 * it.
 */
const numbersOf = ({ report, subscription }: StageOrder) => [report.number, subscription?.number];
const estateOf = ({ report: { estate } }: StageOrder) => [estate.name, estate.address];
const peopleTexts = (people: (Account | null)[]) =>
  people.flatMap((person) => (person ? [person.name, person.phone] : []));

/** The request may name an operator. Returns a check that only this person passes. */
function isWantedBy({ body }: Call, channel: Channel) {
  // The two channels send the operator's id under different names.
  const operatorId = channel === 'inner' ? body.operateUserId : body.outerUserId;
  // Without an id in the request everybody passes, even null for a store without an operator. With
  // an id, null fails.
  return (person: Account | null) => !operatorId || person?.userId === operatorId;
}

/**
 * Groups by store. If an operator is requested, the stores are those they look after now plus
 * those where they were credited with a report. A store handed from A to B thus appears for both,
 * but A's row counts only the reports from A's time.
 */
function storeLevel(call: Call, channel: Channel): Level<Store> {
  const { records } = call;
  const operator = (store: Store) => operatorOf(records, channel, store);
  const isWanted = isWantedBy(call, channel);
  const counts = (report: Report) => isWanted(operatorThen(channel, report));
  // Looks at the reports of all days, so a store stays in the list even if its orders lie outside
  // the requested period.
  const served = new Set(records.reports.filter(counts).map(({ store }) => store));
  return {
    owners: records.stores.filter((store) => isWanted(operator(store)) || served.has(store)),
    // Decides by who was in charge when the report was made. Using the present operator would move
    // old orders to the successor.
    ownerOf: ({ report }) => (counts(report) ? report.store : null),
    textsOf: (store) => [
      store.name,
      store.company.brand,
      store.district.label,
      store.tradeArea.label,
      store.address,
      ...peopleTexts([operator(store), managerOf(store)]),
    ],
    // The order's numbers and estate are searched in addition to the store's texts, so a report
    // number leads to its store.
    orderTexts: (entry) => [...numbersOf(entry), ...estateOf(entry)],
    replyOf: (store) => storeFacts(records, channel, store),
  };
}

/**
 * The facts shown about a store. A missing manager or operator gives empty texts, so the fields
 * are present in every reply.
 */
export function storeFacts(records: Records, channel: Channel, store: Store) {
  const manager = managerOf(store);
  const operator = operatorOf(records, channel, store);
  return {
    storeId: store.id,
    storeName: store.name,
    brandName: store.company.brand,
    storeRegionName: store.district.label,
    storeDistrictName: store.tradeArea.label,
    storeAddress: store.address,
    managerName: manager?.name ?? '',
    managerPhone: manager?.phone ?? '',
    operateUserId: operator?.userId ?? '',
    operateUserName: operator?.name ?? '',
    operateUserPhone: operator?.phone ?? '',
  };
}

/**
 * Groups the orders of the one store in the request by agent. The period goes into the choice of
 * people as well, because `peopleOf` gets the orders of those days.
 */
function agentLevel({ records, body }: Call): Level<Account> {
  const stores = records.stores.filter(({ id }) => id === body.storeId);
  return {
    owners: peopleOf(records, stores, ordersWithin(records, { from: body.startTime, to: body.endTime })),
    // Checks the store first, so an agent's orders from another store do not count here.
    ownerOf: ({ report, order }) => (report.store.id === body.storeId ? order.agent : null),
    textsOf: ({ name }) => [name],
    orderTexts: estateOf,
    replyOf: ({ userId, name, phone }) => ({
      id: userId,
      agentId: userId,
      agentName: name,
      agentPhone: phone,
    }),
  };
}

/** Statistics for each person on the channel's staff. Former staff are included if they have orders. */
function operatorLevel({ records }: Call, channel: Channel): Level<Account> {
  const present = records.accounts.filter(channel === 'inner' ? isInnerOperator : isSpecialist);
  // Reports without an operator give an empty list, which `flatMap` drops, so no null gets among
  // the owners. Repeated names disappear in the set below.
  const former = records.reports.flatMap((report) => operatorThen(channel, report) ?? []);
  return {
    owners: [...new Set([...present, ...former])],
    ownerOf: ({ report }) => operatorThen(channel, report),
    textsOf: ({ name, phone }) => [name, phone],
    orderTexts: numbersOf,
    replyOf: ({ userId, name, phone }) => ({ userId, userName: name, userPhone: phone }),
  };
}

/**
 * Stores or people with their order counts for the requested days. A search keeps those that match or have
 * matching orders.
 */
function countedRows<Owner>({ records, body }: Call, level: Level<Owner>) {
  const word = (body.searchText ?? '').trim();
  // Without a search word everything matches. Otherwise a text must contain the word with the same
  // upper and lower case, and undefined texts never match.
  const finds = (texts: (string | undefined)[]) => !word || texts.some((text) => text?.includes(word));
  const orders = ordersWithin(records, { from: body.startTime, to: body.endTime });
  return level.owners.flatMap((owner) => {
    // If the owner matches, all their orders count. Otherwise only the matching orders do:
    // searching for a store's name shows its full counts, while searching for one report's number
    // shows its store with a report count of 1.
    const isFound = finds(level.textsOf(owner));
    const counts = countStages(
      orders,
      (entry) => level.ownerOf(entry) === owner && (isFound || finds(level.orderTexts(entry))),
    );
    // An owner who matches stays even with zero orders, so without a search all owners are listed.
    return isFound || Object.values(counts).some((count) => count > 0) ? [{ owner, counts }] : [];
  });
}

/**
 * The order is part of the request format: `orderType` 1 sorts by the first key, 2 by
 * `takeLookCount`, and so on to 5.
 */
const countKeys: (keyof Counts)[] = [
  'reportCount',
  'takeLookCount',
  'subscribeCount',
  'signCount',
  'sellCount',
];

function pageOfRows<Owner>(call: Call, level: Level<Owner>) {
  const { orderType, seq } = call.body.orderByVO ?? {};
  // Without `orderByVO` the index is NaN and the key undefined, so the rows keep the order of the
  // level's owners.
  const key = countKeys[orderType - 1];
  const rows = countedRows(call, level);
  // A `seq` of 1 sorts descending: counts of 3 and 5 give 2 * -1 for (5, 3), which puts 5 first.
  // Any other value sorts ascending. Sorting precedes paging, so it covers all rows and not just
  // one page.
  if (key) rows.sort((a, b) => (a.counts[key] - b.counts[key]) * (seq === 1 ? -1 : 1));
  return paginate(rows, call.body, ({ owner, counts }) => ({ ...level.replyOf(owner), ...counts }));
}

/** The totals over all pages. */
function totalsOf<Owner>(call: Call, level: Level<Owner>) {
  const rows = countedRows(call, level);
  // Adds up the rows after the search, so the totals match the rows that the pages show.
  const sum = (key: keyof Counts) => rows.reduce((total, { counts }) => total + counts[key], 0);
  return {
    reportTotalCount: sum('reportCount'),
    takeLookTotalCount: sum('takeLookCount'),
    subscribeTotalCount: sum('subscribeCount'),
    signTotalCount: sum('signCount'),
    sellTotalCount: sum('sellCount'),
  };
}

/**
 * The entry points for the endpoints. They return different levels of the same figures, all
 * computed anew from the records at each call.
 */
export const channelStatistics = {
  // With a store in the request, the totals cover its agents. Without one, they cover the stores
  // and add how many there are, after the search.
  totals: (call: Call, channel: Channel) =>
    call.body.storeId
      ? totalsOf(call, agentLevel(call))
      : {
          ...totalsOf(call, storeLevel(call, channel)),
          storeTotalCount: countedRows(call, storeLevel(call, channel)).length,
        },
  stores: (call: Call, channel: Channel) => pageOfRows(call, storeLevel(call, channel)),
  // Needs no channel, because an agent's counts in a store do not depend on who looks after it.
  agents: (call: Call) => pageOfRows(call, agentLevel(call)),
  operatorTotals: (call: Call, channel: Channel) => totalsOf(call, operatorLevel(call, channel)),
  operators: (call: Call, channel: Channel) => pageOfRows(call, operatorLevel(call, channel)),
};
