import { StatusBar, type TurboModule, TurboModuleRegistry } from 'react-native';
import { initialWindowMetrics, type Metrics } from 'react-native-safe-area-context';

interface SafeArea extends TurboModule {
  getConstants(): { initialWindowMetrics?: Metrics | null };
}

let known = initialWindowMetrics?.insets;

/**
 * Retries, since the insets are missing at first if the app starts in the background or its window appears
 * late.
 */
function insets() {
  if (!known?.top) {
    const safeArea = TurboModuleRegistry.get<SafeArea>('RNCSafeAreaContext');
    known = safeArea?.getConstants()?.initialWindowMetrics?.insets ?? known;
  }
  return known;
}

/** The space that the phone's own bars cover, in points. Unlike a hook, it also works in style sheets. */
export const windowInsets = {
  get top() {
    return insets()?.top ?? StatusBar.currentHeight ?? 0;
  },
  get bottom() {
    return insets()?.bottom ?? 0;
  },
};
