import { NavigationContainer } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { isProduction } from '@/core/config';
import { navigationRef } from '@/core/NavigationService';
import type { RouteName } from '@/core/routes';
import Login from '@/screens/login/Login';
import { LoginSwiper } from './LoginSwiper';
import { loadable, PageBoundary } from './loadable';
import { screens } from './screens';

const Stack = createNativeStackNavigator();

const routes = (Object.keys(screens) as (keyof typeof screens)[]).map((name) => ({
  name,
  component: loadable(screens[name]),
}));

/** It comes with the start, since it is what a new user is waiting for. */
const LoginPage = () => (
  <PageBoundary>
    <Login />
  </PageBoundary>
);

const Gallery = loadable(() => import('@/screens/gallery/Gallery'));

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

/** The one stack of full-screen pages. */
export const RootNavigator = () => (
  <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
    <Stack.Navigator
      initialRouteName="LoginSwiper"
      screenOptions={{
        headerShown: false,
        animation: 'ios_from_right',
        contentStyle: { backgroundColor: '#FFFFFF' },
      }}
    >
      <Stack.Screen name="LoginSwiper" component={LoginSwiper} />
      <Stack.Screen name="Login" component={LoginPage} />
      {routes.map(({ name, component }) => (
        <Stack.Screen key={name} name={name} component={component} options={options[name]} />
      ))}
      {!isProduction && <Stack.Screen name="Gallery" component={Gallery} />}
    </Stack.Navigator>
  </NavigationContainer>
);
