import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text } from 'react-native';
import { FilteredTabs } from '@/component/lists/StoredTabs';
import { useParams } from '@/core/hooks';
import { OrderKind } from '@/state/estateOperation/codes';
import { recordCreators } from '@/state/innerCanalData/recordCreators';
import { type RecordListName, recordLists } from '@/state/innerCanalData/recordLists';
import type { OperationRecordRow } from '@/state/innerCanalData/types';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { isAnswered } from '@/utils/RefreshState';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { StoreHeaderCard } from '../statistics/StoreHeaderCard';
import { OperationRecordItem } from './OperationRecordItem';

const kinds = [
  { title: '报备', kind: 'report', type: OrderKind.report },
  { title: '带看', kind: 'takeLook', type: OrderKind.takeLook },
  { title: '认购', kind: 'subscribe', type: OrderKind.subscribe },
  { title: '草网签', kind: 'draft', type: OrderKind.draft },
  { title: '成销', kind: 'finishedSale', type: OrderKind.finishedSale },
] as const;

/** The orders of an agent in a store, from report to sale. */
export default function InnerCanalOperationList() {
  const {
    agentId = '',
    operator,
    storeInfo = {},
    showType = 0,
    timeInfo,
  } = useParams('InnerCanalOperationList') ?? {};
  const { isInnerCanal } = useSlice('innerCanalData');
  const { startTime, endTime } = timeInfo ?? {};
  // The lists ask once they have been laid out, and so with these days.
  const start = useEffectEvent(() => {
    actions.innerCanalDataSwitchTab(showType);
    const days = new Set(startTime ? [startTime, endTime || startTime] : []);
    actions.innerCanalDataAgentListSelectedTime([...days]);
  });
  useEffect(() => start(), []);
  return (
    <FilteredTabs
      creators={recordCreators}
      params={{ agentId, storeId: storeInfo.storeId ?? '', isInnerCanal, ...operator }}
      placeholder="楼盘名称、楼盘地址"
      tabs={kinds.map(({ title, kind, type }) => ({
        title,
        kind,
        skeleton: 'estateOperationList',
        header: <StoreHeaderCard store={storeInfo} managerLabel="经纪人" />,
        note: <Total kind={kind} />,
        renderCard: (row: OperationRecordRow) => <OperationRecordItem itemData={row} type={type} />,
      }))}
    />
  );
}

function Total({ kind }: { kind: RecordListName }) {
  const { ListCount, ListLoading, ListData } = recordLists.read(useSlice('innerCanalData'), kind);
  if (ListCount === undefined || !isAnswered(ListLoading, ListData)) return null;
  return (
    <Text style={styles.total}>
      总数<Text style={styles.count}>{ListCount}</Text>个
    </Text>
  );
}

const styles = StyleSheet.create({
  total: { marginLeft: scaleSize(8), fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  count: { color: THEME_COLOR },
});
