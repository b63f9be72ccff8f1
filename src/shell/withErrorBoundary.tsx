/*
 * Wraps a page so that an error thrown while it renders puts a failure screen in its place. The
 * boundary catches the error, reports it unless the page's code couldn't be loaded, and shows
 * `FailedPage`. The button there calls back into the wrapper, which lets an outdated app offer to
 * reopen itself or else mounts the page afresh.
 */
import { Component, type ComponentType, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/component/zvComponent/Button';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { Dialog } from '@/component/zvComponent/overlays/Dialog';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { NavigationService } from '@/core/NavigationService';
import { ifStillOnPage } from '@/core/openPages';
import { reloadIfStale } from '@/platform/reloadIfStale';
import { reportError } from '@/platform/uncaughtErrors';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';

/** Limits a render error to its page, which the user can then leave or retry. */
export const withErrorBoundary = (Page: ComponentType) =>
  function GuardedPage() {
    // Serves as the boundary's key. A new number makes React discard the failed boundary and mount
    // a new one, whose `hasFailed` is false again. Without the change, a retry would keep showing
    // the failure screen.
    const [attempt, setAttempt] = useState(0);
    const retry = async () => {
      // A check that fails counts as "not stale", so the button still retries the page. If the
      // check resolves to true, the page is left as it is.
      if (!(await reloadIfStale(ifStillOnPage(askToReload)).catch(() => false))) setAttempt(attempt + 1);
    };
    return (
      <ErrorBoundary key={attempt} onRetry={retry}>
        <Page />
      </ErrorBoundary>
    );
  };

/** Asks first, because the pages beneath may have unsaved input. */
const askToReload = (reload: () => void) =>
  Dialog.show({
    type: 'confirm',
    title: '提示',
    content: '应用已更新，重新打开后才能使用此页面。未提交的内容会丢失',
    rightText: '重新打开',
    onCancel: NavigationService.goBack,
    onConfirm: reload,
  });

interface ErrorBoundaryProps {
  onRetry: () => void;
  children: ReactNode;
}

class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean; isOutOfReach: boolean }> {
  override state = { hasFailed: false, isOutOfReach: false };

  /**
   * React calls this while rendering, so it only derives the new state. The report is a side
   * effect and waits for `componentDidCatch`.
   */
  static getDerivedStateFromError = (error: unknown) => ({
    hasFailed: true,
    isOutOfReach: isOutOfReach(error),
  });

  override componentDidCatch(error: unknown) {
    if (!isOutOfReach(error)) reportError(error);
  }

  override render() {
    const { hasFailed, isOutOfReach } = this.state;
    if (!hasFailed) return this.props.children;
    return <FailedPage isOutOfReach={isOutOfReach} onRetry={this.props.onRetry} />;
  }
}

/** Whether loading the page's code failed. Browsers load it when the page is first opened. */
const isOutOfReach = (error: unknown) => error instanceof Error && error.name === 'AsyncRequireError';

const FailedPage = ({ isOutOfReach, onRetry }: { isOutOfReach: boolean; onRetry: () => void }) => (
  <View style={styles.page}>
    <PageHeader />
    <EmptyState Type={isOutOfReach ? 'networkAbnormal' : 'sysAbnormal'} />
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
