/** Of several runs of the same kind only the newest counts: each ends the one before. Ask `signal.aborted`. */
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
