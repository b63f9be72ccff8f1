/*
 * Serves the making of a statement: it pages through the sales, keeps the typed word and the
 * picked sales, and saves the result. Keeping a word only changes the state; the list has to be
 * restarted to search for it.
 */
import type { SellOrder } from '@/core/settlement';
import { StateMentApi } from '@/state/stateMent/StateMentApi';
import { submission } from '@/state/stateMent/submission';
import { ActionTypes } from '@/store/ActionTypes';
import { listCreators } from '@/store/listCreators';
import type { RootState } from '@/store/rootReducer';
import { sellOrders } from './reducer';

const list = listCreators(({ createStateMent }: RootState) => createStateMent, sellOrders, {
  // Without `houseId` the request names no estate.
  request:
    ({ keyword: search }, houseId?: string) =>
    (paging) =>
      StateMentApi.getSellList({ ...paging, search, houseId }),
});

/** All sales, or those of one estate. */
export const refreshCreateStateMentList = list.restart;
export const reloadCreateStateMentList = list.reload;
export const loadCreateStateMentList = list.load;

export const updateCreateStateMentSearch = (keyword: string) => ({
  type: ActionTypes.UPDATE_CREATE_STATEMENT_SEARCH,
  keyword,
});
/**
 * Sales and ids travel in one action and replace the old ones together; the caller must keep both
 * in the same order.
 */
export const updateCreateStateMentSelectedData = (listData: SellOrder[], selectedIds: string[]) => ({
  type: ActionTypes.UPDATE_STATEMENT_SELECTED_DATA,
  listData,
  selectedIds,
});
export const resetCreateStateMentData = () => ({ type: ActionTypes.RESET_CREATE_STATEMENT_STATE });

/** Saves a statement: see `settlementBody`. */
export const updateSettlement = submission(StateMentApi.addSettlement);
