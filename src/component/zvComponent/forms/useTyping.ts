import { useEffect, useState } from 'react';
import type { TextInputChangeEvent } from 'react-native';
import { changeBetween } from './typed';

/** What Chinese input methods type until a character is chosen: pinyin, separators, bopomofo, strokes. */
const MARKED = /[a-z\u2006'\u3105-\u312f\u31c0-\u31e3]/i;

interface Draft {
  /** The text in the field. */
  shown: string;
  /** What `report` returned for the typed text. */
  held: string;
  /** The parent's text before the change. It is ignored until the parent has re-rendered. */
  former?: string;
  /** The text before the input method began to compose. */
  start?: string;
}

/** Whether only a part of the pinyin has become Chinese characters, as in "你hao" for "nihao". */
function isHalfChosen(start: string, typed: string, { head, inserted }: { head: string; inserted: string }) {
  const composed = changeBetween(start, typed);
  const rest = typed.slice(head.length + inserted.length, typed.length - composed.tail.length);
  return MARKED.test(rest.charAt(0));
}

/**
 * Leaves text uncorrected while it may still become Chinese characters. A correction would interrupt the
 * input method, and phones don't report when it is composing. `report` receives the typed text and returns
 * the corrected one. The field doesn't wait for its parent to re-render, or the caret would move.
 */
export function useTyping(text: string, report: (typed: string) => string) {
  const [draft, setDraft] = useState<Draft>();
  const isOwn = draft && (draft.held === text || draft.former === text);
  const shown = isOwn ? draft.shown : text;

  // The parent has re-rendered by now, so `former` is no longer needed.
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
