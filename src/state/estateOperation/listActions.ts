import { ActionTypes } from '@/store/ActionTypes';
import { rowsOf } from '@/store/pagedList';
import type { AppThunk } from '@/store/types';
import { EstateOperationApi } from './EstateOperationApi';
import type { OperationListItem, TakeLookAgainRecord } from './types';

const changeTakeLookRow =
  (index: number, id: string, change: Partial<OperationListItem>): AppThunk =>
  (dispatch, getState) => {
    const rows = getState().estateOperation.takeLookListData;
    // The list may have been refreshed meanwhile.
    if (rows[index]?.id !== id) return;
    const listData = rows.map((row, position) => (position === index ? { ...row, ...change } : row));
    dispatch({ type: ActionTypes.ESTATE_OPERATION_TAKE_LOOK_RELOAD, listData });
  };

/** Shows or hides the subscriptions of a viewing in the list. */
export const reloadTakeLookList = (index: number, { id, isUnfold }: OperationListItem) =>
  changeTakeLookRow(index, id, { isUnfold: !isUnfold });

/**
 * Shows or hides the revisits of a viewing in the list. Without a place in the list, which -1 stands for, they are
 * only fetched.
 */
export const getTakeLookAgainList =
  (
    index: number,
    { id, takeLookAgainList = [] }: Pick<OperationListItem, 'id' | 'takeLookAgainList'>,
  ): AppThunk<Promise<TakeLookAgainRecord[]>> =>
  async (dispatch) => {
    const revisits = takeLookAgainList.length
      ? []
      : rowsOf(await EstateOperationApi.getTakeLookAgainList({ page: 1, size: 999, takeLookId: id }));
    dispatch(changeTakeLookRow(index, id, { takeLookAgainList: revisits }));
    return revisits;
  };
