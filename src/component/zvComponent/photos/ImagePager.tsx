import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { ActivityIndicator, PixelRatio, StyleSheet, Text, View } from 'react-native';
import {
  GestureDetector,
  useExclusiveGestures,
  useLongPressGesture,
  usePanGesture,
  useSimultaneousGestures,
  useTapGesture,
} from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { endBrowserZoom } from '@/platform/browserZoom';
import { CapturedImage, type CapturedImageProps } from '@/platform/CapturedImage';
import { Image } from '@/platform/Image';
import { onKeyDown } from '@/platform/keyboardKeys';
import { screenOrientation } from '@/platform/screenOrientation';
import { TEXT_COLOR } from '@/utils/ThemeTokens';
import { turnAccess } from '../turnAccess';
import { fitted, type Size, useZoom } from './useZoom';

interface ImagePagerProps {
  images: string[];
  /** The shown picture's position, which the parent controls. */
  index: number;
  onIndexChange: (index: number) => void;
  /** The space for each picture. */
  frame: Size;
  onPress?: () => void;
  onLongPress?: (isZoomed: boolean) => void;
  /** Keeps no copies on the phone. Set it for pictures that may show the user or customers. */
  isPrivate?: boolean;
}

const GAP = 16;
const TURN = { duration: 250 };
/** A drag turns the page if it is longer than this share of the page, or faster than `TURN_SPEED`. */
const TURN_PART = 0.25;
const TURN_SPEED = 500;
const DOUBLE_TAP_SCALE = 2.5;
/** The longest side of the photos that phones upload, in pixels. */
const SHARP_PIXELS = 2048;
/** Longer movements aren't taps. */
const TAP_DISTANCE = 10;

/** Pictures one at a time: swipe or press the arrow keys to turn, pinch or tap twice to zoom. */
export function ImagePager(props: ImagePagerProps) {
  const { images, index, onIndexChange, frame, onPress, onLongPress, isPrivate = false } = props;
  const pageWidth = frame.width + GAP;
  const offset = useSharedValue(-index * pageWidth);
  const shown = useRef(index);
  useEffect(endBrowserZoom, []);
  useLayoutEffect(screenOrientation.widenFrame, []);

  const glideTo = (next: number) => {
    const target = -next * pageWidth;
    // Jumps to a distant picture without animation, as the pictures in between aren't rendered.
    offset.set(Math.abs(next - shown.current) > 1 ? target : withTiming(target, TURN));
    shown.current = next;
  };
  const follow = useEffectEvent(() => index !== shown.current && glideTo(index));
  // biome-ignore lint/correctness/useExhaustiveDependencies: follows every change from outside
  useEffect(() => {
    follow();
  }, [index]);

  const stay = useEffectEvent(() => offset.set(-shown.current * pageWidth));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new width must not move the shown picture
  useEffect(() => stay(), [pageWidth]);

  const turn = (step: number) => {
    // During a quick second swipe, `index` may still be the old one.
    const before = shown.current;
    const next = Math.min(Math.max(0, before + step), Math.max(0, images.length - 1));
    glideTo(next);
    if (next !== before) onIndexChange(next);
  };
  const pressKey = useEffectEvent((key: string) => {
    if (key === 'ArrowLeft') turn(-1);
    if (key === 'ArrowRight') turn(1);
    if (key === 'Escape') onPress?.();
  });
  useEffect(() => onKeyDown((key) => pressKey(key)), []);

  const style = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  const access = turnAccess({
    label: '图片',
    value: `${index + 1}/${images.length}`,
    onTurn: turn,
    onClose: onPress,
    onLongPress: onLongPress && (() => onLongPress(false)),
  });
  return (
    <View
      style={styles.pager}
      // After a long press, the browser's click would hit what has opened over the picture.
      onTouchEnd={(event) => event.cancelable && event.preventDefault()}
      {...access}
    >
      <Animated.View style={[styles.pager, style]}>
        {images.map((uri, position) =>
          Math.abs(position - index) > 1 ? null : (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: a picture may occur twice, and none moves
              key={position}
              style={[styles.page, frame, { left: position * pageWidth }]}
            >
              <Page
                uri={uri}
                label={`图片 ${position + 1}/${images.length}`}
                frame={frame}
                offset={offset}
                restOffset={-position * pageWidth}
                isCurrent={position === index}
                isPrivate={isPrivate}
                onTurn={turn}
                onPress={() => onPress?.()}
                onLongPress={(isZoomed) => onLongPress?.(isZoomed)}
              />
            </View>
          ),
        )}
      </Animated.View>
    </View>
  );
}

const PrivateImage = (props: CapturedImageProps) => <Image {...props} cachePolicy="memory" />;

/**
 * Keeps a picture sharp when zoomed. Phones decode it at the size of its layout, so it is laid out at
 * `SHARP_PIXELS`, and the view around it is scaled down to the frame. If the picture itself were scaled,
 * iPhones would decode it at the small size.
 */
function sharpIn({ width, height }: Size) {
  const times = Math.max(1, SHARP_PIXELS / PixelRatio.getPixelSizeForLayoutSize(Math.min(width, height)));
  return {
    width: width * times,
    height: height * times,
    left: (width * (1 - times)) / 2,
    top: (height * (1 - times)) / 2,
    transform: [{ scale: 1 / times }],
  };
}

interface PageProps {
  uri: string;
  label: string;
  frame: Size;
  /** How far the row of pages has moved sideways. At `restOffset`, exactly this page is visible. */
  offset: SharedValue<number>;
  restOffset: number;
  isCurrent: boolean;
  isPrivate: boolean;
  onTurn: (step: number) => void;
  onPress: () => void;
  onLongPress: (isZoomed: boolean) => void;
}

function Page(props: PageProps) {
  const { uri, label, frame, offset, restOffset, isCurrent, isPrivate, onTurn, ...handlers } = props;
  const Picture = isPrivate ? PrivateImage : CapturedImage;
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>(uri ? 'loading' : 'failed');
  const [source, setSource] = useState<Size>(frame);
  const zoom = useZoom(frame, fitted(source, frame, 'contain'));
  const { scale, isPinched, moveBy, zoomTo } = zoom;

  const leave = useEffectEvent(() => zoomTo(1, 0, 0));
  useEffect(() => {
    if (!isCurrent) leave();
  }, [isCurrent]);

  /** The `offset` when the drag began: not always `restOffset`, as the row may still be moving. */
  const start = useSharedValue(0);
  const pan = usePanGesture({
    maxPointers: 1,
    onActivate: () => {
      'worklet';
      start.set(offset.get());
    },
    onUpdate: ({ changeX, changeY }) => {
      'worklet';
      const turned = offset.get() - restOffset;
      // Movement beyond the picture's edge moves the row of pages.
      offset.set(restOffset + moveBy(turned + changeX, changeY));
    },
    onDeactivate: ({ velocityX }) => {
      'worklet';
      const moved = offset.get() - start.get();
      if (moved === 0 && offset.get() === restOffset) return;
      const isFlung = Math.abs(velocityX) > TURN_SPEED && velocityX * moved > 0;
      const isTurned = isFlung || Math.abs(moved) > frame.width * TURN_PART;
      scheduleOnRN(onTurn, isTurned ? -Math.sign(moved) : 0);
    },
  });
  const doubleTap = useTapGesture({
    numberOfTaps: 2,
    maxDistance: TAP_DISTANCE,
    onActivate: ({ x, y }) => {
      'worklet';
      zoomTo(scale.get() > 1 ? 1 : DOUBLE_TAP_SCALE, x, y, TURN.duration);
    },
  });
  const tap = useTapGesture({
    maxDistance: TAP_DISTANCE,
    onBegin: () => {
      'worklet';
      isPinched.set(false);
    },
    onActivate: () => {
      'worklet';
      // Ignores pinches: some are reported as taps.
      if (!isPinched.get()) scheduleOnRN(handlers.onPress);
    },
  });
  const longPress = useLongPressGesture({
    maxDistance: TAP_DISTANCE,
    onActivate: () => {
      'worklet';
      if (!isPinched.get()) scheduleOnRN(handlers.onLongPress, scale.get() > 1);
    },
  });
  const gesture = useSimultaneousGestures(pan, zoom.pinch, longPress, useExclusiveGestures(doubleTap, tap));

  return (
    <GestureDetector gesture={gesture}>
      <View style={frame} role="img" aria-label={label}>
        <Animated.View style={[styles.picture, frame, zoom.style]}>
          <View style={sharpIn(frame)}>
            <Picture
              source={{ uri }}
              style={StyleSheet.absoluteFill}
              contentFit="contain"
              onLoad={(loaded) => {
                setSource(loaded.source);
                setState('shown');
              }}
              onError={() => setState('failed')}
            />
          </View>
        </Animated.View>
        {state !== 'shown' && (
          <View style={styles.state}>
            {state === 'loading' ? (
              <ActivityIndicator size="large" color={TEXT_COLOR.TEXT_WHITE_VII_COLOR} />
            ) : (
              <Text style={styles.failure}>加载失败</Text>
            )}
          </View>
        )}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  pager: { flex: 1 },
  page: { position: 'absolute', top: 0 },
  // Otherwise, browsers would drag the image itself.
  picture: { pointerEvents: 'none' },
  state: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  failure: { color: TEXT_COLOR.TEXT_VVIII_COLOR, fontSize: 14 },
});
