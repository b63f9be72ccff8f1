/*
 * Renders a fixed notice with an icon and the number from `most`, so 5 gives "支持多选，最多选择5项". It
 * keeps no state and counts nothing: whatever handles the picking has to enforce the same number,
 * for example through the `refuse` of a `PickManyList`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

/** Shows above a list how many entries can be chosen. */
export const PickLimit = ({ most }: { most: number }) => (
  <View style={styles.bar}>
    <Image source={AppImages.customerWarningImg} style={styles.icon} />
    <Text style={styles.text}>支持多选，最多选择{most}项</Text>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(12),
    paddingVertical: scaleSize(16),
    paddingHorizontal: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_FFF9ED,
  },
  icon: { width: scaleSize(32), height: scaleSize(32) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: THEME_COLOR },
});
