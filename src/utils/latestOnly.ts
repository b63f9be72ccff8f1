/** Only the newest run counts: each `start` aborts the previous one, whose `signal.aborted` becomes true. */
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
