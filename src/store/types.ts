import type { ThunkAction, ThunkDispatch } from 'redux-thunk';
import type { RootState, StoreAction } from './rootReducer';

export type AppDispatch = ThunkDispatch<RootState, undefined, StoreAction>;

/** Creators answer an action that a slice knows, or a thunk. */
export type Creators = Record<string, (...args: never) => StoreAction | AppThunk<unknown>>;

/** An action creator's asynchronous part. */
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, StoreAction>;
