import { NavigationService, navigationRef } from '@/core/NavigationService';
import type { RouteName } from '@/core/routes';

const openPages = () => navigationRef.getRootState()?.routes ?? [];

/**
 * Closes the wizard that is open now, on whatever step its user is by then. Whoever has left it, perhaps for another
 * one, stays where he is.
 */
export function wizardCloser(firstStep: RouteName) {
  const wizard = openPages().findLast(({ name }) => name === firstStep)?.key;
  return () => {
    if (openPages().some(({ key }) => key === wizard)) NavigationService.goPage({}, 'StoreMain');
  };
}
