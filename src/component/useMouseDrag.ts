import type { RefObject } from 'react';
import type { ScrollViewInstance } from 'react-native';

/** A scrolling row that a mouse can drag. Only rows that snap to pages need `scrollTo`. */
export type DraggedRow = Pick<ScrollViewInstance, 'getScrollableNode'> &
  Partial<Pick<ScrollViewInstance, 'scrollTo'>>;

/** Phones have no mouse. */
export const useMouseDrag = (_row: RefObject<DraggedRow | null>, _pageWidth?: number) => undefined;
