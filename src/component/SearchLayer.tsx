import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { AppImages } from './zvComponent/images';
import { SearchBarModal } from './zvComponent/search/SearchBarModal';

export interface SearchLayerHandle {
  /** Answers false for the icon that calls it: the layer covers the icon, whose next press counts again. */
  open(): false;
  close(): void;
}

interface SearchLayerProps {
  ref?: Ref<SearchLayerHandle>;
  /** What is typed. The list's next request carries it. */
  word?: string | null;
  /** What "取消" puts back. Without it the typed text stays. */
  wordInForce?: string;
  placeholder: string;
  /** Returning false refuses the change. */
  onChangeWord: (word: string) => unknown;
  /** Runs after the clear button has emptied the word, for lists that reload then. */
  onClear?: () => void;
  /** What "取消" does instead of putting back the word. */
  onCancel?: () => void;
  /** The user wants the list for the present word. */
  onSearch: () => void;
  /** Results that show below the bar while the user types. */
  children?: ReactNode;
}

/** The icon that opens the search. It has the theme colour while a word narrows the list. */
export const searchIcon = (wordInForce: string | undefined) =>
  wordInForce?.trim() ? AppImages.searchIconSelected : AppImages.blackSearchIcon;

/** What a list puts above itself to be searched. The page's header opens it. */
export function SearchLayer({ ref, word, wordInForce, onChangeWord, onSearch, ...others }: SearchLayerProps) {
  const [visible, setVisible] = useState(false);
  useImperativeHandle(
    ref,
    () => ({
      open() {
        setVisible(true);
        return false;
      },
      close: () => setVisible(false),
    }),
    [],
  );
  return (
    <SearchBarModal
      searchBarVisible={visible}
      searchText={word}
      reloadSearchText={onChangeWord}
      closeSearch={() => setVisible(false)}
      onCancel={() => {
        if (wordInForce !== undefined && wordInForce !== word) onChangeWord(wordInForce);
      }}
      operateGoSearch={onSearch}
      {...others}
    />
  );
}
