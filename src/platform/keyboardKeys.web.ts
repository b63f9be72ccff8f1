/** Runs `handler` with the name of each pressed key. Returns the function that ends it. */
export function onKeyDown(handler: (key: string) => void) {
  const onEvent = (event: KeyboardEvent) => handler(event.key);
  addEventListener('keydown', onEvent);
  return () => removeEventListener('keydown', onEvent);
}
