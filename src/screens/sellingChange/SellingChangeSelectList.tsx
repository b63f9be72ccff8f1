import { useEffect, useEffectEvent, useState } from 'react';
import { PickPage } from '@/component/records/PickPage';
import { readPicks } from '@/component/records/usePicks';
import { Toast } from '@/component/zvComponent/layers/Toast';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { requestSellingChange } from '@/state/sellingChange/requestSellingChange';
import type { SellingChangeSaleOrderRow } from '@/state/sellingChange/types';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { SoldHomeCard } from './SoldHomeCard';

/** The sales that can be corrected. Those picked are corrected together. */
export default function SellingChangeSelectList() {
  const { tabIndex, tabText } = useParams('SellingChangeSelectList');
  const {
    addChangeSelectListData,
    addChangeSelectListLoading,
    addChangeSelectListSearchText,
    addChangeSelectListWordInForce,
  } = useSlice('sellingChange');
  const [picked, pick] = useState<SellingChangeSaleOrderRow[]>([]);

  const restart = () => {
    actions.refreshSellingChangeSelectList(tabIndex);
  };
  const start = useEffectEvent(restart);
  useEffect(() => {
    start();
    return () => {
      actions.clearSellingChangeSelectAddList();
    };
  }, []);

  const search = (text: string) => {
    actions.updateSellingChangeParam('addChangeSelectListSearchText', text, text ? undefined : restart);
  };
  const goNext = () => {
    if (!picked.length) return Toast.show('请先选中成销单');
    const selectedIdList = picked.map(({ id }) => id);
    NavigationService.goPage({ tabIndex, tabText, selectedIdList, onRefused }, 'SellingChangeDetail');
  };
  const onRefused = async () => {
    const request = requestSellingChange({ tabIndex, sellIds: picked.map(({ id }) => id) });
    const update = await readPicks(picked, {
      keyOf: ({ id }) => id,
      nameOf: ({ newHouseName }) => newHouseName,
      async read({ id }) {
        const left = [await request].flat();
        return left.some((change) => change?.sellId === id) ? undefined : null;
      },
    });
    pick(update);
  };
  return (
    <PickPage
      title={`新增${tabText}`}
      search={{
        text: addChangeSelectListSearchText,
        placeholder: '请输入楼盘名称、地址、客源姓名、经纪人姓名、报备单号',
        onChangeText: search,
        onSearch: restart,
      }}
      data={addChangeSelectListData}
      refreshState={addChangeSelectListLoading}
      searchedFor={addChangeSelectListWordInForce}
      onRefresh={restart}
      onReload={() => actions.reloadSellingChangeSelectList(tabIndex)}
      onFooterRefresh={() => actions.loadSellingChangeSelectList()}
      keyExtractor={({ id }) => id}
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
