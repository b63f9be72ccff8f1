/*
 * Declares two routes without parameters and imports each screen only when its loader is called.
 */
import type { Pages } from '@/core/routes';

declare module '@/core/routes' {
  interface RouteParams {
    FindHouseMap: undefined;
    FindMap: undefined;
  }
}

export const findMapPages = {
  FindHouseMap: () => import('./FindHouseMap'),
  FindMap: () => import('./FindMap'),
} satisfies Pages;
