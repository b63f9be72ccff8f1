/*
 * Slides a list down under a pull and shows a title in the space above it. `watchPulls` reports
 * the gesture: `onPull` turns the movement into `distance` and `status`, and `onRelease` resets
 * both and starts the refresh if the pull went far enough. From then on `isRefreshing` decides: it
 * holds the content down, and its end changes the title to `rebound`.
 */
import { useFlashListContext } from '@shopify/flash-list';
import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { scaleSize } from '@/utils/ScreenUtil';
import { BusyLine } from '../BusyLine';
import { useBusy } from '../useBusy';
import type { PullToRefreshProps } from './PullToRefresh';
import { watchPulls } from './watchPulls';

const titles = {
  waiting: '下拉刷新数据',
  pulling: '下拉刷新数据',
  pullingEnough: '松开刷新数据',
  pullingCancel: '松开取消刷新',
  refreshing: '数据刷新中',
  rebound: '加载完成',
};

const HEIGHT = scaleSize(88);
/** The content follows at half the finger's pace. */
const RESISTANCE = 0.5;

/** Pull-to-refresh for browsers, which have none for lists. A mouse can pull too. */
export function PullToRefresh({
  onRefresh,
  refreshing = false,
  disabled = false,
  style,
  children,
}: PullToRefreshProps) {
  const [isBusy, refresh] = useBusy(onRefresh);
  const [status, setStatus] = useState<keyof typeof titles>('waiting');
  const [distance, setDistance] = useState(0);
  const content = useRef<ComponentRef<typeof View>>(null);

  const isRefreshing = refreshing || isBusy;
  // Both lines set state while rendering, so the old title is never painted. Each condition is
  // false once its status is set, which ends the extra renders.
  if (isRefreshing && status !== 'refreshing') setStatus('refreshing');
  if (!isRefreshing && status === 'refreshing') setStatus('rebound');

  const canPull = useEffectEvent(() => !isRefreshing && !disabled);
  const onPull = useEffectEvent((moved: number) => {
    const pulled = Math.max(0, moved * RESISTANCE);
    // `pullingCancel` counts too, so the cancel title stays while the finger moves on back. If
    // `HEIGHT` is 44, moves of 100, 60 and 40 pull 50, 30 and 20: enough, cancel, cancel.
    const wasEnough = status === 'pullingEnough' || status === 'pullingCancel';
    setDistance(pulled);
    setStatus(pulled >= HEIGHT ? 'pullingEnough' : wasEnough ? 'pullingCancel' : 'pulling');
  });
  const onRelease = useEffectEvent(() => {
    setDistance(0);
    // Otherwise, a refresh that ends at once would leave the title "松开刷新数据".
    setStatus('waiting');
    // `status` is still the value of the last render here, in spite of the `setStatus` above.
    if (status === 'pullingEnough' && !disabled) refresh();
  });
  const list = useFlashListContext();
  /** Lets the list measure its position again: rows that arrive during a slide are measured too low. */
  const onSlideEnd = useEffectEvent(() => list?.layout());
  useEffect(() => {
    const frame = content.current as unknown as HTMLElement;
    // `transitionend` bubbles, so transitions inside the rows arrive here as well and must be
    // ignored.
    frame.ontransitionend = ({ target }) => target === frame && onSlideEnd();
    const scroller = frame.lastElementChild;
    const stop = new AbortController();
    if (scroller) {
      watchPulls(scroller, stop.signal, {
        canPull: () => canPull(),
        onPull: (moved) => onPull(moved),
        onRelease: () => onRelease(),
      });
    }
    return () => stop.abort();
  }, []);

  const offset = isRefreshing ? HEIGHT : distance;
  return (
    <View style={[style, styles.frame]}>
      <View
        ref={content}
        style={[
          styles.content,
          distance === 0 && styles.gliding,
          isRefreshing && styles.late,
          { transform: [{ translateY: offset }] },
        ]}
      >
        <View style={styles.header} aria-hidden={offset === 0}>
          <BusyLine text={titles[status]} />
        </View>
        {children}
      </View>
    </View>
  );
}

/**
 * Applies only while `distance` is 0. During a pull it would make the content lag behind the
 * finger.
 */
const gliding = { transitionProperty: 'transform', transitionDuration: '250ms' } as ViewStyle;

/** A refresh shorter than this doesn't move the rows. */
const late = { transitionDelay: '200ms' } as ViewStyle;

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  content: { flex: 1 },
  gliding,
  late,
  header: { position: 'absolute', top: -HEIGHT, left: 0, right: 0 },
});
