/*
 * Wires the store list to multi-selection and hands the picked stores over for a change of
 * operator. One useRowPicking call supplies what the tab needs for picking: pickOf feeds the
 * cards, while note and bottomBar go into the tab itself. Selection takes its row key from
 * innerStoreLists, the definition that also drives the tabs.
 */
import { FilteredTabs } from '@/component/lists/FilteredTabs';
import { useRowPicking } from '@/component/lists/useRowPicking';
import { NavigationService } from '@/core/NavigationService';
import { usePageViewWhileMounted } from '@/core/usePageView';
import { InnerCanalStoreApi } from '@/data/innerCanalManager/stores/InnerCanalStoreApi';
import { innerStoreLists } from '@/data/innerCanalManager/stores/lists';
import { StoreCard } from './StoreCard';

/** The stores of the inner channel. Several can be assigned to another operator at once. */
export default function InnerCanalStoreList() {
  usePageViewWhileMounted({
    pageName: 'InnerCanalStoreList',
    pageUrl: './innerCanalManager/innerCanalStoreList',
  });
  const { pickOf, note, bottomBar } = useRowPicking({
    keyOf: innerStoreLists.keyOf,
    summary: ({ storeName, storeAddress }) => ({ title: storeName, detail: storeAddress }),
    rowName: '门店',
    subject: '内渠运营',
    grant: 'innerCanalStoreChangeOperateBtn',
    confirmText: '确定',
    read: ({ storeId }) => InnerCanalStoreApi.getStoreDetail(storeId),
    // Only the ids of the stores cross to the next page: picking stores 7 and 9 gives storeIdList
    // [7, 9]. The hook's onDone and onApiError travel along in the params, so that page can report
    // the outcome.
    change: (picked, { onDone, onApiError }) =>
      NavigationService.goPage(
        {
          storeIdList: picked.map(({ storeId }) => storeId),
          enterFromList: true,
          callbackFun: onDone,
          onApiError,
        },
        'InnerCanalStoreChangeOperate',
      ),
  });
  return (
    <FilteredTabs
      definition={innerStoreLists}
      title="内渠门店"
      placeholder="请输入门店名称、品牌、区域、商圈、门店地址、运营姓名/电话、负责人姓名/电话"
      tabs={[
        {
          title: '内渠门店',
          kind: 'store',
          skeleton: 'estateOperationList',
          renderCard: (store) => <StoreCard store={store} pick={pickOf(store)} />,
          note,
          bottomBar,
        },
      ]}
    />
  );
}
