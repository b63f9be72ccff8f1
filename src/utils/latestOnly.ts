/** Only the newest run counts: `start` aborts the signal of the run before it. */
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
