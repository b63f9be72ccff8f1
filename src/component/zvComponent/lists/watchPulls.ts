interface PullListener {
  canPull: () => boolean;
  /** Receives how far the finger or mouse has pulled, in pixels. */
  onPull: (moved: number) => void;
  onRelease: () => void;
}

/**
 * In pixels. A smaller movement is a click or tap, since no hand is quite still. Browsers start to scroll
 * after 8 pixels or more, so a pull must begin earlier.
 */
const SLOP = 5;

/** Ignores the click that browsers add to the end of a mouse drag. Call this when the button is released. */
export function ignoreClick() {
  const ignore = (event: Event) => event.stopPropagation();
  window.addEventListener('click', ignore, true);
  setTimeout(() => window.removeEventListener('click', ignore, true));
}

/** Calls the listener while a finger or mouse drags `scroller` down from its top, until `signal` aborts. */
export function watchPulls(
  scroller: Element,
  signal: AbortSignal,
  { canPull, onPull, onRelease }: PullListener,
) {
  let start: { x: number; y: number } | undefined;
  let isPulling = false;

  /** A second finger zooms, and a second click selects text. */
  const begin = ({ clientX, clientY }: Touch | MouseEvent, isSecond: boolean) => {
    // A zoomed page must first be moved to its own top.
    const isAtTop = scroller.scrollTop <= 0 && (window.visualViewport?.offsetTop ?? 0) < 1;
    start = !isSecond && isAtTop && canPull() ? { x: clientX, y: clientY } : undefined;
    if (isPulling) onPull(0);
  };
  const move = (event: Event, { clientX, clientY }: Touch | MouseEvent) => {
    if (!start) return;
    const moved = clientY - start.y;
    // A zoomed page has larger pixels.
    const slop = SLOP / (window.visualViewport?.scale ?? 1);
    if (!isPulling) {
      const sideways = Math.abs(clientX - start.x);
      if (Math.max(sideways, Math.abs(moved)) <= slop) return;
      if (sideways >= moved) {
        start = undefined;
        return;
      }
      isPulling = true;
      // A field without a selection takes no letters in WebKit, and a finger selects nothing while pulling.
      if (event.type === 'mousemove') getSelection()?.removeAllRanges();
    }
    // Keeps the browser from also scrolling or pulling the whole page.
    if (event.cancelable) event.preventDefault();
    // So the list must be scrolled here if the user pushes it up again.
    scroller.scrollTop = -moved;
    onPull(moved - slop);
  };
  const end = () => {
    start = undefined;
    if (isPulling) onRelease();
    isPulling = false;
  };

  const on = <Name extends keyof GlobalEventHandlersEventMap>(
    target: Element | Window,
    name: Name,
    handler: (event: GlobalEventHandlersEventMap[Name]) => void,
    options?: AddEventListenerOptions,
  ) => target.addEventListener(name, handler as EventListener, { signal, ...options });

  on(scroller, 'touchstart', ({ touches }) => touches[0] && begin(touches[0], touches.length > 1), {
    passive: true,
  });
  on(scroller, 'touchmove', (event) => event.touches[0] && move(event, event.touches[0]), { passive: false });
  on(scroller, 'touchend', end);
  on(scroller, 'touchcancel', end);

  on(scroller, 'mousedown', (event) => begin(event, event.detail > 1));
  // While the user pulls the list, a pager around it must not move.
  on(
    window,
    'mousemove',
    (event) => {
      move(event, event);
      if (isPulling) event.stopImmediatePropagation();
    },
    { capture: true },
  );
  on(window, 'mouseup', () => {
    if (isPulling) ignoreClick();
    end();
  });
  on(scroller, 'selectstart', (event) => isPulling && event.preventDefault());
  on(scroller, 'dragstart', (event) => start && event.preventDefault());
}
