import { combineReducers, type Reducer } from 'redux';
import { appReducer } from '@/data/app/reducer';
import { chooseRoleReducer } from '@/data/chooseRole/reducer';
import { commonReducer } from '@/data/common/reducer';
import { loginReducer } from '@/data/login/reducer';
import type { featureSlices } from './featureSlices';

/** What the start and the login page need. */
const startSlices = {
  app: appReducer,
  common: commonReducer,
  login: loginReducer,
  chooseRole: chooseRoleReducer,
};

type Slices = typeof startSlices & typeof featureSlices;

export type RootState = { [Key in keyof Slices]: ReturnType<Slices[Key]> };

/** Each type with the fields that its slices read. */
export type StoreAction = Parameters<Slices[keyof Slices]>[1] | { type: 'SESSION_END' | 'CITY_CHANGE' };

/**
 * No page that reads another slice opens before the features are there. At the end of a session every slice starts
 * anew, but for the login form and what the slice of the frame keeps itself. In another city the features do.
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
