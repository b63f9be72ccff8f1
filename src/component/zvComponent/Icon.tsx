import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { Image } from '@/platform/Image';
import type { ImageSource } from './images';

interface IconProps {
  source?: ImageSource;
  size: number;
  style?: StyleProp<ImageStyle>;
}

/** A small drawing, such as rows have at their end. */
export const Icon = ({ source, size, style }: IconProps) => (
  <Image source={source} style={[styles.uncut, { width: size, height: size }, style]} />
);

const styles = StyleSheet.create({
  // Cut to their frames, the icons of a long form double what a browser paints for a typed letter.
  uncut: { overflow: 'visible' },
});
