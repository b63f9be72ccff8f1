import type { Pages } from '@/core/routes';

declare module '@/core/routes' {
  interface RouteParams {
    SellingChangeDetail: {
      id?: string;
      /** the status in the list row that opens the page */
      status?: number;
      /** 0 addition, 1 deduction, 2 subscription return */
      tabIndex?: number;
      tabText?: string;
      isCheck?: boolean;
      /** the sales for which to create changes */
      selectedIdList?: string[];
      /** called if the backend refuses to create the changes; resolves with the sales still picked */
      onApiError?: () => Promise<{ id: string }[]>;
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
