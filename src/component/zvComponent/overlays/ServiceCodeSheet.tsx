/*
 * Draws the same code twice: in a bottom sheet for the user to see, and in an off-screen view that
 * is captured as the picture to save. A press on the button goes through `useBusy` and the
 * permission check to `savePicture`, which captures the off-screen view, stores it and closes the
 * sheet. The button stays disabled until the images of the off-screen copy are loaded, because a
 * capture holds only what is drawn by then.
 */
import { type ComponentRef, type RefObject, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { config } from '@/core/config';
import { PermissionUtil, permissions } from '@/core/PermissionUtil';
import { saveToAlbum } from '@/platform/album';
import { CapturedImage, CapturedImages, useCapturedImages } from '@/platform/CapturedImage';
import { captureView } from '@/platform/captureView';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { Button } from '../Button';
import { AppImages } from '../images';
import { useBusy } from '../useBusy';
import { BottomSheet } from './BottomSheet';
import { Toast } from './Toast';

interface ServiceCodeSheetProps {
  isOpen: boolean;
  /**
   * Runs when the sheet closes, but also after a successful save and after a refused permission.
   * The component keeps no open state, so the owner has to set `isOpen` to false here.
   */
  onClosed: () => void;
}

/** Shows the support team's QR code, which the user can save as a picture. */
export default function ServiceCodeSheet({ isOpen, onClosed }: ServiceCodeSheetProps) {
  // Points at the off-screen copy. That view needs `collapsable={false}`, since Android may
  // otherwise leave it out of the native view tree, with nothing to capture.
  const picture = useRef<ComponentRef<typeof View>>(null);
  // `watch` is provided only around the off-screen copy, so the images in the visible sheet are
  // outside that provider.
  const images = useCapturedImages();
  const [, save] = useBusy(() =>
    PermissionUtil.checkMultiplePermission(
      permissions.savePhotos,
      '请开启相册存储权限',
      () => savePicture(picture, onClosed),
      () => {
        // The toast has its own layer in the overlay host, so closing the sheet doesn't take the
        // message away.
        onClosed();
        Toast.show('请前往设置开启相册存储权限');
      },
    ),
  );
  return (
    <BottomSheet isOpen={isOpen} onClosed={onClosed} title="">
      <Code />
      <View style={styles.line} />
      <Button
        type="primary"
        text="保存二维码图片"
        disabled={!images.areLoaded}
        style={styles.save}
        onPress={save}
      />
      <CapturedImages value={images.watch}>
        <View style={styles.outside}>
          <View ref={picture} style={styles.picture} collapsable={false}>
            <Code />
            <View style={styles.logoStrip}>
              <CapturedImage source={AppImages.zvhmLongLogo} style={styles.logo} />
            </View>
          </View>
        </View>
      </CapturedImages>
    </BottomSheet>
  );
}

/**
 * Rendered in both places, so the saved picture shows the same code and texts as the sheet.
 * Without a configured address, the bundled image is used.
 */
const Code = () => (
  <>
    <CapturedImage
      source={config.SERVICE_QR_CODE ? { uri: config.SERVICE_QR_CODE } : AppImages.serviceTechnicalSupport}
      style={styles.code}
      contentFit="contain"
    />
    <View style={styles.captionRow}>
      <CapturedImage source={AppImages.wechatIcon} style={styles.wechat} />
      <Text style={styles.caption}>微信二维码</Text>
    </View>
    <Text style={styles.tip}>如有视频反馈, 请联系技术支持</Text>
  </>
);

/**
 * Closes the sheet only on success. If capturing or storing fails, the sheet stays open and the
 * user can press the button again.
 */
async function savePicture(picture: RefObject<ComponentRef<typeof View> | null>, onSaved: () => void) {
  try {
    // JPEG has no transparency, which is why the `picture` style sets its own background.
    await saveToAlbum(await captureView(picture, 'jpg'));
    onSaved();
    Toast.show('保存成功');
  } catch {
    Toast.show('保存失败');
  }
}

const styles = StyleSheet.create({
  code: { height: scaleSize(368), flexShrink: 1 },
  captionRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  wechat: { width: scaleSize(48), height: scaleSize(48), marginRight: scaleSize(12) },
  caption: {
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: 'bold',
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  tip: {
    marginVertical: scaleSize(24),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  line: { height: pixelRatio(1), backgroundColor: LINE_COLOR.LINE_EEEEEE },
  save: { alignSelf: 'center', width: scaleSize(702), height: scaleSize(88), marginVertical: scaleSize(24) },
  // The picture to save is off screen. Unlike the sheet, it has a logo.
  outside: { position: 'absolute', left: '100%', top: 0, width: '100%' },
  picture: {
    paddingTop: scaleSize(48),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  logoStrip: { height: scaleSize(95), alignItems: 'center', justifyContent: 'center' },
  logo: { width: scaleSize(258), height: scaleSize(96) },
});
