/*
 * Declares the parameters of the pages for statement changes and maps each route name to a dynamic
 * import, so a page's module is loaded on demand.
 */
import type { Pages } from '@/core/routes';

declare module '@/core/routes' {
  interface RouteParams {
    ReconciliationChangeTabList: undefined;
    ReconciliationChangeDetail: { id: string };
    ReconciliationChangeReasonList: { changeId: string; settlementNo: string };
  }
}

/**
 * The keys must match the names in `RouteParams`, since `useParams` and `goPage` use the same
 * names.
 */
export const reconciliationChangePages = {
  ReconciliationChangeTabList: () => import('./ReconciliationChangeTabList'),
  ReconciliationChangeDetail: () => import('./ReconciliationChangeDetail'),
  ReconciliationChangeReasonList: () => import('./ReconciliationChangeReasonList'),
} satisfies Pages;
