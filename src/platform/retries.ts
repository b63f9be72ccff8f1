import { AppState } from 'react-native';

let waiting: (() => void)[] = [];

/** Runs `retry` once, when the network is back or the user returns to the app. */
export function retryLater(retry: () => void) {
  waiting.push(retry);
}

export function runRetries() {
  const due = waiting;
  waiting = [];
  for (const retry of due) retry();
}

AppState.addEventListener('change', (state) => state === 'active' && runRetries());
