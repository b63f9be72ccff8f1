import {
  type ComponentRef,
  memo,
  type ReactElement,
  type RefObject,
  startTransition,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import type { LongListProps } from './LongList';

type Scroller = RefObject<ComponentRef<typeof ScrollView> | null>;
type ListProps = LongListProps<unknown>;

/** So many rows are made together, once they come near the window. They stay. */
const BLOCK = 10;

function List(props: ListProps) {
  const { ref, data, renderItem, keyExtractor, extraData, numColumns = 1, ...others } = props;
  const { ListHeaderComponent, ListEmptyComponent, ListFooterComponent, ...list } = others;
  const { onEndReached, onEndReachedThreshold = 0.5, ...scrollView } = list;
  const scroller: Scroller = useRef(null);
  const [rowHeight, setRowHeight] = useState(100);
  useImperativeHandle(ref, () => ({
    scrollToOffset: ({ offset, animated = false }) => scroller.current?.scrollTo({ y: offset, animated }),
  }));

  const rows = { data, renderItem, keyExtractor, extraData, numColumns, rowHeight, setRowHeight };
  const starts = Array.from({ length: Math.ceil(data.length / BLOCK) }, (_, block) => block * BLOCK);
  return (
    <ScrollView scrollEventThrottle={16} {...scrollView} ref={scroller}>
      {ListHeaderComponent}
      <View style={styles.blocks}>
        {starts.map((start) => (
          <Block key={start} {...rows} start={start} scroller={scroller} />
        ))}
      </View>
      {data.length === 0 && ListEmptyComponent}
      <End scroller={scroller} data={data} threshold={onEndReachedThreshold} onReached={onEndReached} />
      {ListFooterComponent}
    </ScrollView>
  );
}

/**
 * The browser itself leaves out the rows that can't be seen: scrolling runs no script for rows that are there,
 * and new ones are made in small steps between the frames.
 */
export const LongList = List as <Row>(props: LongListProps<Row>) => ReactElement;

interface BlockProps extends Pick<ListProps, 'data' | 'renderItem' | 'keyExtractor' | 'extraData'> {
  start: number;
  numColumns: number;
  /** The height of the first row stands for those that have not been made. */
  rowHeight: number;
  setRowHeight: (height: number) => void;
}

function Block({ scroller, ...props }: BlockProps & { scroller: Scroller }) {
  const { data, start, numColumns, rowHeight } = props;
  const [place, setPlace] = useState<'ahead' | 'near' | 'left'>(start === 0 ? 'near' : 'ahead');
  const frame = useSight(scroller, 2, (isNear) => {
    // Rows that are flung past before they are made need not be made.
    startTransition(() => setPlace(isNear ? 'near' : place === 'ahead' ? 'ahead' : 'left'));
  });
  const lines = Math.ceil(Math.min(BLOCK, data.length - start) / numColumns);
  return (
    <View ref={frame} style={place === 'ahead' && { height: lines * rowHeight }}>
      {place !== 'ahead' && <Rows {...props} isNear={place === 'near'} />}
    </View>
  );
}

const Rows = memo(
  ({ data, start, keyExtractor, rowHeight: _, setRowHeight, ...row }: BlockProps & { isNear: boolean }) => (
    <View style={row.numColumns > 1 && styles.grid}>
      {data.slice(start, start + BLOCK).map((item, position) => (
        <Row
          {...row}
          key={keyExtractor?.(item, start + position) ?? position}
          item={item}
          index={start + position}
          setRowHeight={start + position === 0 ? setRowHeight : undefined}
        />
      ))}
    </View>
  ),
  // Rows out of sight take part in changes once they come near again.
  (_, { isNear }) => !isNear,
);

interface RowProps extends Pick<BlockProps, 'renderItem' | 'extraData' | 'numColumns'> {
  item: unknown;
  index: number;
  setRowHeight?: (height: number) => void;
}

const Row = memo(({ item, index, renderItem, numColumns, setRowHeight }: RowProps) => (
  <View
    onLayout={setRowHeight && (({ nativeEvent }) => setRowHeight(nativeEvent.layout.height))}
    style={numColumns > 1 && { width: `${100 / numColumns}%` }}
  >
    {renderItem({ item, index })}
  </View>
));

interface EndProps extends Pick<ListProps, 'data'> {
  scroller: Scroller;
  threshold: number;
  onReached?: () => void;
}

/** Stands below the rows. New rows may leave it in sight, so it looks anew after each change. */
function End({ scroller, data, threshold, onReached }: EndProps) {
  const end = useSight(scroller, threshold, (isReached) => isReached && onReached?.(), data);
  return <View ref={end} />;
}

/** Tells when a view comes within `margin` heights of the scroll area's window, and when it leaves. */
function useSight(
  scroller: Scroller,
  margin: number,
  onChange: (isNear: boolean) => void,
  restart?: unknown,
) {
  const view = useRef<ComponentRef<typeof View>>(null);
  const change = useEffectEvent(onChange);
  // biome-ignore lint/correctness/useExhaustiveDependencies: `restart` only says when to look anew
  useEffect(() => {
    const observer = new IntersectionObserver((entries) => change(!!entries.at(-1)?.isIntersecting), {
      root: scroller.current as unknown as Element,
      rootMargin: `${margin * 100}% 0px`,
    });
    observer.observe(view.current as unknown as Element);
    return () => observer.disconnect();
  }, [scroller, margin, restart]);
  return view;
}

const styles = StyleSheet.create({
  blocks: { display: 'block' } as unknown as ViewStyle,
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
});
