import type { Action } from 'redux';
import type { ThunkAction, ThunkDispatch } from 'redux-thunk';
import type { ActionType } from './ActionTypes';
import type { RootState } from './rootReducer';

/** What reducers receive: a type of the store and the fields that the type carries. */
export interface StoreAction extends Action<ActionType> {
  // biome-ignore lint/suspicious/noExplicitAny: each type has payload fields of its own
  [field: string]: any;
}

export type AppDispatch = ThunkDispatch<RootState, undefined, StoreAction>;

/** An action creator's asynchronous part. */
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, StoreAction>;
