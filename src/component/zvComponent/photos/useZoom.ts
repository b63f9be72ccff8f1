import { useEffect, useEffectEvent } from 'react';
import { usePinchGesture } from 'react-native-gesture-handler';
import { clamp, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

export interface Size {
  width: number;
  height: number;
}

const MAX_SCALE = 4;

/**
 * Zooms a picture in its frame and moves it, at most until its edge shows. `picture` is the size without
 * zoom.
 */
export function useZoom(frame: Size, picture: Size) {
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const isPinched = useSharedValue(false);

  const inside = (to: number, side: keyof Size, at: number) => {
    'worklet';
    const furthest = Math.max(0, (picture[side] * at - frame[side]) / 2);
    return clamp(to, -furthest, furthest);
  };

  /** Moves the picture, at most until its edge shows. Returns the horizontal movement beyond that. */
  const moveBy = (byX: number, byY: number) => {
    'worklet';
    const to = x.get() + byX;
    x.set(inside(to, 'width', scale.get()));
    y.set(inside(y.get() + byY, 'height', scale.get()));
    return to - x.get();
  };

  const stayInside = useEffectEvent(() => moveBy(0, 0));
  // biome-ignore lint/correctness/useExhaustiveDependencies: rotating the phone changes the frame
  useEffect(() => {
    stayInside();
  }, [frame.width, frame.height]);

  /** Zooms around the point `focusX`, `focusY` of the frame. */
  const zoomTo = (wanted: number, focusX: number, focusY: number, duration = 0) => {
    'worklet';
    const to = clamp(wanted, 1, MAX_SCALE);
    const ratio = to / scale.get();
    const fromCentre = { x: focusX - frame.width / 2, y: focusY - frame.height / 2 };
    const move = (value: number) => (duration ? withTiming(value, { duration }) : value);
    x.set(move(inside(fromCentre.x - (fromCentre.x - x.get()) * ratio, 'width', to)));
    y.set(move(inside(fromCentre.y - (fromCentre.y - y.get()) * ratio, 'height', to)));
    scale.set(move(to));
  };

  const pinch = usePinchGesture({
    onActivate: () => {
      'worklet';
      isPinched.set(true);
    },
    onUpdate: ({ scaleChange, focalX, focalY }) => {
      'worklet';
      zoomTo(scale.get() * scaleChange, focalX, focalY);
    },
  });

  const style = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));

  return { scale, x, y, isPinched, moveBy, zoomTo, pinch, style };
}

/** Returns the size at which the picture fits into the frame, or covers it. */
export function fitted(picture: Size, frame: Size, mode: 'contain' | 'cover'): Size {
  const ratios = [frame.width / picture.width, frame.height / picture.height];
  const ratio = mode === 'contain' ? Math.min(...ratios) : Math.max(...ratios);
  return { width: picture.width * ratio, height: picture.height * ratio };
}
