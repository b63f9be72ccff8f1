import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Linking, StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { Touchable } from '@/component/zvComponent/Touchable';
import { isWebAddress } from '@/utils/isWebAddress';
import { placeFor } from './pageRequests';
import { useIdleTimeout } from './useIdleTimeout';
import { useWebViewKey } from './useWebViewKey';
import { EmptyState } from './zvComponent/lists/EmptyState';

export interface WebPageHandle {
  /** Goes back within the view; returns false if there is no previous page. */
  goBack: () => boolean;
}

export interface WebPageProps {
  ref?: Ref<WebPageHandle>;
  /** Only http and https URLs open. */
  url: string;
  /** Read by screen readers; web only. */
  title: string;
  /** Runs in every loaded page, on phones only. */
  script?: string;
  /**
   * Runs when a page has loaded or failed to load, but not after a timeout. If set, the caller must show the
   * loading state.
   */
  onLoadEnd?: () => void;
}

/** Keeps web pages from using the app's permissions. */
const WITHOUT_DEVICES = `
  for (const name of ['mediaDevices', 'getUserMedia', 'webkitGetUserMedia', 'geolocation'])
    Object.defineProperty(Navigator.prototype, name, { value: undefined });
  true;
`;

/** Android and iOS report a progress of 0.1 before any data arrives. */
const NOTHING_YET = 0.11;

export function WebPage({ ref, url, script, onLoadEnd }: WebPageProps) {
  const view = useRef<WebView<object>>(null);
  const canGoBack = useRef(false);
  const opened = useRef<string>(undefined);
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const drop = (next: 'loading' | 'failed') => {
    canGoBack.current = false;
    opened.current = undefined;
    setState(next);
  };
  const [viewKey, onRenderProcessGone] = useWebViewKey(() => drop('loading'));
  useIdleTimeout(state === 'loading' && isWebAddress(url), () => drop('failed'));
  useImperativeHandle(ref, () => ({
    goBack() {
      if (canGoBack.current) view.current?.goBack();
      return canGoBack.current;
    },
  }));

  if (!isWebAddress(url)) return <EmptyState Type="contentDeleted" _Flex />;
  if (state === 'failed') {
    return (
      <Touchable style={styles.page} onPress={() => drop('loading')} accessibilityRole="button">
        <EmptyState Type="networkAbnormal" _Flex />
      </Touchable>
    );
  }
  return (
    <WebView<object>
      key={viewKey}
      ref={view}
      source={{ uri: url }}
      style={styles.page}
      bounces={false}
      startInLoadingState={!onLoadEnd}
      onLoad={({ nativeEvent }) => {
        opened.current ??= nativeEvent.url;
        setState('shown');
      }}
      // Ends the app's own timeout once data arrives. From then on, the web view handles timeouts itself.
      onLoadProgress={({ nativeEvent }) => nativeEvent.progress > NOTHING_YET && setState('shown')}
      onLoadEnd={onLoadEnd}
      // Addresses not listed here would open in other apps without confirmation.
      originWhitelist={['*']}
      // On iOS, `isTopFrame` is false for a frame within the page. On Android, it is always true.
      onShouldStartLoadWithRequest={({ url: next, isTopFrame }) => {
        const place = placeFor(next, isTopFrame === false ? undefined : opened.current);
        if (place === 'browser') Linking.openURL(next).catch(() => undefined);
        return place === 'page';
      }}
      setSupportMultipleWindows={false}
      downloadingMessage="正在下载"
      lackPermissionToDownloadMessage="请开启存储权限"
      geolocationEnabled={false}
      mediaCapturePermissionGrantType="deny"
      injectedJavaScriptBeforeContentLoaded={WITHOUT_DEVICES}
      injectedJavaScriptBeforeContentLoadedForMainFrameOnly={false}
      // Repeats `WITHOUT_DEVICES`, because Android may have run it too early, in the previous page.
      injectedJavaScript={`${WITHOUT_DEVICES}${script ?? ''}`}
      applicationNameForUserAgent="zvhmApp"
      onNavigationStateChange={(state) => {
        canGoBack.current = state.canGoBack;
      }}
      // Undoes `onLoad`: Android first reports a failed page as loaded.
      onError={() => drop('failed')}
      onContentProcessDidTerminate={() => {
        // iOS also reports this for views that are already unmounted.
        if (!view.current) return;
        setState('loading');
        view.current.reload();
      }}
      onRenderProcessGone={onRenderProcessGone}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
