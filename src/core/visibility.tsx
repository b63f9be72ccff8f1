import { NavigationRouteContext } from '@react-navigation/native';
import { createContext, type ReactNode, useContext, useEffect, useEffectEvent, useRef } from 'react';
import type { RecordKind } from './events';
import { useAppEvent } from './hooks';
import { requestFor } from './httpRequest';
import { isPageOpen } from './openPages';
import { closingPages, reloadsSettled, trackReload } from './reloads';

/** Whether the surrounding part of the page is visible. */
export const VisibilityContext = createContext(true);

/** A part of a page that can be hidden while the page is in front: a tab, or a list behind a switch. */
export const VisibilityProvider = ({ isShown, children }: { isShown: boolean; children: ReactNode }) => (
  <VisibilityContext value={useContext(VisibilityContext) && isShown}>{children}</VisibilityContext>
);

/** Hidden tabs and lists reload one after the other. */
let lastHiddenReload: Promise<unknown> = Promise.resolve();

/**
 * Reloads when records of these kinds change, even beneath another page, so that nothing jumps when the user
 * returns.
 * - A page that is about to close reloads only if it stays open after all.
 * - A hidden tab or list reloads after the visible ones, or with `onlyShown` when it is next shown.
 * - If `reload` resolves with false in a hidden tab or list, it runs again when that is shown.
 */
export function useReloadOnChange(
  kinds: readonly RecordKind[],
  reload: () => unknown,
  { onlyShown = false }: { onlyShown?: boolean } = {},
) {
  const isVisible = useContext(VisibilityContext);
  const page = useContext(NavigationRouteContext)?.key;
  const isStale = useRef(false);
  const catchUp = useEffectEvent(async () => {
    if (!isStale.current) return;
    isStale.current = false;
    const outcome = await requestFor(isVisible ? 'reload' : 'background', reload);
    if (outcome === false && !isVisible) isStale.current = true;
  });
  const follow = useEffectEvent(() => {
    if (!isStale.current || (page && closingPages.has(page))) return;
    if (isVisible) trackReload(catchUp());
    else if (!onlyShown)
      lastHiddenReload = lastHiddenReload
        .then(reloadsSettled)
        .then(() => catchUp())
        .catch(() => undefined);
  });
  useAppEvent('recordsChanged', (changed) => {
    if (!changed.some((kind) => kinds.includes(kind))) return;
    isStale.current = true;
    follow();
  });
  useEffect(() => {
    if (isVisible) follow();
  }, [isVisible]);
  useAppEvent('submissionSettled', () => {
    if (isPageOpen(page)) follow();
  });
  useEffect(
    () => () => {
      isStale.current = false;
    },
    [],
  );
}
