/**
 * Runs before all of the app's code, wherever that runs. On Android the web view of a document hands over the props
 * when the page may already have begun, and Expo's entry gives up without any. With these it goes on and asks for them.
 */
if (globalThis.ReactNativeWebView && !globalThis.$$EXPO_INITIAL_PROPS) {
  globalThis.$$EXPO_DOM_HOST_OS = 'android';
  globalThis.$$EXPO_INITIAL_PROPS = { names: [], props: {} };
}
