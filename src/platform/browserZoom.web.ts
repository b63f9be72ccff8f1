const viewport = document.querySelector<HTMLMetaElement>('meta[name=viewport]');
const content = viewport?.content ?? '';

/** How long browsers need to apply the limits. */
const APPLY_MS = 300;

/** Shows the page at its normal size again, for views that take all touches: over them, nobody can zoom out. */
export function endBrowserZoom() {
  const { visualViewport } = window;
  if (!viewport || !visualViewport || visualViewport.scale <= 1) return;
  // Browsers ignore a limit of 1, the page's usual scale.
  viewport.content = `${content}, initial-scale=1.001, maximum-scale=1.001`;
  setTimeout(() => {
    viewport.content = content;
  }, APPLY_MS);
}
