/**
 * Runs before all app code, on every platform. On Android, a PDF's web view may get its props only after the
 * page has started, but Expo's entry stops without props. With empty props, the entry continues and requests
 * the real ones.
 */
if (globalThis.ReactNativeWebView && !globalThis.$$EXPO_INITIAL_PROPS) {
  globalThis.$$EXPO_DOM_HOST_OS = 'android';
  globalThis.$$EXPO_INITIAL_PROPS = { names: [], props: {} };
}
