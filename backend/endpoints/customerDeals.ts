/*
 * Shows a customer's reports, viewings and subscriptions as counts, pages and details, without
 * changing them. The counts and pages start from `dealsOf`, which collects the three kinds of
 * orders for one customer. The details go through `findOrder` instead, with a callback that leads
 * from the order to its report. The replies are built by the shared row and detail functions, with
 * a few fields added for customer pages.
 */
import { findCustomer } from '../access.ts';
import { type Call, type EndpointTable, paginate } from '../endpoint.ts';
import { findOrder } from '../orderAudit.ts';
import {
  reportDetail,
  reportRow,
  subscriptionDetail,
  subscriptionRow,
  takeLookDetail,
  takeLookRow,
} from '../orderResponses.ts';
import { draftOf, saleOf } from '../orderRules.ts';
import type { Report } from '../records/orders.ts';
import { newestFirst } from '../time.ts';

/** The orders of the requested customer. */
function dealsOf(call: Call) {
  const customer = findCustomer(call, call.body.customId);
  const { reports, takeLooks, subscriptions } = call.records;
  // Compares the customer objects themselves and not their ids, so reports must refer to the very
  // record that `findCustomer` returns.
  const isTheirs = (report: Report) => report.customer === customer;
  // Only a report names its customer. A viewing is reached through its report, and a subscription
  // through its viewing's report. `filter` makes new arrays, so sorting them leaves the order of
  // the shared records alone.
  return {
    reports: reports.filter(isTheirs).sort(newestFirst),
    takeLooks: takeLooks.filter(({ report }) => isTheirs(report)).sort(newestFirst),
    subscriptions: subscriptions.filter(({ takeLook }) => isTheirs(takeLook.report)).sort(newestFirst),
  };
}

/** On customer pages, `isTakeLook` means that a viewing exists; elsewhere, that one can be recorded. */
const withVisit = <Reply extends { ableTakeLook?: boolean | null }>(reply: Reply) => ({
  ...reply,
  isTakeLook: reply.ableTakeLook,
});

/** A customer's orders, read-only. */
export const customerDealEndpoints: EndpointTable = {
  'POST /customPool/deal/count': (call) => {
    // Counts the same lists that the page endpoints show, so the numbers match the pages.
    const { reports, takeLooks, subscriptions } = dealsOf(call);
    return {
      reportCount: reports.length,
      takeLookCount: takeLooks.length,
      subCount: subscriptions.length,
    };
  },
  'POST /custom/deal/report/page': (call) =>
    paginate(dealsOf(call).reports, call.body, (report) => withVisit(reportRow(call, report))),
  'POST /custom/deal/look/page/v1': (call) =>
    paginate(dealsOf(call).takeLooks, call.body, (takeLook) => takeLookRow(call, takeLook)),
  'POST /custom/deal/Subscriptions/page': (call) =>
    paginate(dealsOf(call).subscriptions, call.body, (subscription) => ({
      ...subscriptionRow(call, subscription),
      draftTime: draftOf(call.records, subscription)?.createdAt ?? '',
      finishedSaleTime: saleOf(call.records, subscription)?.createdAt ?? '',
    })),

  'POST /custom/deal/report/detail': (call) =>
    withVisit(
      reportDetail(
        call,
        findOrder(call, call.records.reports, call.body.id, (report) => report),
      ),
    ),
  'POST /custom/deal/look/detail/v1': (call) =>
    takeLookDetail(
      call,
      findOrder(call, call.records.takeLooks, call.body.id, ({ report }) => report),
    ),
  'POST /custom/deal/Subscriptions/detail': (call) =>
    subscriptionDetail(
      call,
      findOrder(call, call.records.subscriptions, call.body.id, ({ takeLook }) => takeLook.report),
    ),
};
