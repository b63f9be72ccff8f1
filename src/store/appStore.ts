import { useState, useSyncExternalStore } from 'react';
import { type ActionCreatorsMapObject, applyMiddleware, bindActionCreators, legacy_createStore } from 'redux';
import { thunk } from 'redux-thunk';
import { listen } from '@/core/events';
import { createRootReducer, type RootState } from './rootReducer';
import type { AppDispatch } from './types';

/** The state that screens share. It is lost when the app closes. */
export const appStore = legacy_createStore(
  createRootReducer(),
  applyMiddleware<AppDispatch, RootState>(thunk),
);

listen('sessionEnd', () => appStore.dispatch({ type: 'SESSION_END' }));

/** Returns a slice; the component re-renders when it changes. */
export const useSlice = <Key extends keyof RootState>(key: Key): RootState[Key] =>
  useSyncExternalStore(appStore.subscribe, () => appStore.getState()[key]);

/** Returns a part of a slice; the component re-renders only when this part changes. */
export function useSliceSelector<Key extends keyof RootState, Part>(
  key: Key,
  partOf: (slice: RootState[Key]) => Part,
): Part {
  const [newest] = useState(keepsEqual<Part>);
  return useSyncExternalStore(appStore.subscribe, () => newest(partOf(appStore.getState()[key])));
}

/** Returns a function that keeps returning the same object until it gets one with different fields. */
function keepsEqual<Value>() {
  let held: Value;
  return (next: Value) => {
    if (!holdsSame(held, next)) held = next;
    return held;
  };
}

function holdsSame(one: unknown, other: unknown) {
  if (Object.is(one, other)) return true;
  if (!one || !other || typeof one !== 'object' || typeof other !== 'object') return false;
  const [entries, others] = [Object.entries(one), other as Record<string, unknown>];
  return (
    entries.length === Object.keys(others).length &&
    entries.every(([key, value]) => key in others && Object.is(value, others[key]))
  );
}

type Bound<Creators> = {
  [Name in keyof Creators]: Creators[Name] extends (...args: infer Args) => infer Result
    ? (...args: Args) => Result extends (...thunk: never[]) => infer Answer ? Answer : Result
    : never;
};

/** Binds action creators to the store: calling one dispatches its action and returns the result. */
export const bindToStore = <Creators extends object>(creators: Creators) =>
  bindActionCreators(creators as ActionCreatorsMapObject, appStore.dispatch) as Bound<Creators>;
