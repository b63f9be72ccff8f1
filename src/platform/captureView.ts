import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { logPlatformCall } from './calls';

/** Draws a view into an image file of the best quality, also a view outside the window. */
export function captureView(view: RefObject<ComponentRef<typeof View> | null>, format: 'jpg' | 'png') {
  logPlatformCall('captureView', 'capture', format);
  return captureRef(view, { format, quality: 1 });
}
