/*
 * Keeps the one estate that the form is editing, from the loaded record through single field
 * changes until the page is cleared.
 */
import type { FieldChange } from '@/store/sliceReducer';
import type { EstateEditRecord } from './types';

/** Contracts are submitted as pictures by default. */
const emptyRecord = (): EstateEditRecord => ({ contractFileUploadType: [0] });

type EditAction =
  | { type: 'HOUSE_EDIT_START_EDIT'; editInfo: EstateEditRecord }
  | ({ type: 'HOUSE_EDIT_CHANGE_PARAM' } & FieldChange<EstateEditRecord>)
  | { type: 'CLEAR_HOUSE_EDIT_PAGE' };

/** The estate in the estate information form. */
export function houseEditReducer(
  state: EstateEditRecord = emptyRecord(),
  action: EditAction,
): EstateEditRecord {
  switch (action.type) {
    case 'HOUSE_EDIT_START_EDIT':
      // Merges instead of replacing: fields that `editInfo` lacks keep their values, such as the
      // default upload way.
      return { ...state, ...action.editInfo };
    case 'HOUSE_EDIT_CHANGE_PARAM':
      return { ...state, [action.paraKey]: action.paraValue };
    case 'CLEAR_HOUSE_EDIT_PAGE':
      return emptyRecord();
    default:
      return state;
  }
}
