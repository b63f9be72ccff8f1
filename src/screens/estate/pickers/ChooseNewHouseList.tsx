/*
 * Lets the user search the known projects and hands the picked one to the page that opened this
 * picker. Typed text becomes the request's newHouseName beside the paging fields, and the rows
 * come back through the shared list hook into the pick page. Picking a row ends the visit.
 */
import { useSearchedList } from '@/component/lists/useSearchedList';
import { PickedText } from '@/component/records/PickedSheet';
import { PickOnePage } from '@/component/records/PickOnePage';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { EstateApi } from '@/data/estate/EstateApi';

/** Chooses an estate to add from the backend's list of known projects, 楼盘字典. */
export default function ChooseNewHouseList() {
  const { title = '', callBackFun } = useParams('ChooseNewHouseList');
  const { search, keyword, list } = useSearchedList({
    reloadOn: ['estates'],
    // Takes the keyword out of the query because the backend expects it under another name; the
    // remaining paging fields pass through unchanged.
    request: ({ keyword, ...paging }) =>
      EstateApi.postDictionaryNewHouseList({ ...paging, newHouseName: keyword }),
    keepPreviousRows: true,
    keyOf: ({ id }) => id,
  });
  return (
    <PickOnePage
      {...list}
      header={{ title: `新增${title}` }}
      search={{ ...search, placeholder: '搜索楼盘、楼盘地址' }}
      keyword={keyword}
      onEndReachedThreshold={0.2}
      renderRow={({ newHouseName, newHouseAddress }) => (
        <PickedText title={newHouseName} detail={newHouseAddress} />
      )}
      onPick={(entry) => {
        // Hands over the whole row, not just its id, before this page closes.
        callBackFun(entry);
        NavigationService.goBack();
      }}
    />
  );
}
