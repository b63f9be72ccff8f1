import type { AddSettlementParam } from '@/data/stateMent/StateMentApi';
import type { SellOrder } from '@/data/stateMent/sales';

/**
 * Returns the body that creates statements from the picked sales. If the sales have a `settlementNo`, the
 * body replaces the lines of that statement.
 */
export function settlementBody(
  orders: readonly SellOrder[],
  pickedIds: readonly string[],
): { param: AddSettlementParam[] } {
  const picked = new Set(pickedIds);
  return {
    param: orders
      .filter(({ sellId }) => picked.has(sellId))
      .map((order) => {
        const { cooperativeCompanyId, developersSettleType, houseId, settlementNo, settlementWay } = order;
        const { reportNo, sellId, currentCommission, currentCompanyCommission, currentDealPrize } = order;
        const totalCommission = order.currentSettlementPrice;
        // The server compares `originalReqParameter` as text, so the order of the keys matters.
        const item = {
          cooperativeCompanyId,
          developersSettleType,
          houseId,
          list: [
            {
              reportNo,
              sellId,
              currentCommission,
              currentCompanyCommission,
              currentDealPrize,
              totalCommission,
            },
          ],
          settlementNo,
          settlementWay,
          totalCommission,
        };
        return { ...item, originalReqParameter: JSON.stringify(item) };
      }),
  };
}
