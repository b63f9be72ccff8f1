/** The gestures of `react-native-gesture-handler` work only inside this view. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
