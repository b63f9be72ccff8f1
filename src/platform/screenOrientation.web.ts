let wideViews = 0;

function count(change: number) {
  wideViews += change;
  if (!frameElement) return;
  frameElement.classList.toggle('landscape', wideViews > 0);
  // Browsers report the new width some frames later. Until then, photos would be in the wrong place.
  window.visualViewport?.dispatchEvent(new Event('resize'));
}

/** Widens the frame around the app on computers. Other windows stay as they are. */
function widenFrame() {
  count(1);
  return () => count(-1);
}

export const screenOrientation = { toLandscape: widenFrame, widenFrame };

// If the app restarts, its frame stays.
addEventListener('pagehide', ({ persisted }) => persisted || frameElement?.classList.remove('landscape'));
