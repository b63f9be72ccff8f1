import { NavigationService, navigationRef } from '@/core/NavigationService';
import type { RouteName } from '@/core/routes';

const openPages = () => navigationRef.getRootState()?.routes ?? [];

/**
 * Returns a function that closes the currently open wizard, on any step. It does nothing if the user has left
 * it, even for another wizard.
 */
export function wizardCloser(firstStep: RouteName) {
  const wizard = openPages().findLast(({ name }) => name === firstStep)?.key;
  return () => {
    if (openPages().some(({ key }) => key === wizard)) NavigationService.goPage({}, 'StoreMain');
  };
}
