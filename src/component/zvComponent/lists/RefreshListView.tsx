import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { windowInsets } from '@/platform/windowInsets';
import { RefreshState } from '@/utils/RefreshState';
import { ListFooter, type ListFooterProps } from './ListFooter';
import { PullToRefresh } from './PullToRefresh';
import { RetryLine } from './RetryLine';
import { useScrollGuard } from './useScrollGuard';
import { type LongListHandle, VirtualList, type VirtualListProps } from './VirtualList';

export interface RefreshListViewProps<Row> extends ListFooterProps, VirtualListProps<Row> {
  /** Leaves room for the phone's home indicator. */
  isShowProView?: boolean;
}

const { Idle, HeaderRefreshing, FooterRefreshing, Failure } = RefreshState;

/** A list that loads page by page. The parent controls its rows and `refreshState`. */
export function RefreshListView<Row>(props: RefreshListViewProps<Row>) {
  const { data, refreshState, isShowProView, onHeaderRefresh, onFooterRefresh, onScroll, ref, ...others } =
    props;
  const isLoading = refreshState === HeaderRefreshing || refreshState === FooterRefreshing;
  const isStale = useStale(refreshState) && data.length > 0 && !others.ListHeaderComponent;
  const list = useRef<LongListHandle>(null);
  useImperativeHandle(ref, () => ({ scrollToOffset: (to) => list.current?.scrollToOffset(to) }), []);
  const { toTop, onScrolled } = useScrollGuard();
  const startAtTop = useEffectEvent(() => {
    // A list with a header isn't scrolled to its top, as that would show the header, not the first row.
    if (refreshState !== HeaderRefreshing || others.ListHeaderComponent) return;
    toTop(() => list.current?.scrollToOffset({ offset: 0, animated: false }));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when other rows start loading
  useEffect(() => startAtTop(), [refreshState]);

  return (
    <>
      {isStale && (
        <RetryLine
          what="最新数据"
          onRetry={() =>
            onFooterRefresh ? onFooterRefresh(FooterRefreshing) : onHeaderRefresh?.(HeaderRefreshing)
          }
        />
      )}
      <VirtualList
        refreshControl={
          onHeaderRefresh && (
            <PullToRefresh
              // Without rows, the footer shows the loading state.
              refreshing={refreshState === HeaderRefreshing && data.length > 0}
              disabled={isLoading}
              onRefresh={() => {
                if (!isLoading) onHeaderRefresh(HeaderRefreshing);
              }}
            />
          )
        }
        onEndReachedThreshold={0.1}
        onEndReached={() => {
          if (data.length > 0 && refreshState === Idle) onFooterRefresh?.(FooterRefreshing);
        }}
        ListFooterComponent={
          <>
            <ListFooter {...props} hasRows={data.length > 0} />
            {isShowProView && <View style={styles.homeIndicator} />}
          </>
        }
        {...others}
        ref={list}
        data={data}
        onScroll={(event) => {
          onScrolled(event.nativeEvent.contentOffset.y);
          onScroll?.(event);
        }}
      />
    </>
  );
}

/** Whether the last reload has failed. Lists show this above the rows, as the footer may be out of view. */
export function useStale(refreshState: RefreshState) {
  const [{ last, isStale }, setState] = useState({ last: refreshState, isStale: false });
  if (last !== refreshState) {
    const isFailedPage = refreshState === Failure && last === FooterRefreshing;
    const stays = isFailedPage || refreshState === FooterRefreshing;
    setState({ last: refreshState, isStale: stays ? isStale : refreshState === Failure });
  }
  return isStale;
}

const styles = StyleSheet.create({ homeIndicator: { height: windowInsets.bottom } });
