import type { ComponentType } from 'react';

/**
 * The params of every page, by route name. Each feature adds its own in its `pages.ts`, where it also
 * registers the pages. Several flows end by navigating back to a page that is already open with empty params;
 * the params of those pages are therefore all optional.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface RouteParams {}

export type RouteName = keyof RouteParams;

/** A page's code loads when the page is opened for the first time. */
export type LoadPage = () => Promise<{ default: ComponentType }>;

export interface Page {
  load: LoadPage;
  /** A swipe from the edge would lose what the user has typed or drawn here. */
  noSwipeBack?: boolean;
  /** Opens without the usual animation. */
  isStill?: boolean;
}

/** The pages of one feature. */
export type Pages = Partial<Record<RouteName, LoadPage | Page>>;
