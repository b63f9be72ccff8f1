import { NavigationService, navigationRef } from '@/core/NavigationService';
import type { RouteName } from '@/core/routes';

const openPages = () => navigationRef.getRootState()?.routes ?? [];

/** Returns a function that closes the current wizard if it is still open. */
export function wizardCloser(firstStep: RouteName) {
  const wizard = openPages().findLast(({ name }) => name === firstStep)?.key;
  return () => {
    if (openPages().some(({ key }) => key === wizard)) NavigationService.goPage({}, 'StoreMain');
  };
}
