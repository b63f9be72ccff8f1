import { withCertification } from '@/core/grants';
import { NavigationService, navigationRef } from '@/core/NavigationService';
import type { RouteName } from '@/core/routes';
import { addressBookGetUserType } from '@/data/addressBook/openAddressBook';

const openAddressBook = withCertification(addressBookGetUserType);

/** The backend decides what the menu offers. An entry for a page that this version lacks does nothing. */
export function openMenuEntry(url: string) {
  if (url === 'ContactList') return openAddressBook();
  if (navigationRef.getRootState()?.routeNames?.includes(url))
    NavigationService.goPage({}, url as RouteName as 'Setting');
}
