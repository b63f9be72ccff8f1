/*
 * Renders one picture of a horizontal row at the size shared with the house type cards. It leaves
 * the tap to the caller's `onPress`, and shows a stock picture when `url` is null, undefined or
 * empty.
 */
import { StyleSheet } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { config } from '@/core/config';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { CARD_WIDTH, PICTURE_HEIGHT, priorityAt } from './CategoryRow';

interface PictureProps {
  url?: string | null;
  label: string;
  /**
   * Zero-based. It sets the loading priority, and the spoken label adds one to it: index 0 is read
   * as picture 1.
   */
  index: number;
  onPress: () => void;
}

/** A picture in a row; a tap opens the full-screen viewer. */
export const Picture = ({ url, label, index, onPress }: PictureProps) => (
  <Touchable
    onPress={onPress}
    accessibilityRole="button"
    accessibilityLabel={`${label}，第${index + 1}张图片`}
  >
    <Image
      source={url ? { uri: url + config.IMAGE_SMALL } : AppImages.noImage}
      priority={priorityAt(index)}
      style={styles.picture}
    />
  </Touchable>
);

const styles = StyleSheet.create({
  picture: {
    width: CARD_WIDTH,
    height: PICTURE_HEIGHT,
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
});
