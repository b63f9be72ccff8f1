/*
 * Draws one pressable side of the identity card in layers: the photo or a placeholder, then the
 * upload's progress, then a hint to upload again after a refusal. It keeps no state: the parent
 * passes the stored path and the pending upload, and handles the press. A new photo therefore
 * appears once the parent changes `path`.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Upload } from '@/component/zvComponent/forms/useUploads';
import { AppImages } from '@/component/zvComponent/images';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import { Touchable } from '@/component/zvComponent/Touchable';
import { config } from '@/core/config';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE, VIEW_RADIOS } from '@/utils/ThemeTokens';

/** "up" shows the portrait, "down" the national emblem. */
export type Side = 'up' | 'down';

/**
 * The placeholders are keys of `AppImages`; `as const` keeps them literal, so that the lookup is
 * type-checked.
 */
const looks = {
  up: { label: '信息面（正面）', placeholder: 'cardIeftImage' },
  down: { label: '国徽面（反面）', placeholder: 'cardrightImage' },
} as const;

interface IdentityCardProps {
  side: Side;
  /**
   * Empty as long as there is no photo. Otherwise `config.IMAGE_COMMON` is appended to it to form
   * the image's address.
   */
  path: string;
  /**
   * Adds the hint to upload again, which gives way to the progress while an upload is pending.
   */
  isRefused: boolean;
  /** A new photo's pending upload. */
  upload?: Upload;
  /**
   * Not called while an upload is pending, so a side can't get a second photo before the first has
   * finished or was stopped.
   */
  onPress: () => void;
}

/** One side of the identity card, with its photo or a placeholder. */
export function IdentityCard({ side, path, isRefused, upload, onPress }: IdentityCardProps) {
  const { label, placeholder } = looks[side];
  // The upload layer comes after the picture and so covers it. When a photo is being replaced, the
  // old one shines through the layer until `path` changes.
  return (
    <Touchable
      style={styles.card}
      accessibilityRole="button"
      accessibilityLabel={label}
      // `disabled` would also disable the button that stops the upload.
      onPress={upload ? undefined : onPress}
    >
      <View style={styles.frame}>
        {path ? (
          <Image
            source={{ uri: path + config.IMAGE_COMMON }}
            cachePolicy="memory"
            style={styles.picture}
            contentFit="cover"
          />
        ) : (
          <>
            <Image source={AppImages[placeholder]} style={styles.picture} contentFit="contain" />
            <Image source={AppImages.addOriginImage} style={styles.plus} />
          </>
        )}
        {upload && (
          <View style={styles.uploading}>
            <Text style={styles.percent} role="progressbar" aria-valuenow={upload.percent}>
              {upload.percent}%
            </Text>
            <PressableIcon
              icon={AppImages.closeCircleIcon}
              label="停止上传"
              size={scaleSize(36)}
              style={styles.stop}
              onPress={upload.stop}
            />
          </View>
        )}
        {isRefused && !upload && <Text style={styles.again}>重新上传</Text>}
      </View>
      <Text style={styles.label}>{label}</Text>
    </Touchable>
  );
}

/**
 * The ratio fixes the frame's height from its width, so a frame 158 wide is 100 high, with or
 * without a photo. The picture and the upload layer fill the frame absolutely and don't affect its
 * size, and `overflow` clips them to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { flex: 1 },
  frame: {
    aspectRatio: 1.58,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: VIEW_RADIOS.RADIOS_8_SIZE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VIII_COLOR,
    overflow: 'hidden',
  },
  picture: StyleSheet.absoluteFill,
  uploading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255,255,255,0.8)',
  },
  percent: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  stop: { position: 'absolute', top: scaleSize(8), right: scaleSize(8) },
  plus: { width: scaleSize(80), height: scaleSize(80) },
  again: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingVertical: scaleSize(8),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_WHITE_VII_COLOR,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  label: {
    marginTop: scaleSize(16),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
});
