import { type ReactNode, useEffect } from 'react';
import { shieldTaps } from '@/component/zvComponent/layers/Overlay';
import { navigationRef } from '@/core/NavigationService';
import { pageInFront } from '@/core/pageInFront';

/** A browser shows the next page at once, so a shield over it does. */
export function DoubleTapGuard({ children }: { children: ReactNode }) {
  useEffect(() => {
    let page = pageInFront();
    return navigationRef.addListener('state', () => {
      const next = pageInFront();
      if (next !== page) shieldTaps();
      page = next;
    });
  }, []);
  return children;
}
