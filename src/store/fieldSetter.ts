import type { Dispatch } from 'redux';
import type { ActionType } from './ActionTypes';
import type { StoreAction } from './rootReducer';

/** The arguments for an action of this type: the field to write, and its new value. */
type Setting<Type, Change = Extract<StoreAction, { type: Type }>> = Change extends
  | { paraKey: infer Key; paraValue: infer Value }
  | { key: infer Key; value: infer Value }
  ? [key: Key, value: Value]
  : never;

/**
 * Returns a function that sets any field of a slice: `('name', 'Li')` dispatches
 * `{ type, paraKey: 'name', paraValue: 'Li' }`. `names` are the names to use instead of `paraKey` and
 * `paraValue`.
 */
export const fieldSetter =
  <Type extends ActionType>(type: Type, names: [key: string, value: string] = ['paraKey', 'paraValue']) =>
  (...[key, value]: Setting<Type>) =>
  (dispatch: Dispatch<StoreAction>) => {
    dispatch({ type, [names[0]]: key, [names[1]]: value } as unknown as StoreAction);
  };
