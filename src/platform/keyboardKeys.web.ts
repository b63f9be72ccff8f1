/** Calls `handler` with the name of each pressed key. Returns the unsubscribe function. */
export function onKeyDown(handler: (key: string) => void) {
  const onEvent = (event: KeyboardEvent) => handler(event.key);
  addEventListener('keydown', onEvent);
  return () => removeEventListener('keydown', onEvent);
}
