import type { Dispatch } from 'redux';
import type { ActionType } from './ActionTypes';
import type { StoreAction } from './rootReducer';

/** A field that actions of the type write, and what goes into it: see `FieldChange`. */
type Setting<Type, Change = Extract<StoreAction, { type: Type }>> = Change extends
  | { paraKey: infer Key; paraValue: infer Value }
  | { key: infer Key; value: infer Value }
  ? [key: Key, value: Value]
  : never;

/** Makes the creator that writes one field of a slice. `names` are what its action calls the field and the value. */
export const fieldSetter =
  <Type extends ActionType>(type: Type, names: [key: string, value: string] = ['paraKey', 'paraValue']) =>
  (...[key, value]: Setting<Type>) =>
  (dispatch: Dispatch<StoreAction>) => {
    dispatch({ type, [names[0]]: key, [names[1]]: value } as unknown as StoreAction);
  };
