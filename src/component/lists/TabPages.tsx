import {
  type ReactNode,
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View, type ViewStyle } from 'react-native';
import { NavigationService } from '@/core/NavigationService';
import { VisibilityProvider } from '@/core/visibility';
import { useMouseDrag } from '../useMouseDrag';

export interface TabPage {
  title: string;
  content: ReactNode;
}

interface TabPagesProps {
  pages: readonly TabPage[];
  /** The page in sight. The titles above the pages are a `TabStrip` of the same pages. */
  selected: number;
  /** The user has swiped to another page. */
  onSelect: (index: number) => void;
  /** Builds all pages behind the first one, instead of the neighbours of those that were seen. */
  buildAll?: boolean;
}

/** The browser tells of no end of a scroll, so a page counts as reached once it has rested that long. */
const REST_MS = 60;

/** Pages side by side that swipe. A page that was built stays, and keeps the place to which it was scrolled. */
export function TabPages({ pages, selected, onSelect, buildAll = false }: TabPagesProps) {
  const scroller = useRef<ScrollViewInstance>(null);
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const built = useBuilt(selected, useDeferredValue(buildAll ? pages.length : 1, 0));

  /** Where the row stands or is on its way to. */
  const place = useRef(0);
  /** True while the row moves because a title was tapped. Only a swipe keeps taps from opening pages for a moment. */
  const isTurning = useRef(false);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const turn = useEffectEvent((animated: boolean) => {
    if (animated && place.current === selected) return;
    // The end of an earlier turn is not the end of this one.
    clearTimeout(rest.current);
    place.current = selected;
    isTurning.current = animated;
    scroller.current?.scrollTo({ x: selected * width, animated });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: pages of another width stand elsewhere
  useLayoutEffect(() => turn(false), [width]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: follows the selection
  useEffect(() => turn(true), [selected]);

  useEffect(() => () => clearTimeout(rest.current), []);
  const settle = (x: number) => {
    const index = Math.round(x / width);
    if (Math.abs(x - index * width) > 1) return;
    place.current = index;
    isTurning.current = false;
    if (index !== selected) onSelect(index);
  };

  useMouseDrag(scroller, width);
  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      bounces={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      style={styles.row}
      onTouchStart={() => {
        isTurning.current = false;
      }}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      onScroll={({ nativeEvent }) => {
        // A page that comes back into sight puts the row in place, without any scroll of the user's.
        if (!isTurning.current && Math.abs(nativeEvent.contentOffset.x - selected * width) > 1)
          NavigationService.changeDisablePushAction();
        clearTimeout(rest.current);
        rest.current = setTimeout(settle, REST_MS, nativeEvent.contentOffset.x);
      }}
    >
      {/* Where pages have no width yet, the row can't be put in place: iPhones' browsers would stay at the first one. */}
      {(width > 0 ? pages : []).map(({ title, content }, index) => (
        <View
          key={title}
          role="tabpanel"
          aria-label={title}
          aria-hidden={index !== selected}
          style={{ width, height }}
        >
          {built.has(index) && (
            <VisibilityProvider isShown={index === selected}>{content}</VisibilityProvider>
          )}
        </View>
      ))}
    </ScrollView>
  );
}

/** The pages that were built so far: each one that was selected, and those within `reach` of it. */
function useBuilt(selected: number, reach: number) {
  const [built, setBuilt] = useState<ReadonlySet<number>>(new Set());
  const wanted = Array.from({ length: 2 * reach + 1 }, (_, step) => selected - reach + step);
  if (wanted.some((index) => !built.has(index))) setBuilt(new Set([...built, ...wanted]));
  return built;
}

const styles = StyleSheet.create({
  // A mouse that drags a page marks no text.
  row: { flex: 1, userSelect: 'none' } as ViewStyle,
});
