/**
 * Gives the page of a document its first props, the way Expo's own script does. On Android that script comes too early:
 * the web view of `react-native-webview` has nothing for it yet.
 */
export function firstProps(url: string) {
  const props = { names: ['onProgress', 'onShown', 'onFailure'], props: { url } };
  return `window.$$EXPO_DOM_HOST_OS = 'android'; window.$$EXPO_INITIAL_PROPS = ${JSON.stringify(props)};`;
}
