/**
 * Treats the browser's back button as the phone's. Extra history entries above the page's own keep a press
 * from leaving the page. Browsers skip entries that were added without a tap, so each tap replaces those used
 * up since the last one. There are enough for all pages and overlays that are closed without a tap between.
 */
const handlers: (() => boolean)[] = [];

const GUARDS = 10;

const guardsBelow = (): number => history.state?.guard ?? 0;

/** The history position before the latest press. */
let index = guardsBelow();

function guard() {
  while (guardsBelow() < GUARDS) history.pushState({ guard: guardsBelow() + 1 }, '');
  index = GUARDS;
}

let isLeaving = false;

function handlePress() {
  const isBack = guardsBelow() < index;
  index = guardsBelow();
  if (!isBack || isLeaving || [...handlers].reverse().some((handler) => handler())) return;
  history.go(-index - 1);
}

addEventListener('click', guard, true);
addEventListener('popstate', handlePress);

export function onHardwareBack(handler: () => boolean) {
  handlers.push(handler);
  return () => {
    handlers.splice(handlers.indexOf(handler), 1);
  };
}

/** Returns to the page before the app. A window without one stays open and usable. */
export function exitApp() {
  isLeaving = true;
  history.go(-history.length);
  window.close();
  setTimeout(() => {
    isLeaving = false;
  }, 500);
}
