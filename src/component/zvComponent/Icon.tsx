/*
 * Draws an image in a square of `size`; `style` is applied last, so it can override width and
 * height.
 */
import type { ImageStyle, StyleProp } from 'react-native';
import { Image } from '@/platform/Image';
import type { ImageSource } from './images';

interface IconProps {
  source?: ImageSource;
  size: number;
  style?: StyleProp<ImageStyle>;
}

export const Icon = ({ source, size, style }: IconProps) => (
  <Image source={source} style={[{ width: size, height: size }, style]} />
);
