/*
 * Lays out a ready-made poster with its picture on top, the caller's content below, and the share
 * and save buttons at the foot of the page. The ref marks what is captured, and `images` links the
 * loading of everything inside `CapturedImages`, including images in `children`, to the buttons.
 */
import { type ComponentRef, type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { CapturedImage, CapturedImages, useCapturedImages } from '@/platform/CapturedImage';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { PosterActions } from './PosterActions';

interface PosterPageProps {
  title?: string;
  picture?: string;
  hasCode: boolean;
  /** Part of the poster, below its picture. */
  children: ReactNode;
  /** Shown below the poster. */
  footer?: ReactNode;
}

/** A page for sharing or saving a ready-made poster. */
export function PosterPage({ title, picture, hasCode, children, footer }: PosterPageProps) {
  // Points at the innermost view, so shadow, rounded corners and `footer` stay out of the picture.
  // That view has `collapsable={false}`, because Android may otherwise flatten it away and leave
  // nothing to capture.
  const poster = useRef<ComponentRef<typeof View>>(null);
  const images = useCapturedImages();
  return (
    <View style={styles.page}>
      <PageHeader title={title} />
      <ScrollView bounces={false} style={styles.scroll} contentContainerStyle={styles.content}>
        <View style={styles.shadow}>
          <View style={styles.card}>
            <View ref={poster} collapsable={false} style={styles.poster}>
              <CapturedImages value={images.watch}>
                <CapturedImage source={picture ? { uri: picture } : undefined} style={styles.picture} />
                {children}
              </CapturedImages>
            </View>
          </View>
        </View>
        {footer}
      </ScrollView>
      <PosterActions kind="ready" poster={poster} images={images} hasCode={hasCode} />
    </View>
  );
}

/**
 * Shadow and clipping need two views: `overflow: 'hidden'` on the view with the shadow could cut
 * the shadow off.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  scroll: { flex: 1 },
  content: { paddingVertical: scaleSize(48), alignItems: 'center' },
  shadow: { borderRadius: scaleSize(23), boxShadow: '0 2px 12px rgba(0,0,0,0.2)' },
  card: { borderRadius: scaleSize(16), overflow: 'hidden' },
  /** Doesn't grow with the window, because the poster's texts don't, either. */
  poster: {
    width: scaleSize(652),
    maxWidth: '100%',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  picture: { aspectRatio: 3 / 4, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
});
