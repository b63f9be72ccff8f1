import { StatusBar, type StyleProp, View, type ViewStyle } from 'react-native';
import { Device } from '@/utils/Device';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';

export const statusBarHeight = Device.isAndroid
  ? (StatusBar.currentHeight ?? 0)
  : Device.isiOS
    ? scaleSize(Device.isiOSX_pro ? 88 : 40)
    : 0;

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
