import { createContext, type ReactNode, useContext, useEffect, useEffectEvent, useRef } from 'react';
import type { RecordKind } from './events';
import { useAppEvent } from './hooks';

/** Whether the part of the page around is shown. */
export const InSight = createContext(true);

/** A part of a page that can be hidden while the page itself is in front: a tab, or a list behind a switch. */
export const Sight = ({ isShown, children }: { isShown: boolean; children: ReactNode }) => (
  <InSight value={useContext(InSight) && isShown}>{children}</InSight>
);

/**
 * Brings up to date what shows records of these kinds: at once, also beneath another page, so that nothing moves when
 * the user comes back. What is hidden catches up when it is next shown.
 */
export function useFollowing(kinds: readonly RecordKind[], reload: () => void) {
  const isInSight = useContext(InSight);
  const isOutdated = useRef(false);
  const catchUp = useEffectEvent(() => {
    if (!isOutdated.current || !isInSight) return;
    isOutdated.current = false;
    reload();
  });
  useAppEvent('recordsChanged', (changed) => {
    if (!changed.some((kind) => kinds.includes(kind))) return;
    isOutdated.current = true;
    catchUp();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a tab has come into sight
  useEffect(() => catchUp(), [isInSight]);
}
