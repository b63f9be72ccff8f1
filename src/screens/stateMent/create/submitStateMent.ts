import { readPicks } from '@/component/records/usePicks';
import type { ResponseEnvelope } from '@/core/httpRequest';
import type { IfUnchanged } from '@/core/ifUnchanged';
import { runAction } from '@/core/runAction';
import { findSale } from '@/data/stateMent/findSale';
import { StateMentApi } from '@/data/stateMent/StateMentApi';
import type { SellOrder } from '@/data/stateMent/sales';
import { settlementBody } from '@/data/stateMent/settlementBody';

interface Submission {
  orders: readonly SellOrder[];
  pickedIds: readonly string[];
  /** For an existing statement: refuses to overwrite another user's changes. */
  ifUnchanged?: IfUnchanged;
  onApiError: (answer: ResponseEnvelope) => void;
}

/** Reloads the sales after their statement was refused. Some may be settled by now. */
export const readSales = (orders: readonly SellOrder[]) =>
  readPicks(orders, {
    keyOf: ({ sellId }) => sellId,
    nameOf: ({ houseName }) => houseName,
    read: findSale,
  });

/** Saves a statement of the picked sales and returns to the list. */
export function submitStateMent({ orders, pickedIds, ifUnchanged, onApiError }: Submission) {
  const save = () => StateMentApi.addSettlement(settlementBody(orders, pickedIds));
  runAction({
    checks: [[pickedIds.length === 0, '至少选中一个成销单']],
    request: ifUnchanged?.(save) ?? save,
    returnsTo: 'StateMent',
    onApiError,
  });
}
