import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';

/** Phones keep their screen readers out of what a layer covers by other means. */
export const useLayerFocus = (_isOpen: boolean): RefObject<ComponentRef<typeof View> | null> | undefined =>
  undefined;
