import { useEffect, useState } from 'react';
import type { TextInputChangeEvent } from 'react-native';
import { changeBetween } from './typed';

/** Pinyin, its separators, bopomofo and strokes: what a field contains until a character is chosen. */
const MARKED = /[a-z\u2006'\u3105-\u312f\u31c0-\u31e3]/i;

interface Draft {
  /** The text in the field. */
  shown: string;
  /** The value that the owner holds. */
  held: string;
  /** The owner's previous value, until the owner has re-rendered with the new text. */
  former?: string;
  /** The text before the input method began to compose. */
  start?: string;
}

/** Whether pinyin is left after the newest character: characters are chosen one after the other. */
function isHalfChosen(start: string, typed: string, { head, inserted }: { head: string; inserted: string }) {
  const composed = changeBetween(start, typed);
  const rest = typed.slice(head.length + inserted.length, typed.length - composed.tail.length);
  return MARKED.test(rest.charAt(0));
}

/**
 * Keeps text that may still become Chinese characters as typed, until a character is chosen or the user
 * leaves the field: phones don't report that an input method is composing, and changing the text would end
 * the composition. `report` receives the typed text and returns the field's new one. The field shows that at
 * once, even if its owner re-renders later, as in an overlay: the old text would move the caret.
 */
export function useTyping(text: string, report: (typed: string) => string) {
  const [draft, setDraft] = useState<Draft>();
  const isOwn = draft && (draft.held === text || draft.former === text);
  const shown = isOwn ? draft.shown : text;

  // By now the owner has re-rendered, or has kept the old text.
  useEffect(() => {
    if (draft?.former !== undefined)
      setDraft(draft.start === undefined ? undefined : { ...draft, former: undefined });
  }, [draft]);

  return {
    value: shown,
    onChange({ nativeEvent: { text: typed } }: TextInputChangeEvent) {
      const change = changeBetween(shown, typed);
      const start = (isOwn ? draft.start : undefined) ?? shown;
      const held = report(typed);
      const isMarked = change.inserted
        ? MARKED.test(change.inserted) || isHalfChosen(start, typed, change)
        : shown !== text;
      setDraft({ shown: isMarked ? typed : held, held, former: text, start: isMarked ? start : undefined });
    },
    onEndEditing: () => setDraft(undefined),
  };
}
