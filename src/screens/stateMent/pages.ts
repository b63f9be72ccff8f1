import type { IfUnchanged } from '@/core/ifUnchanged';
import type { Pages } from '@/core/routes';
import type { CombinableStateMent, InvoiceCompany, SellOrder } from '@/data/stateMent/sales';

declare module '@/core/routes' {
  interface RouteParams {
    /** `isShop`: the stores' statements instead of the developers' */
    StateMent: undefined | { isShop?: boolean };
    /** `selectedHouseId`: adds sales to a statement of that estate */
    CreateStateMent:
      | undefined
      | { selectedHouseId?: string; callBackClick?: (orders: SellOrder[], ids: string[]) => void };
    /** `status`: the status in the list row that opens the page */
    StateMentDetail:
      | undefined
      | { settlementId?: string; status?: number; reportNo?: string; isShop?: boolean };
    AddRejectReason: {
      settlementId: string;
      settlementNo: string;
      isShop?: boolean;
      ifUnchanged: IfUnchanged;
      /** The typed reason, kept for the next try if the page closes because the statement has changed */
      draft?: { current: string };
    };
    StateMentRejectReason: { settlementNo: string };
    /**
     * `status`: the status text in the list row that opens the page; `isAdd`: previews `addcombinationParams`
     * as one combined statement
     */
    StateMentShopDetail: {
      combinationId?: string;
      status?: string;
      isShop?: boolean;
      isAdd?: boolean;
      addcombinationParams?: CombinableStateMent[];
      /** called if the backend refuses to combine the statements; resolves with those still combinable */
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
    /** `callBack` receives the response to the save */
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
