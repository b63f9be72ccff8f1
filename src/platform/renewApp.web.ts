/** Starts the app anew if there is another release by now. */
export async function renewApp() {
  const answer = await fetch(location.pathname, { cache: 'no-store' });
  const page = await answer.text();
  const own = document.querySelector('script[src]')?.getAttribute('src');
  if (!answer.ok || !own || page.includes(own)) return false;
  location.reload();
  return true;
}
