/*
 * Draws a table that scrolls both ways but renders only the rows near the visible part. Scrolling,
 * resizing and changes of `refreshState` all lead to `follow`, which measures the scroller, stores
 * the size and the first visible row, and asks for the next page near the end. From these two
 * states the render cuts a slice of `data` and shifts it down to its place inside a block as tall
 * as all rows together. This works only while every row is exactly ROW_HEIGHT tall.
 */
import { type CSSProperties, type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ListFooter } from '@/component/zvComponent/lists/ListFooter';
import { PullToRefresh } from '@/component/zvComponent/lists/PullToRefresh';
import { useStale } from '@/component/zvComponent/lists/RefreshListView';
import { RetryLine } from '@/component/zvComponent/lists/RetryLine';
import { RefreshState } from '@/utils/RefreshState';
import { ROW_HEIGHT, type StickyTableProps, TableRow, tableWidth } from './TableRow';

const { Idle, HeaderRefreshing, FooterRefreshing } = RefreshState;

/** Minimum number of extra rows rendered above and below the visible ones. */
const SPARE = 12;

/** One element scrolls both ways, so that CSS can keep the head and first column in place. */
export function StickyTable<Row>(props: StickyTableProps<Row>) {
  const { columns, data, keyExtractor, isFirstSticky, refreshState, onHeaderRefresh, onFooterRefresh } =
    props;
  const scroller = useRef<HTMLDivElement>(null);
  // Zero until the ResizeObserver first reports; until then 24 rows at most are drawn, at the
  // minimum column width.
  const [seen, setSeen] = useState({ width: 0, height: 0 });
  /** Index of the first visible row, rounded down to re-render less often. */
  const [top, setTop] = useState(0);

  // As an effect event it reads the latest props and state, though the observer below is set up
  // only once.
  const follow = useEffectEvent(() => {
    const element = scroller.current;
    if (!element) return;
    const { scrollTop, clientHeight, clientWidth, scrollHeight } = element;
    // Rounds down to a multiple of 6: at row 20.5 `top` is 18, so scrolling within rows 18 to 23
    // causes no new render.
    setTop(Math.floor(scrollTop / ROW_HEIGHT / (SPARE / 2)) * (SPARE / 2));
    // A new object re-renders even if its numbers are equal, so it is set only when a number
    // differs.
    if (clientWidth !== seen.width || clientHeight !== seen.height)
      setSeen({ width: clientWidth, height: clientHeight });
    // True once less than a tenth of the visible height remains below: with 600 of 3000 visible,
    // past a scrollTop of 2400 - 60 = 2340.
    const isAtEnd = scrollTop + 1.1 * clientHeight > scrollHeight;
    // Requiring Idle keeps further scroll events from asking again while a page is loading.
    if (isAtEnd && clientHeight > 0 && data.length > 0 && refreshState === Idle)
      onFooterRefresh?.(FooterRefreshing);
  });
  useEffect(() => {
    const element = scroller.current;
    if (!element) return;
    const observer = new ResizeObserver(() => follow());
    observer.observe(element);
    return () => observer.disconnect();
  }, []);
  // Measuring again after a load also fetches another page when the rows don't yet fill the
  // height, where no scroll event would come.
  useEffect(() => {
    // After a change of sort order or filter, the table starts at the top.
    if (refreshState === HeaderRefreshing) scroller.current?.scrollTo({ top: 0 });
    else follow();
  }, [refreshState]);

  const width = tableWidth(seen.width, { columns, spread: 1 });
  const hold = (cell: ReactNode) => <div style={stickyLeft}>{cell}</div>;
  const row = { columns, width, hold: isFirstSticky ? hold : undefined };
  const first = Math.max(0, top - SPARE);
  // With `top` 18 and ten rows visible, this takes rows 6 to 51. The double spare below makes up
  // for the rounding of `top`.
  const drawn = data.slice(first, top + Math.ceil(seen.height / ROW_HEIGHT) + 2 * SPARE);
  const isLoading = refreshState === HeaderRefreshing || refreshState === FooterRefreshing;
  const isStale = useStale(refreshState) && data.length > 0;
  return (
    <>
      {isStale && <RetryLine what="最新数据" onRetry={() => onFooterRefresh?.(FooterRefreshing)} />}
      <PullToRefresh
        style={{ flex: 1 }}
        disabled={isLoading}
        refreshing={refreshState === HeaderRefreshing && data.length > 0}
        onRefresh={() => onHeaderRefresh?.(HeaderRefreshing)}
      >
        {/* A mouse needs the bars to scroll sideways. */}
        {/* biome-ignore lint/a11y/noNoninteractiveTabindex: the arrow keys scroll the table */}
        <div ref={scroller} data-has-bars style={scrolling} tabIndex={0} onScroll={() => follow()}>
          <div style={{ ...stickyTop, width }}>
            <TableRow {...row} />
          </div>
          <div style={{ position: 'relative', width, height: data.length * ROW_HEIGHT }}>
            <div style={{ position: 'absolute', top: first * ROW_HEIGHT }}>
              {drawn.map((item, index) => (
                <TableRow key={keyExtractor(item, first + index)} {...row} row={item} />
              ))}
            </div>
          </div>
          <div style={{ ...stickyLeft, width: seen.width, display: 'flex', flexDirection: 'column' }}>
            <ListFooter {...props} hasRows={data.length > 0} />
          </div>
        </div>
      </PullToRefresh>
    </>
  );
}

/**
 * Without scroll anchoring, the browser doesn't shift the position when the drawn rows are
 * exchanged.
 */
const scrolling: CSSProperties = {
  position: 'absolute',
  inset: 0,
  overflow: 'auto',
  overflowAnchor: 'none',
};
/**
 * Lies above `stickyLeft`, so that the first column passes under the head.
 */
const stickyTop: CSSProperties = { position: 'sticky', top: 0, zIndex: 2 };
const stickyLeft: CSSProperties = { position: 'sticky', left: 0, zIndex: 1 };
