/** The reloads that run since records have changed. */
const running = new Set<Promise<unknown>>();

/** A page that is about to close waits for this reload. */
export function trackReload(reload: Promise<unknown>) {
  const settled = reload.catch(() => undefined);
  running.add(settled);
  settled.finally(() => running.delete(settled));
}

/** Resolves once all that is shown is up to date, or couldn't be loaded. */
export async function reloadsSettled() {
  while (running.size > 0) await Promise.all(running);
}

/** The pages that close as soon as the lists beneath them are up to date. */
export const closingPages = new Set<string | undefined>();
