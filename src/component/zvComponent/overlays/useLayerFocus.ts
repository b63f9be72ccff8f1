import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';

/** Only browsers need it. On phones, screen readers pass over what a layer covers. */
export const useLayerFocus = (_isOpen: boolean): RefObject<ComponentRef<typeof View> | null> | undefined =>
  undefined;
