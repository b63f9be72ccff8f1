/*
 * Provides the common frame for the blocks of an estate's page: a header of fixed height with
 * title, optional note and optional "more" button, and the caller's content below. It has no state
 * and adds no padding around the children, so each caller sets its own side margins.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FittedText } from '@/component/zvComponent/FittedText';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface SectionProps {
  title: string;
  /** Shown beside the title. */
  note?: string;
  /**
   * Its presence decides whether the button is drawn. The title is put into the button's spoken
   * label, so that several such buttons on one page can be told apart.
   */
  onMore?: () => void;
  children?: ReactNode;
}

/** A white block of the estate's page, with a title. */
export const Section = ({ title, note, onMore, children }: SectionProps) => (
  <View style={styles.section}>
    <View style={styles.header}>
      <Text style={styles.title} numberOfLines={1} role="heading">
        {title}
      </Text>
      <FittedText style={styles.note}>{note}</FittedText>
      {onMore && (
        <Touchable
          onPress={onMore}
          accessibilityRole="button"
          accessibilityLabel={`${title}，查看更多`}
          style={styles.more}
        >
          <Text style={styles.moreText}>查看更多</Text>
          <Image source={AppImages.arrowRightIcon} style={styles.arrow} />
        </Touchable>
      )}
    </View>
    {children}
  </View>
);

/**
 * The note's `flex: 1` takes the width left beside the title, which keeps the button at the right
 * end. The title can shrink and is cut to one line. The button is as high as the header, so the
 * area to tap is larger than its small text and arrow.
 */
const styles = StyleSheet.create({
  section: { marginBottom: scaleSize(16), backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  header: { height: scaleSize(88), flexDirection: 'row', alignItems: 'center', paddingLeft: scaleSize(24) },
  title: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  note: {
    flex: 1,
    marginHorizontal: scaleSize(16),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  more: {
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: scaleSize(24),
    paddingRight: scaleSize(16),
  },
  moreText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  arrow: { width: scaleSize(32), height: scaleSize(32) },
});
