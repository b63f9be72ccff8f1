/*
 * Lets the user search the operators and pick a new one for a store, or for several stores chosen
 * in a list. `useReplacement` supplies the present operator, who is pinned in the list and can't
 * be picked again. A pick goes through `change`, which asks for confirmation, sends the request
 * and returns to the previous page.
 */
import { useState } from 'react';
import { useSearchedList } from '@/component/lists/useSearchedList';
import { PickOnePage } from '@/component/records/PickOnePage';
import { useRowsLeft } from '@/component/records/usePicks';
import { useReplacement } from '@/component/records/useReplacement';
import { NO_VALUE_TEXT } from '@/component/zvComponent/forms/InfoRow';
import { useParams } from '@/core/hooks';
import { mapRows } from '@/core/lists/pagedList';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { InnerCanalStoreApi } from '@/data/innerCanalManager/stores/InnerCanalStoreApi';
import type { InnerCanalOperator } from '@/data/innerCanalManager/stores/types';

/**
 * Gives an operator the `id` that the list uses as its key. A missing `operateUserId` becomes an
 * empty string.
 */
const withId = (operator: InnerCanalOperator) => ({ ...operator, id: operator.operateUserId ?? '' });

/** Assigns another operator to one or several stores. */
export default function InnerCanalStoreChangeOperate() {
  const {
    id: storeId = '',
    operateItem,
    storeIdList: picked = [],
    enterFromList,
    callbackFun,
    onApiError,
  } = useParams('InnerCanalStoreChangeOperate');
  // Starts with the stores picked in the list and may shrink after a failed request.
  const [storeIdList, setStoreIdList] = useState(picked);
  // Narrows the selection to the stores in `left`, so that another attempt sends those instead of
  // the original selection.
  const dropChanged = useRowsLeft(onApiError, storeIdList.length, (left) =>
    setStoreIdList(left.map((store) => store.storeId)),
  );
  // `operateItem` is what the previous page already knew about the operator; `load` can fetch the
  // store's details by id.
  const { present, replace } = useReplacement<InnerCanalOperator>({
    shown: operateItem ?? {},
    load: () => InnerCanalStoreApi.getStoreDetail(storeId),
    idOf: ({ operateUserId }) => operateUserId,
  });
  // An empty id counts as no operator. Otherwise it would equal the empty id from `withId`, and an
  // empty entry would be pinned to the list.
  const presentId = present.operateUserId || undefined;
  const { search, keyword, list } = useSearchedList({
    reloadOn: ['partners', 'orders'],
    debounced: true,
    size: 15,
    pinned: presentId ? [withId(present)] : undefined,
    // The list calls the search text `keyword` and the backend `searchText`, so it is renamed
    // here.
    request: async ({ keyword: searchText, ...paging }) => {
      const answer = await InnerCanalStoreApi.getOperators({ ...paging, searchText });
      return mapRows(answer, withId);
    },
    keyOf: ({ id }) => id,
  });

  // With `enterFromList`, one request covers the stores in `storeIdList`. Otherwise the single
  // `storeId` is changed, wrapped in `replace` so that `useReplacement` takes part in the change.
  // The check compares with the present operator, whose name can be missing, as can that of the
  // new one; the question then leaves it out.
  const change = ({ id: operateUserId, operateUserName }: ReturnType<typeof withId>) =>
    runAction({
      checks: [[operateUserId === presentId, '与当前运营相同']],
      question: operateUserName ? `是否更换运营为 ${operateUserName}` : '是否更换运营',
      confirmText: '确定',
      loading: '更换中...',
      request: enterFromList
        ? () => InnerCanalStoreApi.changeOperators({ operateUserId, storeIdList })
        : replace(() => InnerCanalStoreApi.changeOperator({ operateUserId, storeId })),
      success: '更换成功',
      failure: '更换失败',
      onSuccess: callbackFun,
      onApiError: dropChanged,
      next: NavigationService.goBack,
    });

  return (
    <PickOnePage
      {...list}
      header={{ title: '更换运营' }}
      search={{ ...search, placeholder: '请输入运营名称' }}
      keyword={keyword}
      keepsTitles
      columns={[
        { title: '姓名', text: ({ operateUserName }) => operateUserName },
        { title: '电话号码', text: ({ operateUserPhone }) => operateUserPhone || NO_VALUE_TEXT },
        { title: '系统号', text: ({ operateUserCode }) => operateUserCode || NO_VALUE_TEXT },
      ]}
      current={presentId}
      onPick={change}
    />
  );
}
