import { useState } from 'react';
import { AppState } from 'react-native';

/**
 * Android can't use a web view again once the system has ended its process: another key draws a new one. In the
 * background that would soon end like the one before. Answers with the key, and with what the view calls.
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
