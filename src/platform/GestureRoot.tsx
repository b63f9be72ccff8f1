/** This package's gestures work only inside this view, since Android sends it every touch first. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
