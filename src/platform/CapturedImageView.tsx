import { Image, type ImageProps } from './Image';

export type CapturedImageProps = Pick<
  ImageProps,
  'source' | 'style' | 'contentFit' | 'accessibilityLabel' | 'onLoad' | 'onError'
>;

/** A picture in a view that will be captured. Browsers load it at once, even off screen. */
export const CapturedImageView = (props: CapturedImageProps) => (
  <Image {...props} loading="eager" accessible={!!props.accessibilityLabel} />
);
