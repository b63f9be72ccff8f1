import { onlyAsShown } from '@/core/onlyAsShown';
import { StateMentApi } from './StateMentApi';
import type { HouseStateMentDetail, ShopStateMentDetail } from './types';

// Only amounts are compared: a step out of turn is refused by the backend, which says why.

/** For whoever passes or edits what a developer owes. */
export const onlyHouseAsShown = (shown: HouseStateMentDetail, reportNo: string) =>
  onlyAsShown({
    shown,
    load: () =>
      StateMentApi.getSellDetail({ id: shown.settlementId, reportNo }) as Promise<HouseStateMentDetail>,
    passed: ({ totalCommission, list }) => [
      totalCommission,
      list?.map((line) => [
        line.sellId,
        line.currentCommission,
        line.currentCompanyCommission,
        line.currentDealPrize,
        line.totalCommission,
      ]),
    ],
  });

/** For whoever confirms what a store is paid. */
export const onlyShopAsShown = (shown: ShopStateMentDetail) =>
  onlyAsShown({
    shown,
    load: () =>
      StateMentApi.getSellDetail({
        combinationId: shown.combinationId,
        isShop: true,
      }) as Promise<ShopStateMentDetail>,
    passed: ({ totalCommission, amountPrice, details }) => [
      totalCommission,
      amountPrice,
      details?.map((line) => [line.combinationNo, line.totalCommission, line.amountPrice]),
    ],
  });
