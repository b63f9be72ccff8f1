import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { RecordKind } from '@/core/events';
import type { KeyOf, PageReply, Paging } from '@/store/pagedList';
import { usePagedList } from '@/store/usePagedList';
import { RegularUtil } from '@/utils/RegularUtil';
import { readWord } from '@/utils/readNumbers';

interface SearchedListOptions<Row> {
  /** The kinds of records whose changes the rows show. */
  shows: readonly RecordKind[];
  request: (query: { word: string } & Paging) => Promise<PageReply<Row>>;
  /** A text with ASCII marks isn't taken. */
  refusesMarks?: boolean;
  /** Searches whenever the user pauses in typing, instead of waiting for the search key. */
  isLive?: boolean;
  size?: number;
  /** The old rows stay until the same search is answered anew. */
  keepRows?: boolean;
  /** What a row is known by, however else it changes. */
  keyOf: KeyOf<Row>;
  /** Rows that stand first whatever the backend finds. */
  pinned?: Row[];
  /** Nothing is asked for before the first search, or without a word. */
  awaits?: 'search' | 'word';
}

const PAUSE = 400;

/**
 * The `usePagedList` to pick from, and what its search field needs. What is typed counts from the next search or
 * pull-down on.
 */
export function useSearchedList<Row>({
  request,
  isLive,
  refusesMarks,
  size = 20,
  awaits,
  ...others
}: SearchedListOptions<Row>) {
  const [typed, setTyped] = useState('');
  /** Nothing while there is no search. */
  const [asked, setAsked] = useState(awaits ? undefined : '');
  const word = asked ?? '';
  const hasSearched = asked !== undefined;
  const { list, reload, changeRows } = usePagedList({
    query: { word },
    word,
    request,
    size,
    enabled: hasSearched,
    ...others,
  });
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  const search = (text: string) => {
    clearTimeout(pause.current);
    const wanted = readWord(text);
    if (awaits === 'word' && !wanted) setAsked(undefined);
    else if (wanted === asked) reload();
    else setAsked(wanted);
  };
  return {
    /** The word for which the list was last searched. */
    word,
    hasSearched,
    changeRows,
    /** Brings up to date what the list shows. */
    reload,
    search: {
      text: typed,
      onChangeText: (text: string) => {
        if (refusesMarks && RegularUtil.hasPunctuation(readWord(text))) return false;
        setTyped(text);
        clearTimeout(pause.current);
        if (isLive) pause.current = setTimeout(() => setAsked(readWord(text)), PAUSE);
      },
      onSearch: () => search(typed),
      onClear: () => {
        setTyped('');
        search('');
      },
    },
    /** For a field with "取消": puts back the word in force. */
    cancel: () => {
      Keyboard.dismiss();
      setTyped(word);
    },
    list: {
      ...list,
      onHeaderRefresh: () => (readWord(typed) === asked ? list.onHeaderRefresh() : search(typed)),
    },
  };
}
