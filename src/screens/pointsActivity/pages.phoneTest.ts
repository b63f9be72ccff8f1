/*
 * Passes the page table to testPages with route names and sample parameters under two keys, agent
 * and shopkeeper; together the two lists name every page of the table.
 */
import { testPages } from '../../../phoneTests/testPages';
import { pointsActivityPages } from './pages';

testPages(pointsActivityPages, {
  agent: () => [
    ['PointsActivity'],
    ['LuckyWheel'],
    ['PointsProductDetail', { awardId: 'product-1' }],
    ['PointsAddHistoryList'],
    ['PointsExchangeHistoryList'],
    ['LuckWheelHistoryList'],
    ['CashoutDetail'],
    ['CashoutAccountManage'],
    ['CashoutAccountDetail'],
    ['CashoutHistoryList'],
    ['ActivityRuleDetail', { title: '签到规则', content: '每日可签到一次' }],
  ],
  shopkeeper: () => [['PointsAwardConfirmList']],
});
