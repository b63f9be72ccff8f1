/*
 * Declares the params of the home pages and maps each route to a dynamic import, so a page's
 * module is requested only when its loader is called.
 */
import type { Pages } from '@/core/routes';
import type { ServerRecord } from '@/core/types';

declare module '@/core/routes' {
  interface RouteParams {
    WebViewH5: undefined;
    OperateDetail: { operateList: ServerRecord };
    OperateWebViewh5: { url: string };
    ReportStoreKanbanDetail: undefined;
  }
}

export const homePages = {
  WebViewH5: { load: () => import('./WebViewH5'), noSwipeBack: true },
  OperateDetail: () => import('./OperateDetail'),
  OperateWebViewh5: () => import('./OperateWebViewh5'),
  ReportStoreKanbanDetail: () => import('./ReportStoreKanbanDetail'),
} satisfies Pages;
