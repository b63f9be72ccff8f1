import { findRow } from '@/data/stateMent/findRow';
import { StateMentApi } from '@/data/stateMent/StateMentApi';
import type { SellOrder } from '@/data/stateMent/sales';

/** Reloads a sale. Null if no new statement can settle it, undefined if it has no `reportNo`. */
export async function findSale({ sellId, reportNo }: SellOrder) {
  if (!reportNo) return undefined;
  return findRow(
    (paging) => StateMentApi.getSellList({ ...paging, search: reportNo }),
    (order) => order.sellId === sellId,
  );
}
