import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, useAnimatedValue, useWindowDimensions, View } from 'react-native';
import { BusyLine } from '@/component/zvComponent/BusyLine';
import { ListFooter } from '@/component/zvComponent/lists/ListFooter';
import { RefreshListView } from '@/component/zvComponent/lists/RefreshListView';
import { RefreshState } from '@/utils/RefreshState';
import { type StickyTableProps, TableRow, tableWidth } from './TableRow';

/**
 * A table for thousands of rows that scrolls both ways. Its head, and optionally its first column, stay
 * visible.
 */
export function StickyTable<Row>(props: StickyTableProps<Row>) {
  const { columns, spread, isFirstSticky, ...list } = props;
  const window = useWindowDimensions();
  const [seen, setSeen] = useState(window.width);
  const width = tableWidth(seen, props);
  const x = useAnimatedValue(0);
  /** Keeps a view in place during sideways scrolls, on the native thread. */
  const staying = { transform: [{ translateX: x }] };
  const hold = (cell: ReactNode) => <Animated.View style={[styles.above, staying]}>{cell}</Animated.View>;
  const row = { columns, width, hold: isFirstSticky ? hold : undefined };
  return (
    <Animated.ScrollView
      horizontal
      bounces={false}
      style={styles.table}
      onLayout={({ nativeEvent }) => setSeen(nativeEvent.layout.width)}
      scrollEventThrottle={1}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { x } } }], { useNativeDriver: true })}
    >
      <View style={{ width }}>
        <TableRow {...row} />
        {/* The list's own refresh indicator is centred in the whole table, so it may be out of view. */}
        {list.refreshState === RefreshState.HeaderRefreshing && list.data.length > 0 && (
          <Animated.View style={[{ width: seen }, staying]}>
            <BusyLine text="数据刷新中" />
          </Animated.View>
        )}
        <RefreshListView
          {...list}
          extraData={columns}
          renderItem={({ item }) => <TableRow {...row} row={item} />}
          ListFooterComponent={
            <Animated.View style={[{ width: seen }, staying]}>
              <ListFooter {...list} hasRows={list.data.length > 0} />
            </Animated.View>
          }
        />
      </View>
    </Animated.ScrollView>
  );
}

const styles = StyleSheet.create({ table: { flex: 1 }, above: { zIndex: 1 } });
