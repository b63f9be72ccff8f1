let wideViews = 0;

/** Widens the frame around the app on computers while a view needs it. Other windows stay as they are. */
function count(change: number) {
  wideViews += change;
  frameElement?.classList.toggle('landscape', wideViews > 0);
}

export const screenOrientation = {
  toLandscape: () => count(1),
  toPortrait: () => count(-1),
  widenFrame() {
    count(1);
    return () => count(-1);
  },
};

// If the app restarts, its frame stays.
addEventListener('pagehide', ({ persisted }) => persisted || frameElement?.classList.remove('landscape'));
