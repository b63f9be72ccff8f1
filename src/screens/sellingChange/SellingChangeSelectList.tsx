/*
 * Lets the user search sales and pick several of them, then opens the detail page to create
 * changes for those. The paged list and the picks are separate: the list follows the keyword,
 * while `usePicks` holds the chosen rows. Both identify a sale by `id` and load through the same
 * `request`, so a row that is read again has the shape of a listed one.
 */
import { useState } from 'react';
import { PickPage } from '@/component/records/PickPage';
import { usePicks } from '@/component/records/usePicks';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { useParams } from '@/core/hooks';
import type { Paging } from '@/core/lists/pagedList';
import { usePagedList } from '@/core/lists/usePagedList';
import { NavigationService } from '@/core/NavigationService';
import { SellingChangeApi } from '@/data/sellingChange/SellingChangeApi';
import type { SellingChangeSaleOrderRow } from '@/data/sellingChange/types';
import { findRow } from '@/data/stateMent/findRow';
import { SoldHomeCard } from './SoldHomeCard';

/** Picks the sales for which to create changes. */
export default function SellingChangeSelectList() {
  const { tabIndex, tabText } = useParams('SellingChangeSelectList');
  const [keyword, setKeyword] = useState('');
  // Takes the search text as a parameter instead of reading `keyword`, because `read` below
  // searches by the name of a picked sale. The type counts from 1 and the tabs from 0, so tab 2
  // asks for type 3.
  const request = (paging: Paging, searchText: string) =>
    SellingChangeApi.getSellingChangeSelectList({
      ...paging,
      searchText,
      startTime: null,
      endTime: null,
      time: [],
      isCheck: false,
      type: tabIndex + 1,
    });
  const { list, restart } = usePagedList({
    query: {},
    keyword,
    request,
    keyOf: ({ id }) => id,
    reloadOn: ['orders', 'statements'],
  });
  // Reading one sale again means searching by its customer name, or else by the estate name, and
  // then comparing ids, since several sales can share a name. If both names are missing, the
  // search text is empty and the id alone decides.
  const { picked, pick, onApiError } = usePicks<SellingChangeSaleOrderRow>({
    keyOf: ({ id }) => id,
    nameOf: ({ newHouseName }) => newHouseName,
    // The list can't be searched by `id`.
    read: ({ id, customerName, newHouseName }) =>
      findRow(
        (paging) => request(paging, customerName || newHouseName || ''),
        (sale) => sale.id === id,
      ),
  });

  // Without a pick there is only a toast. Otherwise the ids go along, and their presence makes the
  // detail page create changes instead of loading one. `onApiError` travels as a function, so an
  // error there reaches the picks held here.
  const goNext = () => {
    if (!picked.length) return Toast.show('请先选中成销单');
    const selectedIdList = picked.map(({ id }) => id);
    NavigationService.goPage({ tabIndex, tabText, selectedIdList, onApiError }, 'SellingChangeDetail');
  };
  return (
    <PickPage
      title={`新增${tabText}`}
      search={{
        text: keyword,
        placeholder: '请输入楼盘名称、地址、客源姓名、经纪人姓名、报备单号',
        // Typing changes the text, and `onSearch` starts the search. Clearing the field restarts
        // the list at once.
        onChangeText(text) {
          setKeyword(text);
          if (!text) restart();
        },
        onSearch: restart,
      }}
      {...list}
      renderRow={(sale, props) => <SoldHomeCard sale={sale} {...props} />}
      picked={picked}
      onPick={pick}
      countText={(count) => `已选择${count}个成销单`}
      summary={({ newHouseName, subscribeNum }) => ({ title: newHouseName, detail: subscribeNum })}
      onCountPress={goNext}
      actions={[{ text: '下一步', onPress: goNext }]}
    />
  );
}
