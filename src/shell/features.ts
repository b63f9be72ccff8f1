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

/** Everything behind the login: its routes, and the slices and pictures that their pages need. */
export function loadFeatures() {
  features ??= load().catch((error) => {
    features = undefined;
    throw error;
  });
  return features;
}

/** Gets the main tabs ready. Without them they load when they are opened. */
export const prepareMainTab = () =>
  loadFeatures()
    .then(({ loadMainTab }) => loadMainTab())
    .catch(() => undefined);
