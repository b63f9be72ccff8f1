/*
 * Declares two search routes without parameters and maps each to a lazy import.
 */
import type { Pages } from '@/core/routes';

declare module '@/core/routes' {
  interface RouteParams {
    SearchPage: undefined;
    SearchList: undefined;
  }
}

export const searchPages = {
  SearchPage: () => import('./SearchPage'),
  SearchList: () => import('./SearchList'),
} satisfies Pages;
