import { navigationRef } from './NavigationService';

/** Names the page that the user sees, as long as it is open. */
export const currentPage = () =>
  navigationRef.isReady() ? (navigationRef.getCurrentRoute() as { key: string } | undefined)?.key : undefined;

/** What `act` does counts only as long as the user sees the page that he sees now. */
export function whileHere<Args extends unknown[]>(act: (...args: Args) => void) {
  const page = currentPage();
  return (...args: Args) => {
    if (page === currentPage()) act(...args);
  };
}
