import { pause } from '@/utils/pause';

/** The reloads that run since records have changed. */
const running = new Set<Promise<unknown>>();

export const forgetReloads = () => running.clear();

/** No slow reload holds anything up for longer. */
const LONGEST_WAIT_MS = 2000;

/** A page that is about to close waits for this reload. */
export function trackReload(reload: Promise<unknown>) {
  const settled = reload.catch(() => undefined);
  running.add(settled);
  settled.finally(() => running.delete(settled));
}

async function allSettled() {
  while (running.size > 0) await Promise.all(running);
}

/** Resolves once all that is shown is up to date, or couldn't be loaded. */
export const reloadsSettled = () => Promise.race([allSettled(), pause(LONGEST_WAIT_MS)]);

/** The same for a change that was just made. */
export async function reloadedAfterChange() {
  // It is reported after its response.
  await pause(0);
  await reloadsSettled();
}

/** The pages that close as soon as the lists beneath them are up to date. */
export const closingPages = new Set<string>();
