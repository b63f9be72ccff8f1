import { type ReactNode, useEffect } from 'react';
import { shieldTaps } from '@/component/zvComponent/layers/Overlay';
import { currentPage } from '@/core/currentPage';
import { navigationRef } from '@/core/NavigationService';

/** The second tap of a double tap does nothing on the page that has come meanwhile. */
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
