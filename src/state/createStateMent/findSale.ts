import type { SellOrder } from '@/core/settlement';
import { StateMentApi } from '@/state/stateMent/StateMentApi';

/** A sale as a statement can settle it now, or nothing when none can. */
export async function findSale({ sellId, subscribeNum = '' }: SellOrder) {
  const found = await StateMentApi.getSellList({ page: 1, size: 10, search: subscribeNum });
  return found.data.find((order) => order.sellId === sellId);
}
