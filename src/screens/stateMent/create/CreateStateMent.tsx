/*
 * Lists the sales that can be settled and keeps the picked ones in the `createStateMent` slice of
 * the store. Opened without an estate, it previews the picks in `EditStateMent` or submits them
 * directly as a new statement. Opened with `selectedHouseId`, it lists that estate's sales and
 * returns the picks through `callBackClick`. The picks outlive a search or a reload of the list,
 * and are cleared when the page unmounts.
 */
import { useEffect, useState } from 'react';
import { PickPage } from '@/component/records/PickPage';
import { useParams } from '@/core/hooks';
import { usePagedList } from '@/core/lists/usePagedList';
import { NavigationService } from '@/core/NavigationService';
import { StateMentApi } from '@/data/stateMent/StateMentApi';
import type { SellOrder } from '@/data/stateMent/sales';
import { actions } from '@/store/Actions';
import { appStore, useSlice } from '@/store/appStore';
import { TEXT_COLOR } from '@/utils/ThemeTokens';
import { SellOrderCard } from './SellOrderCard';
import { readSales, submitStateMent } from './submitStateMent';

/**
 * Sales and ids are stored side by side, so both must be replaced together.
 */
const pick = (orders: SellOrder[]) =>
  actions.updateCreateStateMentSelectedData(
    orders,
    orders.map(({ sellId }) => sellId),
  );

/**
 * Makes ids comparable: 7 equals "7", and null equals undefined. `refuse` compares a sale with the
 * first pick only, which is enough because each earlier pick had to match it too.
 */
const agencyOf = ({ cooperativeCompanyId }: SellOrder) => String(cooperativeCompanyId ?? '');

const summaryOf = ({ houseName, subscribeNum }: SellOrder) => ({ title: houseName, detail: subscribeNum });

/** Picks sales for a new statement, or more sales of the same estate for an existing one. */
export default function CreateStateMent() {
  const params = useParams('CreateStateMent');
  // Keeps the params with which the page was opened.
  const [{ selectedHouseId, callBackClick }] = useState(() => params ?? {});
  // `EditStateMent` writes to this slice as well, both to preselect a statement's sales and to
  // remove settled ones.
  const { selectedData, selectedIds } = useSlice('createStateMent');
  const [keyword, setKeyword] = useState('');
  const { rows, list, restart } = usePagedList({
    query: {},
    keyword,
    request: (paging, search) => StateMentApi.getSellList({ ...paging, search, houseId: selectedHouseId }),
    keyOf: ({ sellId }) => sellId,
    reloadOn: ['orders', 'statements'],
  });
  useEffect(
    () => () => {
      // Without this, the next visit would start with the picks of this one.
      actions.resetCreateStateMentData();
    },
    [],
  );

  /** The picked sales, with newer data if the list has reloaded. */
  const asListed = () =>
    selectedData.map((picked) => rows.find(({ sellId }) => sellId === picked.sellId) ?? picked);
  // 1 opens the preview, 2 goes straight to editing. Nothing happens while no sale is picked.
  const preview = (editType: 1 | 2) => {
    if (!selectedIds.length) return;
    NavigationService.goPage({ editType, selectedIds, selectedData: asListed() }, 'EditStateMent');
  };
  const generate = () =>
    submitStateMent({
      orders: asListed(),
      pickedIds: selectedIds,
      async onApiError() {
        // Reads the sales as picked at the time of submission; the resulting `update` can then be
        // applied to a later selection.
        const update = await readSales(selectedData);
        // Updates the current choice, as the user may have picked more sales during the request.
        pick(update(appStore.getState().createStateMent.selectedData));
      },
    });
  const handBack = () => {
    // Navigates first and hands over the picks only if that succeeded, so a refused navigation
    // leaves the statement as it was.
    if (selectedIds.length && NavigationService.goPage({}, 'EditStateMent'))
      callBackClick?.(selectedData, selectedIds);
  };

  return (
    <PickPage
      title={selectedHouseId ? '新增成销单' : '生成对账单'}
      search={{
        text: keyword,
        placeholder: '请输入楼盘名称、地址、客源姓名、经纪人姓名、报备单号、代理商',
        onChangeText: setKeyword,
        onSearch: restart,
      }}
      {...list}
      renderRow={(order, props) => (
        <SellOrderCard order={order} picked={props?.picked} onPick={props?.onPress} />
      )}
      picked={selectedData}
      onPick={pick}
      canPick={({ sellId }) => !!sellId}
      refuse={(order, [first]) =>
        first && agencyOf(first) !== agencyOf(order) && '请选中同一代理商渠道下的成销单'
      }
      countText={(count) => `已选择${count}个成销`}
      // For a new statement, a tap on the count of picked sales opens them in `EditStateMent`.
      {...(selectedHouseId ? { summary: summaryOf } : { onCountPress: () => preview(2) })}
      actions={
        selectedHouseId
          ? [{ text: '保存', onPress: handBack }]
          : [
              { text: '预览对账单', color: TEXT_COLOR.TEXT_VVII_COLOR, onPress: () => preview(1) },
              { text: '生成对账单', onPress: generate },
            ]
      }
    />
  );
}
