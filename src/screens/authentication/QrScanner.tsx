/*
 * Turns a QR code into a certification code and hands it to `onCode`, whose owner decides whether
 * it is the right kind. Camera and album both end in `read`, which parses the text and shows a
 * message if it isn't such a code. While a picked photo is shown it covers the preview, and the
 * camera's codes are ignored. The preview is mounted only while the page has the focus.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { pickPhotos } from '@/platform/album';
import { CameraPreview } from '@/platform/CameraPreview';
import { Image } from '@/platform/Image';
import { readCodeOfPhoto } from '@/platform/qrCode';
import { pause } from '@/utils/pause';
import { BACKGROUND_COLOR, TEXT_COLOR } from '@/utils/ThemeTokens';
import { CameraMissing } from './CameraMissing';
import { type CertificationCode, readCertificationCode } from './certificationCode';
import { ScanFrame } from './ScanFrame';
import { ScannerBar } from './ScannerBar';
import { withPhotoAccess } from './withPhotoAccess';

const NO_CODE_TEXT = '未识别到二维码，请重新选择图片';
/** Time to read the message and to turn the camera away from a rejected code. */
const CAMERA_PAUSE_MS = 3000;
/**
 * Used twice: to show the photo before it is read, and to keep it visible after nothing was found.
 */
const PHOTO_MS = 1500;

/** Reads certification codes with the camera or from a photo of the album. */
export function QrScanner({ onCode }: { onCode: (code: CertificationCode) => void }) {
  // Asked directly after a wait, this tells the focus at that moment, whereas `isFocused` would
  // still hold the value of the render in which the wait began.
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [isReady, setReady] = useState(false);
  const [photo, setPhoto] = useState<string>();
  // Minus infinity makes the time since the last code infinite, so the first one is read at once.
  const lastRead = useRef(Number.NEGATIVE_INFINITY);

  const read = (text: string) => {
    setPhoto(undefined);
    const code = readCertificationCode(text);
    if (code) onCode(code);
    else Toast.show(NO_CODE_TEXT);
  };

  const readFromCamera = (text: string) => {
    // The absolute value covers a clock that is set back. After a step back of one hour the
    // difference is about -3600000, which without `Math.abs` would block the camera for that hour.
    if (Math.abs(Date.now() - lastRead.current) < CAMERA_PAUSE_MS) return;
    lastRead.current = Date.now();
    read(text);
  };

  const readFromAlbum = async () => {
    const [picked] = await pickPhotos({ limit: 1 }).catch(() => []);
    // A cancelled pick and a failed one both end here, before the loading message is shown.
    if (!picked) return;
    const hideLoading = Toast.zvLoading('识别二维码,请稍后');
    setPhoto(picked.uri);
    await pause(PHOTO_MS);
    const text = await readCodeOfPhoto(picked.uri).catch(() => undefined);
    hideLoading();
    if (!navigation.isFocused()) return;
    if (text) return read(text);
    Toast.show(NO_CODE_TEXT);
    await pause(PHOTO_MS);
    // Another photo may be shown by now.
    setPhoto((shown) => (shown === picked.uri ? undefined : shown));
  };
  const openAlbum = () => withPhotoAccess('savePhotos', readFromAlbum);

  return (
    <View style={styles.page}>
      {isFocused && (
        <CameraPreview
          style={StyleSheet.absoluteFill}
          onReady={() => setReady(true)}
          onCode={photo ? undefined : readFromCamera}
          unavailable={<CameraMissing onPickPhoto={openAlbum} />}
        />
      )}
      {photo && (
        <Image
          source={{ uri: photo }}
          style={styles.photo}
          contentFit="scale-down"
          accessible
          accessibilityLabel="所选图片"
        />
      )}
      {isReady && !photo && <ScanFrame />}
      {isReady || photo ? (
        <ScannerBar onOpenAlbum={openAlbum} />
      ) : (
        <PageHeader
          title="扫描二维码"
          rightTitle="相册"
          rightTitleColor={TEXT_COLOR.TEXT_VVI_COLOR}
          rightClick={openAlbum}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_I_COLOR },
  photo: { ...StyleSheet.absoluteFill, backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_I_COLOR },
});
