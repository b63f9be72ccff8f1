/*
 * Wraps `FlashList` with a header, an optional bar that sticks while rows scroll, pull to refresh
 * and a footer that loads more. The header's measured height and `stickyTop` give the offset at
 * which the bar sticks; the scroll handler and `scrollToStickyBar` both use it. The bar is drawn
 * either inside the list or in an overlay above it, depending on `isStuck`.
 */
import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type ReactElement, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, View } from 'react-native';
import { NavigationService } from '@/core/NavigationService';
import { BusyLine } from './BusyLine';
import { PullToRefresh } from './PullToRefresh';
import { useBusy } from './useBusy';

interface SpringListProps<Row>
  extends Omit<FlashListProps<Row>, 'onRefresh' | 'data' | 'ListHeaderComponent'> {
  ref?: Ref<SpringListHandle>;
  data: Row[];
  header?: ReactElement;
  /** A bar below the header that stays in sight, `stickyTop` points below the top, while the rows scroll. */
  stickyBar?: ReactElement;
  /**
   * Needed with `stickyBar`: this much room stays reserved in the list while the bar is in the
   * overlay, so the rows don't jump.
   */
  stickyHeight?: number;
  stickyTop?: number;
  /** The header and footer show that they work until what these return has settled. */
  onRefresh?: () => unknown;
  onLoadMore?: () => unknown;
  /**
   * Stops loading both at the end of the list and by a tap on the footer.
   */
  allLoaded?: boolean;
}

export interface SpringListHandle {
  scrollToTop: () => void;
  /** Scrolls until the bar sticks. */
  scrollToStickyBar: () => void;
}

/** A long list below a header of any size. */
export function SpringList<Row>(props: SpringListProps<Row>) {
  const { ref, data, header, stickyBar, stickyHeight = 0, stickyTop = 0, ...others } = props;
  // What is taken out here is wrapped or handled below; the rest goes to `FlashList` and may
  // replace the defaults written before `{...list}`.
  const { onRefresh, onLoadMore, allLoaded = false, onScroll, ...list } = others;
  const [isLoading, loadMore] = useBusy(onLoadMore);
  // A change moves the bar between two parents, which mounts it anew, so state it must keep has to
  // live outside it.
  const [isStuck, setStuck] = useState(false);
  const scroller = useRef<FlashListRef<Row>>(null);
  // A ref, since the height is only read while scrolling and needs no new render.
  const headerHeight = useRef(0);

  const scrollTo = (offset: number) => scroller.current?.scrollToOffset({ offset, animated: true });
  useImperativeHandle(ref, () => ({
    scrollToTop: () => scrollTo(0),
    scrollToStickyBar: () => scrollTo(headerHeight.current - stickyTop),
  }));

  return (
    <View style={{ flex: 1 }}>
      <FlashList
        maintainVisibleContentPosition={{ disabled: true }}
        onEndReachedThreshold={0.1}
        {...list}
        ref={scroller}
        data={data}
        refreshControl={onRefresh && <PullToRefresh onRefresh={onRefresh} />}
        onEndReached={() => {
          // An empty list has its end in sight from the start, which must not count as a request
          // for more.
          if (onLoadMore && !allLoaded && data.length > 0) loadMore();
        }}
        onScroll={(event) => {
          NavigationService.changeDisablePushAction();
          // With a header of 300 and a `stickyTop` of 40, the bar sticks beyond 260. At exactly
          // 260 its place in the list is already 40 below the top, so the switch causes no jump.
          setStuck(event.nativeEvent.contentOffset.y > headerHeight.current - stickyTop);
          onScroll?.(event);
        }}
        ListHeaderComponent={
          <>
            <View
              onLayout={({ nativeEvent }) => {
                headerHeight.current = nativeEvent.layout.height;
              }}
            >
              {header}
            </View>
            {stickyBar && <View style={{ height: stickyHeight }}>{!isStuck && stickyBar}</View>}
          </>
        }
        ListFooterComponent={
          onLoadMore && data.length > 0 ? (
            // After a failure the end has been reached already: a tap asks again.
            <Pressable disabled={isLoading || allLoaded} onPress={loadMore}>
              <BusyLine text={allLoaded ? '暂无更多数据' : isLoading ? '数据加载中' : '加载更多数据'} />
            </Pressable>
          ) : null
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
