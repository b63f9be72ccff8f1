import { type ReactNode, useEffect, useId, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { listen } from '@/core/events';
import { throttleResets } from '@/core/throttleResets';
import { passedOver } from '@/platform/screenReader';
import { DOUBLE_TAP_MS, DoubleTapGuard, FINGER } from './DoubleTapGuard';
import { isPressing } from './isPressing';
import { LayerBoundary } from './LayerBoundary';
import { useIsVisible } from './useIsVisible';
import { useLayerFocus } from './useLayerFocus';

interface Layer {
  key: string;
  content: ReactNode;
  /** Nothing below it can be used. */
  isModal: boolean;
  /** The layer stays out of sight until its page is in front again. */
  isHidden?: boolean;
}

let layers: Layer[] = [];
/** Swallows the second tap of a double tap. A new key draws a new shield, whose time starts anew. */
let shield = { key: 0, duration: 0, finger: { x: 0, y: 0 } };
let snapshot = { layers, shield };
const subscribers = new Set<() => void>();

function update(next: Layer[]) {
  layers = next;
  snapshot = { layers, shield };
  for (const notify of subscribers) notify();
}

let touch = { x: 0, y: 0, time: Number.NEGATIVE_INFINITY };
let touchBefore = touch;
const TAP_MS = 100;

/** The user taps again and again at one place, whatever comes to lie there. */
export const isTappingOn = () =>
  Date.now() - touchBefore.time < 2 * DOUBLE_TAP_MS &&
  Math.hypot(touch.x - touchBefore.x, touch.y - touchBefore.y) < FINGER;

function raiseShield(duration: number) {
  // What closed the layer was an earlier tap, not the one that has just begun.
  if (isPressing()) return;
  shield = { key: shield.key + 1, duration, finger: touch };
}

/** Counted from the tap, not from the end of an animation. A busy phone delivers a tap late, so it's never nothing. */
function shieldUncovered() {
  const rest = touch.time + TAP_MS + DOUBLE_TAP_MS - Date.now();
  raiseShield(Math.min(Math.max(rest, TAP_MS), DOUBLE_TAP_MS));
}

/**
 * Something else has come under the finger, maybe by a late answer: the second tap of a double tap is not meant for it.
 */
export function shieldTaps() {
  raiseShield(DOUBLE_TAP_MS);
  update(layers);
}

/** Puts `content` on the top-level layer, or replaces what that key shows there. */
function put(layer: Layer) {
  const { key } = layer;
  const known = layers.some((other) => other.key === key);
  update(known ? layers.map((other) => (other.key === key ? layer : other)) : [...layers, layer]);
}

function remove(key: string) {
  const layer = layers.find((other) => other.key === key);
  if (!layer) return;
  // Whoever has closed what his tap had opened may open it again at once.
  if (layer.isModal) throttleResets.note();
  shieldUncovered();
  update(layers.filter((layer) => layer.key !== key));
}

/**
 * A place on the top-level layer that code fills and empties; it shows one thing at a time. What it shows goes with
 * the session, unless it `outlivesSession`: the next user is not to answer the last one's questions. It doesn't follow
 * the user to an opened notification either.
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
    /** A newly shown content lies above everything that was shown before. */
    show(content: ReactNode) {
      if (shown) remove(shown);
      count += 1;
      shown = `${name}.${count}`;
      put({ key: shown, content, isModal });
    },
    /** While the content moves out of sight, what lies below it can be used already, but not by a double tap. */
    release() {
      const layer = layers.find(({ key }) => key === shown);
      if (!layer) return;
      shieldUncovered();
      put({ ...layer, isModal: false });
    },
    hide,
  };
}

/** Draws its children, which cover the pages, on the top-level layer while it is mounted and its page is in front. */
export function OverlayPortal({ children }: { children: ReactNode }) {
  const key = useId();
  const isHidden = !useIsVisible();
  useEffect(() => put({ key, content: children, isModal: !isHidden, isHidden }), [key, children, isHidden]);
  useEffect(() => () => remove(key), [key]);
  return null;
}

/** Holds the app's pages, and above them the layers that code and pages put there. */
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
      onStartShouldSetResponderCapture={({ nativeEvent: { pageX: x, pageY: y } }) => {
        touchBefore = touch;
        touch = { x, y, time: Date.now() };
        return false;
      }}
    >
      <View style={styles.host} {...passedOver(highest >= 0)}>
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
    <View ref={frame} style={[styles.layer, isHidden && styles.hidden]} {...passedOver(isCovered)}>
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
