/*
 * Maps page names to functions that import the page on demand, and merges the parameters of these
 * pages into the shared `RouteParams`.
 */
import type { Pages } from '@/core/routes';
import type { SeriesInfo } from '@/data/dataBoard/types';
import type { SeriesTitle } from './seriesCharts';

declare module '@/core/routes' {
  interface RouteParams {
    DataBoard: undefined;
    DataBoardOrientation: { title: SeriesTitle; chartInfo: SeriesInfo };
  }
}

export const dataBoardPages = {
  DataBoard: () => import('./DataBoard'),
  DataBoardOrientation: () => import('./DataBoardOrientation'),
} satisfies Pages;
