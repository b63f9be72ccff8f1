import { useState } from 'react';
import type { PageReply, Paging } from '@/store/pagedList';
import { usePagedList } from '@/store/usePagedList';

/** A picker's list. What the user types counts from the next search or pull-down on. */
export function useSearchedList<Row>(request: (query: { text: string } & Paging) => Promise<PageReply<Row>>) {
  const [typed, setTyped] = useState('');
  const [text, setText] = useState('');
  const { list, refresh } = usePagedList({ query: { text }, request, size: 20, keepRows: true });
  const search = (wanted = typed) => {
    if (wanted === text) refresh();
    else setText(wanted);
  };
  return { typed, setTyped, search, list: { ...list, onHeaderRefresh: () => search() } };
}
