import { useSelector } from 'react-redux';
import { applyMiddleware, legacy_createStore, type Reducer } from 'redux';
import { thunk } from 'redux-thunk';
import { type RootState, rootReducer } from './rootReducer';
import type { AppDispatch } from './types';

/** The state that screens share. It lives as long as the app runs and is never stored. */
export const appStore = legacy_createStore(
  rootReducer as Reducer<RootState>,
  applyMiddleware<AppDispatch, RootState>(thunk),
);

/** A slice of the store; the component follows its changes. */
export const useSlice = <Key extends keyof RootState>(key: Key): RootState[Key] =>
  useSelector((state: RootState) => state[key]);
