/*
 * Describes the activity's pages in two places under the same names: declaration merging adds
 * their parameters to the RouteParams of the core routes, and a table maps each name to a loader.
 * A new page needs an entry in both. Each import() runs when its loader is called, so importing
 * the table doesn't load the screens.
 */
import type { Pages } from '@/core/routes';

declare module '@/core/routes' {
  interface RouteParams {
    LuckyWheel: undefined;
    PointsActivity: undefined;
    PointsProductDetail: { awardId: string };
    PointsAddHistoryList: undefined;
    PointsExchangeHistoryList: undefined;
    LuckWheelHistoryList: undefined;
    PointsAwardConfirmList: undefined;
    CashoutDetail: undefined;
    CashoutAccountManage: undefined;
    CashoutAccountDetail: undefined;
    CashoutHistoryList: undefined;
    ActivityRuleDetail: { title?: string; content?: string };
  }
}

/**
 * With satisfies, the table is checked against Pages but keeps its exact keys in its type.
 */
export const pointsActivityPages = {
  LuckyWheel: () => import('./wheel/LuckyWheel'),
  PointsActivity: () => import('./PointsActivity'),
  PointsProductDetail: () => import('./PointsProductDetail'),
  PointsAddHistoryList: () => import('./histories/PointsAddHistoryList'),
  PointsExchangeHistoryList: () => import('./histories/PointsExchangeHistoryList'),
  LuckWheelHistoryList: () => import('./histories/LuckWheelHistoryList'),
  PointsAwardConfirmList: () => import('./PointsAwardConfirmList'),
  CashoutDetail: () => import('./cashOut/CashoutDetail'),
  CashoutAccountManage: () => import('./cashOut/CashoutAccountManage'),
  CashoutAccountDetail: () => import('./cashOut/CashoutAccountDetail'),
  CashoutHistoryList: () => import('./histories/CashoutHistoryList'),
  ActivityRuleDetail: () => import('./ActivityRuleDetail'),
} satisfies Pages;
