import type { ReactNode } from 'react';

/** Phones lead their screen readers to a new page themselves. */
export const PageFocus = ({ children }: { children: ReactNode }) => children;
