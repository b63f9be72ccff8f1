/*
 * Types what the store's `dispatch` accepts: plain actions, and thunks that get no extra argument.
 */
import type { ThunkAction, ThunkDispatch } from 'redux-thunk';
import type { RootState, StoreAction } from './rootReducer';

export type AppDispatch = ThunkDispatch<RootState, undefined, StoreAction>;

/**
 * Arguments typed `never` let creators with any parameters match.
 */
export type Creators = Record<string, (...args: never) => StoreAction | AppThunk<unknown>>;

export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, StoreAction>;
