import { shallowEqual, useSelector } from 'react-redux';
import { type ActionCreatorsMapObject, applyMiddleware, bindActionCreators, legacy_createStore } from 'redux';
import { thunk } from 'redux-thunk';
import { listen } from '@/core/events';
import { createRootReducer, type RootState } from './rootReducer';
import type { AppDispatch } from './types';

/** The state that screens share. It lives as long as the app runs and is never stored. */
export const appStore = legacy_createStore(
  createRootReducer(),
  applyMiddleware<AppDispatch, RootState>(thunk),
);

listen('sessionEnd', () => appStore.dispatch({ type: 'SESSION_END' }));

/** A slice of the store; the component follows its changes. */
export const useSlice = <Key extends keyof RootState>(key: Key): RootState[Key] =>
  useSelector((state: RootState) => state[key]);

/** For a component that shows little of a slice which changes often: it follows nothing else. */
export const usePart = <Key extends keyof RootState, Part>(
  key: Key,
  partOf: (slice: RootState[Key]) => Part,
): Part => useSelector((state: RootState) => partOf(state[key]), shallowEqual);

type Bound<Creators> = {
  [Name in keyof Creators]: Creators[Name] extends (...args: infer Args) => infer Result
    ? (...args: Args) => Result extends (...thunk: never[]) => infer Answer ? Answer : Result
    : never;
};

/** The creators as screens call them: the call dispatches and returns what the dispatch returns. */
export const bindToStore = <Creators extends object>(creators: Creators) =>
  bindActionCreators(creators as ActionCreatorsMapObject, appStore.dispatch) as Bound<Creators>;
