import { Image, type ImageProps } from 'expo-image';

export interface CapturedImageProps extends Pick<ImageProps, 'style' | 'contentFit' | 'accessibilityLabel'> {
  source?: { uri: string } | number;
  /** Receives the size of the picture itself. */
  onLoad?: (event: { source: { width: number; height: number } }) => void;
  onError?: () => void;
}

/** A browser would wait with pictures out of sight. */
export const CapturedImageView = (props: CapturedImageProps) => (
  <Image {...props} loading="eager" accessible={!!props.accessibilityLabel} />
);
