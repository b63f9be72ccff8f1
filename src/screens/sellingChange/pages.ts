import type { Pages } from '@/core/routes';

declare module '@/core/routes' {
  interface RouteParams {
    /**
     * `status`: as shown by the row that opens the change; `tabIndex`: 0 addition, 1 deduction, 2
     * subscription return; `selectedIdList`: creates changes for these sales
     */
    SellingChangeDetail: {
      id?: string;
      status?: number;
      tabIndex?: number;
      tabText?: string;
      isCheck?: boolean;
      selectedIdList?: string[];
      /** called when these sales are refused */
      onApiError?: () => void;
    };
    SellingChangeTabList: undefined | { isCheck?: boolean };
    SellingChangeSelectList: { tabIndex: number; tabText: string };
  }
}

export const sellingChangePages = {
  SellingChangeDetail: () => import('./SellingChangeDetail'),
  SellingChangeTabList: () => import('./SellingChangeTabList'),
  SellingChangeSelectList: () => import('./SellingChangeSelectList'),
} satisfies Pages;
