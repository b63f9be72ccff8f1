import { type RecordView, useStoredRecord } from '@/core/useRecord';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import type { StateMentDetailQuery } from './StateMentApi';
import type { HouseStateMentDetail, ShopStateMentDetail } from './types';

// The open statement as its page sees it: loaded for the page's own query, and let go with the page.
// A statement without an id can't be loaded.

function useDetail(query: StateMentDetailQuery | undefined) {
  const { stateMentDetail, stateMentDetailKey } = useSlice('stateMent');
  const view = useStoredRecord({
    id: query && JSON.stringify(query),
    heldId: stateMentDetailKey,
    record: stateMentDetail,
    load: actions.updateStateMentDetailInfo,
    clear: actions.clearStateMentDetail,
  });
  return { ...view, hasFailed: view.hasFailed || !query };
}

/** What a developer owes. */
export const useHouseStateMent = (id = '', reportNo = '') =>
  useDetail(id ? { id, reportNo } : undefined) as RecordView<HouseStateMentDetail>;

/** What a store is paid. */
export const useShopStateMent = (combinationId = '') =>
  useDetail(combinationId ? { combinationId, isShop: true } : undefined) as RecordView<ShopStateMentDetail>;
