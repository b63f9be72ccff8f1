import type { SellOrder } from '@/core/settlement';
import { StateMentApi } from '@/state/stateMent/StateMentApi';
import { rowsOf } from '@/store/pagedList';

/** A sale as a statement can settle it now, or null when none can. */
export async function findSale({ sellId, reportNo }: SellOrder) {
  if (!reportNo) return undefined;
  const found = await StateMentApi.getSellList({ page: 1, size: 10, search: reportNo });
  return rowsOf(found).find((order) => order.sellId === sellId) ?? null;
}
