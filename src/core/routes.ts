import type { ComponentType } from 'react';

/**
 * The params of every page, by route name. Each feature adds its own in its `pages.ts`, where it also
 * registers the pages. Some flows end by returning to an open page and pass it no params, so all params of
 * such a page are optional.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface RouteParams {}

export type RouteName = keyof RouteParams;

/** Imports a page's code, at the latest when the page is first opened. */
export type LoadPage = () => Promise<{ default: ComponentType }>;

export interface Page {
  load: LoadPage;
  /** Disables the edge swipe, which would lose what the user has typed or drawn. */
  noSwipeBack?: boolean;
  /** Opens without the usual animation. */
  isStill?: boolean;
}

/** The pages of one feature. */
export type Pages = Partial<Record<RouteName, LoadPage | Page>>;
