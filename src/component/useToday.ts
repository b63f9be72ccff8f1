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
  // Checks the day when the app returns, because timers pause while the phone sleeps.
  const app = AppState.addEventListener('change', notify);
  return () => {
    clearTimeout(timer);
    app.remove();
  };
}

/** Today's date; re-renders at midnight. */
export const useToday = () => useSyncExternalStore(followDays, today);
