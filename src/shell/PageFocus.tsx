import type { ReactNode } from 'react';

/** Phones move their screen readers to a new page themselves. */
export const PageFocus = ({ children }: { children: ReactNode }) => children;
