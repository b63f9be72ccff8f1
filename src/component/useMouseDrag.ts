import type { RefObject } from 'react';
import type { ScrollViewInstance } from 'react-native';

/** `scrollTo` is needed only for a row of pages, which comes to rest at a page. */
export type DraggedRow = Pick<ScrollViewInstance, 'getScrollableNode'> &
  Partial<Pick<ScrollViewInstance, 'scrollTo'>>;

/** Phones have no mouse. */
export const useMouseDrag = (_row: RefObject<DraggedRow | null>, _pageWidth?: number) => undefined;
