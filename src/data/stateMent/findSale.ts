import { findRow } from '@/data/stateMent/findRow';
import { StateMentApi } from '@/data/stateMent/StateMentApi';
import type { SellOrder } from '@/data/stateMent/sales';

/** Reloads a sale. Null if no new statement can settle it. */
export function findSale({ sellId, reportNo, customName, houseName }: SellOrder) {
  const search = reportNo || customName || houseName || '';
  return findRow(
    (paging) => StateMentApi.getSellList({ ...paging, search }),
    (order) => order.sellId === sellId,
  );
}
