import type { ComparedFields } from '@/core/comparedFields';
import { ifUnchanged } from '@/core/ifUnchanged';
import type { CombinationLine, CurrentAmounts, ShopAmounts, StateMentLine } from '@/data/stateMent/sales';
import { StateMentApi } from './StateMentApi';
import type { HouseStateMentDetail, ShopStateMentDetail } from './types';

// Only amounts are compared: a step out of turn is refused by the backend, which says why. One that `undoes` others may
// be in turn although they aren't those that the user has seen.

type Claim = Pick<HouseStateMentDetail, 'totalCommission' | 'settlementStatus'> & {
  list?: (Partial<CurrentAmounts> & Pick<StateMentLine, 'sellId' | 'totalCommission'>)[] | null;
};

/** For whoever passes, edits or gives up what a developer owes. */
export const ifHouseUnchanged = (shown: HouseStateMentDetail, reportNo: string, undoes = false) =>
  ifUnchanged<Claim>({
    shown,
    load: () =>
      StateMentApi.getSellDetail({ id: shown.settlementId, reportNo }) as Promise<HouseStateMentDetail>,
    comparedFields: {
      totalCommission: true,
      list: {
        sellId: true,
        totalCommission: true,
        currentCommission: true,
        currentCompanyCommission: true,
        currentDealPrize: true,
      },
      // A rejected one may have been corrected, and wait for its audit again.
      settlementStatus: undoes,
    },
  });

type Payment = Pick<CombinationLine, keyof ShopAmounts | 'combinationNo'>;

const payment: ComparedFields<Payment> = {
  combinationNo: true,
  totalCommission: true,
  amountPrice: true,
  // What is paid is the total.
  commission: false,
  companyCommission: false,
  currentDealPrize: false,
};

/** For whoever confirms what a store is paid, or takes confirmations back. */
export const ifShopUnchanged = (shown: ShopStateMentDetail, undoes = false) =>
  ifUnchanged<
    Payment & Pick<ShopStateMentDetail, 'settlementAuditFlow' | 'company'> & { details: Payment[] }
  >({
    shown,
    load: () =>
      StateMentApi.getSellDetail({
        combinationId: shown.combinationId,
        isShop: true,
      }) as Promise<ShopStateMentDetail>,
    comparedFields: {
      ...payment,
      details: payment,
      company: false,
      settlementAuditFlow: undoes && {
        operatorConfirm: true,
        directorAuditPass: true,
        companyLeaderConfirm: true,
        companyLeaderInvoice: true,
        financeConfirm: true,
      },
    },
  });
