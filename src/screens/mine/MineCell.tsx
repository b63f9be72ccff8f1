/*
 * Draws one tappable row with an optional icon, a label, an optional detail text and an arrow,
 * followed by a separator line. It keeps no state and leaves the action to `onPress`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages, type ImageSource } from '@/component/zvComponent/images';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { Touchable } from '@/component/zvComponent/Touchable';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface MineCellProps {
  leftText: string;
  /**
   * Accepts a bundled image or a remote address; `MinePage` uses the first for its fixed rows and
   * the second for menu entries from the server.
   */
  leftIcon?: ImageSource | { uri: string };
  /**
   * An empty string counts as absent: the `!!` test turns it into `false`, so no bare string ends
   * up as a child of the row.
   */
  rightText?: string;
  /** Shows an arrow, for rows that open a page. */
  isShowRightIcon?: boolean;
  onPress: () => void;
}

/** A tappable row, as on `MinePage` and in the settings. */
export const MineCell = ({
  leftText,
  leftIcon,
  rightText,
  isShowRightIcon = true,
  onPress,
}: MineCellProps) => (
  <View>
    <Touchable style={styles.row} accessibilityRole="button" onPress={onPress}>
      {leftIcon && <Image source={leftIcon} style={styles.icon} />}
      <Text style={styles.text} numberOfLines={1}>
        {leftText}
      </Text>
      {!!rightText && <Text style={styles.detail}>{rightText}</Text>}
      {isShowRightIcon && <Image source={AppImages.arrowRightIcon} style={styles.arrow} />}
    </Touchable>
    <SeparatorLine type={1} />
  </View>
);

/**
 * `flex: 1` on the label takes up the spare width, which pushes the detail and the arrow to the
 * right edge and cuts a long label to one line instead of squeezing them out.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: scaleSize(104),
    paddingHorizontal: scaleSize(24),
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '#FFFFFF',
  },
  icon: { width: scaleSize(44), height: scaleSize(44), marginRight: scaleSize(20) },
  text: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  detail: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  arrow: { width: scaleSize(36), height: scaleSize(36), marginLeft: scaleSize(8) },
});
