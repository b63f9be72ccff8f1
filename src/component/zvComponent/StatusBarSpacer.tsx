import { StatusBar, type StyleProp, View, type ViewStyle } from 'react-native';
import { windowInsets } from '@/platform/windowInsets';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';

export const statusBarHeight = windowInsets.top;

/** A strip behind the status bar, white by default. Makes the status bar's text dark. */
export const StatusBarSpacer = ({ containStyle }: { containStyle?: StyleProp<ViewStyle> }) => (
  <View
    style={[
      { height: statusBarHeight, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR, zIndex: 1 },
      containStyle,
    ]}
  >
    <StatusBar barStyle="dark-content" />
  </View>
);
