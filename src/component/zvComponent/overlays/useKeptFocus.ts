import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

/** Only browsers lose the focus when the focused control is removed. */
export const useKeptFocus = (): RefObject<ViewInstance | null> | undefined => undefined;
