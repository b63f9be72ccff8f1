import { toJpeg, toPng } from 'html-to-image';
import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';
import { remember } from './calls';

export async function captureView(view: RefObject<ComponentRef<typeof View> | null>, format: 'jpg' | 'png') {
  remember('captureView', 'capture', format);
  const element = view.current as unknown as HTMLElement | null;
  if (!element) throw new Error('The view is gone');
  return format === 'jpg' ? toJpeg(element, { quality: 1 }) : toPng(element);
}
