/**
 * The browser's back button stands for the phone's. The page keeps history entries above its own, so that a press
 * arrives here instead of leaving the page. Browsers skip entries that were made without a tap, so each tap makes up
 * for those that presses have used since. There are enough for all pages and panels that are left without a tap between.
 */
const handlers: (() => boolean)[] = [];

const GUARDS = 10;

const guardsBelow = (): number => history.state?.guard ?? 0;

/** Where the page stood before. */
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

/** Goes back to where the browser was before the app. A window that holds nothing else stays open, and usable. */
export function exitApp() {
  isLeaving = true;
  history.go(-history.length);
  window.close();
  setTimeout(() => {
    isLeaving = false;
  }, 500);
}
