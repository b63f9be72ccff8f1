import { toJpeg, toPng } from 'html-to-image';
import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';
import { logPlatformCall } from './calls';

/** Finer than the screen, since pictures are shared and enlarged. */
const PIXEL_RATIO = 4;

/** All CSS properties but `font-size`: `html-to-image` would reduce it. `font` sets the size instead. */
const styleNames = () => [
  'font',
  ...[...getComputedStyle(document.documentElement)].filter((name) => name !== 'font-size'),
];

/** Buttons are useless in a picture. */
const isNoButton = (node: HTMLElement) => node.getAttribute?.('role') !== 'button';

export async function captureView(view: RefObject<ComponentRef<typeof View> | null>, format: 'jpg' | 'png') {
  logPlatformCall('captureView', 'capture', format);
  const element = view.current as unknown as HTMLElement | null;
  if (!element) throw new Error('The view is gone');
  // The picture is made from a copy in another document, which needs `lang` to choose its fonts.
  element.lang = document.documentElement.lang;
  // Makes the browser decode each photo before it draws the picture.
  for (const image of element.querySelectorAll('img')) image.decoding = 'sync';
  const options = {
    pixelRatio: PIXEL_RATIO,
    filter: isNoButton,
    includeQueryParams: true,
    includeStyleProperties: styleNames(),
  };
  return format === 'jpg' ? toJpeg(element, { ...options, quality: 1 }) : toPng(element, options);
}
