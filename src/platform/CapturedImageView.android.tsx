/*
 * Chooses between two image components by the picture's address: SVGs go to expo-image, anything
 * else to React Native's `Image`. For the latter, the expo-style props are translated, so callers
 * use the same props for both.
 */
import { Image as ExpoImage } from 'expo-image';
import { Image, type ImageResizeMode, type ImageStyle, type StyleProp } from 'react-native';
import type { CapturedImageProps } from './CapturedImageView';

export type { CapturedImageProps };

/**
 * React Native has other names for some fits. Its `center` shrinks a large picture but never
 * enlarges a small one, as `scale-down` does.
 */
const resizeModes: Record<NonNullable<CapturedImageProps['contentFit']>, ImageResizeMode> = {
  cover: 'cover',
  contain: 'contain',
  fill: 'stretch',
  none: 'none',
  'scale-down': 'center',
};

/**
 * A bundled picture is a number without an address, so it is treated as a photo.
 */
const addressOf = (source: CapturedImageProps['source']) =>
  typeof source === 'object' ? source.uri : undefined;

/**
 * Matches `a.svg`, `a.svg?v=2` and SVG data addresses, but not `a.svg.png`.
 */
const isDrawing = (address = '') => /^data:image\/svg|\.svg(\?|$)/.test(address);

/**
 * Photos use React Native's `Image`, since expo-image keeps them in graphics memory, which can't be captured.
 * SVGs need expo-image, and can be captured with it.
 */
export function CapturedImageView(props: CapturedImageProps) {
  const { source, style, contentFit = 'cover', accessibilityLabel, onLoad } = props;
  if (isDrawing(addressOf(source))) return <ExpoImage {...props} accessible={!!accessibilityLabel} />;
  return (
    <Image
      source={source}
      style={style as StyleProp<ImageStyle>}
      resizeMode={resizeModes[contentFit ?? 'cover']}
      accessible={!!accessibilityLabel}
      accessibilityLabel={accessibilityLabel}
      onLoad={({ nativeEvent }) => onLoad?.(nativeEvent)}
      onError={() => props.onError?.()}
    />
  );
}
