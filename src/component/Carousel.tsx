import {
  type ReactElement,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Pressable, ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, THEME_COLOR } from '@/utils/ThemeTokens';
import { outOfReach } from './outOfReach';
import { useMouseDrag } from './useMouseDrag';
import { useIsVisible } from './zvComponent/overlays/useIsVisible';

export interface CarouselHandle {
  turnTo(page: number): void;
}

interface CarouselProps {
  ref?: Ref<CarouselHandle>;
  /** Names the dots for screen readers. */
  label?: string;
  pages: ReactElement[];
  width: number;
  height: number;
  /** Turns the pages automatically, in an endless loop. */
  isEndless?: boolean;
  /** How far the dots are above the pages' lower edge. If undefined, they are below the pages. */
  dotsAbove?: number;
  /** Replaces the dots. */
  children?: (current: number) => ReactElement | null;
  /** Runs on every scroll event, with the index of the nearest page. */
  onTurned?: (page: number) => void;
}

const TURN_TIME = 3000;

export function Carousel(props: CarouselProps) {
  const { ref, pages, width, height, isEndless = false, dotsAbove, children } = props;
  const scroller = useRef<ScrollViewInstance>(null);
  const [current, setCurrent] = useState(0);
  const count = pages.length;
  // In an endless loop, a copy of the last page comes first, and a copy of the first page last.
  const copies = isEndless && count > 1 ? 1 : 0;
  const shown = copies ? [...pages.slice(-1), ...pages, ...pages.slice(0, 1)] : pages;

  const turnTo = (page: number, animated = true) =>
    scroller.current?.scrollTo({ x: (page + copies) * width, animated });
  useImperativeHandle(ref, () => ({ turnTo }));
  const stay = useEffectEvent(() => turnTo(current, false));
  // biome-ignore lint/correctness/useExhaustiveDependencies: keeps the visible page when the width changes
  useLayoutEffect(() => stay(), [copies, width]);

  /** The automatic turning pauses while another page or tab of the app covers the carousel. */
  const isVisible = useIsVisible();
  const turn = useEffectEvent(() => turnTo(current + 1));
  // biome-ignore lint/correctness/useExhaustiveDependencies: restarts the timer for every page
  useEffect(() => {
    if (!copies || !isVisible) return;
    const timer = setInterval(() => turn(), TURN_TIME);
    return () => clearInterval(timer);
  }, [copies, current, isVisible]);

  useMouseDrag(scroller, width);

  return (
    <View style={{ width }}>
      <ScrollView
        // Remounts on a width change. Otherwise a turn in progress would end between two pages.
        key={width}
        ref={scroller}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        contentOffset={{ x: copies * width, y: 0 }}
        style={{ height }}
        onScroll={({ nativeEvent }) => {
          const place = nativeEvent.contentOffset.x / width;
          const nearest = Math.round(place);
          const page = (nearest - copies + count) % count;
          setCurrent(page);
          props.onTurned?.(page);
          if (nearest !== page + copies && Math.abs(place - nearest) < 0.01) turnTo(page, false);
        }}
      >
        {shown.map((page, index) => {
          const isCopy = index < copies || index >= count + copies;
          return (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: pages are identified by their position
              key={index}
              // Endless carousels keep the focus off hidden pages. Others scroll to the focused page.
              ref={outOfReach(isEndless && index !== current + copies)}
              style={{ width, height }}
              aria-hidden={isCopy}
            >
              {page}
            </View>
          );
        })}
      </ScrollView>
      {children?.(current)}
      {!children && count > 1 && (
        <View
          style={dotsAbove === undefined ? styles.dots : [styles.dotsOver, { bottom: dotsAbove }]}
          role="tablist"
          aria-label={props.label}
        >
          {pages.map((page, index) => (
            <Pressable
              key={page.key}
              style={styles.touch}
              hitSlop={dotsAbove === undefined ? reachOf(index, count) : undefined}
              onPress={() => turnTo(index)}
              role="tab"
              aria-selected={index === current}
              aria-label={`第${index + 1}页`}
            >
              <View
                style={[
                  dotsAbove === undefined ? styles.dot : styles.whiteDot,
                  index === current && (dotsAbove === undefined ? styles.currentDot : styles.currentWhiteDot),
                ]}
              />
            </Pressable>
          ))}
        </View>
      )}
    </View>
  );
}

/** Makes a dot easier to tap. Not for dots on a page: there, taps next to a dot are meant for the page. */
const reachOf = (index: number, count: number) => ({
  top: scaleSize(16),
  bottom: scaleSize(40),
  left: index === 0 ? scaleSize(68) : 0,
  right: index === count - 1 ? scaleSize(68) : 0,
});

const row = { flexDirection: 'row', justifyContent: 'center' } as const;
const dot = { width: scaleSize(8), height: scaleSize(8), borderRadius: scaleSize(4) };

const styles = StyleSheet.create({
  dots: { ...row, height: scaleSize(32) },
  dotsOver: { ...row, position: 'absolute', alignSelf: 'center' },
  touch: { paddingHorizontal: scaleSize(6), paddingVertical: scaleSize(12) },
  dot: { ...dot, backgroundColor: BACKGROUND_COLOR.BACKGROUND_IV_COLOR },
  currentDot: { width: scaleSize(32), backgroundColor: THEME_COLOR },
  whiteDot: { ...dot, backgroundColor: 'rgba(255,255,255,0.4)' },
  currentWhiteDot: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
