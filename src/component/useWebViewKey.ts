import { useState } from 'react';
import { AppState } from 'react-native';

/**
 * Android can't reuse a web view once the system has killed its process: a new key mounts a new one. In the
 * background that would soon be killed too, so it waits. Returns the key, and the view's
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
