/*
 * Wraps a page so that an error while rendering is reported and replaced by a page with a retry
 * button. The boundary catches the error and `GuardedPage` owns the retry, because a failed
 * boundary doesn't recover by itself.
 */
import { Component, type ComponentType, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/component/zvComponent/Button';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { reportError } from '@/platform/uncaughtErrors';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';

/** A page that can't be drawn takes nothing else down with it: it can be left or tried again. */
export const guarded = (Page: ComponentType) =>
  function GuardedPage() {
    // Used as the boundary's key. A retry raises it from 0 to 1, so React discards the failed
    // boundary and mounts a new one with `hasFailed` false and a page with fresh state.
    const [attempt, setAttempt] = useState(0);
    return (
      <ErrorBoundary key={attempt} onRetry={() => setAttempt(attempt + 1)}>
        <Page />
      </ErrorBoundary>
    );
  };

interface ErrorBoundaryProps {
  onRetry: () => void;
  children: ReactNode;
}

/**
 * Must be a class, as React offers no hooks for catching render errors. Errors in event handlers
 * or promises don't arrive here.
 */
class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    reportError(error);
  }

  override render() {
    return this.state.hasFailed ? <FailedPage onRetry={this.props.onRetry} /> : this.props.children;
  }
}

const FailedPage = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.page}>
    <PageHeader />
    <EmptyState Type="sysAbnormal" />
    <View style={styles.retry}>
      <Button line type="primary" text="重新加载" style={styles.button} onPress={onRetry} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  retry: { alignItems: 'center' },
  button: { width: scaleSize(280), borderRadius: scaleSize(48) },
});
