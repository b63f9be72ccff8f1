import type { Pages } from '@/core/routes';

declare module '@/core/routes' {
  interface RouteParams {
    /**
     * `status`: the status in the list row that opens the page; `tabIndex`: 0 addition, 1 deduction, 2
     * subscription return; `selectedIdList`: the sales for which to create changes
     */
    SellingChangeDetail: {
      id?: string;
      status?: number;
      tabIndex?: number;
      tabText?: string;
      isCheck?: boolean;
      selectedIdList?: string[];
      /** called when the new changes are refused */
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
