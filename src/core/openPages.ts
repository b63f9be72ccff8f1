import { navigationRef } from './NavigationService';

/** Names the page that the user sees, as long as it is open. */
export const currentRouteKey = () =>
  navigationRef.isReady() ? (navigationRef.getCurrentRoute() as { key: string } | undefined)?.key : undefined;

const openPages = () => (navigationRef.isReady() ? (navigationRef.getRootState()?.routes ?? []) : []);

export const isPageOpen = (page: string | undefined) => openPages().some(({ key }) => key === page);

/** The pages that close when the user returns to that one, or to the page beneath. */
export function pagesAbove(routeName?: string) {
  const pages = openPages();
  const index = pages.map(({ name }) => name).lastIndexOf(routeName ?? '');
  return pages.slice(index < 0 ? -1 : index + 1).map(({ key }) => key);
}

/** What `act` does counts only as long as the user sees the page that he sees now. */
export function ifStillOnPage<Args extends unknown[]>(act: (...args: Args) => void) {
  const page = currentRouteKey();
  return (...args: Args) => {
    if (page === currentRouteKey()) act(...args);
  };
}
