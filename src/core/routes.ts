import type { ComponentType } from 'react';

/**
 * The params of every page, by route name. Each feature adds its own in its `pages.ts`, where it also
 * registers the pages. A submission may return to a page without passing params, so all params of such a page
 * are optional.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface RouteParams {}

export type RouteName = keyof RouteParams;

/** Imports a page's code: when the page is first opened, or earlier to preload it. */
export type LoadPage = () => Promise<{ default: ComponentType }>;

export interface Page {
  load: LoadPage;
  /** Disables the edge swipe, usually because it would lose the user's input. */
  noSwipeBack?: boolean;
  /** Opens without the usual animation. */
  isStill?: boolean;
}

/** The pages of one feature. */
export type Pages = Partial<Record<RouteName, LoadPage | Page>>;
