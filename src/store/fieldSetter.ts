import type { Dispatch } from 'redux';
import type { ActionType } from './ActionTypes';
import type { StoreAction } from './rootReducer';

/** The field that an action of this type writes, and its value: see `FieldChange`. */
type Setting<Type, Change = Extract<StoreAction, { type: Type }>> = Change extends
  | { paraKey: infer Key; paraValue: infer Value }
  | { key: infer Key; value: infer Value }
  ? [key: Key, value: Value]
  : never;

/**
 * Creates an action creator that writes one field of a slice. `names` are the action's keys for field and
 * value.
 */
export const fieldSetter =
  <Type extends ActionType>(type: Type, names: [key: string, value: string] = ['paraKey', 'paraValue']) =>
  (...[key, value]: Setting<Type>) =>
  (dispatch: Dispatch<StoreAction>) => {
    dispatch({ type, [names[0]]: key, [names[1]]: value } as unknown as StoreAction);
  };
