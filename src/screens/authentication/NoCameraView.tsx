/*
 * Fills the area of the camera preview with a picture, the reason why there is none, and one
 * underlined action. The two `CameraMissing` variants share it: one opens the phone's settings,
 * the other lets a browser user pick a photo instead.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

interface NoCameraViewProps {
  text: string;
  /**
   * The label of the one way out of this view, so it has to say what `onPress` does.
   */
  action: string;
  onPress: () => void;
}

/** Shown instead of the camera preview. */
export const NoCameraView = ({ text, action, onPress }: NoCameraViewProps) => (
  <View style={styles.area}>
    <Image source={AppImages.noPhotoPermissionImage} style={styles.picture} contentFit="contain" />
    <Text style={styles.text}>{text}</Text>
    <Touchable style={styles.action} accessibilityRole="button" onPress={onPress}>
      <Text style={styles.actionText}>{action}</Text>
    </Touchable>
  </View>
);

/**
 * `absoluteFill` takes the area out of the layout, so it covers its parent instead of pushing
 * other content aside.
 */
const styles = StyleSheet.create({
  area: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  picture: { width: scaleSize(300), height: scaleSize(300) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  action: { height: scaleSize(88), paddingHorizontal: scaleSize(40), justifyContent: 'center' },
  actionText: {
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    color: THEME_COLOR,
    textDecorationLine: 'underline',
  },
});
