import { useLayoutEffect, useRef, useState } from 'react';
import type { TextInputChangeEvent } from 'react-native';

/** A browser puts the caret at the end of another text than the typed one. It stays before what comes after it. */
function keepCaret(field: HTMLInputElement, held: string) {
  const { value, selectionStart } = field;
  if (held === value || selectionStart === null) return;
  const place = Math.max(0, held.length - (value.length - selectionStart));
  // By then the field has its text.
  queueMicrotask(() => field.value === held && field.setSelectionRange(place, place));
}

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
