import { useLayoutEffect, useRef, useState } from 'react';
import type { TextInputChangeEvent } from 'react-native';

/** While an input method is at work, its text stands in the field and nobody else learns of it. */
export function useTyping(text: string, report: (typed: string) => string) {
  const [composed, setComposed] = useState<string>();
  const newest = useRef(report);
  useLayoutEffect(() => {
    newest.current = report;
  });
  return {
    value: composed ?? text,
    onChange(event: TextInputChangeEvent) {
      const typed = event.nativeEvent.text;
      if (!('isComposing' in event.nativeEvent && event.nativeEvent.isComposing)) {
        report(typed);
        return;
      }
      const field = event.target as unknown as HTMLInputElement;
      const finish = () => {
        setComposed(undefined);
        newest.current(field.value);
      };
      if (composed === undefined) field.addEventListener('compositionend', finish, { once: true });
      setComposed(typed);
    },
  };
}
