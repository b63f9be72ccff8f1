import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

/** Only browsers lose the focus with the control that had it. */
export const useKeptFocus = (): RefObject<ViewInstance | null> | undefined => undefined;
