import type { SellOrder } from '@/core/settlement';
import type { AddSettlementParam } from '@/state/stateMent/StateMentApi';

/**
 * What makes a statement of the picked sales, or gives the edited one its new lines: `editedNo` is its number, which
 * sales that were added to it don't have yet.
 */
export function settlementBody(
  orders: readonly SellOrder[],
  pickedIds: readonly string[],
  editedNo?: string,
): { param: AddSettlementParam[] } {
  const picked = new Set(pickedIds);
  return {
    param: orders
      .filter(({ sellId }) => picked.has(sellId))
      .map((order) => {
        const { cooperativeCompanyId, developersSettleType, houseId, settlementNo, settlementWay } = order;
        const { reportNo, sellId, currentCommission, currentCompanyCommission, currentDealPrize } = order;
        const totalCommission = order.currentSettlementPrice;
        // The server compares the text, so the order of the keys counts.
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
          settlementNo: editedNo ?? settlementNo,
          settlementWay,
          totalCommission,
        };
        return { ...item, originalReqParameter: JSON.stringify(item) };
      }),
  };
}
