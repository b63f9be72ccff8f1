/*
 * Keeps the text being typed apart from the word that the list is queried with, so keystrokes
 * alone leave the query as it is. Submitting, clearing, cancelling or pulling down the list copies
 * the text into the query.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { SearchBar } from '@/component/zvComponent/search/SearchBar';
import type { PageReply, Paging } from '@/store/pagedList';
import { usePagedList } from '@/store/usePagedList';

/** A list to pick from, and the bar that searches it. */
export function useSearchedList<Row>(
  placeholder: string,
  request: (query: Paging & { word: string }) => Promise<PageReply<Row>>,
) {
  const [typed, setTyped] = useState('');
  const [word, setWord] = useState('');
  const { list, refresh } = usePagedList({ query: { word }, request, size: 20 });
  // An unchanged `word` leaves the query the same, so submitting "a" twice needs the explicit
  // refresh to load again.
  const search = (wanted: string) => {
    setTyped(wanted);
    if (wanted === word) refresh();
    else setWord(wanted);
  };
  const searchBar = (
    <SearchBar
      text={typed}
      placeholder={placeholder}
      onChangeText={setTyped}
      onClear={() => search('')}
      onSubmit={() => search(typed)}
      onCancel={() => {
        Keyboard.dismiss();
        if (typed || word) search('');
      }}
    />
  );
  return { searchBar, list: { ...list, onHeaderRefresh: () => search(typed) } };
}
