/*
 * Serves the deal ledger as two paged lists, a detail view and the table's column titles, each
 * behind the same grant. Both lists run through ledgerPage and differ only in their Codes, which
 * translate the numeric status and search type of the request into a deal state and a function
 * that returns the texts to search. To change what a number means for one list, change its Codes
 * and leave the other's alone.
 */
import { roleMap } from '../../src/utils/authority.ts';
import { ApiError, type Call, type EndpointTable, paginate, requireGrant } from '../endpoint.ts';
import { ledgerDetail, ledgerRow, namesOf } from '../ledgerResponses.ts';
import { roomText } from '../orderResponses.ts';
import type { Subscription } from '../records/orders.ts';
import { matches } from '../settlementRules.ts';
import { type DealState, dealStateOf, ordersWithin } from '../statistics.ts';
import { newestFirst } from '../time.ts';

/**
 * Each entry returns the texts of a subscription that one kind of search looks at. `satisfies`
 * checks the signatures but keeps the exact keys, which the destructuring below needs.
 */
const searches = {
  reportNo: ({ takeLook }) => [takeLook.report.number],
  estate: ({ takeLook }) => [takeLook.report.estate.name],
  store: ({ takeLook }) => [takeLook.report.store.name],
  room: (subscription) => [subscription.room.roomNumber, roomText(subscription)],
  subscribeNo: ({ number }) => [number],
  external: ({ takeLook }) => [takeLook.report.specialist?.name ?? ''],
  court: (subscription) => namesOf(subscription, roleMap.estateR),
  manager: (subscription) => namesOf(subscription, roleMap.estateS),
  director: (subscription) => namesOf(subscription, roleMap.estateD),
  brand: ({ takeLook }) => [takeLook.report.store.company.brand],
} satisfies Record<string, (subscription: Subscription) => string[]>;

const { reportNo, estate, store, room, subscribeNo, external, court, manager, director, brand } = searches;
/**
 * Because it walks over the whole object, a search added to `searches` is included here
 * automatically.
 */
const everywhere = (subscription: Subscription) =>
  Object.values(searches).flatMap((textsOf) => textsOf(subscription));

/** `queryStatus` 1 stands for the first of `states`, `queryType` 0 for the first of `searches`. */
interface Codes {
  states: DealState[];
  searches: ((subscription: Subscription) => string[])[];
}

const listCodes: Codes = {
  states: ['subscribed', 'signed', 'sold', 'withdrawing', 'withdrawn', 'settled'],
  searches: [
    everywhere,
    reportNo,
    estate,
    store,
    room,
    subscribeNo,
    external,
    court,
    manager,
    director,
    brand,
  ],
};
/**
 * The order differs from listCodes, so the same number can mean another state: `queryStatus` 4 is
 * 'withdrawing' there but 'settled' here.
 */
const tableCodes: Codes = {
  states: ['subscribed', 'signed', 'sold', 'settled', 'withdrawing', 'withdrawn'],
  searches: [everywhere, reportNo, estate, store, room, everywhere, subscribeNo],
};

/** Deals whose subscription passed its audit and was made on the requested days. */
function ledgerPage(call: Call, codes: Codes) {
  requireGrant(call, 'dataCenterParameterBtn');
  const { records, body } = call;
  // Codes start at 1, hence the minus one. A missing, zero or out-of-range status gives undefined,
  // which turns the state filter off.
  const state = body.queryStatus ? codes.states[Number(body.queryStatus) - 1] : undefined;
  // A search type outside the table falls back to searching everywhere.
  const textsOf = codes.searches[Number(body.queryType ?? 0)] ?? everywhere;
  // Entries without a subscription become empty arrays, which flatMap removes.
  const found = ordersWithin(records, { from: body.startTime, to: body.endTime })
    .subscribe.flatMap(({ subscription }) => subscription ?? [])
    .filter((subscription) => {
      // A subscription for which dealStateOf gives no state is left out even when no status was
      // requested.
      const own = dealStateOf(records, subscription);
      return own && (!state || own === state) && matches(body.search, textsOf(subscription));
    });
  return paginate(found.sort(newestFirst), body, (subscription) => ledgerRow(records, subscription));
}

const columns = {
  subscribeTime: '认购时间',
  reportNo: '报备编号/认购编号',
  newHouseName: '楼盘名称',
  status: '状态',
  storeName: '门店名称',
  agentName: '经纪人',
  customerName: '客源姓名',
  buildingName: '楼栋单元楼层',
  houseNo: '房间号',
  externalChannel: '外渠人员',
};

/** The ledger: deals with their progress. */
export const ledgerEndpoints: EndpointTable = {
  'POST /report/newHouseParameterReport/v3': (call) => ledgerPage(call, listCodes),
  'GET /report/queryNewHouseDetails/v3': (call) => {
    requireGrant(call, 'dataCenterParameterBtn');
    const { records, account, query } = call;
    const subscription = records.subscriptions.find(({ id }) => id === query.subscribeId);
    if (!subscription) throw new ApiError('台账不存在');
    return ledgerDetail(records, subscription, account);
  },
  /** The table's columns as a JSON string, which the app parses. */
  'GET /report/newHouseParameterHeader': (call) => {
    requireGrant(call, 'dataCenterParameterBtn');
    // Columns follow the order of the keys in `columns`, so reordering that object reorders the
    // table.
    return JSON.stringify(Object.entries(columns).map(([key, title]) => ({ key, title })));
  },
  'POST /report/newHouseParameterData/v2': (call) => ledgerPage(call, tableCodes),
};
