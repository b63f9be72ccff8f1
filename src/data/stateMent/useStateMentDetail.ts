import { requestFor } from '@/core/httpRequest';
import { type RecordResult, useRecord } from '@/core/useRecord';
import { StateMentApi, type StateMentDetailQuery } from './StateMentApi';
import type { HouseStateMentDetail, ShopStateMentDetail } from './types';

// The open statement as its page sees it. A statement without an id can't be loaded.

function useDetail(query: StateMentDetailQuery | undefined, turn = 0) {
  const result = useRecord({
    id: query && `${turn} ${JSON.stringify(query)}`,
    request: async () =>
      query && requestFor(turn ? 'reload' : undefined, () => StateMentApi.getSellDetail(query)),
  });
  return { ...result, hasFailed: result.hasFailed || !query };
}

/** What a developer owes. */
export const useHouseStateMent = (id = '', reportNo = '') =>
  useDetail(id ? { id, reportNo } : undefined) as RecordResult<HouseStateMentDetail>;

/** What a store is paid. With another `turn` it is gone until its new state is known. */
export const useShopStateMent = (combinationId = '', turn = 0) =>
  useDetail(
    combinationId ? { combinationId, isShop: true } : undefined,
    turn,
  ) as RecordResult<ShopStateMentDetail>;
