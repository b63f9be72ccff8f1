/*
 * Maps route names to page modules, each imported only when its function is called.
 */
import type { Pages } from '@/core/routes';

export const recordPages = {
  InnerCanalOperationList: () => import('./InnerCanalOperationList'),
  InnerCanalReportDetail: () => import('./InnerCanalReportDetail'),
  InnerCanalTakeLookDetail: () => import('./InnerCanalTakeLookDetail'),
  InnerCanalSubscriptionDetail: () => import('./InnerCanalSubscriptionDetail'),
  // Shares its module with `InnerCanalSalesDetail`; `openRecord` sends a different `type` to each.
  InnerCanalSignDetail: () => import('./InnerCanalSigningDetail'),
  InnerCanalSalesDetail: () => import('./InnerCanalSigningDetail'),
} satisfies Pages;
