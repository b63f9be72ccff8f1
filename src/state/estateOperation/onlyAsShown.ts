import { onlyAsShown } from '@/core/onlyAsShown';
import { EstateOperationApi } from './EstateOperationApi';
import { revisitsOf } from './revisits';
import { subscribeKeys } from './subscribeKeys';
import type { ReportDetail, SubscribeDetail, TakeLookAgainRecord, TakeLookInfo } from './types';

// What was handed in is compared, not the state of its audit: one out of turn is refused by the backend, which says why.

/** For whom the order is, and whose it is. */
const parties = ['newHouseId', 'customId', 'customName', 'customPhoneAll', 'userName', 'storeName'] as const;

export const onlyReportAsShown = (id: string, shown: Partial<ReportDetail>) =>
  onlyAsShown({
    shown,
    load: (): Promise<Partial<ReportDetail>> => EstateOperationApi.reportDetail(id),
    facts: [...parties, 'expectArriveTime', 'remark'],
  });

export const onlyTakeLookAsShown = (id: string, shown: Partial<TakeLookInfo>) =>
  onlyAsShown({
    shown,
    load: (): Promise<Partial<TakeLookInfo>> => EstateOperationApi.getTakeLookDetail(id),
    facts: [...parties, 'takeLookTime', 'urlList'],
  });

export const onlyRevisitAsShown = (takeLookId: string, shown: TakeLookAgainRecord) =>
  onlyAsShown<Pick<TakeLookAgainRecord, 'takeLookTime' | 'fileList'>>({
    shown,
    load: async () => (await revisitsOf(takeLookId)).find(({ id }) => id === shown.id) ?? null,
    facts: ['takeLookTime', 'fileList'],
  });

export const onlySubscriptionAsShown = (id: string, isAgent: boolean, shown: Partial<SubscribeDetail>) =>
  onlyAsShown({
    shown,
    load: (): Promise<Partial<SubscribeDetail>> =>
      (isAgent ? EstateOperationApi.agentDetail : EstateOperationApi.subscribeDetail)(id),
    facts: [...parties, ...subscribeKeys, 'subscribeArray', 'customIdArray', 'paymentVoucherArray'],
  });
