import { FlashList, type FlashListRef } from '@shopify/flash-list';
import type { ReactElement, Ref } from 'react';
import { Platform, type ScrollViewProps, type ViewStyle } from 'react-native';
import { InList } from './InList';
import { ListRow } from './ListRow';

export interface LongListHandle {
  scrollToOffset: (to: { offset: number; animated?: boolean }) => void;
}

export interface VirtualListProps<Row> extends Omit<ScrollViewProps, 'ref' | 'children' | 'horizontal'> {
  ref?: Ref<LongListHandle>;
  data: Row[];
  renderItem: (info: { item: Row; index: number }) => ReactElement | null;
  keyExtractor?: (row: Row, index: number) => string;
  /** What `renderItem` depends on beside the row. */
  extraData?: unknown;
  numColumns?: number;
  ListHeaderComponent?: ReactElement;
  ListEmptyComponent?: ReactElement;
  ListFooterComponent?: ReactElement;
  onEndReached?: () => void;
  /** How far from the end that is, in heights of the list. */
  onEndReachedThreshold?: number;
}

/** When more rows come, a browser would keep the list's foot in view, and so be at the end at once again. */
const keepsOffset = Platform.select({ web: { overflowAnchor: 'none' } as ViewStyle });

/** Rows take the taps, so a drag puts the keyboard away. A browser's list would do so when it scrolls by itself. */
const DISMISS_MODE = Platform.OS === 'web' ? 'none' : 'on-drag';

/** The keys of the rows. Of two rows that are known by the same the second gets one of its own. */
function keysOf<Row>({ data, keyExtractor = (_, index) => String(index) }: VirtualListProps<Row>) {
  const counts = new Map<string, number>();
  return data.map((row, index) => {
    const key = keyExtractor(row, index);
    const count = counts.get(key) ?? 0;
    counts.set(key, count + 1);
    return count ? `${key}#${count}` : key;
  });
}

/** A scrolling list that draws only the rows near its window. */
export function VirtualList<Row>(props: VirtualListProps<Row>) {
  const { ref, keyExtractor: _, renderItem, ...list } = props;
  const keys = keysOf(props);
  return (
    <FlashList
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={DISMISS_MODE}
      {...list}
      style={[list.style, keepsOffset]}
      ref={ref as Ref<FlashListRef<Row>>}
      maintainVisibleContentPosition={{ disabled: true }}
      keyExtractor={(_row, index) => keys[index] ?? String(index)}
      CellRendererComponent={ListRow}
      // The list reuses its cells. Without a key a row would take over the state of the row before it.
      renderItem={({ item, index }) => (
        <InList key={keys[index]} value>
          {renderItem({ item, index })}
        </InList>
      )}
    />
  );
}
