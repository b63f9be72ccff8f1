import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';

/** Only browsers need it. On phones, `OverlayHost` and `aria-modal` keep screen readers out of what a layer covers. */
export const useLayerFocus = (_isOpen: boolean): RefObject<ComponentRef<typeof View> | null> | undefined =>
  undefined;
