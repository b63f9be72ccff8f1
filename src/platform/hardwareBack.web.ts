/**
 * The browser's back button stands for the phone's. The page keeps history entries above its own, so that a press
 * arrives here instead of leaving the page. One wouldn't do: a busy browser goes back twice before the page hears of it.
 */
const handlers: (() => boolean)[] = [];

const GUARDS = 3;

const guardsBelow = (): number => history.state?.guard ?? 0;

function guard() {
  for (let place = guardsBelow() + 1; place <= GUARDS; place += 1) history.pushState({ guard: place }, '');
}

let isLeaving = false;

function handlePress() {
  if (isLeaving) return;
  for (const handler of [...handlers].reverse()) {
    if (handler()) return guard();
  }
  history.go(-guardsBelow() - 1);
}

export function onHardwareBack(handler: () => boolean) {
  if (handlers.length === 0) {
    guard();
    addEventListener('popstate', handlePress);
  }
  handlers.push(handler);
  return () => {
    handlers.splice(handlers.indexOf(handler), 1);
    if (handlers.length === 0) removeEventListener('popstate', handlePress);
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
