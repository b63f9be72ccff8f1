import type { ReactElement } from 'react';
import { RefreshControl, type StyleProp, type ViewStyle } from 'react-native';
import { THEME_COLOR } from '@/utils/ThemeTokens';
import { useBusy } from '../useBusy';

export interface PullToRefreshProps {
  /** The indicator shows until what this returns has settled. */
  onRefresh: () => unknown;
  /** Shows the indicator also without a pull. */
  refreshing?: boolean;
  /** A pull does nothing. */
  disabled?: boolean;
  /** The scroll view hands these over. */
  style?: StyleProp<ViewStyle>;
  children?: ReactElement;
}

/** Goes into the `refreshControl` of any scroll view or list. */
export function PullToRefresh({
  onRefresh,
  refreshing = false,
  disabled = false,
  ...scrollView
}: PullToRefreshProps) {
  const [isBusy, refresh] = useBusy(onRefresh);
  return (
    <RefreshControl
      {...scrollView}
      // Android takes the indicator away when it is switched off.
      enabled={!disabled || refreshing || isBusy}
      refreshing={refreshing || isBusy}
      onRefresh={refresh}
      colors={[THEME_COLOR]}
      tintColor={THEME_COLOR}
    />
  );
}
