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
import { usePushRegistration } from './pushRegistration';
import { RootNavigator } from './RootNavigator';
import { reportSound } from './reportSound';
import { watchSpaceKey } from './spaceKey';
import { startApp, stopSession, ZVHMAppInit } from './start';

const EXIT_WINDOW_MS = 2000;

addPolyfills();
showNotices();
preventAutoHideAsync().catch(() => undefined);
watchSpaceKey();

// Spelled out, so that the bundle of a release leaves it out.
if (process.env.EXPO_PUBLIC_APP_ENV !== 'prod') import('./testAccess');

/** The part of the app that lives as long as it runs. */
export function AppRoot() {
  useEffect(() => {
    // Android may have begun anew while a message waited for an answer, which then never comes.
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

/** The last to be asked about the back button: it leaves the page, and on the bottom page the app. */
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

/** The second tap of a double tap does nothing on the page that has come meanwhile. */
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
