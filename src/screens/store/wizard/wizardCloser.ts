import { NavigationService, navigationRef } from '@/core/NavigationService';
import type { RouteName } from '@/core/routes';

const openPages = () => navigationRef.getRootState()?.routes ?? [];

/** Returns a function that closes the wizard that is open now, unless the user has left it by then. */
export function wizardCloser(firstStep: RouteName) {
  const wizard = openPages().findLast(({ name }) => name === firstStep)?.key;
  return () => {
    if (openPages().some(({ key }) => key === wizard)) NavigationService.goPage({}, 'StoreMain');
  };
}
