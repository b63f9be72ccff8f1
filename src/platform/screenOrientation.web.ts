/** Widens the frame around the app on computers. Other windows stay as they are. */
const turn = (isLandscape: boolean) => {
  frameElement?.classList.toggle('landscape', isLandscape);
};

export const screenOrientation = { toLandscape: () => turn(true), toPortrait: () => turn(false) };

// If the app restarts, its frame stays.
addEventListener('pagehide', ({ persisted }) => persisted || turn(false));
