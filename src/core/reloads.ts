import { pause } from '@/utils/pause';

/** The pending reloads of changed records. */
const running = new Set<Promise<unknown>>();

export const forgetReloads = () => running.clear();

const LONGEST_WAIT_MS = 2000;

/** Makes `reloadsSettled` wait for this reload. */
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

/** Waits for the reloads that a submission causes. */
export async function reloadedAfterChange() {
  // `notifyRecordsChanged` starts the reloads in the next task.
  await pause(0);
  await reloadsSettled();
}

/** The keys of pages that are about to close and needn't reload. */
export const closingPages = new Set<string>();
