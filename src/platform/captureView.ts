import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { logPlatformCall } from './calls';

/**
 * Saves a view as an image file, even if the view is outside the window. Resolves with the file's address.
 */
export function captureView(view: RefObject<ComponentRef<typeof View> | null>, format: 'jpg' | 'png') {
  logPlatformCall('captureView', 'capture', format);
  return captureRef(view, { format, quality: 1 });
}
