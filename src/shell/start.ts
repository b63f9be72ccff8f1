import { AppStorage, defaultCity } from '@/core/AppStorage';
import { uploadPageViews } from '@/data/app/tracking';
import { startActions } from '@/store/startActions';
import { registerPhone } from './pushRegistration';
import { reportSound } from './reportSound';

/** Resolves once stored values can be read. */
export const storageLoaded = AppStorage.init();

export async function startApp() {
  await storageLoaded;
  if (!AppStorage.get('cityData')) AppStorage.save('cityData', defaultCity);
  if (!AppStorage.get('Agree')) return;
  ZVHMAppInit();
  if (!AppStorage.get('userToken')) return;
  registerPhone();
  reportSound.start();
}

/** Starts the services that need the privacy consent. */
export function ZVHMAppInit() {
  import('./services').then(({ startServices }) => startServices()).catch(() => undefined);
}

/** Stops the session's services. Runs before `userToken` is cleared, as unregistering the phone needs it. */
export function stopSession() {
  reportSound.stop();
  // Cached pictures include customers' documents.
  import('@/platform/appCache').then(({ appCache }) => appCache.clearCacheDir()).catch(() => undefined);
  uploadPageViews().catch(() => undefined);
  if (AppStorage.get('userToken')) startActions.unRegisterPushNotification();
}
