/** Only the newest run counts: each `start` aborts the one before. Check `signal.aborted`. */
export function latestOnly() {
  let running: AbortController | undefined;
  const drop = () => running?.abort();
  return {
    start() {
      drop();
      running = new AbortController();
      return running;
    },
    drop,
  };
}
