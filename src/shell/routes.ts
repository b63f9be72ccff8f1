import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { isProduction } from '@/core/config';
import type { RouteName } from '@/core/routes';
import { loadable, loadPage } from './loadable';
import { screens } from './screens';

/** A swipe from the edge would lose what the user has typed or drawn here. */
const noSwipeBack = { gestureEnabled: false };

const options: Partial<Record<RouteName, NativeStackNavigationOptions>> = {
  MainTab: { animation: 'none' },
  LoadingApp: noSwipeBack,
  AutonymAuth: noSwipeBack,
  StoreAuth: noSwipeBack,
  StoreInformation: noSwipeBack,
  TakePhoto: noSwipeBack,
  AddRejectReason: noSwipeBack,
  WebViewH5: noSwipeBack,
  EstateSubscribeEdit: noSwipeBack,
  EstateReject: noSwipeBack,
  AddCustomer: noSwipeBack,
  AddCustomersDemand: noSwipeBack,
  AddFollow: noSwipeBack,
  SelectMoreView: noSwipeBack,
};

const gallery = { Gallery: () => import('@/screens/gallery/Gallery') };

/** The pages behind the login, as the navigator takes them. */
export const routes = Object.entries({ ...screens, ...(!isProduction && gallery) }).map(([name, load]) => ({
  name,
  component: loadable(load),
  options: options[name as RouteName],
}));

export const loadMainTab = () => loadPage(screens.MainTab);
