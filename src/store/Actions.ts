import { bindActionCreators } from 'redux';
import * as AppActions from '@/state/app/actions';
import * as RoleActions from '@/state/chooseRole/actions';
import * as CityActions from '@/state/common/actions';
import * as FindMapActions from '@/state/findMap/actions';
import * as HomeActions from '@/state/home/actions';
import * as HouseActions from '@/state/house/actions';
import * as HouseListActions from '@/state/houseList/actions';
import * as LoginActions from '@/state/login/actions';
import * as MessageActions from '@/state/messageCategory/actions';
import * as RegisterActions from '@/state/register/actions';
import * as SearchActions from '@/state/search/actions';
import { appStore } from './appStore';

/** Every action creator under its own name. */
export const Actions = {
  ...AppActions,
  ...CityActions,
  ...HomeActions,
  ...FindMapActions,
  ...LoginActions,
  ...RoleActions,
  ...RegisterActions,
  ...MessageActions,
  ...SearchActions,
  ...HouseListActions,
  ...HouseActions,
};

type Bound<Creators> = {
  [Name in keyof Creators]: Creators[Name] extends (...args: infer Args) => infer Result
    ? (...args: Args) => Result extends (...thunk: never[]) => infer Answer ? Answer : Result
    : never;
};

/** The same creators as screens call them: the call dispatches and returns what the dispatch returns. */
export const actions = bindActionCreators(Actions as never, appStore.dispatch) as Bound<typeof Actions>;
