/*
 * Draws a count in a pill on a white rim, both sized by the number of digits. The rim's width
 * comes after `containerStyle` and can't be changed by it, while `badgeStyle` can replace the
 * pill's width.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface BadgeProps {
  /**
   * If missing, 1 is shown. A 0 is drawn as "0", so a caller that wants no badge must leave it
   * out.
   */
  value?: number;
  containerStyle?: StyleProp<ViewStyle>;
  badgeStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * Before scaling, 5 gets 32, 42 gets 46, and 100 gets 60 to fit "99+".
 */
const widthOf = (value: number) => scaleSize(value < 10 ? 32 : value < 100 ? 46 : 60);

/** A red pill with a count, up to "99+". */
export const Badge = ({ value = 1, containerStyle, badgeStyle, textStyle }: BadgeProps) => (
  <View style={[styles.rim, containerStyle, { width: widthOf(value) + 4 }]}>
    <View style={[styles.pill, { width: widthOf(value) }, badgeStyle]}>
      <Text style={[styles.text, textStyle]} allowFontScaling={false}>
        {value < 100 ? value : '99+'}
      </Text>
    </View>
  </View>
);

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  rim: {
    ...centred,
    height: scaleSize(40),
    borderRadius: scaleSize(18),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  pill: {
    ...centred,
    height: scaleSize(32),
    borderRadius: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_FF3B30,
  },
  text: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_WHITE_VII_COLOR },
});
