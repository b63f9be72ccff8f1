/*
 * Renders a heading row with an arrow and, while open, the entries below it. It holds no state: a
 * tap only calls `onToggle`, and nothing changes until the owner passes a new `isOpen`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface CollapsibleProps {
  title: string;
  /**
   * Also picks the arrow, and tells screen readers whether the part is expanded.
   */
  isOpen: boolean;
  onToggle: () => void;
  /**
   * Mounted only while open, so any state inside the entries is lost on closing.
   */
  children?: ReactNode;
}

/** A line in a viewing's card that shows or hides its subscriptions or revisits. */
export const Collapsible = ({ title, isOpen, onToggle, children }: CollapsibleProps) => (
  <View style={styles.part}>
    <Touchable onPress={onToggle} accessibilityRole="button" aria-expanded={isOpen} style={styles.head}>
      <Text style={styles.title}>{title}</Text>
      <Image
        source={isOpen ? AppImages.estateOperationUp : AppImages.estateOperationDown}
        style={styles.arrow}
      />
    </Touchable>
    {isOpen && <View style={styles.entries}>{children}</View>}
  </View>
);

/**
 * The line above the heading belongs to `part`, so it is there whether the entries are shown or
 * not.
 */
const styles = StyleSheet.create({
  part: { borderTopWidth: pixelRatio(1), borderTopColor: LINE_COLOR.LINE_EEEEEE },
  head: {
    minHeight: scaleSize(88),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(8),
    paddingHorizontal: scaleSize(24),
  },
  title: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  arrow: { width: scaleSize(32), height: scaleSize(32) },
  entries: { gap: scaleSize(16), paddingHorizontal: scaleSize(24), paddingBottom: scaleSize(24) },
});
