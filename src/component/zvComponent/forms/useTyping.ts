import { useEffect, useState } from 'react';
import type { TextInputChangeEvent } from 'react-native';
import { changeBetween } from './typed';

/** Pinyin, its separators, bopomofo and strokes: what stands in a field until a character is chosen. */
const MARKED = /[a-z\u2006'\u3105-\u312f\u31c0-\u31e3]/i;

interface Draft {
  /** What stands in the field. */
  shown: string;
  /** What its owner holds for it. */
  held: string;
  /** What he held before, as long as he may not have heard of the new text. */
  former?: string;
  /** The text as it was when the input method took up its work. */
  start?: string;
}

/** Characters are chosen one after the other: what comes after the newest one still waits for its own. */
function isHalfChosen(start: string, typed: string, { head, inserted }: { head: string; inserted: string }) {
  const composed = changeBetween(start, typed);
  const rest = typed.slice(head.length + inserted.length, typed.length - composed.tail.length);
  return MARKED.test(rest.charAt(0));
}

/**
 * Phones don't tell that an input method is at work, and another text than the typed one would end its work. So what
 * may still become characters stays in sight as it is, until a character is chosen or the user leaves the field.
 * `report` answers with the text that the field will hold. Above a page its owner is drawn later than the field: the
 * field never goes back to the older text meanwhile, since the caret would be lost.
 */
export function useTyping(text: string, report: (typed: string) => string) {
  const [draft, setDraft] = useState<Draft>();
  const isOwn = draft && (draft.held === text || draft.former === text);
  const shown = isOwn ? draft.shown : text;

  // By now its owner has answered, or leaves the text as it was.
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
