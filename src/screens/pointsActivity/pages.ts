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
  LuckyWheel: comingSoon('Zelvo新房大转盘'),
  PointsActivity: comingSoon('注册领红包 积分兑黄金'),
  PointsProductDetail: comingSoon('商品详情'),
  PointsAddHistoryList: comingSoon('积分明细'),
  PointsExchangeHistoryList: comingSoon('兑换记录'),
  LuckWheelHistoryList: comingSoon('中奖记录'),
  PointsAwardConfirmList: comingSoon('奖品核销'),
  CashoutDetail: comingSoon('红包提现'),
  CashoutAccountManage: comingSoon('帐号管理'),
  CashoutAccountDetail: comingSoon('已绑定账户'),
  CashoutHistoryList: comingSoon('提现记录'),
  ActivityRuleDetail: comingSoon('规则说明'),
} satisfies Pages;
