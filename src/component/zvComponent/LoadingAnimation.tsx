/*
 * Shows the kit's loading picture at 100 by 100 design units, unless `style`, which is applied
 * last, sets another size.
 */
import type { ImageStyle, StyleProp } from 'react-native';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { KitImages } from './images';

export function LoadingAnimation({ style }: { style?: StyleProp<ImageStyle> }) {
  return (
    <Image source={KitImages.loading} style={[{ width: scaleSize(100), height: scaleSize(100) }, style]} />
  );
}
