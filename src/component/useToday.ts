import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

const today = () => new Date().toDateString();

function followDays(notify: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  const waitForMidnight = () => {
    const midnight = new Date().setHours(24, 0, 0, 0);
    timer = setTimeout(() => {
      notify();
      waitForMidnight();
    }, midnight - Date.now());
  };
  waitForMidnight();
  // A phone that sleeps doesn't count.
  const app = AppState.addEventListener('change', notify);
  return () => {
    clearTimeout(timer);
    app.remove();
  };
}

/** Changes at midnight, while the page is open. */
export const useToday = () => useSyncExternalStore(followDays, today);
