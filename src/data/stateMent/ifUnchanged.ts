import type { ComparedFields } from '@/core/comparedFields';
import { ifUnchanged } from '@/core/ifUnchanged';
import type { CombinationLine, CurrentAmounts, ShopAmounts, StateMentLine } from '@/data/stateMent/sales';
import { StateMentApi } from './StateMentApi';
import type { HouseStateMentDetail, ShopStateMentDetail } from './types';

// Before a user changes a statement, the amounts on the page are compared with the backend's current ones.
// For withdrawing and invalidating (`undoes`), the status is compared, too.

type Claim = Pick<HouseStateMentDetail, 'totalCommission' | 'settlementStatus'> & {
  list?: (Partial<CurrentAmounts> & Pick<StateMentLine, 'sellId' | 'totalCommission'>)[] | null;
};

/** Lets a developer's statement be audited, edited or invalidated only if it is still as shown. */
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
      // To invalidate a statement, its status must be unchanged, too.
      settlementStatus: undoes,
    },
  });

type Payment = Pick<CombinationLine, keyof ShopAmounts | 'combinationNo'>;

const payment: ComparedFields<Payment> = {
  combinationNo: true,
  totalCommission: true,
  amountPrice: true,
  // Not compared: only the total is paid.
  commission: false,
  companyCommission: false,
  currentDealPrize: false,
};

/** Lets a statement be confirmed only if it is still as shown. To withdraw a confirmation, set `undoes`. */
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
