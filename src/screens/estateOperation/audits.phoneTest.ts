/*
 * Lists the pages that `testPages` gets for the role `auditor`, with route params taken from the
 * records handed in. `findOwn` picks each record by its agent, which lies deeper the later the
 * step: directly on a report, but behind subscription, take-look and report on a signing.
 */
import { findOwn, first, subscriptionParams } from '../../../phoneTests/records';
import { testPages } from '../../../phoneTests/testPages';

/**
 * Pages that get one of these two flags get both.
 */
const isCheck = true;
const hasReportInfo = true;

testPages(
  {},
  {
    auditor: ({ reports, takeLooks, revisits, subscriptions, draftSignings, sales }) => {
      const reportId = findOwn(reports, ({ agent }) => agent).id;
      const takeLook = findOwn(takeLooks, ({ report }) => report.agent);
      const subscription = subscriptionParams(findOwn(subscriptions, (entry) => entry.takeLook.report.agent));
      // Serves drafts (type 0) and sales (type 1). The subscription and report ids come from the
      // signing found, so the ids of one page belong together; the inner `subscription` hides the
      // outer one.
      const paramsOf = (signings: typeof sales, type: number) => {
        const { id, subscription } = findOwn(signings, (entry) => entry.subscription.takeLook.report.agent);
        return { id, type, subscribeId: subscription.id, reportId: subscription.takeLook.report.id };
      };
      return [
        ['EstateOperation', { isCheck, hasReportInfo }],
        ['EstateReportDetail', { reportId, isCheck, hasReportInfo }],
        ['EstateDraftDetail', { ...paramsOf(draftSignings, 0), isCheck, hasReportInfo }],
        ['EstateDraftDetail', { ...paramsOf(sales, 1), isCheck, hasReportInfo }],
        ['AddEstateFollowInfo', { subscribeId: subscription.id }],
        ['EstateTakeLookPage', { id: takeLook.id, reportId: takeLook.report.id, isCheck, hasReportInfo }],
        ['EstateTakeLookTurnBack', { id: takeLook.id }],
        ['EstateSubscribeDetail', { ...subscription, isCheck, hasReportInfo }],
        ['EstateReject', { houseVerifyId: reportId, rejectType: 0 }],
        ['EstateTakeLookAgainReject', { id: first(revisits).id }],
        ['SubscribeEditView', { id: subscription.id, subscribeDetail: {} }],
        ['EstateSubscribeLog', { subscribeId: subscription.id }],
      ];
    },
  },
);
