import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { RecordKind } from '@/core/events';
import type { KeyOf, PageReply, Paging } from '@/core/lists/pagedList';
import { usePagedList } from '@/core/lists/usePagedList';
import { normalizeKeyword } from '@/utils/normalizeInput';
import { RefreshState } from '@/utils/RefreshState';
import { RegularUtil } from '@/utils/RegularUtil';

interface SearchedListOptions<Row> {
  /** The kinds of records whose changes the rows show. */
  reloadOn: readonly RecordKind[];
  request: (query: { keyword: string } & Paging) => Promise<PageReply<Row>>;
  /** A text with ASCII marks isn't taken. */
  refusesMarks?: boolean;
  /** Searches whenever the user pauses in typing, instead of waiting for the search key. */
  debounced?: boolean;
  size?: number;
  /** The old rows stay until the same search is answered anew. */
  keepPreviousRows?: boolean;
  /** What a row is known by, however else it changes. */
  keyOf: KeyOf<Row>;
  /** Rows that stand first whatever the backend finds. */
  pinned?: Row[];
  /** Nothing is asked for before the first search, or without a word. */
  awaits?: 'search' | 'word';
}

/**
 * The `usePagedList` to pick from, and what its search field needs. What is typed counts from the next search or
 * pull-down on.
 */
export function useSearchedList<Row>({
  request,
  refusesMarks,
  size = 20,
  awaits,
  ...others
}: SearchedListOptions<Row>) {
  const [typed, setTyped] = useState('');
  const [hasSearched, setHasSearched] = useState(!awaits);
  const { list, reload, restart, changeRows, appliedKeyword } = usePagedList({
    query: others.debounced ? { keyword: normalizeKeyword(typed) } : {},
    keyword: typed,
    request: (paging, keyword) => request({ ...paging, keyword }),
    size,
    enabled: hasSearched,
    ...others,
  });
  const keyword = hasSearched ? appliedKeyword : '';

  const search = (text: string) => {
    const wanted = normalizeKeyword(text);
    setHasSearched(awaits !== 'word' || !!wanted);
    // Where nothing new is asked for, the user keeps his place.
    if (wanted === keyword && list.refreshState !== RefreshState.HeaderRefreshing) reload();
    else restart();
  };
  return {
    /** The word for which the list was last searched. */
    keyword,
    hasSearched,
    changeRows,
    /** Brings up to date what the list shows. */
    reload,
    search: {
      text: typed,
      onChangeText: (text: string) => {
        if (refusesMarks && RegularUtil.hasPunctuation(normalizeKeyword(text))) return false;
        setTyped(text);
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
      setTyped(keyword);
    },
    list: {
      ...list,
      onHeaderRefresh: () => (normalizeKeyword(typed) === keyword ? list.onHeaderRefresh() : search(typed)),
    },
  };
}
