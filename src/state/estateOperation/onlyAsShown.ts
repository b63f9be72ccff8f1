import { onlyAsShown } from '@/core/onlyAsShown';
import { rowsOf } from '@/store/pagedList';
import { EstateOperationApi } from './EstateOperationApi';
import { subscribeKeys } from './subscribeKeys';
import type { ReportDetail, SubscribeDetail, TakeLookAgainRecord, TakeLookInfo } from './types';

// What was handed in is compared, not the state of its audit: one out of turn is refused by the backend, which says why.

/** For whom the order is, and whose it is. */
const partiesOf = (order: Partial<ReportDetail | TakeLookInfo | SubscribeDetail>) => [
  order.newHouseId,
  order.customId,
  order.customName,
  order.customPhoneAll,
  order.userName,
  order.storeName,
];

export const onlyReportAsShown = (id: string, shown: Partial<ReportDetail>) =>
  onlyAsShown({
    shown,
    load: (): Promise<Partial<ReportDetail>> => EstateOperationApi.reportDetail(id),
    passed: (report) => [partiesOf(report), report.expectArriveTime, report.remark],
  });

export const onlyTakeLookAsShown = (id: string, shown: Partial<TakeLookInfo>) =>
  onlyAsShown({
    shown,
    load: (): Promise<Partial<TakeLookInfo>> => EstateOperationApi.getTakeLookDetail(id),
    passed: (takeLook) => [partiesOf(takeLook), takeLook.takeLookTime, takeLook.urlList],
  });

export const onlyRevisitAsShown = (takeLookId: string, shown: TakeLookAgainRecord) =>
  onlyAsShown({
    shown,
    load: async () => {
      const revisits = await EstateOperationApi.getTakeLookAgainList({ page: 1, size: 999, takeLookId });
      return rowsOf(revisits).find(({ id }) => id === shown.id) ?? null;
    },
    passed: ({ takeLookTime, fileList }) => [takeLookTime, fileList],
  });

export const onlySubscriptionAsShown = (id: string, isAgent: boolean, shown: Partial<SubscribeDetail>) =>
  onlyAsShown({
    shown,
    load: (): Promise<Partial<SubscribeDetail>> =>
      (isAgent ? EstateOperationApi.agentDetail : EstateOperationApi.subscribeDetail)(id),
    passed: (subscription) => [
      partiesOf(subscription),
      subscribeKeys.map((key) => subscription[key]),
      subscription.subscribeArray,
      subscription.customIdArray,
      subscription.paymentVoucherArray,
    ],
  });
