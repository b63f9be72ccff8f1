/*
 * Loads a component's code when it is first rendered and shows nothing meanwhile. The result stays
 * in a module-wide map under its `load` function, so later mounts render it at once.
 */
import { type ComponentType, useEffect, useState } from 'react';

type LoadPart<Props> = () => Promise<{ default: ComponentType<Props> }>;

const RETRY_MS = 2000;

const loaded = new Map<unknown, unknown>();

/** A component whose code loads on its first render. Unlike React's `lazy`, it retries a failed load. */
export const lazyPart =
  <Props extends object>(load: LoadPart<Props>) =>
  (props: Props) => <LatePart load={load} of={props} />;

function LatePart<Props extends object>({ load, of: props }: { load: LoadPart<Props>; of: Props }) {
  const [Part, setPart] = useState(() => loaded.get(load) as ComponentType<Props> | undefined);
  useEffect(() => {
    if (Part) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    // After unmounting, no state is set and no retry is planned, but a load under way still fills
    // `loaded`.
    let isGone = false;
    const ask = async () => {
      try {
        const { default: part } = await load();
        loaded.set(load, part);
        // Wrapped in a function, because React would call a bare function component as a state
        // updater.
        if (!isGone) setPart(() => part);
      } catch {
        if (!isGone) timer = setTimeout(ask, RETRY_MS);
      }
    };
    ask();
    return () => {
      isGone = true;
      clearTimeout(timer);
    };
  }, [Part, load]);
  return Part ? <Part {...props} /> : null;
}
