import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { RecordKind } from '@/core/events';
import type { KeyOf, PageReply, Paging } from '@/core/lists/pagedList';
import { usePagedList } from '@/core/lists/usePagedList';
import { normalizeKeyword } from '@/utils/normalizeInput';
import { RefreshState } from '@/utils/RefreshState';
import { RegularUtil } from '@/utils/RegularUtil';

interface SearchedListOptions<Row> {
  /** Reloads when records of these kinds change. */
  reloadOn: readonly RecordKind[];
  request: (query: { keyword: string } & Paging) => Promise<PageReply<Row>>;
  /** Rejects typed text that contains ASCII punctuation. */
  rejectsPunctuation?: boolean;
  /** Searches whenever the user pauses in typing, instead of waiting for the search key. */
  debounced?: boolean;
  size?: number;
  /** Keeps the rows during a pull-to-refresh with the same keyword. */
  keepPreviousRows?: boolean;
  keyOf: KeyOf<Row>;
  /** Rows that are always first. */
  pinned?: Row[];
  /** Loads nothing before the first search (`search`), or without a keyword (`keyword`). */
  awaits?: 'search' | 'keyword';
}

/**
 * A `usePagedList`, together with the props for its search field. A search or pull-to-refresh applies the
 * typed text.
 */
export function useSearchedList<Row>({
  request,
  rejectsPunctuation,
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
    setHasSearched(awaits !== 'keyword' || !!wanted);
    // Searching for the same keyword again keeps the scroll position.
    if (wanted === keyword && list.refreshState !== RefreshState.HeaderRefreshing) reload();
    else restart();
  };
  return {
    /** The last searched keyword. */
    keyword,
    hasSearched,
    changeRows,
    /** Reloads the rows and keeps the scroll position. */
    reload,
    search: {
      text: typed,
      onChangeText: (text: string) => {
        if (rejectsPunctuation && RegularUtil.hasPunctuation(normalizeKeyword(text))) return false;
        setTyped(text);
      },
      onSearch: () => search(typed),
      onClear: () => {
        setTyped('');
        search('');
      },
    },
    /** Runs on "取消": puts the last searched keyword back into the field. */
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
