import { StatusBar, type StyleProp, View, type ViewStyle } from 'react-native';
import { windowInsets } from '@/platform/windowInsets';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';

export const statusBarHeight = windowInsets.top;

/** A white strip as high as the status bar, which it sets to dark text. */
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
