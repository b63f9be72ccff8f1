import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { isWebAddress } from '@/utils/isWebAddress';
import { EmptyState } from './zvComponent/lists/EmptyState';

export interface WebPageHandle {
  /** Returns to the former page inside the view; false when there is none. */
  goBack: () => boolean;
}

export interface WebPageProps {
  ref?: Ref<WebPageHandle>;
  /** Other addresses than those of the web don't open. */
  url: string;
  /** Names the page for screen readers. */
  title: string;
  /** Runs in every page that has loaded, where the view lets the app in. */
  script?: string;
  /** A page has loaded, or failed to. Whoever listens shows the user that it loads. */
  onLoadEnd?: () => void;
}

/** A page of the web inside the app. */
export function WebPage({ ref, url, script, onLoadEnd }: WebPageProps) {
  const view = useRef<WebView<object>>(null);
  const canGoBack = useRef(false);
  const [hasFailed, setFailed] = useState(false);
  useImperativeHandle(ref, () => ({
    goBack() {
      if (canGoBack.current) view.current?.goBack();
      return canGoBack.current;
    },
  }));

  if (!isWebAddress(url)) return <EmptyState Type="contentDeleted" _Flex />;
  if (hasFailed) {
    return (
      <Pressable style={styles.page} onPress={() => setFailed(false)} accessibilityRole="button">
        <EmptyState Type="networkAbnormal" _Flex />
      </Pressable>
    );
  }
  return (
    <WebView<object>
      ref={view}
      source={{ uri: url }}
      style={styles.page}
      bounces={false}
      startInLoadingState={!onLoadEnd}
      onLoadEnd={onLoadEnd}
      injectedJavaScript={script}
      applicationNameForUserAgent="zvhmApp"
      onNavigationStateChange={(state) => {
        canGoBack.current = state.canGoBack;
      }}
      onError={() => {
        canGoBack.current = false;
        setFailed(true);
      }}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
