import { Pressable, StyleSheet, View } from 'react-native';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { lazyPart } from '../lazyPart';
import { statusBarHeight } from '../StatusBarSpacer';
import type { ImageGalleryProps } from './ImageGallery';

const ImageGallery = lazyPart(() => import('./ImageGallery'));

/** Shows an `ImageGallery` below the status bar. A tap closes it even while its code is still loading. */
export const GalleryFrame = (props: ImageGalleryProps) => (
  <View style={styles.area}>
    <Pressable style={StyleSheet.absoluteFill} onPress={props.onPress} accessible={false} tabIndex={-1} />
    <ImageGallery {...props} />
  </View>
);

const styles = StyleSheet.create({
  area: {
    ...StyleSheet.absoluteFill,
    paddingTop: statusBarHeight,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_I_COLOR,
    overflow: 'hidden',
  },
});
