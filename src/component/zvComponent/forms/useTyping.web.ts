import { useLayoutEffect, useRef, useState } from 'react';
import type { TextInputChangeEvent } from 'react-native';

/** Keeps the caret in place when the app changes the typed text to `held`. Browsers move it to the end. */
function keepCaret(field: HTMLInputElement, held: string) {
  const { value, selectionStart } = field;
  if (held === value || selectionStart === null) return;
  const place = Math.max(0, held.length - (value.length - selectionStart));
  // Waits until React has written `held` into the field.
  queueMicrotask(() => field.value === held && field.setSelectionRange(place, place));
}

/** Reports text only once the input method has finished composing. Until then only the field holds it. */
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
      const field = event.target as unknown as HTMLInputElement;
      if (!('isComposing' in event.nativeEvent && event.nativeEvent.isComposing)) {
        keepCaret(field, report(typed));
        return;
      }
      const finish = () => {
        setComposed(undefined);
        keepCaret(field, newest.current(field.value));
      };
      if (composed === undefined) field.addEventListener('compositionend', finish, { once: true });
      setComposed(typed);
    },
  };
}
