import { useState } from 'react';
import { AppState } from 'react-native';

/**
 * Replaces a web view after Android has killed its process. Returns the web view's `key` and
 * `onRenderProcessGone`. In the background, a new process would soon be killed, too, so the replacement waits
 * until the app returns.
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
