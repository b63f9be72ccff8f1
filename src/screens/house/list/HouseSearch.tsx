import { NameList } from '@/component/NameList';
import { SearchBarModal } from '@/component/zvComponent/search/SearchBarModal';
import { NavigationService } from '@/core/NavigationService';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { RegularUtil } from '@/utils/RegularUtil';

const restart = () => actions.getHouseList();
const close = () => actions.closeHouseListAllSearchModal();

/** Narrows the tab's list by a text, and shows the names that are left. */
export function HouseSearch() {
  const { openModal, searchText, houseList, refreshState } = useSlice('houseList');
  return (
    <SearchBarModal
      searchBarVisible={openModal === 'search'}
      searchText={searchText}
      placeholder="请输入楼盘名称、区域"
      reloadSearchText={(text) => {
        if (RegularUtil.hasPunctuation(text)) return false;
        actions.houseListChangePara('searchText', text);
        actions.getHouseList('typing');
      }}
      onClear={restart}
      closeSearch={close}
      operateGoSearch={restart}
    >
      {searchText !== '' && (
        <NameList
          keyword={searchText}
          keyExtractor={({ houseId }) => houseId}
          data={houseList}
          refreshState={refreshState}
          onHeaderRefresh={restart}
          onFooterRefresh={() => actions.getHouseList('load')}
          onChoose={({ houseId }) => {
            if (NavigationService.goPage({ id: houseId, otherPageName: 'HouseSearchDetail' }, 'HouseDetail'))
              close();
          }}
        />
      )}
    </SearchBarModal>
  );
}
