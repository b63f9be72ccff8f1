import { navigationRef } from './NavigationService';

export const currentRouteKey = () =>
  navigationRef.isReady() ? (navigationRef.getCurrentRoute() as { key: string } | undefined)?.key : undefined;

const openPages = () => (navigationRef.isReady() ? (navigationRef.getRootState()?.routes ?? []) : []);

export const isPageOpen = (page: string | undefined) => openPages().some(({ key }) => key === page);

/**
 * Returns the keys of the pages that may close on returning to `routeName`: those above it, or only the one
 * in front if `routeName` isn't open.
 */
export function pagesAbove(routeName?: string) {
  const pages = openPages();
  const index = pages.map(({ name }) => name).lastIndexOf(routeName ?? '');
  return pages.slice(index < 0 ? -1 : index + 1).map(({ key }) => key);
}

/** Returns a function that calls `act` unless the user has left the page meanwhile. */
export function ifStillOnPage<Args extends unknown[]>(act: (...args: Args) => void) {
  const page = currentRouteKey();
  return (...args: Args) => {
    if (page === currentRouteKey()) act(...args);
  };
}
