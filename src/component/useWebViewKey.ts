import { useState } from 'react';
import { AppState } from 'react-native';

/**
 * Returns a web view's `key` and `onRenderProcessGone`. Android can't reuse a web view once the system has
 * killed its process, so a new key mounts another one. In the background, the system would soon kill that
 * one, too, so the key then changes only when the app returns.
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
