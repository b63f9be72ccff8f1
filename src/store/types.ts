import type { ThunkAction, ThunkDispatch } from 'redux-thunk';
import type { RootState, StoreAction } from './rootReducer';

export type AppDispatch = ThunkDispatch<RootState, undefined, StoreAction>;

/** Creators return a slice's action or a thunk. */
export type Creators = Record<string, (...args: never) => StoreAction | AppThunk<unknown>>;

/** An action creator's asynchronous part. */
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, StoreAction>;
