import { StatusBar, type TurboModule, TurboModuleRegistry } from 'react-native';
import { initialWindowMetrics, type Metrics } from 'react-native-safe-area-context';

interface SafeArea extends TurboModule {
  getConstants(): { initialWindowMetrics?: Metrics | null };
}

let known = initialWindowMetrics?.insets;

/** A phone that starts the app in the background, or is slow to lay out its window, knows nothing at the start. */
function insets() {
  if (!known?.top) {
    const safeArea = TurboModuleRegistry.get<SafeArea>('RNCSafeAreaContext');
    known = safeArea?.getConstants()?.initialWindowMetrics?.insets ?? known;
  }
  return known;
}

/**
 * The strips at the window's edges, in points, that the phone's own bars lie over. A style sheet may read them: it is
 * made when its first page is drawn.
 */
export const windowInsets = {
  get top() {
    return insets()?.top ?? StatusBar.currentHeight ?? 0;
  },
  get bottom() {
    return insets()?.bottom ?? 0;
  },
};
