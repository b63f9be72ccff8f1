import { type ReactNode, useEffect, useId, useLayoutEffect, useRef, useSyncExternalStore } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { listen } from '@/core/events';
import { throttleResets } from '@/core/throttleResets';
import { hiddenFromScreenReader } from '@/platform/screenReader';
import { DOUBLE_TAP_MS, DoubleTapGuard, FINGER } from './DoubleTapGuard';
import { isPressing } from './isPressing';
import { LayerBoundary } from './LayerBoundary';
import { useIsPageInFront, useIsVisible } from './useIsVisible';
import { useLayerFocus } from './useLayerFocus';

interface Layer {
  key: string;
  content: ReactNode;
  /** Whether everything below is hidden from screen readers and the keyboard. */
  isModal: boolean;
  /** Whether the layer is hidden until its page or tab is shown again. */
  isHidden?: boolean;
}

let layers: Layer[] = [];
/** Blocks taps near `finger` for `duration`. A new `key` starts a new shield. */
let shield = { key: 0, duration: 0, finger: { x: 0, y: 0 } };
let snapshot = { layers, shield };
const subscribers = new Set<() => void>();

function update(next: Layer[]) {
  layers = next;
  snapshot = { layers, shield };
  for (const notify of subscribers) notify();
}

/**
 * The last touch: made at `timestamp`, handled at `time`, which is later on busy phones. Touches at one place
 * form a series while the pauses between them are short.
 */
let touch = { x: 0, y: 0, timestamp: 0, time: 0, series: 0 };
const TAP_MS = 100;

/** Called for a swipe: a tap after it doesn't continue the taps before it. */
const endSeries = () => {
  touch.series += 1;
};

/** Whether touches with this pause between them form a series. It is negative if the clock was set back. */
const isShort = (pause: number) => Math.abs(pause) < 600;

/**
 * Recognises presses that only continue taps from before these buttons were shown, and so aren't meant for
 * them. `buttons` are their texts.
 */
export function useTappingOn(buttons: string) {
  // Ignores tabs: the end of a swipe is noticed late, when the next press may already have begun.
  const shown = useIsPageInFront() && buttons;
  const seriesBefore = useRef<number>(undefined);
  useLayoutEffect(() => {
    if (shown) seriesBefore.current = touch.series;
  }, [shown]);
  // Keyboards and screen readers press without a touch, so the last one may be long ago.
  return () => touch.series === seriesBefore.current && isShort(Date.now() - touch.time);
}

function raiseShield(duration: number) {
  // A shield over the pressed button would make the browser cancel the press.
  if (isPressing()) return;
  shield = { key: shield.key + 1, duration, finger: touch };
}

/**
 * Keeps a double tap's second tap from pressing what a closing layer uncovers. The shield ends about
 * `DOUBLE_TAP_MS` after the first tap, but lasts at least `TAP_MS`, as busy phones deliver taps late.
 */
function shieldUncovered() {
  const rest = touch.time + TAP_MS + DOUBLE_TAP_MS - Date.now();
  raiseShield(Math.min(Math.max(rest, TAP_MS), DOUBLE_TAP_MS));
}

/** Call this when something new appears under the finger, so that a double tap doesn't press it too. */
export function shieldTaps(duration = DOUBLE_TAP_MS) {
  raiseShield(duration);
  update(layers);
}

/** Adds the layer on top, or replaces the one with the same key. */
function put(layer: Layer) {
  const { key } = layer;
  const known = layers.some((other) => other.key === key);
  update(known ? layers.map((other) => (other.key === key ? layer : other)) : [...layers, layer]);
}

function remove(key: string) {
  const layer = layers.find((other) => other.key === key);
  if (!layer) return;
  // Closing a modal layer ends the throttling of the buttons behind it.
  if (layer.isModal) throttleResets.note();
  shieldUncovered();
  update(layers.filter((layer) => layer.key !== key));
}

/**
 * Lets any code show a layer above all pages, one at a time. Without `outlivesSession`, the layer closes when
 * a notification is opened or the session ends.
 */
export function overlaySlot({ isModal = false, outlivesSession = false } = {}) {
  let shown: string | undefined;
  let count = 0;
  const name = `slot${Math.random()}`;
  const hide = () => {
    if (shown) remove(shown);
    shown = undefined;
  };
  if (!outlivesSession) {
    listen('sessionEnd', hide);
    listen('notificationOpened', hide);
  }
  return {
    isShown: () => layers.some(({ key }) => key === shown),
    /** Shows the content above all other layers. */
    show(content: ReactNode) {
      if (shown) remove(shown);
      count += 1;
      shown = `${name}.${count}`;
      put({ key: shown, content, isModal });
    },
    /** Makes what is below usable while the layer still slides out. */
    release() {
      const layer = layers.find(({ key }) => key === shown);
      if (!layer) return;
      shieldUncovered();
      put({ ...layer, isModal: false });
    },
    hide,
  };
}

/** Renders its children above all pages while it is mounted and its page is visible. */
export function OverlayPortal({ children }: { children: ReactNode }) {
  const key = useId();
  const isHidden = !useIsVisible();
  useEffect(() => put({ key, content: children, isModal: !isHidden, isHidden }), [key, children, isHidden]);
  useEffect(() => () => remove(key), [key]);
  return null;
}

/** Renders the app's pages and, above them, the layers of `overlaySlot` and `OverlayPortal`. */
export function OverlayHost({ children }: { children: ReactNode }) {
  const { layers, shield } = useSyncExternalStore(
    (notify) => {
      subscribers.add(notify);
      return () => subscribers.delete(notify);
    },
    () => snapshot,
  );
  const highest = layers.reduce((found, { isModal }, index) => (isModal ? index : found), -1);
  return (
    <View
      style={styles.host}
      onStartShouldSetResponderCapture={({ nativeEvent: { pageX, pageY: y, timestamp } }) => {
        const x = pageX - Dimensions.get('window').width / 2;
        const isSameSeries =
          isShort(timestamp - touch.timestamp) && Math.hypot(x - touch.x, y - touch.y) < FINGER;
        const series = touch.series + (isSameSeries ? 0 : 1);
        touch = { x, y, timestamp, time: Date.now(), series };
        return false;
      }}
      onMoveShouldSetResponderCapture={({ nativeEvent: { pageY } }) => {
        if (Math.abs(pageY - touch.y) >= FINGER) endSeries();
        return false;
      }}
      // Android cancels touches that scroll.
      onTouchCancel={endSeries}
    >
      <View style={styles.host} {...hiddenFromScreenReader(highest >= 0)}>
        {children}
      </View>
      {layers.map(({ key, content, isModal, isHidden }, index) => (
        <LayerBoundary key={key} onFailed={() => remove(key)}>
          <LayerFrame isModal={isModal} isHidden={isHidden} isCovered={index < highest}>
            {content}
          </LayerFrame>
        </LayerBoundary>
      ))}
      {shield.key > 0 && <DoubleTapGuard {...shield} key={shield.key} />}
    </View>
  );
}

interface LayerFrameProps extends Omit<Layer, 'key' | 'content'> {
  isCovered: boolean;
  children: ReactNode;
}

function LayerFrame({ isModal, isHidden, isCovered, children }: LayerFrameProps) {
  const frame = useLayerFocus(isModal);
  return (
    <View
      ref={frame}
      style={[styles.layer, isHidden && styles.hidden]}
      {...hiddenFromScreenReader(isCovered)}
    >
      {children}
      {isModal && <DoubleTapGuard finger={touch} />}
    </View>
  );
}

const styles = StyleSheet.create({
  host: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  hidden: { display: 'none' },
});
