import { lazy, Suspense, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DOUBLE_TAP_MS } from '../layers/Backdrop';
import { statusBarHeight } from '../StatusBarSpacer';
import type { ImageGalleryProps } from './ImageGallery';

const ImageGallery = lazy(() => import('./ImageGallery'));

/** The gallery below the status bar. It is loaded when it is first opened. */
export function GalleryFrame(props: ImageGalleryProps) {
  // The second tap on the thumbnail that opens the gallery would close it.
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setReady(true), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.area}>
      <View style={[styles.content, !isReady && styles.untouchable]}>
        <Suspense fallback={null}>
          <ImageGallery {...props} />
        </Suspense>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  untouchable: { pointerEvents: 'none' },
  area: {
    ...StyleSheet.absoluteFill,
    paddingTop: statusBarHeight,
    backgroundColor: '#000000',
    overflow: 'hidden',
  },
});
