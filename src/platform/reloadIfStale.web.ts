/** Reloads the page if there is a newer release. */
export async function reloadIfStale() {
  const answer = await fetch(location.pathname, { cache: 'no-store' });
  const page = await answer.text();
  // At least one of these changes with each release. Scripts loaded later are in the head.
  const own = [...document.querySelectorAll('body > script[src]')];
  if (!answer.ok || own.every((script) => page.includes(script.getAttribute('src') ?? ''))) return false;
  location.reload();
  return true;
}
