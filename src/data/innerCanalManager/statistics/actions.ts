/*
 * Creates the action that sets which channel the pages show.
 */
import { ActionTypes } from '@/store/ActionTypes';

export const canalDataChangeToInner = (isInnerCanal: boolean) => ({
  type: ActionTypes.CANAL_DATA_CHANGE_TYPE,
  isInnerCanal,
});
