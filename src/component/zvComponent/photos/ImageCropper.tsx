/*
 * Asks the user to frame a part of a photo and writes that part to a new JPEG file. `cropPhoto`
 * decodes the photo at a limited size, opens `Cropper` in a modal overlay and waits until its
 * `onChoose` settles the promise. `Cropper` keeps pan and zoom in screen units and converts them
 * to pixels of the decoded photo only on confirmation. The crop, the scaling to `output` and the
 * saving follow after the overlay has closed.
 */
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import {
  GestureDetector,
  usePanGesture,
  useSimultaneousGestures,
  useTapGesture,
} from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useHardwareBack } from '@/core/hooks';
import { Image } from '@/platform/Image';
import { windowInsets } from '@/platform/windowInsets';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { overlaySlot } from '../overlays/Overlay';
import { Toast } from '../overlays/Toast';
import { Touchable } from '../Touchable';
import { fitted, type Size, useZoom } from './useZoom';

const slot = overlaySlot({ isModal: true });

/** In pixels. Browsers would take seconds to load a large photo in its full size. */
const LOADED_SIZE = { maxWidth: 2048, maxHeight: 2048 };

/**
 * Lets the user crop a photo, and scales the chosen part to the size `output`. Resolves with the new file's
 * URI, or with undefined if the user cancels.
 */
export async function cropPhoto(uri: string, output: Size, quality: number) {
  const hideLoading = Toast.loading('处理中，请稍后...');
  // `finally` removes the toast even if decoding fails. The error then reaches the caller, and no
  // cropper opens.
  const photo = await ImageManipulator.manipulate(uri, LOADED_SIZE).renderAsync().finally(hideLoading);
  const { width, height } = photo;
  const part = await new Promise<Part | undefined>((resolve) => {
    // Both outcomes end here: confirming passes a part, cancelling passes nothing, which makes
    // `cropPhoto` return undefined without writing a file.
    const choose = (chosen?: Part) => {
      slot.hide();
      resolve(chosen);
    };
    slot.show(<Cropper uri={uri} photo={{ width, height }} output={output} onChoose={choose} />);
  });
  if (!part) return undefined;
  // Crops before resizing, because `part` is measured in pixels of `photo`, not of the output.
  const image = await ImageManipulator.manipulate(photo).crop(part).resize(output).renderAsync();
  return (await image.saveAsync({ format: SaveFormat.JPEG, compress: quality })).uri;
}

/**
 * A rectangle in pixels of the decoded photo, whatever size it has on the screen.
 */
interface Part extends Size {
  originX: number;
  originY: number;
}

interface CropperProps {
  uri: string;
  photo: Size;
  /**
   * Only shapes the frame here; `cropPhoto` does the scaling to this size.
   */
  output: Size;
  onChoose: (part?: Part) => void;
}

function Cropper({ uri, photo, output, onChoose }: CropperProps) {
  const { width, height } = useWindowDimensions();
  const frame = fitted(output, { width: width - scaleSize(48), height: height * 0.7 }, 'contain');
  // Covers the frame, so that no empty strip can get into the crop at scale 1.
  const picture = fitted(photo, frame, 'cover');
  const { scale, x, y, moveBy, zoomTo, pinch, style } = useZoom(frame, picture);
  const pan = usePanGesture({
    onUpdate: ({ changeX, changeY }) => {
      'worklet';
      moveBy(changeX, changeY);
    },
  });
  const doubleTap = useTapGesture({
    numberOfTaps: 2,
    onActivate: (event) => {
      'worklet';
      zoomTo(scale.get() > 1 ? 1 : 2, event.x, event.y, 250);
    },
  });
  const gesture = useSimultaneousGestures(pan, pinch, doubleTap);
  // The back button counts as cancelling, so the waiting promise still resolves.
  useHardwareBack(() => {
    onChoose();
    return true;
  });

  const choose = () => {
    // Photo pixels per screen unit. A photo 2000 wide, laid out 400 wide and zoomed to 2, gives
    // 2000 / 800 = 2.5.
    const pixels = photo.width / (picture.width * scale.get());
    // The zoomed picture overhangs the centred frame equally on both sides, and moving it right or
    // down by `moved` shortens the overhang at the start. With 800 in a frame of 300, moved by 50,
    // that is (250 - 50) * 2.5 = 500 pixels. `Math.max` stops a slightly negative result from
    // leaving the photo.
    const start = (side: keyof Size, moved: number) =>
      Math.max(0, Math.floor(((picture[side] * scale.get() - frame[side]) / 2 - moved) * pixels));
    const originX = start('width', x.get());
    const originY = start('height', y.get());
    // Rounding could push the far edge past the photo, so each side is capped at what remains
    // after its origin. In the example, the width is 300 * 2.5 = 750, below the remaining 1500.
    onChoose({
      originX,
      originY,
      width: Math.min(Math.round(frame.width * pixels), photo.width - originX),
      height: Math.min(Math.round(frame.height * pixels), photo.height - originY),
    });
  };

  return (
    <View style={styles.window}>
      <GestureDetector gesture={gesture}>
        <View style={[styles.frame, frame]} accessible aria-label="拖动或缩放图片">
          <Animated.View style={[styles.picture, picture, style]}>
            <Image source={{ uri }} style={picture} />
          </Animated.View>
          <View style={[styles.veil, frame, { borderWidth: Math.max(width, height) }]} />
          <View style={[styles.edge, frame]} />
        </View>
      </GestureDetector>
      <View style={styles.buttons}>
        <Action text="取消" onPress={() => onChoose()} />
        <Action text="确定" color={THEME_COLOR} onPress={choose} />
      </View>
    </View>
  );
}

const Action = ({ text, color, onPress }: { text: string; color?: string; onPress: () => void }) => (
  <Touchable style={styles.button} accessibilityRole="button" onPress={onPress}>
    <Text style={[styles.buttonText, !!color && { color }]}>{text}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  window: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_I_COLOR,
    overflow: 'hidden',
  },
  frame: { alignItems: 'center', justifyContent: 'center' },
  picture: { position: 'absolute', pointerEvents: 'none' },
  // Dims the photo outside the frame.
  veil: {
    position: 'absolute',
    boxSizing: 'content-box',
    borderColor: 'rgba(0,0,0,0.6)',
    pointerEvents: 'none',
  },
  edge: { position: 'absolute', borderWidth: 1, borderColor: LINE_COLOR.LINE_FFF, pointerEvents: 'none' },
  buttons: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: windowInsets.bottom,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  button: { height: scaleSize(112), paddingHorizontal: scaleSize(48), justifyContent: 'center' },
  buttonText: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TEXT_WHITE_VII_COLOR },
});
