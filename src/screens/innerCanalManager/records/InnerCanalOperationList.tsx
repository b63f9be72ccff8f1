/*
 * Shows five tabs of orders, one for each stage, all limited to the same agent, store and period.
 * The route params are turned into an owner and a list of days, from which recordLists builds the
 * definition that FilteredTabs works with. Each tab repeats the store's header card and differs in
 * its title, kind and card type.
 */
import { FilteredTabs } from '@/component/lists/FilteredTabs';
import { ListTotal } from '@/component/lists/ListTotal';
import { useExpanded } from '@/component/orders/useExpanded';
import { useParams } from '@/core/hooks';
import { OrderKind } from '@/data/estateOperation/codes';
import { recordLists } from '@/data/innerCanalManager/statistics/recordLists';
import type { OperationRecordRow } from '@/data/innerCanalManager/statistics/types';
import { useSlice } from '@/store/appStore';
import { StoreHeaderCard } from '../statistics/StoreHeaderCard';
import { OperationRecordItem } from './OperationRecordItem';
import { StorePeople } from './StorePeople';

/**
 * The position matters: showType is an index into this list, so 3 opens 草网签. Reordering the tabs
 * changes what callers open.
 */
const kinds = [
  { title: '报备', kind: 'report', type: OrderKind.report },
  { title: '带看', kind: 'takeLook', type: OrderKind.takeLook },
  { title: '认购', kind: 'subscribe', type: OrderKind.subscribe },
  { title: '草网签', kind: 'draft', type: OrderKind.draft },
  { title: '成销', kind: 'finishedSale', type: OrderKind.finishedSale },
] as const;

/** The orders of an agent in a store, from report to sale. */
export default function InnerCanalOperationList() {
  const { agentId = '', storeInfo = {}, showType = 0, timeInfo } = useParams('InnerCanalOperationList') ?? {};
  const { isInnerCanal } = useSlice('innerCanalData');
  const { startTime, endTime } = timeInfo ?? {};
  // A start without an end means a single day: start d1 alone gives [d1, d1]. Without a start the
  // list is empty, even if an end is given.
  const days = startTime ? [startTime, endTime || startTime] : [];
  const owner = { agentId, storeId: storeInfo.storeId ?? '' };
  // Held above the tabs and shared by all cards, so what is expanded does not depend on a single
  // card staying mounted.
  const subscriptions = useExpanded();
  return (
    <FilteredTabs
      definition={recordLists(owner, isInnerCanal, days)}
      firstTab={showType}
      placeholder="楼盘名称、楼盘地址"
      tabs={kinds.map(({ title, kind, type }) => ({
        title,
        kind,
        skeleton: 'estateOperationList',
        header: (
          <StoreHeaderCard store={storeInfo}>
            <StorePeople store={storeInfo} />
          </StoreHeaderCard>
        ),
        note: ({ total }) => <ListTotal total={total} />,
        renderCard: (row: OperationRecordRow) => (
          <OperationRecordItem itemData={row} type={type} subscriptions={subscriptions} />
        ),
      }))}
    />
  );
}
