import type { IfUnchanged } from '@/core/ifUnchanged';
import type { Pages } from '@/core/routes';
import type { CombinableStateMent, InvoiceCompany, SellOrder } from '@/data/stateMent/sales';

declare module '@/core/routes' {
  interface RouteParams {
    /** `isShop`: true shop statements, false house statements */
    StateMent: undefined | { isShop?: boolean };
    /** with `selectedHouseId` orders are added to a statement of that estate */
    CreateStateMent:
      | undefined
      | { selectedHouseId?: string; callBackClick?: (orders: SellOrder[], ids: string[]) => void };
    /** `status`: as the row shows it from which the statement is opened */
    StateMentDetail:
      | undefined
      | { settlementId?: string; status?: number; reportNo?: string; isShop?: boolean };
    AddRejectReason: {
      settlementId: string;
      settlementNo: string;
      isShop?: boolean;
      ifUnchanged: IfUnchanged;
      /** The reason that was typed for a version that is no longer in force. */
      draft?: { current: string };
    };
    StateMentRejectReason: { settlementNo: string };
    /**
     * `status`: in words, as the row shows it from which the statement is opened; `isAdd` previews the new combination
     * of `addcombinationParams`
     */
    StateMentShopDetail: {
      combinationId?: string;
      status?: string;
      isShop?: boolean;
      isAdd?: boolean;
      addcombinationParams?: CombinableStateMent[];
      /** the backend has refused them; answers with those that are left */
      onApiError?: () => Promise<CombinableStateMent[]>;
    };
    StateMentSelectList: undefined;
    /** `editType`: 1 preview, 2 edit a new statement, 3 edit an existing one */
    EditStateMent:
      | undefined
      | {
          editType?: number;
          selectedData?: SellOrder[];
          selectedIds?: string[];
          selectedHouseId?: string;
          ifUnchanged?: IfUnchanged;
        };
    /** `callBack` receives the reply of the save */
    ConfirmCompany: { storeId: string; companyInfo: InvoiceCompany; callBack?: (reply: unknown) => void };
  }
}

export const stateMentPages = {
  StateMent: () => import('./list/StateMent'),
  CreateStateMent: () => import('./create/CreateStateMent'),
  StateMentDetail: () => import('./detail/StateMentDetail'),
  AddRejectReason: { load: () => import('./detail/AddRejectReason'), noSwipeBack: true },
  StateMentRejectReason: () => import('./detail/StateMentRejectReason'),
  StateMentShopDetail: () => import('./shop/StateMentShopDetail'),
  StateMentSelectList: () => import('./shop/StateMentSelectList'),
  EditStateMent: () => import('./create/EditStateMent'),
  ConfirmCompany: () => import('./shop/ConfirmCompany'),
} satisfies Pages;
