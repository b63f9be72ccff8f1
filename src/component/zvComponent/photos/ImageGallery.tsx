/*
 * Owns the position of the shown picture and passes it to `ImagePager`, which reports each turn
 * back through `setIndex`, so pager and label stay in step. The pager's frame is the window
 * without the status bar's height.
 */
import { useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { TEXT_COLOR } from '@/utils/ThemeTokens';
import { statusBarHeight } from '../StatusBarSpacer';
import { ImagePager } from './ImagePager';

export interface ImageGalleryProps {
  images: string[];
  initialIndex?: number | null;
  isHiddenIndicator?: boolean;
  /** Runs on a tap or the Escape key. Must close the gallery. */
  onPress: () => void;
}

/** Pictures to swipe through, with a position such as "1/3". */
export default function ImageGallery({
  images,
  initialIndex,
  isHiddenIndicator,
  onPress,
}: ImageGalleryProps) {
  const { width, height } = useWindowDimensions();
  const last = Math.max(0, images.length - 1);
  // Clamps the start to the existing pictures: of three, 5 becomes 2, while -1 and null become 0.
  // An empty list gives 0 as well. Later changes of `initialIndex` have no effect, as state reads
  // its initial value only once.
  const [index, setIndex] = useState(Math.min(Math.max(0, initialIndex ?? 0), last));
  return (
    <View style={styles.gallery}>
      <ImagePager
        images={images}
        index={index}
        onIndexChange={setIndex}
        frame={{ width, height: height - statusBarHeight }}
        onPress={onPress}
        isPrivate
      />
      {!isHiddenIndicator && images.length > 0 && (
        <Text style={styles.indicator}>{`${index + 1}/${images.length}`}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  gallery: { flex: 1 },
  indicator: {
    position: 'absolute',
    top: 10,
    alignSelf: 'center',
    color: TEXT_COLOR.TEXT_WHITE_VII_COLOR,
    fontSize: 16,
    textShadowColor: 'rgba(0,0,0,0.8)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 3,
    pointerEvents: 'none',
  },
});
