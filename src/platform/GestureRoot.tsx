/** What a finger drags, pinches or swipes away has to stand below this one view: on Android it hears every touch first. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
