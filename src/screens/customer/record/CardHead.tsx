/*
 * Draws the top row of a card: a title on the left, and text links on the right with thin lines
 * between them. Callers pass conditions directly in `links`, and the entries that come out false
 * are dropped before anything is drawn.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

interface HeadLink {
  /**
   * Also serves as the React key, so the texts within one card must differ.
   */
  text: string;
  /** Shows an arrow, for a link to more of the card's data. */
  isMore?: boolean;
  onPress: () => void;
}

interface CardHeadProps {
  /**
   * A string gets the standard text style and the heading role. Any other node is drawn as it is
   * and must bring its own style.
   */
  title: ReactNode;
  links?: (HeadLink | false | undefined)[];
}

/**
 * Filtering comes before mapping, so `index` counts only the visible links. With `[false, more]`,
 * `more` gets index 0 and no divider; with two visible links, only the second has one.
 */
export const CardHead = ({ title, links = [] }: CardHeadProps) => (
  <View style={styles.head}>
    <View style={styles.title}>
      {typeof title === 'string' ? (
        <Text style={styles.titleText} role="heading">
          {title}
        </Text>
      ) : (
        title
      )}
    </View>
    {links
      .filter((link) => !!link)
      .map(({ text, isMore, onPress }, index) => (
        <View key={text} style={styles.link}>
          {index > 0 && <View style={styles.divider} />}
          <Touchable onPress={onPress} accessibilityRole="button" style={styles.touch}>
            <Text style={[styles.linkText, isMore && styles.more]}>{text}</Text>
            {isMore && <Image source={AppImages.arrowRightIcon} style={styles.arrow} />}
          </Touchable>
        </View>
      ))}
  </View>
);

/**
 * `touch` is as high as `head`, so a link can be tapped over the full height of the row. The
 * arrow's negative margin takes back 8 of the 16 units of padding on its right.
 */
const styles = StyleSheet.create({
  head: {
    height: scaleSize(88),
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: scaleSize(24),
    borderBottomWidth: pixelRatio(1),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
  },
  title: { flex: 1, alignItems: 'flex-start' },
  titleText: {
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  link: { flexDirection: 'row', alignItems: 'center' },
  divider: { width: pixelRatio(1), height: scaleSize(28), backgroundColor: LINE_COLOR.LINE_DDDDDD },
  touch: {
    height: scaleSize(88),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: scaleSize(16),
  },
  linkText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: THEME_COLOR },
  more: { color: TEXT_COLOR.TEXT_BLUE_CARD_COLOR },
  arrow: { width: scaleSize(32), height: scaleSize(32), marginRight: -scaleSize(8) },
});
