/*
 * Shows one of the user's photos at full width, lets users with the edit grant replace it from the
 * camera or the album, and saves it to the device's album. The displayed address is local state:
 * an upload replaces it and then informs the page that opened this one, and saving uses whichever
 * photo is on display.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/component/zvComponent/Button';
import { AppImages } from '@/component/zvComponent/images';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { FallbackImage } from '@/component/zvComponent/photos/FallbackImage';
import { useBusy } from '@/component/zvComponent/useBusy';
import { useGrants } from '@/core/grants';
import { useParams } from '@/core/hooks';
import { ImageSaveHelper } from '@/core/ImageSaveHelper';
import { offerSettings } from '@/core/offerSettings';
import { PermissionUtil, permissions } from '@/core/PermissionUtil';
import { savePhoto } from '@/core/savePhoto';
import { windowInsets } from '@/platform/windowInsets';
import { scaleSize } from '@/utils/ScreenUtil';
import { ALBUM, type AvatarType, avatars, CAMERA, uploadAvatar } from './avatars';

/** The user's 1:1 or 3:4 photo, enlarged. `getImageCallback` receives each newly uploaded one. */
export default function PersonalAvatar() {
  const { imgUrl, avatarType, getImageCallback } = useParams('PersonalAvatar');
  // Any value other than 1, including a missing one, becomes type 2, so the lookup in `avatars`
  // below gets one of these two types.
  const type: AvatarType = avatarType === 1 ? 1 : 2;
  const granted = useGrants();
  // The parameter supplies just the first address. Later ones come from `upload`, which cannot
  // change the route's parameter.
  const [url, setUrl] = useState(imgUrl);

  // The closure is made anew on each render, so after an upload it saves the new photo and not the
  // one the page was opened with.
  const [, save] = useBusy(() => savePhotosToAlbum(url));

  // Shared by both buttons, which differ only in the source. The callback gets the type along with
  // the path and id so that the opener can tell which of its photos changed; it is optional, and
  // without it just this page updates.
  const upload = (source: typeof CAMERA | typeof ALBUM) =>
    uploadAvatar(source, type, ({ path, id }) => {
      setUrl(path);
      getImageCallback?.(path, id, type);
    });

  // The address is also the image's key, so a new photo mounts a new `FallbackImage` and carries
  // over no state from the previous one. The ratio follows from the type's height on a width of
  // 750: a height of 750 gives a square, 1000 gives 3:4.
  return (
    <View style={styles.page}>
      <PageHeader title="个人头像" />
      <ScrollView contentContainerStyle={styles.content}>
        <FallbackImage
          key={url}
          url={url}
          imageSource={AppImages.defaultAvatar}
          imageStyle={{ aspectRatio: 750 / avatars[type].height }}
          resizeMode="cover"
        />
        <View style={styles.buttons}>
          {granted('userInfoEditPhotoBtn') && (
            <>
              <Button
                type="primary"
                size="large"
                text="拍照"
                style={styles.button}
                onPress={() => upload(CAMERA)}
              />
              <Button
                type="primary"
                line
                size="large"
                text="从相册上传"
                style={styles.button}
                onPress={() => upload(ALBUM)}
              />
            </>
          )}
          <Button line size="large" text="保存到相册" style={styles.button} onPress={save} />
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * Ties the save to the album permission: one callback does the saving, the other offers the
 * settings. The signal from `savePhoto` has to be passed on to `ImageSaveHelper`, or the helper
 * would not learn of an abort.
 */
const savePhotosToAlbum = (url: string) =>
  PermissionUtil.checkMultiplePermission(
    permissions.savePhotos,
    '请开启相册存储权限',
    () => savePhoto((signal) => ImageSaveHelper.save(url, signal)),
    () => offerSettings('相册存储', '确认'),
  );

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  content: { paddingBottom: windowInsets.bottom + scaleSize(32) },
  buttons: { padding: scaleSize(24), gap: scaleSize(24) },
  button: { width: '100%', borderRadius: scaleSize(48) },
});
