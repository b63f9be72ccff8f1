import { navigationRef } from './NavigationService';

/** Names the page that the user sees, as long as it is open. */
export const currentPage = () =>
  navigationRef.isReady() ? (navigationRef.getCurrentRoute() as { key: string } | undefined)?.key : undefined;
