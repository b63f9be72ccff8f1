import { BackHandler } from 'react-native';

/** The last subscriber is asked first; true ends the press. Returns the function that unsubscribes. */
export function onHardwareBack(handler: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

export const exitApp = () => BackHandler.exitApp();
