import { Platform, type ViewStyle } from 'react-native';

/** Hides a tab that keeps its scroll position: in a browser, a list without a display loses it. */
export const hiddenInPlace = Platform.select<ViewStyle>({
  web: { visibility: 'hidden' } as ViewStyle,
  default: { display: 'none' },
});
