/*
 * Offers two views in one bottom sheet: the slots with both photos, and the upload view for one of
 * them. `uploadType` chooses: null shows the slots, a type shows its upload view. The photos
 * belong to the parent, so an upload or a deletion goes out through `onChange` and comes back in
 * `photos`. A finished upload also resets `uploadType`, which leads back to the slots.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/zvComponent/Button';
import { AppImages } from '@/component/zvComponent/images';
import { BottomSheet } from '@/component/zvComponent/overlays/BottomSheet';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import { Touchable } from '@/component/zvComponent/Touchable';
import { config } from '@/core/config';
import { noPhoto, type Photo } from '@/data/mine/personalInfo';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { ALBUM, type AvatarType, avatars, CAMERA, uploadAvatar } from './avatars';

interface AvatarSheetProps {
  isOpen: boolean;
  onClosed: () => void;
  photos: Record<AvatarType, Photo>;
  /**
   * Deleting also comes through here, with `noPhoto` as the photo.
   */
  onChange: (type: AvatarType, photo: Photo) => void;
  /** Opens the page with the enlarged photo. Returns whether that page opened. */
  onOpen: (type: AvatarType) => boolean;
}

/** Shows, replaces and deletes the user's two photos. */
export function AvatarSheet({ isOpen, onClosed, photos, onChange, onOpen }: AvatarSheetProps) {
  // Both types, 1 and 2, are truthy, so a plain truth test is enough to tell an upload view from
  // null.
  const [uploadType, setUploadType] = useState<AvatarType | null>(null);
  // The upload view stays until `uploadAvatar` hands over a result. Without one, the user is still
  // there and can choose a source again.
  const upload = (source: typeof CAMERA | typeof ALBUM, type: AvatarType) =>
    uploadAvatar(source, type, ({ path, id }) => {
      // The uploaded `path` becomes the photo's `url`, which the slot shows once the parent has
      // passed the new photos down.
      onChange(type, { url: path, id });
      setUploadType(null);
    });
  // The warning stays until both photos have an address: with only photo 1 set, the inner test
  // fails and the text is shown. The slots are drawn in the order 2, 1, and `as const` keeps these
  // numbers as valid keys of `photos`.
  return (
    <BottomSheet
      isOpen={isOpen}
      onClosed={() => {
        // Without this reset, a sheet closed in the upload view would open there again instead of
        // at the slots.
        setUploadType(null);
        onClosed();
      }}
      title={uploadType ? `上传${avatars[uploadType].name}` : '设置头像'}
    >
      {(close) =>
        uploadType ? (
          <View style={styles.upload}>
            <PressableIcon
              icon={AppImages.leftArrow}
              label="返回头像"
              size={scaleSize(48)}
              style={styles.back}
              onPress={() => setUploadType(null)}
            />
            <Image
              source={uploadType === 1 ? AppImages.uploadAvatarThree : AppImages.uploadAvatarFour}
              style={[styles.sample, uploadType === 2 && styles.highSample]}
            />
            <Button
              type="primary"
              line
              size="large"
              text="从相册上传"
              style={styles.button}
              onPress={() => upload(ALBUM, uploadType)}
            />
            <Button
              type="primary"
              size="large"
              text="去拍照"
              style={styles.button}
              onPress={() => upload(CAMERA, uploadType)}
            />
          </View>
        ) : (
          <>
            {!(photos[1].url && photos[2].url) && (
              <Text style={styles.warning}>3: 4头像和1: 1头像都必须上传</Text>
            )}
            <View style={styles.slots}>
              {([2, 1] as const).map((type) => (
                <Slot
                  key={type}
                  type={type}
                  url={photos[type].url}
                  onUpload={() => setUploadType(type)}
                  onDelete={() => onChange(type, noPhoto)}
                  onOpen={() => {
                    // If the page did not open, the sheet stays, so the user does not lose both.
                    if (onOpen(type)) close();
                  }}
                />
              ))}
            </View>
          </>
        )
      }
    </BottomSheet>
  );
}

interface SlotProps {
  type: AvatarType;
  /**
   * Null and an empty string both count as no photo.
   */
  url: string | null;
  onUpload: () => void;
  onDelete: () => void;
  onOpen: () => void;
}

/**
 * `url` decides how the slot behaves. With a photo, a tap on the picture enlarges it and a delete
 * icon appears; without one, the tap starts an upload and a placeholder for the type is shown. The
 * text at the bottom starts an upload in both cases. `config.IMAGE_SMALL` is appended only for
 * display, so `url` itself must come without it.
 */
const Slot = ({ type, url, onUpload, onDelete, onOpen }: SlotProps) => (
  <View style={styles.slot}>
    <Text style={styles.caption}>{`——${avatars[type].name}——`}</Text>
    <Touchable
      style={[styles.picture, type === 2 && styles.high]}
      accessibilityRole="button"
      accessibilityLabel={url ? `查看${avatars[type].name}` : `选择${avatars[type].name}`}
      onPress={url ? onOpen : onUpload}
    >
      <Image
        source={
          url
            ? { uri: url + config.IMAGE_SMALL }
            : type === 1
              ? AppImages.uploadAvatarOne
              : AppImages.uploadAvatarTwo
        }
        style={styles.fill}
        contentFit="cover"
      />
    </Touchable>
    {!!url && (
      <PressableIcon
        icon={AppImages.closeCircleIcon}
        label={`删除${avatars[type].name}`}
        size={scaleSize(40)}
        style={styles.delete}
        onPress={onDelete}
      />
    )}
    <Touchable accessibilityRole="button" onPress={onUpload}>
      <Text style={styles.action}>{url ? '重新上传' : '点击上传'}</Text>
    </Touchable>
  </View>
);

/**
 * The sizes follow the two formats: type 1 is square, 240 by 240, and type 2 uses `high`, 240 by
 * 320, which is 3:4. The samples do the same with 360 by 360 and 360 by 480. `back` has a negative
 * top, which lifts the arrow above the content of the sheet.
 */
const styles = StyleSheet.create({
  warning: {
    paddingVertical: scaleSize(16),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: THEME_COLOR,
    backgroundColor: '#FFF4EC',
  },
  slots: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: scaleSize(32) },
  slot: { width: scaleSize(260), alignItems: 'center' },
  caption: {
    marginBottom: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  picture: {
    width: scaleSize(240),
    height: scaleSize(240),
    borderRadius: scaleSize(12),
    overflow: 'hidden',
  },
  high: { height: scaleSize(320) },
  fill: { width: '100%', height: '100%' },
  delete: { position: 'absolute', top: scaleSize(44), right: -scaleSize(4) },
  action: { padding: scaleSize(24), fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: THEME_COLOR },
  upload: { alignItems: 'center', padding: scaleSize(32), gap: scaleSize(24) },
  back: { position: 'absolute', top: -scaleSize(74), left: scaleSize(24) },
  sample: { width: scaleSize(360), height: scaleSize(360), marginBottom: scaleSize(16) },
  highSample: { height: scaleSize(480) },
  button: { width: scaleSize(686), borderRadius: scaleSize(48) },
});
