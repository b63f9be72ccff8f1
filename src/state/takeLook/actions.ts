/*
 * Loads the viewing whose page is open and clears it again. `clearTakeLookDetailInfo` also serves
 * the loader as `hold`: with an id it notes that viewing and empties the record, without one it
 * forgets both.
 */
import { EstateOperationApi } from '@/state/estateOperation/EstateOperationApi';
import { ActionTypes } from '@/store/ActionTypes';
import { recordLoader } from '@/store/recordLoader';

export const clearTakeLookDetailInfo = (takeLookInfoId = '') => ({
  type: ActionTypes.ESTATE_OPERATION_TAKE_LOOK_DETAIL_CLEAR,
  takeLookInfoId,
});

const detail = recordLoader({
  heldId: ({ takeLook }) => takeLook.takeLookInfoId,
  hold: clearTakeLookDetailInfo,
});

export const getTakeLookDetailInfo = detail(EstateOperationApi.getTakeLookDetail, (takeLookInfo) => ({
  type: ActionTypes.ESTATE_OPERATION_TAKE_LOOK_DETAIL,
  takeLookInfo: takeLookInfo ?? {},
}));
