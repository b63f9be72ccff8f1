import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';

/** Moves the focus into an open layer, but only in browsers. Phones use `hiddenFromScreenReader` instead. */
export const useLayerFocus = (_isOpen: boolean): RefObject<ComponentRef<typeof View> | null> | undefined =>
  undefined;
