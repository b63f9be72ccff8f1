import { useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isWebAddress } from '@/utils/isWebAddress';
import type { WebPageProps } from './WebPage';
import { LoadingAnimation } from './zvComponent/LoadingAnimation';
import { EmptyState } from './zvComponent/lists/EmptyState';

/** The app can't see what happens in an `iframe`, so `goBack` never goes back within it. */
export function WebPage({ ref, url, title, onLoadEnd }: WebPageProps) {
  const [isLoading, setLoading] = useState(true);
  useImperativeHandle(ref, () => ({ goBack: () => false }));
  if (!isWebAddress(url)) return <EmptyState Type="contentDeleted" _Flex />;
  return (
    <View style={styles.page}>
      <iframe
        src={url}
        title={title}
        // Lets web pages do all that they need, but not replace the app with another page.
        sandbox="allow-scripts allow-same-origin allow-forms allow-modals allow-downloads allow-popups allow-popups-to-escape-sandbox"
        onLoad={() => {
          setLoading(false);
          onLoadEnd?.();
        }}
        style={{ flex: 1, border: 0 }}
      />
      {isLoading && !onLoadEnd && (
        <View style={styles.loading}>
          <LoadingAnimation />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
