/*
 * Lists changes of sales in three tabs, one each for additions, deductions and returns. The same
 * page serves submitters and auditors; `isCheck` selects the list definition and travels on to the
 * detail page. Tapping a card opens an existing change, while the bottom button, for submitters
 * only, leads to picking sales first.
 */
import { FilteredTabs, type ListTab } from '@/component/lists/FilteredTabs';
import { ActionBar } from '@/component/records/ActionBar';
import { useGrants } from '@/core/grants';
import { useParams } from '@/core/hooks';
import type { DatedChoices } from '@/core/lists/filters/datedFilters';
import { NavigationService } from '@/core/NavigationService';
import { type SellingChangeKind, sellingChangeKinds, sellingChangeLists } from '@/data/sellingChange/lists';
import type { SellingChangeRecord } from '@/data/sellingChange/types';
import { SellingChangeCard } from './SellingChangeCard';

/** Changes of sales (成销变更), for those who submit them and those who audit them. */
export default function SellingChangeTabList() {
  // Only an explicit true means auditing; missing parameters open the submitter's lists.
  const isCheck = useParams('SellingChangeTabList')?.isCheck === true;
  const granted = useGrants();
  // The grant hides the button when held, hence the negation. Auditors can't add changes, whatever
  // they are granted.
  const canAdd = !isCheck && !granted('sellingChangeHideOperatingBtn');
  return (
    <FilteredTabs
      definition={sellingChangeLists(isCheck)}
      tabs={['佣金追加', '佣金扣减', '认购退单'].map((title, tabIndex) =>
        tabOf(title, tabIndex, isCheck, canAdd),
      )}
      underlined
      placeholder="楼盘名称、地址、交易编号、认购编号"
    />
  );
}

/**
 * The position of a tab is its identity: the same index picks the kind here and the wording and
 * rules on the card and the detail page. The titles must therefore keep the order of
 * `sellingChangeKinds`. The fallback kind covers an index beyond that array.
 */
const tabOf = (
  tabText: string,
  tabIndex: number,
  isCheck: boolean,
  canAdd: boolean,
): ListTab<SellingChangeKind, DatedChoices, SellingChangeRecord> => ({
  title: tabText,
  kind: sellingChangeKinds[tabIndex] ?? 'commissionAdd',
  skeleton: 'estateOperationList',
  renderCard: (change) => (
    <SellingChangeCard
      change={change}
      tabIndex={tabIndex}
      onPress={() => {
        // The status goes along so that the detail page can compare it with the one it loads.
        const { id, status } = change;
        NavigationService.goPage({ id, status, tabIndex, isCheck, tabText }, 'SellingChangeDetail');
      }}
    />
  ),
  bottomBar: canAdd && (
    <ActionBar
      actions={[
        {
          text: `新增${tabText}`,
          onPress: () => NavigationService.goPage({ tabIndex, tabText }, 'SellingChangeSelectList'),
        },
      ]}
    />
  ),
});
