import * as AppActions from '@/data/app/actions';
import * as LoginActions from '@/data/login/actions';
import * as RoleActions from '@/data/login/role/actions';
import { bindToStore } from './appStore';
import type { Creators } from './types';

export const StartActions = { ...AppActions, ...LoginActions, ...RoleActions } satisfies Creators;

/** Action creators for the app's start and the login page. Other pages use `actions`. */
export const startActions = bindToStore(StartActions);
