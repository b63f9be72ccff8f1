/*
 * Supplies what is laid over or in place of an estate's picture: a "no photo" placeholder and a VR
 * mark. Both return fragments without a container, so the parent must centre the placeholder and
 * be the box in which the mark is positioned.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

interface NoPhotoProps {
  /** In design units, as for `scaleSize`. */
  width: number;
  /**
   * Used as it is, unlike `width`, so pass a size that is already scaled, such as one from
   * `TEXT_FONTSIZE`. Icon height and text margin follow `width`: 102 gives 42.84 and 11.22 design
   * units.
   */
  fontSize: number;
}

/** Placeholder for a picture that hasn't been taken yet. */
export const NoPhoto = ({ width, fontSize }: NoPhotoProps) => (
  <>
    <Image
      source={AppImages.listNoImageDeep}
      style={{ width: scaleSize(width), height: scaleSize(width * 0.42) }}
    />
    <Text style={[styles.noPhoto, { marginTop: scaleSize(width * 0.11), fontSize }]}>暂无实勘</Text>
  </>
);

/** Marks the picture of an estate or house type that has a panorama. `corner` is where "VR房" is shown. */
export const VrMark = ({ corner }: { corner: 'left' | 'right' }) => (
  <>
    <Text style={[styles.label, corner === 'left' ? styles.left : styles.right]}>VR房</Text>
    <View style={styles.disc}>
      <Image source={AppImages.houseListVR} style={styles.icon} />
    </View>
  </>
);

/**
 * Each label rounds only the corner that points into the picture. The disc stays at the bottom
 * left for either `corner`; its radius of 24 is half of 48, which makes it a circle, and the icon
 * of 32 leaves 8 on each side.
 */
const styles = StyleSheet.create({
  noPhoto: { color: TEXT_COLOR.TEXT_VVIII_COLOR },
  label: {
    position: 'absolute',
    top: 0,
    paddingHorizontal: scaleSize(10),
    lineHeight: scaleSize(34),
    fontSize: TEXT_FONTSIZE.TEXT_10_SIZE,
    color: TEXT_COLOR.TEXT_WHITE_VII_COLOR,
    backgroundColor: THEME_COLOR,
    overflow: 'hidden',
  },
  left: { left: 0, borderBottomRightRadius: scaleSize(8) },
  right: { right: 0, borderBottomLeftRadius: scaleSize(8) },
  disc: {
    position: 'absolute',
    left: scaleSize(12),
    bottom: scaleSize(12),
    width: scaleSize(48),
    height: scaleSize(48),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(24),
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  icon: { width: scaleSize(32), height: scaleSize(32) },
});
