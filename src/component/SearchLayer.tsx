import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { SearchBarModal } from './zvComponent/search/SearchBarModal';

export interface SearchLayerHandle {
  open(): void;
  close(): void;
}

interface SearchLayerProps {
  ref?: Ref<SearchLayerHandle>;
  /** The text that the list's requests carry. It stays when the user cancels. */
  word?: string | null;
  placeholder: string;
  /** Returning false refuses the change. */
  onChangeWord: (word: string) => unknown;
  /** Runs after the clear button has emptied the word, for lists that reload then. */
  onClear?: () => void;
  /** The user wants the list for the present word. */
  onSearch: () => void;
  /** Results that show below the bar while the user types. */
  children?: ReactNode;
}

/** What a list puts above itself to be searched. The page's header opens it. */
export function SearchLayer({ ref, word, onChangeWord, onSearch, ...others }: SearchLayerProps) {
  const [visible, setVisible] = useState(false);
  useImperativeHandle(ref, () => ({ open: () => setVisible(true), close: () => setVisible(false) }), []);
  return (
    <SearchBarModal
      searchBarVisible={visible}
      searchText={word}
      reloadSearchText={onChangeWord}
      closeSearch={() => setVisible(false)}
      operateGoSearch={onSearch}
      {...others}
    />
  );
}
