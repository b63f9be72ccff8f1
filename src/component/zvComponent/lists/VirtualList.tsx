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
  /** What `renderItem` depends on besides the row. */
  extraData?: unknown;
  numColumns?: number;
  ListHeaderComponent?: ReactElement;
  ListEmptyComponent?: ReactElement;
  ListFooterComponent?: ReactElement;
  onEndReached?: () => void;
  /** The distance from the end that triggers `onEndReached`, as a multiple of the list's visible height. */
  onEndReachedThreshold?: number;
}

/** Browsers would keep the footer in view when rows are added, and so load the next page at once. */
const keepsOffset = Platform.select({ web: { overflowAnchor: 'none' } as ViewStyle });

/** Dragging the list hides the keyboard, but not in browsers: there, scrolling by code would hide it, too. */
const DISMISS_MODE = Platform.OS === 'web' ? 'none' : 'on-drag';

/** Returns unique row keys: a repeated key gets a suffix. */
function keysOf<Row>({ data, keyExtractor = (_, index) => String(index) }: VirtualListProps<Row>) {
  const counts = new Map<string, number>();
  return data.map((row, index) => {
    const key = keyExtractor(row, index);
    const count = counts.get(key) ?? 0;
    counts.set(key, count + 1);
    return count ? `${key}#${count}` : key;
  });
}

/** A list that renders only the visible rows and those near them. */
export function VirtualList<Row>(props: VirtualListProps<Row>) {
  const { ref, keyExtractor: _, renderItem, ...list } = props;
  const keys = keysOf(props);
  return (
    <FlashList
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={DISMISS_MODE}
      {...list}
      ListFooterComponentStyle={keepsOffset}
      ref={ref as Ref<FlashListRef<Row>>}
      maintainVisibleContentPosition={{ disabled: true }}
      keyExtractor={(_row, index) => keys[index] ?? String(index)}
      CellRendererComponent={ListRow}
      // The list recycles its cells: without a key, a row would keep the previous row's state.
      renderItem={({ item, index }) => (
        <InList key={keys[index]} value>
          {renderItem({ item, index })}
        </InList>
      )}
    />
  );
}
