/** How long a transfer may go without receiving anything before it is given up. */
export const IDLE_TIMEOUT_MS = 30000;

/** Gives a transfer up when nothing more comes of it, or when `outer` does. */
export function startIdleTimeout(outer?: AbortSignal) {
  const stop = new AbortController();
  const cancel = () => stop.abort();
  let timer = setTimeout(cancel, IDLE_TIMEOUT_MS);
  outer?.addEventListener('abort', cancel);
  if (outer?.aborted) cancel();
  return {
    signal: stop.signal,
    /** Another piece has come. */
    renew() {
      clearTimeout(timer);
      timer = setTimeout(cancel, IDLE_TIMEOUT_MS);
    },
    end() {
      clearTimeout(timer);
      outer?.removeEventListener('abort', cancel);
    },
  };
}
