import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';

/** Only browsers need this: on phones, `hiddenFromScreenReader` hides covered content from screen readers. */
export const useLayerFocus = (_isOpen: boolean): RefObject<ComponentRef<typeof View> | null> | undefined =>
  undefined;
