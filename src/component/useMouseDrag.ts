import type { RefObject } from 'react';
import type { ScrollViewInstance } from 'react-native';

/** Rows of pages also scroll by themselves. */
export type DraggedRow = Pick<ScrollViewInstance, 'getScrollableNode'> &
  Partial<Pick<ScrollViewInstance, 'scrollTo'>>;

/** Phones have no mouse. */
export const useMouseDrag = (_row: RefObject<DraggedRow | null>, _pageWidth?: number) => undefined;
