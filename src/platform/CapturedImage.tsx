import { Image, type ImageProps } from 'expo-image';

type SharedProps = 'style' | 'contentFit' | 'accessible' | 'accessibilityLabel';

export interface CapturedImageProps extends Pick<ImageProps, SharedProps> {
  source?: { uri: string } | number;
  /** Receives the size of the picture itself. */
  onLoad?: (event: { source: { width: number; height: number } }) => void;
  onError?: () => void;
}

/** A picture in a view that is captured. */
export const CapturedImage = (props: CapturedImageProps) => <Image {...props} />;
