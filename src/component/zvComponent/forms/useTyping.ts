import { useState } from 'react';
import type { TextInputChangeEvent } from 'react-native';
import { changeBetween } from './typed';

/** Pinyin, its separators, bopomofo and strokes: what stands in a field until a character is chosen. */
const MARKED = /[a-z\u2006'\u3105-\u312f\u31c0-\u31e3]/i;

/**
 * Phones don't tell that an input method is at work, and another text than the typed one would end its work. So what
 * may still become characters stays in sight as it is, until a character is chosen or the user leaves the field.
 * `report` answers with the text that the field will hold.
 */
export function useTyping(text: string, report: (typed: string) => string) {
  const [draft, setDraft] = useState<{ typed: string; held: string }>();
  const shown = draft?.held === text ? draft.typed : text;
  return {
    value: shown,
    onChange({ nativeEvent: { text: typed } }: TextInputChangeEvent) {
      const { inserted } = changeBetween(shown, typed);
      const held = report(typed);
      const isMarked = inserted ? MARKED.test(inserted) : shown !== text;
      setDraft(isMarked ? { typed, held } : undefined);
    },
    onEndEditing: () => setDraft(undefined),
  };
}
