/*
 * Shows the estates of several stages as tabs over one filtered list, with a card type for each
 * kind of row. The route's `verify` flag and the user's grants decide which tabs exist, which one
 * opens first and whether an add button appears. Tapping follow-up on a to-do card stores that
 * estate's id here and opens the one dialog that the page shares among its rows.
 */
import { useRef, useState } from 'react';
import { NewHouseCell } from '@/component/house/NewHouseCell';
import { FilteredTabs, type ListTab } from '@/component/lists/FilteredTabs';
import { ListTotal } from '@/component/lists/ListTotal';
import { AppImages } from '@/component/zvComponent/images';
import type { DialogHandle } from '@/component/zvComponent/overlays/Dialog';
import { useGrants } from '@/core/grants';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { usePageViewWhileMounted } from '@/core/usePageView';
import { type EstateKind, type EstateRow, estateTabLists } from '@/data/estate/lists';
import type { CooperativeEstateItem, EstateChoices, EstateListItem } from '@/data/estate/types';
import type { NewHouseListItem } from '@/data/house/HouseApi';
import { loadFilterOptions } from '@/data/house/houseFilters';
import { FollowUpDialog } from '@/screens/estate/detail/FollowUpDialog';
import { ContractCard, ReleaseCard, TodoCard } from './estateCards';

type Tab = ListTab<EstateKind, EstateChoices, EstateRow>;

/** The lists of estate management. Auditors see only the estates with a contract. */
export default function Estate() {
  // May be undefined, because the route can be opened without parameters; that counts as `verify`
  // being off.
  const params = useParams('Estate');
  const granted = useGrants();
  // With `verify`, auditors see only the estates with a contract. Operators still see all tabs.
  const [isAudit] = useState(() => params?.verify === true && !granted('estateOperateBtn'));
  // Read again at each render, unlike `isAudit`, which the state initializer fixes when the page
  // mounts so that the set of tabs can't change under the user.
  const mayAdd = granted('estateAddBtn');
  const followUp = useRef<DialogHandle>(null);
  // Empty until the first tap on follow-up; the dialog is mounted from the start and gets this id
  // as a prop.
  const [followed, setFollowed] = useState('');
  usePageViewWhileMounted({ pageName: 'Estate', pageUrl: './estate/estate' });

  // Kept in a constant because the first tab is found by identity with `indexOf`. With `verify`
  // that gives 0 for an auditor, whose only tab this is, and 1 for an operator, where it follows
  // the to-do tab. A second literal with the same content would give -1.
  const contracts: Tab = {
    title: '合同楼盘',
    kind: 'contractEstate',
    // Rows are typed as the union of all kinds, so each cast relies on the tab's `kind` to load
    // rows of that shape. Change the two together.
    renderCard: (estate) => <ContractCard estate={estate as EstateListItem} />,
  };
  const tabs: Tab[] = isAudit
    ? [contracts]
    : [
        {
          title: '楼盘待办',
          kind: 'todoEstate',
          renderCard: (row) => {
            const estate = row as EstateListItem;
            return (
              <TodoCard
                estate={estate}
                onFollow={() => {
                  // The id reaches the dialog through the render that this state change causes,
                  // while `open` goes through the ref within the same tap.
                  setFollowed(estate.id);
                  followUp.current?.open();
                }}
              />
            );
          },
        },
        contracts,
        {
          title: '待上架楼盘',
          kind: 'cooperativeEstate',
          renderCard: (estate) => <ReleaseCard estate={estate as CooperativeEstateItem} />,
        },
        {
          title: '新房楼盘',
          kind: 'newHouseEstate',
          renderCard: (estate) => <NewHouseCell item={estate as NewHouseListItem} />,
          // Only this tab passes a note, which shows the total of its list.
          note: ({ total }) => <ListTotal caption="项目共" total={total} />,
        },
      ];
  // One action serves all tabs: it is merged into each of them when they are handed to the list.
  // Without the grant it is undefined, and the tabs carry no add button.
  const action = mayAdd
    ? {
        icon: AppImages.commonAddBlackIcon,
        label: '新增楼盘',
        // `isEdit: false` without an id opens the form for a new estate.
        onPress: () => NavigationService.goPage({ isEdit: false }, 'EditEstateDetail'),
      }
    : undefined;
  return (
    <>
      <FilteredTabs
        definition={estateTabLists}
        tabs={tabs.map((tab) => ({ ...tab, action }))}
        firstTab={params?.verify ? tabs.indexOf(contracts) : 0}
        title={isAudit ? '合同楼盘' : undefined}
        placeholder="请输入楼盘名称、区域"
        beforeOpen={() => loadFilterOptions(1, 1, () => undefined)}
      />
      <FollowUpDialog ref={followUp} estateId={followed} />
    </>
  );
}
