import { appStore } from '@/store/appStore';
import { createRootReducer } from '@/store/rootReducer';

async function load() {
  const [{ routes, loadMainTab }, { featureSlices }] = await Promise.all([
    import('./routes'),
    import('@/store/featureSlices'),
    import('@/component/zvComponent/images/features'),
  ]);
  appStore.replaceReducer(createRootReducer(featureSlices));
  return { routes, loadMainTab };
}

export type Features = Awaited<ReturnType<typeof load>>;

let features: Promise<Features> | undefined;

/** Loads what the launch and login page don't need: routes, slices and pictures. */
export function loadFeatures() {
  features ??= load().catch((error) => {
    features = undefined;
    throw error;
  });
  return features;
}

/** Preloads the main tabs. If that fails, they load when opened. */
export const prepareMainTab = () =>
  loadFeatures()
    .then(({ loadMainTab }) => loadMainTab())
    .catch(() => undefined);
