/*
 * Centres the animation and its text in a row of fixed height. It has no state or timer, so it
 * shows for as long as the caller renders it.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { LoadingAnimation } from './LoadingAnimation';

interface BusyLineProps {
  text: string;
  /**
   * Applied after the row's own style, so it can replace the height or the alignment.
   */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** The loading animation with a short text beside it. */
export const BusyLine = ({ text, style, textStyle }: BusyLineProps) => (
  <View style={[styles.line, style]}>
    <LoadingAnimation style={styles.animation} />
    <Text style={[styles.text, textStyle]}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  line: {
    height: scaleSize(88),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(15),
  },
  animation: { width: scaleSize(28), height: scaleSize(28) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
});
