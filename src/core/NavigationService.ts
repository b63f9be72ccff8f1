import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native';
import { Keyboard } from 'react-native';
import { emit } from './events';
import { operateBuriedPoint } from './pageViews';
import type { RouteName, RouteParams } from './routes';
import { endSession } from './session';

export const navigationRef = createNavigationContainerRef();

const SCROLL_GUARD_MS = 500;
let guardTimer: ReturnType<typeof setTimeout> | undefined;
let refusals = 0;

/** A route without required params also accepts `{}`. */
type Params<Name extends RouteName> =
  RouteParams[Name] | (undefined extends RouteParams[Name] ? Record<string, never> : never);

/** Returns whether the page opens. A tap's other effects should depend on it: `if (goPage(…)) close()`. */
type Opener = <Name extends RouteName>(params: Params<Name>, routeName: Name) => boolean;

/** Navigates, but not right after a scroll: a tap that only stops the scrolling mustn't open a page. */
function open(action: () => Parameters<typeof navigationRef.dispatch>[0]) {
  if (!navigationRef.isReady() || guardTimer) {
    refusals += 1;
    return false;
  }
  navigationRef.dispatch(action());
  return true;
}

const goPage: Opener = (params, routeName) =>
  open(() => {
    Keyboard.dismiss();
    // Without params, a page that is already open keeps its params.
    const merge = Object.keys(params ?? {}).length === 0;
    return CommonActions.navigate(routeName, { ...params }, { pop: true, merge });
  });

const pushPage: Opener = (params, routeName) =>
  open(() => {
    Keyboard.dismiss();
    return StackActions.push(routeName, { ...params });
  });

const replacePage: Opener = (params, routeName) => open(() => StackActions.replace(routeName, { ...params }));

/** Returns to a page and closes those above it. If the page isn't open, it replaces the current one. */
const returnTo: Opener = (params, routeName) => open(() => StackActions.popTo(routeName, { ...params }));

const resetTo = (name: 'MainTab' | 'Login') => {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name }] }));
};

/** Opens pages by route name from anywhere. */
export const NavigationService = {
  /** Opens a page, or returns to it if it is already open. */
  goPage,
  /** Always adds a page, even if the same route is open. */
  pushPage,
  replacePage,
  returnTo,

  goBack() {
    Keyboard.dismiss();
    // A scroll on the closing page must not block taps on the page beneath.
    NavigationService.enablePushAction();
    if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
  },

  /** Briefly blocks opening pages. Called repeatedly while the user scrolls. */
  changeDisablePushAction() {
    emit('listScrolled');
    clearTimeout(guardTimer);
    guardTimer = setTimeout(() => {
      guardTimer = undefined;
    }, SCROLL_GUARD_MS);
  },

  /** Allows opening pages again after `changeDisablePushAction`. */
  enablePushAction() {
    clearTimeout(guardTimer);
    guardTimer = undefined;
  },

  /** Returns how often opening a page was blocked. */
  refusals: () => refusals,

  resetToMainTabPage: () => resetTo('MainTab'),
  openLoginPage: () => resetTo('Login'),

  resetToLoginPage() {
    endSession();
    resetTo('Login');
  },

  operateBuriedPoint,
};
