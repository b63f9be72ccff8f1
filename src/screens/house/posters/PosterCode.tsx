/*
 * Draws a round QR code with a hint below it, for use inside a poster. The code is a
 * `CapturedImage`, so a surrounding `CapturedImages` can take its loading into account.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CapturedImage } from '@/platform/CapturedImage';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { PosterText } from './PosterText';

const HINT = '长按识别详情';

interface PosterCodeProps {
  /** URL of the QR code; undefined while it loads. */
  url?: string;
  /** Width in design units, as for `scaleSize`. */
  size: number;
  /**
   * Applied after the own style, so it can override it.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * The radius is half of the scaled width, which makes a circle at any size.
 */
export const PosterCode = ({ url, size, style }: PosterCodeProps) => (
  <View style={[styles.code, style]}>
    <CapturedImage
      source={url ? { uri: url } : undefined}
      style={[
        styles.picture,
        { width: scaleSize(size), height: scaleSize(size), borderRadius: scaleSize(size) / 2 },
      ]}
      accessibilityLabel="小程序码"
    />
    <PosterText style={styles.caption}>{HINT}</PosterText>
  </View>
);

/**
 * The border lies inside the given width and height, so it doesn't enlarge the code.
 */
const styles = StyleSheet.create({
  code: { alignItems: 'center', gap: scaleSize(8) },
  picture: {
    borderWidth: scaleSize(4),
    borderColor: LINE_COLOR.LINE_FFF,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  caption: { fontSize: TEXT_FONTSIZE.TEXT_10_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
});
