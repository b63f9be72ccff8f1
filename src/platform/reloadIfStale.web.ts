/** If there is a newer release, reloads the page and resolves with true. */
export async function reloadIfStale() {
  const answer = await fetch(location.pathname, { cache: 'no-store' });
  const page = await answer.text();
  // At least one script in the body changes with each release. Those loaded later are in the head.
  const own = [...document.querySelectorAll('body > script[src]')];
  if (!answer.ok || own.every((script) => page.includes(script.getAttribute('src') ?? ''))) return false;
  location.reload();
  return true;
}
