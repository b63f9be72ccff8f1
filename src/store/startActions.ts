import * as AppActions from '@/state/app/actions';
import * as RoleActions from '@/state/chooseRole/actions';
import * as LoginActions from '@/state/login/actions';
import { bindToStore } from './appStore';

export const StartActions = { ...AppActions, ...LoginActions, ...RoleActions };

/** What the start and the login page call. Everything behind them calls `actions`. */
export const startActions = bindToStore(StartActions);
