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
  /** Index of the visible page. */
  selected: number;
  /** Runs when the user has swiped to another page. */
  onSelect: (index: number) => void;
  /**
   * Mounts all pages once the visible one has rendered. By default, only visited pages and their neighbours
   * mount.
   */
  buildAll?: boolean;
}

/** A scroll counts as ended after this pause, because not all browsers report its end. */
const REST_MS = 60;

/** Pages side by side, changed by swiping. Once mounted, a page stays and keeps its scroll position. */
export function TabPages({ pages, selected, onSelect, buildAll = false }: TabPagesProps) {
  const scroller = useRef<ScrollViewInstance>(null);
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const built = useBuilt(selected, useDeferredValue(buildAll ? pages.length : 1, 0));

  /** Index of the page that is shown or being scrolled to. */
  const place = useRef(0);
  /** Whether the pages are scrolling to a newly selected tab. False during a swipe. */
  const isTurning = useRef(false);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const turn = useEffectEvent((animated: boolean) => {
    if (animated && place.current === selected) return;
    // Ignores the end of the previous scroll.
    clearTimeout(rest.current);
    place.current = selected;
    isTurning.current = animated;
    scroller.current?.scrollTo({ x: selected * width, animated });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: scroll offsets depend on the width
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
        // When the screen reappears, the view scrolls to the selected page by itself. That is no swipe.
        if (!isTurning.current && Math.abs(nativeEvent.contentOffset.x - selected * width) > 1)
          NavigationService.changeDisablePushAction();
        clearTimeout(rest.current);
        rest.current = setTimeout(settle, REST_MS, nativeEvent.contentOffset.x);
      }}
    >
      {/* Renders pages only once the width is known. Otherwise, iPhone browsers stay at the first page. */}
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

/** Returns the indexes of the pages to mount: all selected so far, each with `reach` neighbours per side. */
function useBuilt(selected: number, reach: number) {
  const [built, setBuilt] = useState<ReadonlySet<number>>(new Set());
  const wanted = Array.from({ length: 2 * reach + 1 }, (_, step) => selected - reach + step);
  if (wanted.some((index) => !built.has(index))) setBuilt(new Set([...built, ...wanted]));
  return built;
}

const styles = StyleSheet.create({
  // Dragging a page must not select text.
  row: { flex: 1, userSelect: 'none' } as ViewStyle,
});
