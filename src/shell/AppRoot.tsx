import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';
import { useEffect, useRef } from 'react';
import { OverlayHost, shieldTaps } from '@/component/zvComponent/overlays/Overlay';
import { showNotices } from '@/component/zvComponent/overlays/showNotices';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { useAppEvent, useHardwareBack } from '@/core/hooks';
import { NavigationService, navigationRef } from '@/core/NavigationService';
import { currentRouteKey } from '@/core/openPages';
import { GestureRoot } from '@/platform/GestureRoot';
import { exitApp } from '@/platform/hardwareBack';
import { addPolyfills } from '@/platform/polyfills';
import { CertificationPrompt } from './CertificationPrompt';
import { watchPresses } from './presses';
import { usePushRegistration } from './pushRegistration';
import { RootNavigator } from './RootNavigator';
import { reportSound } from './reportSound';
import { startApp, stopSession, ZVHMAppInit } from './start';

const EXIT_WINDOW_MS = 2000;

addPolyfills();
showNotices();
preventAutoHideAsync().catch(() => undefined);
watchPresses();

// Reads `process.env` directly, so that release bundles leave out `testAccess`.
if (process.env.EXPO_PUBLIC_APP_ENV !== 'prod') import('./testAccess');

/** The root component, mounted as long as the app runs. */
export function AppRoot() {
  useEffect(() => {
    // If Android restarted the app during a request, the request's loading toast may still be there.
    Toast.clear();
    startApp().catch(() => undefined);
    const timer = setTimeout(() => hideAsync().catch(() => undefined), 500);
    return () => clearTimeout(timer);
  }, []);
  useAppEvent('jPushInit', ZVHMAppInit);
  useAppEvent('startZvhmReportPushListener', reportSound.start);
  useAppEvent('stopZvhmReportPushListener', reportSound.stop);
  useAppEvent('sessionEnd', stopSession);
  usePushRegistration();
  useExitOnSecondPress();
  useDoubleTapGuard();

  return (
    <GestureRoot>
      <OverlayHost>
        <RootNavigator />
        <CertificationPrompt />
      </OverlayHost>
    </GestureRoot>
  );
}

/**
 * If nothing else handles the back button, it closes the page. On the only open page, a second press closes
 * the app.
 */
function useExitOnSecondPress() {
  const lastBackPressed = useRef(Number.NEGATIVE_INFINITY);
  useHardwareBack(() => {
    if (navigationRef.isReady() && navigationRef.canGoBack()) {
      NavigationService.goBack();
      return true;
    }
    const now = Date.now();
    if (lastBackPressed.current + EXIT_WINDOW_MS >= now) {
      exitApp();
      return false;
    }
    lastBackPressed.current = now;
    Toast.show('再按一次退出应用');
    return true;
  });
}

/** Ignores the second tap of a double tap if the first has opened or closed a page. */
function useDoubleTapGuard() {
  useEffect(() => {
    let page = currentRouteKey();
    return navigationRef.addListener('state', () => {
      const next = currentRouteKey();
      if (next !== page) shieldTaps();
      page = next;
    });
  }, []);
}
