import type { Pages } from '@/core/routes';

declare module '@/core/routes' {
  interface RouteParams {
    /**
     * `status`: as the row shows it from which the change is opened; `tabIndex`: 0 addition, 1 deduction, 2 subscription
     * return; `selectedIdList` starts a new change
     */
    SellingChangeDetail: {
      id?: string;
      status?: number;
      tabIndex?: number;
      tabText?: string;
      isCheck?: boolean;
      selectedIdList?: string[];
      /** the backend has refused these sales */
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
