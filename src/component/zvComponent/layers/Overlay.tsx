import { type ReactNode, useEffect, useId, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { listen } from '@/core/events';
import { LayerBoundary } from './LayerBoundary';
import { TapShield } from './TapShield';

interface Layer {
  key: string;
  content: ReactNode;
  /** Nothing below it can be used. */
  isModal: boolean;
}

let layers: Layer[] = [];
const subscribers = new Set<() => void>();

function update(next: Layer[]) {
  layers = next;
  for (const notify of subscribers) notify();
}

/** Puts `content` on the top-level layer, or replaces what that key shows there. */
function put(key: string, content: ReactNode, isModal: boolean) {
  const layer = { key, content, isModal };
  const known = layers.some((other) => other.key === key);
  update(known ? layers.map((other) => (other.key === key ? layer : other)) : [...layers, layer]);
}

const remove = (key: string) => update(layers.filter((layer) => layer.key !== key));

/**
 * A place on the top-level layer that code fills and empties; it shows one thing at a time. What it shows goes with
 * the session, unless it `outlivesSession`: the next user is not to answer the last one's questions.
 */
export function overlaySlot({ isModal = false, outlivesSession = false } = {}) {
  let shown: string | undefined;
  let count = 0;
  const name = `slot${Math.random()}`;
  const hide = () => {
    if (shown) remove(shown);
    shown = undefined;
  };
  if (!outlivesSession) listen('sessionEnd', hide);
  return {
    isShown: () => layers.some(({ key }) => key === shown),
    /** A newly shown content lies above everything that was shown before. */
    show(content: ReactNode) {
      if (shown) remove(shown);
      count += 1;
      shown = `${name}.${count}`;
      put(shown, content, isModal);
    },
    hide,
  };
}

/** Draws its children, which cover the pages, on the top-level layer while it is mounted. */
export function OverlayPortal({ children }: { children: ReactNode }) {
  const key = useId();
  useEffect(() => put(key, children, true), [key, children]);
  useEffect(() => () => remove(key), [key]);
  return null;
}

/** Holds the app's pages, and above them the layers that code and pages put there. */
export function OverlayHost({ children }: { children: ReactNode }) {
  const shown = useSyncExternalStore(
    (notify) => {
      subscribers.add(notify);
      return () => subscribers.delete(notify);
    },
    () => layers,
  );
  return (
    <View style={styles.host}>
      {/* Android's screen reader would go on to the covered pages. */}
      <View
        style={styles.host}
        importantForAccessibility={shown.some(({ isModal }) => isModal) ? 'no-hide-descendants' : 'auto'}
      >
        {children}
      </View>
      {shown.map(({ key, content, isModal }) => (
        <LayerBoundary key={key} onFailed={() => remove(key)}>
          {content}
          {isModal && <TapShield />}
        </LayerBoundary>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ host: { flex: 1 } });
