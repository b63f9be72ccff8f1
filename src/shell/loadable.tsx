import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { navigationRef } from '@/core/NavigationService';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { PageFocus } from './PageFocus';
import { withErrorBoundary } from './withErrorBoundary';

type LoadPage = () => Promise<{ default: ComponentType }>;

const loaded = new Map<LoadPage, ComponentType>();

/** Loads a page's code. From then on, the page shows at once when it is opened. */
export async function loadPage(load: LoadPage) {
  const { default: Page } = await load();
  loaded.set(load, Page);
  return Page;
}

/** Cached code loads within this time, so that no skeleton flashes. */
const SKELETON_DELAY_MS = 150;

/**
 * Wraps a page in an error boundary, and loads its code when it is first shown. Meanwhile shows `waiting`.
 */
export const loadable = (load: LoadPage, waiting: ReactNode = <WaitingPage />) =>
  withErrorBoundary(() => <LoadedPage load={load} waiting={waiting} />);

/** Replaces React's `lazy`, which would delay pages by up to 300 ms. */
function LoadedPage({ load, waiting }: { load: LoadPage; waiting: ReactNode }) {
  const [Page, setPage] = useState(() => loaded.get(load));
  const [failure, setFailure] = useState<{ error: unknown }>();
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    if (Page) return;
    const timer = setTimeout(() => setLate(true), SKELETON_DELAY_MS);
    loadPage(load)
      .then((page) => setPage(() => page))
      .catch((error) => setFailure({ error }));
    return () => clearTimeout(timer);
  }, [Page, load]);
  if (failure) throw failure.error;
  if (!Page) return isLate ? waiting : null;
  return (
    <PageFocus>
      <Page />
    </PageFocus>
  );
}

const WaitingPage = () => (
  <View style={styles.page}>
    <PageHeader showLeftIcon={navigationRef.canGoBack()} />
    <SkeletonLoader _Type="list" />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
