import { useState } from 'react';
import { AppState } from 'react-native';

/**
 * Replaces a web view after Android has killed its process. While the app is in the background, this waits
 * for its return, or the new process would soon be killed, too. Returns the web view's `key` and
 * `onRenderProcessGone`.
 */
export function useWebViewKey(onRenewed?: () => void) {
  const [key, setKey] = useState(0);
  const renew = () => {
    setKey((before) => before + 1);
    onRenewed?.();
  };
  const onRenderProcessGone = () => {
    if (AppState.currentState !== 'background') return renew();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      renew();
    });
  };
  return [key, onRenderProcessGone] as const;
}
