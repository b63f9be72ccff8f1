import { StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

const insets = initialWindowMetrics?.insets;

/** The strips at the window's edges, in points, that the phone's own bars lie over. */
export const windowInsets = {
  top: insets?.top ?? StatusBar.currentHeight ?? 0,
  bottom: insets?.bottom ?? 0,
};
