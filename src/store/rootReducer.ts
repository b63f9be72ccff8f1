import { combineReducers, type Reducer } from 'redux';
import { appReducer } from '@/data/app/reducer';
import { commonReducer } from '@/data/city/reducer';
import { loginReducer } from '@/data/login/reducer';
import { chooseRoleReducer } from '@/data/login/role/reducer';
import type { featureSlices } from './featureSlices';

/** The slices for the app's start and the login page. */
const startSlices = {
  app: appReducer,
  common: commonReducer,
  login: loginReducer,
  chooseRole: chooseRoleReducer,
};

type Slices = typeof startSlices & typeof featureSlices;

export type RootState = { [Key in keyof Slices]: ReturnType<Slices[Key]> };

/** All actions, with their payloads. */
export type StoreAction = Parameters<Slices[keyof Slices]>[1] | { type: 'SESSION_END' | 'CITY_CHANGE' };

/**
 * `features` are loaded before any page that needs them. The end of a session resets every slice except
 * the login form and what `appReducer` keeps. Switching cities resets only `features`.
 */
export function createRootReducer(features?: typeof featureSlices): Reducer<RootState, StoreAction> {
  const reduce = combineReducers({ ...startSlices, ...features }) as unknown as Reducer<
    RootState,
    StoreAction,
    Partial<RootState>
  >;
  return (state, action) => {
    if (!state) return reduce(state, action);
    const { app, login, common, chooseRole } = state;
    if (action.type === 'SESSION_END') return reduce({ app, login }, action);
    if (action.type === 'CITY_CHANGE') return reduce({ app, login, common, chooseRole }, action);
    return reduce(state, action);
  };
}
