/** This package's gestures work only inside this view. On Android, it passes them every touch. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
