import { Image as ExpoImage, type ImageProps as ExpoImageProps } from 'expo-image';
import type { ComponentType } from 'react';

/** Some of these props work only on phones or only in browsers. */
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
  /** Receives the decoded picture's size. */
  onLoad?: (event: { source: { width: number; height: number } }) => void;
  onError?: () => void;
};

export const Image = ExpoImage as ComponentType<ImageProps>;
