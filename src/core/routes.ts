import type { ComponentType } from 'react';

/**
 * The params of every page, by route name. Each feature adds its own in its `pages.ts`, where it also
 * registers the pages. A page to which a flow returns at its end gets no params then, so all of its params
 * are optional.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface RouteParams {}

export type RouteName = keyof RouteParams;

/** Imports a page's code: when the page is first opened, or earlier to preload it. */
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
