import { Image as ExpoImage, type ImageProps as ExpoImageProps } from 'expo-image';
import type { ComponentType } from 'react';

/** What pictures are asked for. A browser has its own way of showing them. */
export type ImageProps = Pick<
  ExpoImageProps,
  | 'style'
  | 'contentFit'
  | 'contentPosition'
  | 'placeholder'
  | 'placeholderContentFit'
  | 'recyclingKey'
  | 'cachePolicy'
  | 'priority'
  | 'loading'
  | 'autoplay'
  | 'accessible'
  | 'accessibilityLabel'
> & {
  source?: { uri?: string } | number;
  /** Receives the size of the picture itself. */
  onLoad?: (event: { source: { width: number; height: number } }) => void;
  onError?: () => void;
};

export const Image = ExpoImage as ComponentType<ImageProps>;
