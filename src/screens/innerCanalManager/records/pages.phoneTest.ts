/*
 * Supplies the route parameters with which `testPages` opens each page of `recordPages`. They are
 * taken from linked test records, so the ids in one set belong to the same deal.
 */
import { findOwn, subscriptionParams } from '../../../../phoneTests/records';
import { testPages } from '../../../../phoneTests/testPages';
import { recordPages } from './pages';

testPages(recordPages, {
  inner: ({ takeLooks, draftSignings, sales }) => {
    const takeLook = findOwn(takeLooks, ({ report }) => report.agent);
    const { agent, store } = takeLook.report;
    const signing = findOwn(draftSignings, ({ subscription }) => subscription.takeLook.report.agent);
    const sale = findOwn(sales, ({ subscription }) => subscription.takeLook.report.agent);
    // Typed after a sale but also used for a draft signing, since both lead to their report
    // through the subscription and its viewing.
    const chainOf = ({ id, subscription }: typeof sale) => ({
      id,
      subscribeId: subscription.id,
      reportId: subscription.takeLook.report.id,
    });
    // `type` matches what `openRecord` sends: 0 for the draft and 1 for the sale.
    return [
      ['InnerCanalOperationList', { agentId: agent.userId, storeInfo: { storeId: store.id } }],
      ['InnerCanalReportDetail', { reportId: takeLook.report.id }],
      ['InnerCanalTakeLookDetail', { id: takeLook.id, reportId: takeLook.report.id }],
      ['InnerCanalSubscriptionDetail', subscriptionParams(signing.subscription)],
      ['InnerCanalSignDetail', { ...chainOf(signing), type: 0 }],
      ['InnerCanalSalesDetail', { ...chainOf(sale), type: 1 }],
    ];
  },
});
