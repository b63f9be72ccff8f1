/*
 * Connects the search bar to the list of the page that shows it. Each accepted text goes up
 * through `onType` and returns as `text`, while the results come from the caller's `list`; this
 * component keeps no state. With an empty text no names are shown.
 */
import { NameList } from '@/component/NameList';
import { SearchBarModal } from '@/component/zvComponent/search/SearchBarModal';
import type { usePagedList } from '@/core/lists/usePagedList';
import { NavigationService } from '@/core/NavigationService';
import type { NewHouseListItem } from '@/data/house/HouseApi';
import { RegularUtil } from '@/utils/RegularUtil';

interface HouseSearchProps {
  isOpen: boolean;
  text: string;
  /**
   * Called only with text that has no punctuation; other input is dropped and `text` stays as it
   * was.
   */
  onType: (text: string) => void;
  /** Reloads the list at once. */
  onSearch: () => void;
  onClose: () => void;
  list: ReturnType<typeof usePagedList<NewHouseListItem, object>>['list'];
}

/** Filters the tab's list by a text, and shows the matching names. */
export function HouseSearch({ isOpen, text, onType, onSearch, onClose, list }: HouseSearchProps) {
  return (
    <SearchBarModal
      searchBarVisible={isOpen}
      searchText={text}
      placeholder="请输入楼盘名称、区域"
      reloadSearchText={(typed) => !RegularUtil.hasPunctuation(typed) && onType(typed)}
      onClear={onSearch}
      closeSearch={onClose}
      operateGoSearch={onSearch}
    >
      {text !== '' && (
        <NameList
          {...list}
          keyword={text}
          onChoose={({ houseId }) => {
            // The search closes only if `goPage` returns a truthy value; otherwise the user keeps
            // the text and the results.
            if (NavigationService.goPage({ id: houseId, otherPageName: 'HouseSearchDetail' }, 'HouseDetail'))
              onClose();
          }}
        />
      )}
    </SearchBarModal>
  );
}
