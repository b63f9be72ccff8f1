/**
 * The browser's back button stands for the phone's. The page keeps one history entry above its own,
 * so that a press arrives here instead of leaving the page.
 */
const handlers: (() => boolean)[] = [];

const guard = () => history.pushState({ guard: true }, '');

let isLeaving = false;

function handlePress() {
  if (isLeaving) return;
  for (const handler of [...handlers].reverse()) {
    if (handler()) return guard();
  }
  history.back();
}

export function onHardwareBack(handler: () => boolean) {
  if (handlers.length === 0) {
    if (!history.state?.guard) guard();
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
