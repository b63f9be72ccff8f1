import { BackHandler } from 'react-native';

/**
 * The latest handler runs first. If it returns true, the earlier ones don't run. Returns the unsubscribe
 * function.
 */
export function onHardwareBack(handler: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

export const exitApp = () => BackHandler.exitApp();
