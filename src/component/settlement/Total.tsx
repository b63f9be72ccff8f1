import { StyleSheet } from 'react-native';
import { FittedText } from '@/component/zvComponent/FittedText';
import type { Amount } from '@/utils/amounts';
import { yuan } from '@/utils/format';
import { scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/** The total of a statement, or of a sale in it, in large red digits. */
export const Total = ({ amount }: { amount?: Amount }) => (
  <FittedText style={styles.total}>{yuan(amount)}</FittedText>
);

const styles = StyleSheet.create({
  total: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    lineHeight: scaleSize(42),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_RED_VIII_COLOR,
  },
});
