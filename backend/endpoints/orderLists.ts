/*
 * Serves the paged lists of reports, viewings, revisits, subscriptions, deals, draft signings and
 * sales. Each endpoint picks a collection from `call.records` and hands it to `orderPage`, with
 * small functions that reach an entry's report, number, status code and response row. `orderPage`
 * then drops what the account may not list, applies the filters from the request body, sorts by
 * age and cuts out the page. Nothing here changes a record.
 */
import type { OperationListQuery } from '../../src/data/estateOperation/EstateOperationApi.ts';
import { listsReport } from '../access.ts';
import { type Call, type EndpointTable, paginate } from '../endpoint.ts';
import {
  dealRow,
  reportRow,
  revisitRow,
  signingRow,
  subscriptionRow,
  takeLookRow,
} from '../orderResponses.ts';
import { dealCode, revisitsOf } from '../orderRules.ts';
import { auditCodes, signingCodes } from '../orderStatus.ts';
import type { Order, Report, Revisit, Signing, Subscription, TakeLook } from '../records/orders.ts';
import { isBetween, newestFirst } from '../time.ts';

/** Pages send one status code or several. Without a code, all orders match. */
type OrderQuery = Omit<OperationListQuery, 'status'> & { status?: number | number[] | null };

/** Also finds the customer's current phone numbers, not just the reported ones. */
const matchesText = ({ number, estate, buyer, customer }: Report, text: string) =>
  [number, estate.name, estate.address, buyer.name, ...buyer.phones, ...customer.phones].some((value) =>
    value.toLowerCase().includes(text),
  );

/**
 * Lets one filter serve entries that lie at different depths: a revisit reaches its report through
 * the viewing, a signing through subscription and viewing. Without `codeOf`, the entry's `status`
 * must be a key of `auditCodes`.
 */
interface OrderList<Entry> {
  reportOf: (order: Entry) => Report;
  /** In lists that show the subscription's number. */
  subscribeNumOf?: (order: Entry) => string;
  codeOf?: (order: Entry) => number;
  rowOf: (order: Entry) => object;
}

function orderPage<Entry extends Order>(
  { account, body }: Call,
  orders: Entry[],
  { reportOf, subscribeNumOf, codeOf = ({ status }) => auditCodes[status], rowOf }: OrderList<Entry>,
) {
  const {
    page,
    size,
    searchText,
    status,
    cooperativeCompanyId,
    createTimeStart,
    createTimeEnd,
    ...unread
  }: OrderQuery = body;
  // A check at compile time: once `OrderQuery` gains a field that isn't taken out above, this line
  // stops compiling, so a new filter can't be ignored silently. It has no effect at run time,
  // where a body may carry further keys such as `takeLookId`.
  unread satisfies Record<string, never>;
  // Brings all forms to one array: null or undefined gives [], 2 gives [2] and [1, 2] stays [1,
  // 2]. `??` keeps a code of 0 as a real filter, which `||` would drop.
  const codes = [status ?? []].flat();
  const text = searchText?.trim().toLowerCase();
  const found = orders.filter((order) => {
    const report = reportOf(order);
    return (
      listsReport(account, report) &&
      (codes.length === 0 || codes.includes(codeOf(order))) &&
      (!cooperativeCompanyId || order.agency.id === cooperativeCompanyId) &&
      isBetween(order.createdAt, createTimeStart, createTimeEnd) &&
      (!text || matchesText(report, text) || subscribeNumOf?.(order).toLowerCase().includes(text))
    );
  });
  // `filter` has made a new array, so sorting in place leaves the order of the stored records
  // alone.
  return paginate(found.sort(newestFirst), { page, size }, rowOf);
}

const reportOfTakeLook = ({ report }: TakeLook) => report;
const reportOfRevisit = ({ takeLook }: Revisit) => takeLook.report;
const reportOfSubscription = ({ takeLook }: Subscription) => takeLook.report;

/**
 * Filters by `signingCodes` instead of the default audit codes. `timeKey` is passed through to
 * `signingRow`.
 */
const signingPage = (call: Call, signings: Signing[], timeKey: 'draftTime' | 'finishedSaleTime') =>
  orderPage(call, signings, {
    reportOf: ({ subscription }) => subscription.takeLook.report,
    subscribeNumOf: ({ subscription }) => subscription.number,
    codeOf: ({ status }) => signingCodes[status],
    rowOf: (signing) => signingRow(call, signing, timeKey),
  });

/** A list for each kind of order, with the orders that the user may see. */
export const orderListEndpoints: EndpointTable = {
  'POST /estateOperation/reportList': (call) =>
    orderPage(call, call.records.reports, {
      reportOf: (report) => report,
      rowOf: (report) => reportRow(call, report),
    }),
  'POST /estateOperation/takeLookList/V2': (call) =>
    orderPage(call, call.records.takeLooks, {
      reportOf: reportOfTakeLook,
      rowOf: (takeLook) => takeLookRow(call, takeLook),
    }),
  /** All revisits, or those after one viewing. */
  'POST /estateOperation/takeLookAgainList': (call) => {
    const { takeLookId, takeLookAgainCount, takeLookTimeStart, takeLookTimeEnd } = call.body;
    // These filters exist for revisits alone and run before the common ones. The count is capped
    // at 6, so 6 stands for six or more: a viewing with 8 revisits matches 6, one with 3 matches
    // only 3. A count of 0 switches the filter off. The time range tests the revisit's own
    // `visitedAt`, while `orderPage` tests `createdAt`.
    const revisits = call.records.revisits.filter(
      ({ takeLook, visitedAt }) =>
        (!takeLookId || takeLook.id === takeLookId) &&
        (!takeLookAgainCount ||
          Math.min(revisitsOf(call.records, takeLook).length, 6) === takeLookAgainCount) &&
        isBetween(visitedAt, takeLookTimeStart, takeLookTimeEnd),
    );
    return orderPage(call, revisits, {
      reportOf: reportOfRevisit,
      rowOf: (revisit) => revisitRow(call, revisit),
    });
  },
  'POST /estateOperation/subscriptList': (call) =>
    orderPage(call, call.records.subscriptions, {
      reportOf: reportOfSubscription,
      subscribeNumOf: ({ number }) => number,
      rowOf: (subscription) => subscriptionRow(call, subscription),
    }),
  /** Subscriptions with the status of their deals. */
  'POST /estateOperation/agentList': (call) =>
    orderPage(call, call.records.subscriptions, {
      reportOf: reportOfSubscription,
      subscribeNumOf: ({ number }) => number,
      // The status filter compares with the code of the deal here, not with the subscription's
      // audit code as in the list above.
      codeOf: (subscription) => dealCode(call.records, subscription),
      rowOf: (subscription) => dealRow(call, subscription),
    }),
  'POST /estateOperation/draftList': (call) => signingPage(call, call.records.draftSignings, 'draftTime'),
  'POST /estateOperation/finishedSaleList': (call) =>
    signingPage(call, call.records.sales, 'finishedSaleTime'),
};
