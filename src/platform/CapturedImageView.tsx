import { Image, type ImageProps } from './Image';

export type CapturedImageProps = Pick<
  ImageProps,
  'source' | 'style' | 'contentFit' | 'accessibilityLabel' | 'onLoad' | 'onError'
>;

/** Loads off-screen pictures, too, which browsers would delay. */
export const CapturedImageView = (props: CapturedImageProps) => (
  <Image {...props} loading="eager" accessible={!!props.accessibilityLabel} />
);
