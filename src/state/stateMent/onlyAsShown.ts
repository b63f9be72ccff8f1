import { onlyAsShown } from '@/core/onlyAsShown';
import { stateMentCodes } from '@/utils/statusFlow';
import { StateMentApi } from './StateMentApi';
import type { HouseStateMentDetail, ShopStateMentDetail } from './types';

// Only amounts are compared: a step out of turn is refused by the backend, which says why. One that `undoes` others may
// be in turn although they aren't those that the user has seen.

/** For whoever passes, edits or gives up what a developer owes. */
export const onlyHouseAsShown = (shown: HouseStateMentDetail, reportNo: string, undoes = false) =>
  onlyAsShown({
    shown,
    load: () =>
      StateMentApi.getSellDetail({ id: shown.settlementId, reportNo }) as Promise<HouseStateMentDetail>,
    passed: ({ totalCommission, list, settlementStatus }) => [
      totalCommission,
      list?.map((line) => [
        line.sellId,
        line.currentCommission,
        line.currentCompanyCommission,
        line.currentDealPrize,
        line.totalCommission,
      ]),
      // A rejected one may have been corrected, and wait for its audit again.
      undoes && settlementStatus === stateMentCodes.rejected,
    ],
  });

/** For whoever confirms what a store is paid, or takes confirmations back. */
export const onlyShopAsShown = (shown: ShopStateMentDetail, undoes = false) =>
  onlyAsShown({
    shown,
    load: () =>
      StateMentApi.getSellDetail({
        combinationId: shown.combinationId,
        isShop: true,
      }) as Promise<ShopStateMentDetail>,
    passed: ({ totalCommission, amountPrice, details, settlementAuditFlow }) => [
      totalCommission,
      amountPrice,
      details?.map((line) => [line.combinationNo, line.totalCommission, line.amountPrice]),
      undoes && settlementAuditFlow,
    ],
  });
