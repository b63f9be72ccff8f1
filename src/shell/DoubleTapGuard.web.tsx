import { type ReactNode, useEffect } from 'react';
import { pageInFront } from '@/core/pageInFront';

/** Browsers count the taps themselves. */
export function DoubleTapGuard({ children }: { children: ReactNode }) {
  useEffect(() => {
    let tapped: string | undefined;
    const onClick = (event: MouseEvent) => {
      const page = pageInFront();
      if (event.detail > 1 && page !== tapped) event.stopPropagation();
      tapped = page;
    };
    window.addEventListener('click', onClick, true);
    return () => window.removeEventListener('click', onClick, true);
  }, []);
  return children;
}
