import type { RefObject } from 'react';
import type { ScrollViewInstance } from 'react-native';

/** Phones have no mouse. */
export const useMouseDrag = (_scroller: RefObject<ScrollViewInstance | null>, _pageWidth: number) =>
  undefined;
