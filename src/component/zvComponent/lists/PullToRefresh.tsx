import type { ReactElement } from 'react';
import { RefreshControl, type StyleProp, type ViewStyle } from 'react-native';
import { THEME_COLOR } from '@/utils/ThemeTokens';
import { useBusy } from '../useBusy';

export interface PullToRefreshProps {
  /** Runs when the user pulls to refresh. The indicator shows until the returned promise settles. */
  onRefresh: () => unknown;
  /** Shows the indicator also without a pull. */
  refreshing?: boolean;
  disabled?: boolean;
  /** Set by the scroll view, not by pages. */
  style?: StyleProp<ViewStyle>;
  children?: ReactElement;
}

/** For the `refreshControl` of any scroll view or list. */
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
      // Android hides the indicator while `enabled` is false.
      enabled={!disabled || refreshing || isBusy}
      refreshing={refreshing || isBusy}
      onRefresh={refresh}
      colors={[THEME_COLOR]}
      tintColor={THEME_COLOR}
    />
  );
}
