import type { RefObject } from 'react';
import type { ScrollViewInstance } from 'react-native';

/** `scrollTo` is only needed with a `pageWidth`, to snap to a page. */
export type DraggedRow = Pick<ScrollViewInstance, 'getScrollableNode'> &
  Partial<Pick<ScrollViewInstance, 'scrollTo'>>;

/** Phones have no mouse. */
export const useMouseDrag = (_row: RefObject<DraggedRow | null>, _pageWidth?: number) => undefined;
