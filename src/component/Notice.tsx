/*
 * Shows a warning icon beside a text that wraps within the remaining width.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/** A warning above form fields. */
export const Notice = ({ text }: { text: string }) => (
  <View style={styles.bar}>
    <Image source={AppImages.warningImage} style={styles.icon} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

/**
 * The icon's top margin centres it on the first line of text: (38 - 32) / 2 = 3. With a longer
 * text it stays there and doesn't move to the middle of the bar.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: scaleSize(16),
    paddingVertical: scaleSize(20),
    paddingHorizontal: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_FFF9ED,
  },
  icon: { width: scaleSize(32), height: scaleSize(32), marginTop: scaleSize(3) },
  text: {
    flex: 1,
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    lineHeight: scaleSize(38),
    color: TEXT_COLOR.TEXT_RED_W_COLOR,
  },
});
