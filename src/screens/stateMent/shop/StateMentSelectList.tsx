/*
 * Lets the user search statements, pick several and go on to the preview of their combination. The
 * paged list supplies the rows, `usePicks` holds the picked ones, and `refuse` keeps a pick to one
 * store and one settlement way. The picked rows travel as route parameters, together with
 * `onApiError`, through which the preview page can report a refused combination back to this
 * selection.
 */
import { useState } from 'react';
import { PickPage } from '@/component/records/PickPage';
import { RecordCard } from '@/component/records/RecordCard';
import { usePicks } from '@/component/records/usePicks';
import { Total } from '@/component/settlement/Total';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { usePagedList } from '@/core/lists/usePagedList';
import { NavigationService } from '@/core/NavigationService';
import { findCombinable } from '@/data/stateMent/findCombinable';
import { StateMentApi } from '@/data/stateMent/StateMentApi';
import type { CombinableStateMent } from '@/data/stateMent/sales';

/**
 * Declared outside the component, so the hook gets the same object at each render.
 */
const picks = {
  keyOf: ({ combinationId }: CombinableStateMent) => combinationId,
  nameOf: ({ combinationNo }: CombinableStateMent) => combinationNo,
  read: findCombinable,
};

/**
 * Returns the text that tells why a row can't join the pick, or false if it can. Comparing with
 * the first picked row is enough, since the others had to match it when they were added. With a
 * first row of store A, a row of store B gets the store text, even if its settlement way differs
 * too.
 */
function refuse({ storeId, settlementWay }: CombinableStateMent, [first]: CombinableStateMent[]) {
  // The first row has nothing to match, so it sets the store and settlement way for the rest.
  if (!first) return false;
  if (first.storeId !== storeId) return '请选中同一门店下的结佣单';
  return first.settlementWay !== settlementWay && '请选中同一结佣方式的结佣单';
}

/** Picks statements of one store to be paid together. */
export default function StateMentSelectList() {
  const [keyword, setKeyword] = useState('');
  const { list, restart } = usePagedList({
    query: {},
    keyword,
    request: (paging, search) => StateMentApi.findPageList({ ...paging, search }),
    keyOf: picks.keyOf,
    reloadOn: ['orders', 'statements'],
  });
  const { picked, pick: setPicked, onApiError } = usePicks(picks);
  // Shared by the button and a press on the count. An empty pick ends in a toast, so the preview
  // isn't opened without rows.
  const goOn = () => {
    if (!picked.length) return Toast.show('请先选中结佣单');
    NavigationService.goPage(
      { addcombinationParams: picked, isAdd: true, onApiError },
      'StateMentShopDetail',
    );
  };
  return (
    <PickPage
      title="组合结佣单"
      search={{
        text: keyword,
        placeholder: '请输入楼盘名称、地址、结佣单号、认购编号',
        // Typing only stores the text, and the search waits for `onSearch`. Clearing the field
        // restarts the list at once.
        onChangeText(text) {
          setKeyword(text);
          if (!text) restart();
        },
        onSearch: restart,
      }}
      {...list}
      renderRow={(row, pick) => (
        <RecordCard
          title={row.houseName}
          {...pick}
          rows={[
            { label: '结佣单号', value: row.combinationNo, copy: true },
            { label: '认购编号', value: row.subscribeNum, copy: true },
            { label: '楼盘地址', value: row.houseAddress, lines: 2 },
            { label: '成交门店', value: row.storeName, lines: 3 },
            { label: '结佣方式', value: row.settlementWayDesc },
            { label: '本次总计可结', value: <Total amount={row.totalCommission} /> },
          ]}
        />
      )}
      picked={picked}
      onPick={setPicked}
      refuse={refuse}
      countText={(count) => `已选择${count}个结佣单`}
      summary={({ houseName, combinationNo }) => ({ title: houseName, detail: combinationNo })}
      onCountPress={goOn}
      actions={[{ text: '下一步', onPress: goOn }]}
    />
  );
}
