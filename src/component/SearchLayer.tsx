import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { AppImages } from './zvComponent/images';
import { SearchBarModal } from './zvComponent/search/SearchBarModal';

export interface SearchLayerHandle {
  /** Answers false for the icon that calls it: the layer covers the icon, whose next press counts again. */
  open(): false;
  close(): void;
}

interface SearchLayerProps {
  ref?: Ref<SearchLayerHandle>;
  /** The text with which the search opens. The list's next request carries it. */
  keyword: string;
  /** What "取消" puts back in place of another text. Without it the typed text stays. */
  appliedKeyword?: string;
  placeholder: string;
  /** The user has left the search with another text, or emptied it. */
  onChangeKeyword: (keyword: string) => void;
  /** Runs after the clear button has emptied the word, for lists that reload then. */
  onClear?: () => void;
  /** What "取消" does instead of putting back the word. */
  onCancel?: () => void;
  /** The user wants the list for that word. */
  onSearch: (keyword: string) => void;
}

/** The icon that opens the search. It has the theme colour while a word narrows the list. */
export const searchIcon = (appliedKeyword: string | undefined) =>
  appliedKeyword?.trim() ? AppImages.searchIconSelected : AppImages.blackSearchIcon;

/** What a list puts above itself to be searched. The page's header opens it. */
export function SearchLayer(props: SearchLayerProps) {
  const { ref, keyword, appliedKeyword, placeholder, onChangeKeyword, onClear, onCancel, onSearch } = props;
  /** Undefined while the search is closed. A letter redraws the field, and no list. */
  const [typed, setTyped] = useState<string>();
  /** On phones, the last letters and the search key may arrive before anything is redrawn. */
  const newest = useRef('');
  const type = (text: string) => {
    newest.current = text;
    setTyped(text);
  };
  const leave = (text = newest.current) => {
    setTyped(undefined);
    if (text !== keyword) onChangeKeyword(text);
  };
  useImperativeHandle(ref, () => ({
    open() {
      type(keyword);
      return false;
    },
    close() {
      if (typed !== undefined) leave();
    },
  }));
  return (
    <SearchBarModal
      searchBarVisible={typed !== undefined}
      searchText={typed}
      placeholder={placeholder}
      reloadSearchText={type}
      closeSearch={() => leave()}
      onClear={() => {
        onChangeKeyword('');
        onClear?.();
      }}
      onCancel={() => {
        // An emptied search stays empty.
        leave(newest.current && appliedKeyword);
        onCancel?.();
      }}
      operateGoSearch={() => onSearch(newest.current)}
    />
  );
}
