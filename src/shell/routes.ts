import type { Page } from '@/core/routes';
import { loadable, loadPage } from './loadable';
import { screens } from './screens';

const pageOf = (page: Page | Page['load']): Page => (typeof page === 'function' ? { load: page } : page);

// Reads `process.env` directly, so that release bundles leave out `Gallery`.
const gallery = process.env.EXPO_PUBLIC_APP_ENV !== 'prod' && {
  Gallery: () => import('@/screens/componentGallery/Gallery'),
};

/** All pages except the launch and login page, in the navigator's format. */
export const routes = Object.entries({ ...screens, ...gallery }).map(([name, page]) => {
  const { load, noSwipeBack, isStill } = pageOf(page);
  return {
    name,
    component: loadable(load),
    options: { gestureEnabled: !noSwipeBack, ...(isStill && { animation: 'none' as const }) },
  };
});

export const loadMainTab = () => loadPage(pageOf(screens.MainTab).load);
