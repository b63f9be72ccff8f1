import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { AppImages } from './zvComponent/images';
import { SearchBarModal } from './zvComponent/search/SearchBarModal';

export interface SearchLayerHandle {
  /** Returns false so that `PressableThrottle` accepts the search icon's next press at once. */
  open(): false;
  close(): void;
}

interface SearchLayerProps {
  ref?: Ref<SearchLayerHandle>;
  /** The text with which the search opens. Changing it doesn't reload the list. */
  keyword: string;
  /** "取消" restores this keyword unless the field has been cleared. If undefined, the typed text stays. */
  appliedKeyword?: string;
  placeholder: string;
  /** Receives a changed text when the search closes, and '' when the clear button is pressed. */
  onChangeKeyword: (keyword: string) => void;
  /** Runs after a press on the clear button, so that the list can reload at once. */
  onClear?: () => void;
  /** Runs after "取消" has closed the search. */
  onCancel?: () => void;
  onSearch: (keyword: string) => void;
}

/** The icon that opens the search, in the theme colour while a keyword is applied. */
export const searchIcon = (appliedKeyword: string | undefined) =>
  appliedKeyword?.trim() ? AppImages.searchIconSelected : AppImages.blackSearchIcon;

/** The search overlay of a list, opened from the page's header. */
export function SearchLayer(props: SearchLayerProps) {
  const { ref, keyword, appliedKeyword, placeholder, onChangeKeyword, onClear, onCancel, onSearch } = props;
  /** Undefined while the search is closed. Kept here so that typing doesn't re-render the list. */
  const [typed, setTyped] = useState<string>();
  /** The latest text. On phones, the search key may be pressed before the last letters are rendered. */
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
        // If the user has cleared the field, it stays empty.
        leave(newest.current && appliedKeyword);
        onCancel?.();
      }}
      operateGoSearch={() => onSearch(newest.current)}
    />
  );
}
