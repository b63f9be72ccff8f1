/*
 * Action creators for the estate edit form; the two that take a callback run it right after the
 * dispatch, when the store already has the change.
 */
import { ActionTypes } from '@/store/ActionTypes';
import type { AppThunk } from '@/store/types';
import type { EstateEditRecord } from './types';

/** Writes the fields of a loaded estate over those that the form holds. */
export const startEditHouseDetail =
  (editInfo: EstateEditRecord, callback?: () => void): AppThunk =>
  (dispatch) => {
    dispatch({ type: ActionTypes.HOUSE_EDIT_START_EDIT, editInfo });
    callback?.();
  };

/**
 * `Key` ties the value to the field, so a value of another field's type doesn't compile.
 */
export const editHouseChangeParam =
  <Key extends keyof EstateEditRecord>(
    paraKey: Key,
    paraValue: EstateEditRecord[Key],
    callback?: () => void,
  ): AppThunk =>
  (dispatch) => {
    dispatch({ type: ActionTypes.HOUSE_EDIT_CHANGE_PARAM, paraKey, paraValue });
    callback?.();
  };

export const clearEditHouseInfo = () => ({ type: ActionTypes.CLEAR_HOUSE_EDIT_PAGE });
