/*
 * A row with an icon, one line of text and an arrow, used both for links and for expandable
 * entries. `isOpen` sets the two apart, and it drives the arrow as well as the expanded state told
 * to screen readers, so they can't disagree.
 */
import { StyleSheet, Text } from 'react-native';
import { AppImages, type ImageSource } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface OrganisationRowProps {
  icon: ImageSource;
  text: string;
  /** Whether the row is expanded; undefined if a tap opens another page instead. */
  isOpen?: boolean;
  /**
   * Indents a group below its department: the left padding is 56 units instead of 24.
   */
  isInner?: boolean;
  onPress: () => void;
}

/**
 * Undefined has to be tested by itself, since false means something else: a collapsed row gets the
 * arrow down, a row that opens a page the arrow to the right.
 */
const arrowOf = (isOpen?: boolean) => {
  if (isOpen === undefined) return AppImages.arrowRightIcon;
  return isOpen ? AppImages.arrowUpIcon : AppImages.arrowDownIcon;
};

/** A company, a department or a group. */
export const OrganisationRow = ({ icon, text, isOpen, isInner, onPress }: OrganisationRowProps) => (
  <Touchable
    style={[styles.row, isInner && styles.inner]}
    role="button"
    aria-expanded={isOpen}
    onPress={onPress}
  >
    <Image source={icon} style={styles.icon} />
    <Text style={styles.text} numberOfLines={1}>
      {text}
    </Text>
    <Image source={arrowOf(isOpen)} style={styles.arrow} />
  </Touchable>
);

/**
 * `inner` only sets `paddingLeft`, which takes precedence over the `paddingHorizontal` of `row`
 * and leaves the right side alone.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: scaleSize(112),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    paddingHorizontal: scaleSize(24),
    borderBottomWidth: pixelRatio(1),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
  },
  inner: { paddingLeft: scaleSize(56) },
  icon: { width: scaleSize(56), height: scaleSize(56) },
  text: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  arrow: { width: scaleSize(32), height: scaleSize(32) },
});
