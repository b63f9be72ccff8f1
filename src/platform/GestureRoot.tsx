/** Must contain everything that is dragged, pinched or swiped: on Android it receives every touch first. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
