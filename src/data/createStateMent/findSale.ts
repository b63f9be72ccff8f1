import { rowsOf } from '@/core/lists/pagedList';
import { StateMentApi } from '@/data/stateMent/StateMentApi';
import type { SellOrder } from '@/data/stateMent/sales';

/** Reloads a sale. Null if no new statement can settle it, undefined if it has no `reportNo`. */
export async function findSale({ sellId, reportNo }: SellOrder) {
  if (!reportNo) return undefined;
  const found = await StateMentApi.getSellList({ page: 1, size: 10, search: reportNo });
  return rowsOf(found).find((order) => order.sellId === sellId) ?? null;
}
