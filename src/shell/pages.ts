/*
 * Adds pages without parameters to the app's route types, and maps two of them to imports that run
 * on demand.
 */
import type { Pages } from '@/core/routes';

declare module '@/core/routes' {
  interface RouteParams {
    MainTab: undefined;
    NoAuthorityPage: undefined;
    LoginSwiper: undefined;
    Login: undefined;
  }
}

export const shellPages = {
  MainTab: { load: () => import('./MainTab'), isStill: true },
  NoAuthorityPage: () => import('./NoAuthorityPage'),
} satisfies Pages;
