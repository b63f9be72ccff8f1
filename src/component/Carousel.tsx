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
  /** Turns the pages by itself, without an end. */
  isEndless?: boolean;
  /** Where the dots stand: under the pages, or over them that far above their lower edge. */
  dotsAbove?: number;
  /** Replaces the dots. */
  children?: (current: number) => ReactElement | null;
  /** Runs for every page that comes into sight. */
  onTurned?: (page: number) => void;
}

const TURN_TIME = 3000;

/** Pages side by side, one in sight at a time. */
export function Carousel(props: CarouselProps) {
  const { ref, pages, width, height, isEndless = false, dotsAbove, children } = props;
  const scroller = useRef<ScrollViewInstance>(null);
  const [current, setCurrent] = useState(0);
  const count = pages.length;
  // An endless row has a copy of its last page before the first one, and of the first one after the last.
  const copies = isEndless && count > 1 ? 1 : 0;
  const shown = copies ? [...pages.slice(-1), ...pages, ...pages.slice(0, 1)] : pages;

  const turnTo = (page: number, animated = true) =>
    scroller.current?.scrollTo({ x: (page + copies) * width, animated });
  useImperativeHandle(ref, () => ({ turnTo }));
  const stay = useEffectEvent(() => turnTo(current, false));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the page in sight stays there when the width changes
  useLayoutEffect(() => stay(), [copies, width]);

  /** Under another page or tab it rests. */
  const isVisible = useIsVisible();
  const turn = useEffectEvent(() => turnTo(current + 1));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page shows for the whole time
  useEffect(() => {
    if (!copies || !isVisible) return;
    const timer = setInterval(() => turn(), TURN_TIME);
    return () => clearInterval(timer);
  }, [copies, current, isVisible]);

  useMouseDrag(scroller, width);

  return (
    <View style={{ width }}>
      <ScrollView
        // A turn that runs while the width changes would end between two pages.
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
              // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place in the row
              key={index}
              // A row that rests turns to whatever the keyboard reaches.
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

/**
 * What a finger may miss a dot by. Between two dots there is no room for it, and none over pictures, which can be
 * tapped themselves.
 */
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
