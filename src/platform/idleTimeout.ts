/** A transfer that receives nothing for this long is cancelled. */
export const IDLE_TIMEOUT_MS = 30000;

/** The returned `signal` aborts if `renew` isn't called for `IDLE_TIMEOUT_MS`, or when `outer` aborts. */
export function startIdleTimeout(outer?: AbortSignal) {
  const stop = new AbortController();
  const cancel = () => stop.abort();
  let timer = setTimeout(cancel, IDLE_TIMEOUT_MS);
  outer?.addEventListener('abort', cancel);
  if (outer?.aborted) cancel();
  return {
    signal: stop.signal,
    /** Must be called whenever data arrives. */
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
