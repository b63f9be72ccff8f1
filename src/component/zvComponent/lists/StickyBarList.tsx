import { type ReactElement, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Animated, View } from 'react-native';
import { RefreshState } from '@/utils/RefreshState';
import { PullToRefresh } from './PullToRefresh';
import { RefreshListView } from './RefreshListView';
import { useScrolled } from './useScrolled';
import type { LongListHandle, VirtualListProps } from './VirtualList';

interface StickyBarListProps<Row>
  extends Omit<
    VirtualListProps<Row>,
    'ref' | 'onEndReached' | 'ListHeaderComponent' | 'ListFooterComponent'
  > {
  ref?: Ref<StickyBarListHandle>;
  refreshState: RefreshState;
  header?: ReactElement;
  /** A bar below the header. It sticks `stickyTop` points below the top while the rows scroll. */
  stickyBar?: ReactElement;
  stickyHeight?: number;
  stickyTop?: number;
  /** Runs when the user pulls to refresh. The indicator shows until the returned promise settles. */
  onRefresh: () => unknown;
  /** Loads the next page, or the first one if there are no rows. */
  onLoadMore: () => unknown;
}

export interface StickyBarListHandle {
  scrollToTop: () => void;
  /** Scrolls until the bar sticks. */
  scrollToStickyBar: () => void;
}

/** A paged list below a header of any size and an optional sticky bar. */
export function StickyBarList<Row>(props: StickyBarListProps<Row>) {
  const { ref, data, refreshState, header, stickyBar, stickyHeight = 0, stickyTop = 0, ...others } = props;
  const { onRefresh, onLoadMore, onScroll, ...list } = others;
  const [isStuck, setStuck] = useState(false);
  const [height, setHeight] = useState(0);
  const [headerHeight, setHeaderHeight] = useState(0);
  const scroller = useRef<LongListHandle>(null);

  const stuckFrom = Math.max(0, headerHeight - stickyTop);
  const { scrolled, follow } = useScrolled();
  /** Holds the bar in place until a copy outside the list replaces it. */
  const translateY = scrolled.interpolate({
    inputRange: [stuckFrom, stuckFrom + 1],
    outputRange: [0, 1],
    extrapolateLeft: 'clamp',
  });
  const scrollTo = (offset: number) => scroller.current?.scrollToOffset({ offset, animated: true });
  useImperativeHandle(ref, () => ({
    scrollToTop: () => scrollTo(0),
    scrollToStickyBar: () => scrollTo(stuckFrom),
  }));

  return (
    <View style={{ flex: 1 }} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <RefreshListView
        {...list}
        ref={scroller}
        data={data}
        refreshState={refreshState}
        onHeaderRefresh={onLoadMore}
        onFooterRefresh={onLoadMore}
        // Lets the bar stick even with few rows.
        contentContainerStyle={stickyBar ? { minHeight: height + stuckFrom } : undefined}
        refreshControl={
          <PullToRefresh onRefresh={onRefresh} disabled={refreshState === RefreshState.HeaderRefreshing} />
        }
        footerNoMoreDataText="暂无更多数据"
        onLayout={stickyBar ? follow : undefined}
        onScroll={(event) => {
          setStuck(event.nativeEvent.contentOffset.y > stuckFrom);
          onScroll?.(event);
        }}
        ListHeaderComponent={
          <>
            <View onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}>{header}</View>
            {stickyBar && (
              <Animated.View style={{ height: stickyHeight, zIndex: 1, transform: [{ translateY }] }}>
                {!isStuck && stickyBar}
              </Animated.View>
            )}
          </>
        }
      />
      {stickyBar && isStuck && (
        <View style={{ position: 'absolute', top: stickyTop, left: 0, right: 0, height: stickyHeight }}>
          {stickyBar}
        </View>
      )}
    </View>
  );
}
