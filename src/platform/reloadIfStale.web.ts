/** Starts the app anew if there is another release by now. */
export async function reloadIfStale() {
  const answer = await fetch(location.pathname, { cache: 'no-store' });
  const page = await answer.text();
  // One of them changes with each release. What was loaded later stands in the head.
  const own = [...document.querySelectorAll('body > script[src]')];
  if (!answer.ok || own.every((script) => page.includes(script.getAttribute('src') ?? ''))) return false;
  location.reload();
  return true;
}
