import type { ThunkAction, ThunkDispatch } from 'redux-thunk';
import type { StoreAction } from './ActionTypes';
import type { RootState } from './rootReducer';

export type AppDispatch = ThunkDispatch<RootState, undefined, StoreAction>;

/** An action creator's asynchronous part. */
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, StoreAction>;
