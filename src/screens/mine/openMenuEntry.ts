import { withCertification } from '@/core/grants';
import { NavigationService, navigationRef } from '@/core/NavigationService';
import type { RouteName } from '@/core/routes';
import { addressBookGetUserType } from '@/data/addressBook/openAddressBook';

const openAddressBook = withCertification(addressBookGetUserType);

/**
 * Opens an entry of the menu that the backend sends. Does nothing if this app version lacks the entry's page.
 */
export function openMenuEntry(url: string) {
  if (url === 'ContactList') return openAddressBook();
  if (navigationRef.getRootState()?.routeNames?.includes(url))
    NavigationService.goPage({}, url as RouteName as 'Setting');
}
