import { comingSoon } from '@/component/comingSoon';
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

export const pointsActivityPages = {
  LuckyWheel: () => import('./wheel/LuckyWheel'),
  PointsActivity: () => import('./PointsActivity'),
  PointsProductDetail: () => import('./PointsProductDetail'),
  PointsAddHistoryList: () => import('./histories/PointsAddHistoryList'),
  PointsExchangeHistoryList: () => import('./histories/PointsExchangeHistoryList'),
  LuckWheelHistoryList: () => import('./histories/LuckWheelHistoryList'),
  PointsAwardConfirmList: comingSoon('奖品核销'),
  CashoutDetail: comingSoon('红包提现'),
  CashoutAccountManage: comingSoon('帐号管理'),
  CashoutAccountDetail: comingSoon('已绑定账户'),
  CashoutHistoryList: () => import('./histories/CashoutHistoryList'),
  ActivityRuleDetail: () => import('./ActivityRuleDetail'),
} satisfies Pages;
