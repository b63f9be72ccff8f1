import { type StyleProp, View, type ViewStyle } from 'react-native';
import { deviceWidth, pixelRatio, scaleSize } from '@/utils/ScreenUtil';

const insets: Record<number, ViewStyle> = {
  1: { width: deviceWidth - scaleSize(48), marginLeft: scaleSize(24) },
  2: { width: deviceWidth - scaleSize(96), marginLeft: scaleSize(24) },
};

interface SeparatorLineProps {
  /** 0 across the window, 1 indented on both sides, 2 indented and shorter. */
  type?: number;
  style?: StyleProp<ViewStyle>;
}

/** The hairline between rows. Where it is indented, white shows beside it. */
export const SeparatorLine = ({ type = 0, style }: SeparatorLineProps) => (
  <View style={{ backgroundColor: '#FFFFFF' }}>
    <View
      style={[
        { backgroundColor: '#EEEEEE', height: pixelRatio(1) },
        insets[type] ?? { width: deviceWidth },
        style,
      ]}
    />
  </View>
);
