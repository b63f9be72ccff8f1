/*
 * Shows changes of statements in two filtered tabs that differ in title and list kind but draw the
 * same card. Each card shows the state of its change, and pressing it opens the detail page with
 * the change's id.
 */
import { FilteredTabs } from '@/component/lists/FilteredTabs';
import { RecordCard } from '@/component/records/RecordCard';
import { Total } from '@/component/settlement/Total';
import { NavigationService } from '@/core/NavigationService';
import { changeCodes, reconciliationChangeLists } from '@/data/reconciliationChange/lists';
import type { ReconciliationChangeRow } from '@/data/reconciliationChange/types';
import { changeState } from './changeState';

/** Changes of statements (对账变更): the user's own, and everybody's. */
export default function ReconciliationChangeTabList() {
  return (
    <FilteredTabs
      definition={reconciliationChangeLists}
      tabs={tabs}
      underlined
      placeholder="结佣单号、认购编号、楼盘名称、地址"
    />
  );
}

const renderCard = (change: ReconciliationChangeRow) => <ChangeCard change={change} />;

/**
 * Kept outside the component, so the tabs and `renderCard` stay the same objects across renders.
 * `as const` keeps each `kind` as a literal type instead of widening it to string.
 */
const tabs = [
  { title: '我的变更', kind: 'mineChange', skeleton: 'estateOperationList', renderCard },
  { title: '所有变更', kind: 'allChange', skeleton: 'estateOperationList', renderCard },
] as const;

function ChangeCard({ change }: { change: ReconciliationChangeRow }) {
  // Rejection adds both the stamp and the reason. A rejected change without a recorded reason
  // passes an empty string, while other changes pass undefined, so the card can tell the two cases
  // apart.
  const isRejected = change.changeStatus === changeCodes.rejected;
  return (
    <RecordCard
      title={change.houseName}
      tag={changeState(change.changeStatus)}
      stamp={isRejected ? '驳回' : undefined}
      rejectReason={isRejected ? (change.changeRejectList?.[0]?.rejectReason ?? '') : undefined}
      rows={[
        { label: '结佣单号', value: change.settlementNo },
        { label: '楼盘地址', value: change.houseAddress },
        { label: '本次总计可结', value: <Total amount={change.changeTotalCommission} /> },
      ]}
      onPress={() => NavigationService.goPage({ id: change.id }, 'ReconciliationChangeDetail')}
    />
  );
}
