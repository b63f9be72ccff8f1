import { pause } from '@/utils/pause';

/** The pending reloads of changed records. */
const running = new Set<Promise<unknown>>();

export const forgetReloads = () => running.clear();

/** Closing pages wait no longer than this for reloads. */
const LONGEST_WAIT_MS = 2000;

/** Makes pages that are about to close wait for this reload. */
export function trackReload(reload: Promise<unknown>) {
  const settled = reload.catch(() => undefined);
  running.add(settled);
  settled.finally(() => running.delete(settled));
}

async function allSettled() {
  while (running.size > 0) await Promise.all(running);
}

/** Resolves once all pending reloads have ended, or after `LONGEST_WAIT_MS`. */
export const reloadsSettled = () => Promise.race([allSettled(), pause(LONGEST_WAIT_MS)]);

/** Waits for the reloads after a submission. */
export async function reloadedAfterChange() {
  // `notifyRecordsChanged` starts the reloads in the next task.
  await pause(0);
  await reloadsSettled();
}

/** The keys of pages that close as soon as the lists beneath them have reloaded. */
export const closingPages = new Set<string>();
