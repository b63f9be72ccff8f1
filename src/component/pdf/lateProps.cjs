/**
 * Gives a web view empty props if Android hasn't passed the real ones yet. Without props, Expo's entry would
 * stop; with empty ones, it requests the real ones. Runs before all app code, on every platform.
 */
if (globalThis.ReactNativeWebView && !globalThis.$$EXPO_INITIAL_PROPS) {
  globalThis.$$EXPO_DOM_HOST_OS = 'android';
  globalThis.$$EXPO_INITIAL_PROPS = { names: [], props: {} };
}
