import type { Dispatch } from 'redux';
import type { ActionType } from './ActionTypes';
import type { StoreAction } from './rootReducer';

type Callback = () => unknown;

/** A field that actions of the type write, and what goes into it: see `FieldChange`. */
type Setting<Type, Change = Extract<StoreAction, { type: Type }>> = Change extends
  | { paraKey: infer Key; paraValue: infer Value }
  | { paraType: infer Key; paraValue: infer Value }
  | { key: infer Key; value: infer Value }
  ? [key: Key, value: Value, callback?: Callback]
  : never;

/**
 * Makes the creator that writes one field of a slice. `names` are what its action calls the field and the value.
 * The creator's `callback` runs once the calling code has finished, so that a refresh after several writes sees
 * them all.
 */
export const fieldSetter =
  <Type extends ActionType>(type: Type, names: [key: string, value: string] = ['paraKey', 'paraValue']) =>
  (...[key, value, callback]: Setting<Type>) =>
  (dispatch: Dispatch<StoreAction>) => {
    dispatch({ type, [names[0]]: key, [names[1]]: value } as unknown as StoreAction);
    if (callback) queueMicrotask(callback);
  };
