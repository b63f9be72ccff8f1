import { Image, type ImageProps } from './Image';

export type CapturedImageProps = Pick<
  ImageProps,
  'source' | 'style' | 'contentFit' | 'accessibilityLabel' | 'onLoad' | 'onError'
>;

/** Makes browsers load off-screen pictures at once. */
export const CapturedImageView = (props: CapturedImageProps) => (
  <Image {...props} loading="eager" accessible={!!props.accessibilityLabel} />
);
