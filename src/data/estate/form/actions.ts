/*
 * Provides the store actions that fill, change and clear the estate edit form.
 */
import { ActionTypes } from '@/store/ActionTypes';
import { fieldSetter } from '@/store/fieldSetter';
import type { AppThunk } from '@/store/types';
import type { EstateEditRecord } from './types';

/** Overwrites the form's fields with those of a loaded estate. */
export const startEditHouseDetail =
  (editInfo: EstateEditRecord, callback?: () => void): AppThunk =>
  (dispatch) => {
    // The dispatch comes first, so that the callback runs after the loaded estate has been handed
    // to the store.
    dispatch({ type: ActionTypes.HOUSE_EDIT_START_EDIT, editInfo });
    callback?.();
  };

export const editHouseChangeParam = fieldSetter('HOUSE_EDIT_CHANGE_PARAM');

export const clearEditHouseInfo = () => ({ type: ActionTypes.CLEAR_HOUSE_EDIT_PAGE });
