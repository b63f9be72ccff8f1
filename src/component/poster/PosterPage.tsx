import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LoadingFailed } from '@/component/LoadingFailed';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { PosterActions } from './PosterActions';
import { PosterPicture } from './ReadyPoster';

interface PosterPageProps {
  title?: string;
  picture?: string;
  hasCode: boolean;
  /** Belongs to the poster, under its picture. */
  children: ReactNode;
  /** Stands below the poster. */
  footer?: ReactNode;
}

/** Shows a ready-made poster and sends it to customers. */
export function PosterPage({ title, picture, hasCode, children, footer }: PosterPageProps) {
  const poster = useRef<ComponentRef<typeof View>>(null);
  const [state, setState] = useState<'loading' | 'drawn' | 'failed'>('loading');
  return (
    <View style={styles.page}>
      <PageHeader title={title} />
      {state === 'failed' ? (
        <LoadingFailed onRetry={() => setState('loading')} />
      ) : (
        <>
          <ScrollView bounces={false} style={styles.scroll} contentContainerStyle={styles.content}>
            <View style={styles.shadow}>
              <View style={styles.card}>
                <View ref={poster} collapsable={false} style={styles.poster}>
                  <PosterPicture
                    url={picture}
                    onLoad={() => setState('drawn')}
                    onError={() => setState('failed')}
                  />
                  {children}
                </View>
              </View>
            </View>
            {footer}
          </ScrollView>
          {state === 'drawn' && <PosterActions kind="ready" poster={poster} hasCode={hasCode} />}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  scroll: { flex: 1 },
  content: { paddingVertical: scaleSize(48), alignItems: 'center' },
  shadow: { borderRadius: scaleSize(23), boxShadow: '0 2px 12px rgba(0,0,0,0.2)' },
  card: { borderRadius: scaleSize(16), overflow: 'hidden' },
  /** Its texts have their size, and so has the picture that is sent. */
  poster: {
    width: scaleSize(652),
    maxWidth: '100%',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
});
