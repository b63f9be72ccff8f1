/** If there is a newer release, asks whether to reload the page, and resolves with true. */
export async function reloadIfStale(ask: (reload: () => void) => void) {
  const answer = await fetch(location.pathname, { cache: 'no-store' });
  const page = await answer.text();
  // Each release changes at least one script in the body. Scripts that load later are added to the head.
  const own = [...document.querySelectorAll('body > script[src]')];
  if (!answer.ok || own.every((script) => page.includes(script.getAttribute('src') ?? ''))) return false;
  ask(() => location.reload());
  return true;
}
