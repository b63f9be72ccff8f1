import { Image, type ImageProps } from './Image';

export type CapturedImageProps = Pick<
  ImageProps,
  'source' | 'style' | 'contentFit' | 'accessibilityLabel' | 'onLoad' | 'onError'
>;

/** A browser would wait with pictures out of sight. */
export const CapturedImageView = (props: CapturedImageProps) => (
  <Image {...props} loading="eager" accessible={!!props.accessibilityLabel} />
);
