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

/** Web pages don't share what the user has granted to the app. */
const WITHOUT_DEVICES = `
  for (const name of ['mediaDevices', 'getUserMedia', 'webkitGetUserMedia', 'geolocation'])
    Object.defineProperty(Navigator.prototype, name, { value: undefined });
  true;
`;

/** Both phones say 0.1 before anything has come. */
const NOTHING_YET = 0.11;

/** A page of the web inside the app. */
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
      // Once it has begun to come, the view itself gives up what is missing.
      onLoadProgress={({ nativeEvent }) => nativeEvent.progress > NOTHING_YET && setState('shown')}
      onLoadEnd={onLoadEnd}
      // The view hands over what isn't listed here to other apps, without a question.
      originWhitelist={['*']}
      // `isTopFrame` is false for a frame within the page. Android leaves it undefined for every request.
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
      // Android may run the first one too early, in the page before.
      injectedJavaScript={`${WITHOUT_DEVICES}${script ?? ''}`}
      applicationNameForUserAgent="zvhmApp"
      onNavigationStateChange={(state) => {
        canGoBack.current = state.canGoBack;
      }}
      // Android reports a page that failed as loaded first.
      onError={() => drop('failed')}
      onContentProcessDidTerminate={() => {
        // A view that goes away says so, too.
        if (!view.current) return;
        setState('loading');
        view.current.reload();
      }}
      onRenderProcessGone={onRenderProcessGone}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
