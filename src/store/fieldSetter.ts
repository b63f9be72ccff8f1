import type { Dispatch } from 'redux';
import type { ActionType, StoreAction } from './ActionTypes';

/**
 * Makes the creator that writes one field of a slice. `names` are what its action calls the field and the value.
 * The creator's `callback` runs once the calling code has finished, so that a refresh after several writes sees
 * them all.
 */
export const fieldSetter =
  <State extends object>(type: ActionType, names: [key: string, value: string] = ['paraKey', 'paraValue']) =>
  <Key extends keyof State>(key: Key, value: State[Key], callback?: () => unknown) =>
  (dispatch: Dispatch<StoreAction>) => {
    dispatch({ type, [names[0]]: key, [names[1]]: value });
    if (callback) queueMicrotask(callback);
  };
