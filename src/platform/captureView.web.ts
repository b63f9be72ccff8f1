import { toJpeg, toPng } from 'html-to-image';
import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';
import { logPlatformCall } from './calls';

/** Pictures are sent on and enlarged, so they are finer than the screen. */
const PIXEL_RATIO = 4;

/** The library shrinks every `font-size`, which moves the line ends. It leaves `font` as it is. */
const styleNames = () => [
  'font',
  ...[...getComputedStyle(document.documentElement)].filter((name) => name !== 'font-size'),
];

/** A picture can't be pressed. */
const isNoButton = (node: HTMLElement) => node.getAttribute?.('role') !== 'button';

export async function captureView(view: RefObject<ComponentRef<typeof View> | null>, format: 'jpg' | 'png') {
  logPlatformCall('captureView', 'capture', format);
  const element = view.current as unknown as HTMLElement | null;
  if (!element) throw new Error('The view is gone');
  // It is drawn as a document of its own, which takes the fonts of its language and doesn't wait for its photos.
  element.lang = document.documentElement.lang;
  for (const image of element.querySelectorAll('img')) image.decoding = 'sync';
  const options = {
    pixelRatio: PIXEL_RATIO,
    filter: isNoButton,
    includeQueryParams: true,
    includeStyleProperties: styleNames(),
  };
  return format === 'jpg' ? toJpeg(element, { ...options, quality: 1 }) : toPng(element, options);
}
