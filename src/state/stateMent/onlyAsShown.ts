import { onlyAsShown } from '@/core/onlyAsShown';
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
    facts: [
      'totalCommission',
      'list',
      'sellId',
      'currentCommission',
      'currentCompanyCommission',
      'currentDealPrize',
      // A rejected one may have been corrected, and wait for its audit again.
      ...(undoes ? (['settlementStatus'] as const) : []),
    ],
  });

const steps = [
  'settlementAuditFlow',
  'operatorConfirm',
  'directorAuditPass',
  'companyLeaderConfirm',
  'companyLeaderInvoice',
  'financeConfirm',
] as const;

/** For whoever confirms what a store is paid, or takes confirmations back. */
export const onlyShopAsShown = (shown: ShopStateMentDetail, undoes = false) =>
  onlyAsShown({
    shown,
    load: () =>
      StateMentApi.getSellDetail({
        combinationId: shown.combinationId,
        isShop: true,
      }) as Promise<ShopStateMentDetail>,
    facts: ['totalCommission', 'amountPrice', 'details', 'combinationNo', ...(undoes ? steps : [])],
  });
