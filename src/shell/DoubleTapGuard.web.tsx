import { type ReactNode, useEffect } from 'react';
import { shieldTaps } from '@/component/zvComponent/layers/Overlay';
import { currentPage } from '@/core/currentPage';
import { navigationRef } from '@/core/NavigationService';

/** A browser shows the next page at once, so a shield over it does. */
export function DoubleTapGuard({ children }: { children: ReactNode }) {
  useEffect(() => {
    let page = currentPage();
    return navigationRef.addListener('state', () => {
      const next = currentPage();
      if (next !== page) shieldTaps();
      page = next;
    });
  }, []);
  return children;
}
