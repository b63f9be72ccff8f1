/*
 * Shows a store's code card and turns a second, off-screen copy of it into a JPG to share or save.
 * Both copies sit inside `CapturedImages`, which reports their loading to `images`; the two
 * buttons stay disabled until `areLoaded`, so that no picture is taken with gaps. Sharing hands
 * the view to `sharePicture`, while saving goes through the permission check, then `captureView`,
 * then `saveToAlbum`.
 */
import { type ComponentRef, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ActionBar } from '@/component/records/ActionBar';
import { sharePicture } from '@/component/sharePicture';
import { AppImages } from '@/component/zvComponent/images';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { useBusy } from '@/component/zvComponent/useBusy';
import { useParams } from '@/core/hooks';
import { PermissionUtil, permissions } from '@/core/PermissionUtil';
import { saveToAlbum } from '@/platform/album';
import { CapturedImages, useCapturedImages } from '@/platform/CapturedImage';
import { captureView } from '@/platform/captureView';
import { deviceWidth, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { StoreCodeCard } from './StoreCodeCard';

const CHAT = 0;

/** The QR code for joining a store, to share or save as a picture. */
export default function StoreQRcode() {
  const { storeDetailData: store } = useParams('StoreQRcode');
  // Refers to the off-screen copy, not to the card the user sees. The picture thus has the caption
  // and the space above, and can't contain the retry panel, as that copy gets no `onRetry`.
  const picture = useRef<ComponentRef<typeof View>>(null);
  const images = useCapturedImages();
  // Without a `qrUrl` the card has no source to load, so this case is counted as failed here,
  // whatever the images report.
  const hasFailed = images.haveFailed || !store.qrUrl;

  const [, share] = useBusy(() =>
    sharePicture({
      view: picture,
      format: 'jpg',
      scene: CHAT,
      onFailed: () => Toast.fail('生成图片失败'),
    }),
  );
  // Handed to the permission check below as a callback; call it from there rather than directly
  // from a button.
  const save = async () => {
    // One `catch` covers both capturing and saving, so either failure ends in the same message and
    // the success message needs both to finish.
    try {
      await saveToAlbum(await captureView(picture, 'jpg'));
      Toast.success('保存成功');
    } catch {
      Toast.fail('保存失败');
    }
  };
  const [, askAndSave] = useBusy(() =>
    PermissionUtil.checkMultiplePermission(permissions.savePhotos, '请开启相册存储权限', save, () =>
      Toast.show('请前往设置开启相册存储权限'),
    ),
  );

  // `collapsable={false}` keeps Android from flattening the view away, which would leave nothing
  // native to capture. `aria-hidden` stops screen readers from reading the card twice.
  return (
    <View style={styles.page}>
      <PageHeader title="门店二维码" />
      <CapturedImages value={images.watch}>
        <View style={styles.hidden} aria-hidden>
          <View ref={picture} collapsable={false} style={styles.picture}>
            <StoreCodeCard store={store} />
            <Text style={styles.caption}>扫描二维码，认证门店信息</Text>
          </View>
        </View>
        <ScrollPage style={styles.scroll} contentContainerStyle={styles.content}>
          <StoreCodeCard store={store} onRetry={hasFailed ? images.retry : undefined} />
        </ScrollPage>
      </CapturedImages>
      <ActionBar
        actions={[
          {
            text: '转发到微信',
            type: 'success',
            icon: AppImages.storeWXIcon,
            disabled: !images.areLoaded,
            onPress: share,
          },
          {
            text: '保存到相册',
            icon: AppImages.storeDownloadIcon,
            disabled: !images.areLoaded,
            onPress: askAndSave,
          },
        ]}
      />
    </View>
  );
}

/**
 * `hidden` starts two screen widths to the left and `picture` is one wide: on a screen 400 wide it
 * spans -800 to -400, fully out of view. `caption` has equal height and line height, which centres
 * its single line vertically.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  scroll: { flex: 1 },
  content: { padding: scaleSize(24) },
  /** Off-screen: only rendered for the picture to share or save. */
  hidden: { position: 'absolute', left: -2 * deviceWidth, top: 0 },
  picture: {
    width: deviceWidth,
    paddingTop: scaleSize(200),
    paddingHorizontal: scaleSize(24),
    backgroundColor: '#F5F5F5',
  },
  caption: {
    height: scaleSize(244),
    lineHeight: scaleSize(244),
    textAlign: 'center',
    fontSize: scaleSize(28),
    color: '#CCCCCC',
  },
});
