const handlers: (() => boolean)[] = [];

/** On computers, the app runs in a frame, whose own history entries would lose their state at a reload. */
const browserWindow = frameElement ? parent : window;
const { history } = browserWindow;

/**
 * The number of extra history entries. They make the browser's back button work like a phone's: each press
 * uses one up instead of leaving the app. Browsers skip entries that were added without a tap, so each tap
 * adds the missing ones.
 */
const GUARDS = 10;

const guardsBelow = (): number => history.state?.guard ?? 0;

/** The last known position in the history. The back button leads to a lower one. */
let position = guardsBelow();

function guard() {
  while (guardsBelow() < GUARDS) history.pushState({ guard: guardsBelow() + 1 }, '');
  position = GUARDS;
}

let isLeaving = false;

function handlePress() {
  const isBack = guardsBelow() < position;
  position = guardsBelow();
  if (!isBack || isLeaving || [...handlers].reverse().some((handler) => handler())) return;
  history.go(-position - 1);
}

addEventListener('click', guard, true);
browserWindow.addEventListener('popstate', handlePress);

export function onHardwareBack(handler: () => boolean) {
  handlers.push(handler);
  return () => {
    handlers.splice(handlers.indexOf(handler), 1);
  };
}

/** Leaves the app if the browser allows it. Otherwise the window stays open and usable. */
export function exitApp() {
  isLeaving = true;
  history.go(-history.length);
  browserWindow.close();
  setTimeout(() => {
    isLeaving = false;
  }, 500);
}
