/*
 * Shows the camera behind a card-shaped outline and returns one picture to the page that opened
 * it. The shutter and the photo picker, which is offered where the camera is unavailable, both end
 * in `handBack`, which calls the route's callback and closes the page. The card is framed upright,
 * turned by 90 degrees, so the hint beside it is rotated too. The size of the frame follows from
 * the window less the fixed sizes in the styles.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { LightStatusBar } from '@/component/zvComponent/LightStatusBar';
import { PressableThrottle } from '@/component/zvComponent/PressableThrottle';
import { coverPage } from '@/component/zvComponent/photos/ImagePickerSheet';
import { fitted } from '@/component/zvComponent/photos/useZoom';
import { StatusBarSpacer, statusBarHeight } from '@/component/zvComponent/StatusBarSpacer';
import { useBusy } from '@/component/zvComponent/useBusy';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { takePhoto } from '@/platform/album';
import { type CameraHandle, CameraPreview } from '@/platform/CameraPreview';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { CameraMissing } from './CameraMissing';

/** Photographs one side of the identity card and passes the picture to `callBack`. */
export default function TakePhoto() {
  // The default keeps `direction` a string for `callBack`. An empty one selects the emblem side,
  // like any value but "up".
  const { callBack, direction = '' } = useParams('TakePhoto');
  const navigation = useNavigation();
  const camera = useRef<CameraHandle>(null);

  // Without a `uri` there is nothing to return, so the page stays open for another try.
  const handBack = (uri?: string) => {
    // The user may have left while the picture was being taken.
    if (!uri || !navigation.isFocused()) return;
    // `data` carries the picture's uri. The page closes itself afterwards, so the callback needn't
    // navigate.
    callBack?.({ data: uri, direction });
    NavigationService.goBack();
  };
  // The ref is null while no preview is mounted. The optional call then gives undefined, which
  // `handBack` ignores.
  const [, shoot] = useBusy(async () => handBack(await camera.current?.takePicture()));
  const [, pick] = useBusy(async () => handBack((await takePhoto({ cover: coverPage }))?.uri));

  const window = useWindowDimensions();
  // The width leaves out the 50 of padding in `middle` and the 100 of the `side` column, which add
  // up to 150.
  const room = { width: window.width - scaleSize(150), height: window.height - statusBarHeight - BARS };
  // Keeps the card's proportions within the room. In a room of 300 by 400 the height is the limit,
  // as 400 / 79 is less than 300 / 50, so the frame is about 253 by 400.
  const frame = fitted(CARD, room, 'contain');
  // Selects both the outline and the hint, so the two agree.
  const isPortrait = direction === 'up';
  return (
    <View style={styles.page}>
      <StatusBarSpacer containStyle={styles.spacer} />
      <LightStatusBar />
      <PressableThrottle
        style={styles.close}
        accessibilityLabel="关闭"
        throttleTime={700}
        onPress={NavigationService.goBack}
      >
        <Image source={AppImages.cardphotoImage} style={styles.closeIcon} />
      </PressableThrottle>
      <View style={styles.middle}>
        <View style={[styles.preview, frame]}>
          <CameraPreview
            ref={camera}
            style={StyleSheet.absoluteFill}
            unavailable={<CameraMissing onPickPhoto={pick} />}
          />
          {/* This view lets touches through to `CameraMissing`. On Android, an image alone takes them. */}
          <View style={styles.frame}>
            <Image
              source={isPortrait ? AppImages.cardUpImage : AppImages.cardDownImage}
              style={StyleSheet.absoluteFill}
            />
          </View>
        </View>
        <View style={styles.side}>
          <Text style={styles.hint}>{isPortrait ? '将人像放置扫描框内' : '将国徽放置扫描框内'}</Text>
        </View>
      </View>
      <PressableThrottle style={styles.shutter} accessibilityLabel="拍照" throttleTime={700} onPress={shoot}>
        <Image source={AppImages.cardTopImage} style={styles.shutterIcon} />
      </PressableThrottle>
    </View>
  );
}

/**
 * Only the ratio counts, since the frame is scaled to the room. The card is higher than wide
 * because it is framed on its side.
 */
const CARD = { width: 50, height: 79 };
/** The total height of the close and shutter buttons. */
const BARS = scaleSize(56 + 2 * 24 + 136 + 2 * 40);

/**
 * `BARS` repeats sizes from here: 56 + 2 * 24 for the close button and 136 + 2 * 40 for the
 * shutter, 320 in all. Change them together, or the frame no longer fits between the buttons. The
 * hint is 400 wide in a column of 100 because it is laid out before the rotation, which turns its
 * width into height.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'rgba(0,0,0,0.8)' },
  spacer: { backgroundColor: 'transparent' },
  close: { alignSelf: 'flex-end', padding: scaleSize(24) },
  closeIcon: { width: scaleSize(56), height: scaleSize(56) },
  middle: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingLeft: scaleSize(50),
  },
  preview: {
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_I_COLOR,
    overflow: 'hidden',
  },
  frame: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  side: { width: scaleSize(100), alignItems: 'center', justifyContent: 'center' },
  hint: {
    width: scaleSize(400),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    color: TEXT_COLOR.TEXT_WHITE_VII_COLOR,
    transform: [{ rotate: '90deg' }],
  },
  shutter: { alignSelf: 'center', padding: scaleSize(40) },
  shutterIcon: { width: scaleSize(136), height: scaleSize(136) },
});
