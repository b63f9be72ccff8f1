import { type NavigationAction, NavigationContainer } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { Platform, type ViewStyle } from 'react-native';
import { useLightStatusBar } from '@/component/zvComponent/LightStatusBar';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { navigationRef } from '@/core/NavigationService';
import Login from '@/screens/login/Login';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { type Features, loadFeatures } from './features';
import { LoginSwiper } from './LoginSwiper';
import { withErrorBoundary } from './withErrorBoundary';

const Stack = createNativeStackNavigator();

const LoginPage = withErrorBoundary(Login);

/** Pages have no URLs. Without this setting, the navigator computes one each time a page opens. */
const noAddresses = { enabled: false, prefixes: [] };

/**
 * In a browser, lists beneath an opaque page lose their scroll position. So all pages are declared
 * transparent, and `visibility` hides those beneath the top one.
 */
const keptInPlace = (isFocused: boolean): NativeStackNavigationOptions => ({
  presentation: 'containedTransparentModal',
  contentStyle: {
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    visibility: isFocused ? 'visible' : 'hidden',
  } as ViewStyle,
});

/**
 * The stack of all pages. At first it has only the launch and login page; `loadFeatures` brings the others.
 */
export function RootNavigator() {
  const [features, setFeatures] = useState<Features>();
  /** An action for a page that wasn't loaded yet. Repeated once the page is loaded. */
  const [early, setEarly] = useState<NavigationAction>();
  const hasLightStatusBar = useLightStatusBar();

  const load = (action: NavigationAction) => {
    setEarly(action);
    const hideLoading = Toast.zvLoading();
    loadFeatures()
      .then(setFeatures)
      .then(hideLoading)
      .catch(() => Toast.show('网络连接异常'));
  };
  useEffect(() => {
    if (features && early) navigationRef.dispatch(early);
  }, [features, early]);

  return (
    <NavigationContainer
      ref={navigationRef}
      documentTitle={{ enabled: false }}
      linking={noAddresses}
      onUnhandledAction={features ? undefined : load}
    >
      <Stack.Navigator
        initialRouteName="LoginSwiper"
        screenOptions={({ navigation }) => ({
          headerShown: false,
          animation: 'ios_from_right',
          // Only a swipe from the edge goes back: maps, photos and lists need all other swipes.
          fullScreenGestureEnabled: false,
          contentStyle: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
          ...(Platform.OS === 'ios' && hasLightStatusBar && { statusBarStyle: 'light' }),
          ...(Platform.OS === 'web' && keptInPlace(navigation.isFocused())),
        })}
      >
        <Stack.Screen name="LoginSwiper" component={LoginSwiper} />
        <Stack.Screen name="Login" component={LoginPage} />
        {features?.routes.map(({ name, component, options }) => (
          <Stack.Screen key={name} name={name} component={component} options={options} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
