/*
 * Decides what a press on a home page button does. Top row buttons are looked up by caption in a
 * table, while other buttons open their own route after the certification wrapper, except the
 * customer button, which switches tabs.
 */
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { emit } from '@/core/events';
import { withCertification } from '@/core/grants';
import { NavigationService } from '@/core/NavigationService';
import { addressBookGetUserType } from '@/data/addressBook/openAddressBook';
import { BTN_NAME_OBJ, type HomeButtonDescriptor } from '@/data/home/homeButtons';

/**
 * A descriptor without a route name does nothing, and missing params become an empty object.
 */
function openScreen({ navigatorName, navigatorPara }: HomeButtonDescriptor) {
  // The cast is safe because `allAuthorityBtns` pairs each route with its params.
  if (navigatorName) NavigationService.goPage((navigatorPara ?? {}) as never, navigatorName);
}

type Press = (button: HomeButtonDescriptor) => void;

/** What each button of the top row does, by its caption. */
const topButtons: Partial<Record<string, Press>> = {
  [BTN_NAME_OBJ.house]: () => emit('switchTab', 'HousePage'),
  [BTN_NAME_OBJ.caculator]: openScreen,
  [BTN_NAME_OBJ.mapFindHouse]: openScreen,
  [BTN_NAME_OBJ.contactList]: withCertification(addressBookGetUserType),
  [BTN_NAME_OBJ.screenDomination]: () => Toast.show('敬请期待'),
};

export const isTopButton = ({ name }: HomeButtonDescriptor) => name in topButtons;

/**
 * A caption that is not in the table is ignored.
 */
export const pressTopButton: Press = (button) => topButtons[button.name]?.(button);

const openCertified = withCertification(openScreen);

export const pressPageButton: Press = (button) => {
  // This tab switch bypasses the certification wrapper.
  if (button.name === BTN_NAME_OBJ.customer) emit('switchTab', 'CustomerPage');
  else openCertified(button);
};
