/*
 * Shows a sheet that rests at one of several heights and moves by drag, wheel or `snapTo`. The
 * sheet is laid out at its full height and shifted down by `translateY`, so its content keeps its
 * layout while it moves. A drag changes only `pulled`; on release, `snapTo` sets the index, CSS
 * animates the shift, and a timer reports the arrival. The context tells the scroll view inside
 * whether it may scroll, and brings back how far it has.
 */
import {
  createContext,
  type RefObject,
  useContext,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  PanResponder,
  type PanResponderGestureState,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import type { SnapSheetProps } from './SnapSheet';
import { ignoreClick } from './zvComponent/lists/watchPulls';

export type { SnapSheetHandle } from './SnapSheet';

/**
 * Shared by the CSS transition and the timer behind `onOpenEnd` and `onCloseEnd`, so that these
 * run when the sheet has stopped.
 */
const DURATION_MS = 250;
/** A smaller movement is a tap. */
const SLOP = 6;
/** A released sheet snaps to the point nearest to where it would glide in this time. */
const GLIDE_MS = 150;

interface Content {
  isAtTop: boolean;
  scrolled: RefObject<number>;
}

interface Pull {
  canStart: (gesture: PanResponderGestureState) => boolean;
  end: (gesture: PanResponderGestureState) => void;
}

const SheetContent = createContext<Content | undefined>(undefined);

export function SnapSheetScrollView(props: ScrollViewProps) {
  const sheet = useContext(SheetContent);
  return (
    <ScrollView
      {...props}
      scrollEnabled={sheet?.isAtTop}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        if (sheet) sheet.scrolled.current = nativeEvent.contentOffset.y;
      }}
    />
  );
}

/** Moves the sheet with CSS, because the library used on phones would add most of a megabyte. */
export function SnapSheet(props: SnapSheetProps) {
  const { ref, snapPoints, initialIndex, radius = 8, children } = props;
  const [index, setIndex] = useState(initialIndex);
  /** How far a finger is pulling the sheet down; negative if up. */
  const [pulled, setPulled] = useState<number>();
  const scrolled = useRef(0);
  // Keeps the first timer after mounting from reporting an arrival, as the sheet starts in place.
  const hasMoved = useRef(false);
  const lowest = snapPoints.length - 1;
  const fullHeight = snapPoints[0] ?? 0;
  const height = snapPoints[index] ?? 0;
  const isAtTop = index === 0;

  const snapTo = (next: number) => {
    // Comes before the early return, so that a sheet released near its old point slides back to
    // it.
    setPulled(undefined);
    if (next === index) return;
    if (index === lowest) props.onOpenStart?.();
    if (isAtTop) props.onCloseStart?.();
    hasMoved.current = true;
    setIndex(next);
  };
  useImperativeHandle(ref, () => ({ snapTo }));

  const arrive = useEffectEvent((at: number) => {
    if (!hasMoved.current) return;
    if (at === 0) props.onOpenEnd?.();
    if (at === lowest) props.onCloseEnd?.();
  });
  useEffect(() => {
    const timer = setTimeout(() => arrive(index), DURATION_MS);
    // A new index within the duration cancels the report for a point that the sheet merely passes.
    return () => clearTimeout(timer);
  }, [index]);

  // A ref, since the responder is created only once, but needs the latest values.
  const pull = useRef<Pull>(null);
  useLayoutEffect(() => {
    // At the highest point, upward drags stay with the scroll view, and so do downward ones until
    // its content is back at the start. Lower down that view is locked, and any mainly vertical
    // drag moves the sheet.
    pull.current = {
      canStart: ({ dx, dy }) =>
        Math.abs(dy) > Math.max(SLOP, Math.abs(dx)) && (!isAtTop || (dy > 0 && scrolled.current <= 0)),
      end({ dy, vy }) {
        // With points 600, 300 and 0, a sheet at 300 that is dragged up by 100 and released at
        // -0.5 points per ms wants 300 + 100 + 75 = 475. The distances are 125, 175 and 475, so
        // index 0 wins.
        const wanted = height - dy - vy * GLIDE_MS;
        const distances = snapPoints.map((point) => Math.abs(point - wanted));
        snapTo(distances.indexOf(Math.min(...distances)));
      },
    };
  });
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, gesture) => !!pull.current?.canStart(gesture),
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_, { dy }) => setPulled(dy),
      onPanResponderRelease(_, gesture) {
        ignoreClick();
        pull.current?.end(gesture);
      },
      onPanResponderTerminate: () => setPulled(undefined),
    }),
  );

  const wheel = {
    onWheel: ({ deltaX, deltaY }: WheelEvent) => deltaY > Math.abs(deltaX) && height > 0 && snapTo(0),
  };

  // With points 600 and 300, the sheet at index 1 hides 300; a pull of -100 leaves 200 hidden.
  const hidden = fullHeight - height + (pulled ?? 0);
  return (
    <View style={styles.area}>
      <View
        {...panHandlers}
        {...wheel}
        style={[
          styles.sheet,
          pulled === undefined && styles.moving,
          {
            height: fullHeight,
            borderTopLeftRadius: radius,
            borderTopRightRadius: radius,
            transform: [{ translateY: Math.min(Math.max(hidden, 0), fullHeight) }],
          },
          height === 0 && styles.closed,
        ]}
      >
        <SheetContent value={{ isAtTop, scrolled }}>{children}</SheetContent>
      </View>
    </View>
  );
}

/**
 * `visibility` is part of the transition, so a closing sheet stays visible until it has slid out.
 */
const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
  sheet: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    userSelect: 'none',
    overflow: 'hidden',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  moving: {
    transitionProperty: 'transform, visibility',
    transitionDuration: `${DURATION_MS}ms`,
  } as ViewStyle,
  closed: { visibility: 'hidden' } as ViewStyle,
});
