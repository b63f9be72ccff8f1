/*
 * Draws a card's title line, a medal followed by the text, and marks the text as a heading for
 * screen readers.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/**
 * The role sits on the text and not on the row, so that the medal stays outside the heading.
 */
export const Heading = ({ text }: { text: string }) => (
  <View style={styles.heading}>
    <Image source={AppImages.signInPointMedal} style={styles.medal} />
    <Text style={styles.text} role="heading">
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  heading: { height: scaleSize(96), flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  medal: { width: scaleSize(44), height: scaleSize(44) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_17_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_VVI_COLOR },
});
