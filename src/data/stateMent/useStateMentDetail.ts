import { requestFor } from '@/core/httpRequest';
import { type RecordResult, useRecord } from '@/core/useRecord';
import { StateMentApi, type StateMentDetailQuery } from './StateMentApi';
import type { HouseStateMentDetail, ShopStateMentDetail } from './types';

// Hooks that load a statement for a page. Without an id, they report a failure.

function useDetail(query: StateMentDetailQuery | undefined, reloadCount = 0) {
  const result = useRecord({
    id: query && `${reloadCount} ${JSON.stringify(query)}`,
    request: async () =>
      query && requestFor(reloadCount ? 'reload' : undefined, () => StateMentApi.getSellDetail(query)),
  });
  return { ...result, hasFailed: result.hasFailed || !query };
}

/** A developer's statement. */
export const useHouseStateMent = (id = '', reportNo = '') =>
  useDetail(id ? { id, reportNo } : undefined) as RecordResult<HouseStateMentDetail>;

/** A store's statement. A new `reloadCount` hides the statement until it has reloaded. */
export const useShopStateMent = (combinationId = '', reloadCount = 0) =>
  useDetail(
    combinationId ? { combinationId, isShop: true } : undefined,
    reloadCount,
  ) as RecordResult<ShopStateMentDetail>;
