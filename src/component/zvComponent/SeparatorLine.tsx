import { type StyleProp, View, type ViewStyle } from 'react-native';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';

const insets: Record<number, ViewStyle> = {
  1: { marginLeft: scaleSize(24), marginRight: scaleSize(24) },
  2: { marginLeft: scaleSize(24), marginRight: scaleSize(72) },
};

interface SeparatorLineProps {
  /** 0 full width, 1 indented on both sides, 2 indented further on the right. */
  type?: number;
  style?: StyleProp<ViewStyle>;
}

/** The thin grey line between rows. Where it is indented, the space beside it is white. */
export const SeparatorLine = ({ type = 0, style }: SeparatorLineProps) => (
  <View style={{ alignSelf: 'stretch', backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR }}>
    <View
      style={[
        { backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_II_COLOR, height: pixelRatio(1) },
        insets[type],
        style,
      ]}
    />
  </View>
);
