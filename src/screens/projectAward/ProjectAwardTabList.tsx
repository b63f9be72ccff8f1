/*
 * Shows award applications in tabs, chosen by the route's `isCheck`. With it there is a single tab
 * of applications to audit; without it there are two, the awards to apply for and those already
 * applied for. `appliedTab` builds the application tabs for both cases, and its cards open the
 * detail page. `BatchBar` sits below those tabs for users who hold a batch grant.
 */
import { FilteredTabs, type ListTab } from '@/component/lists/FilteredTabs';
import { ActionBar } from '@/component/records/ActionBar';
import { useGrants } from '@/core/grants';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { type AwardChoices, type AwardKind, projectAwardLists } from '@/data/projectAward/lists';
import type { ProjectAwardApplication } from '@/data/projectAward/types';
import { AwardCard } from './AwardCard';
import { awardTabs } from './AwardSections';
import { ProjectAwardApplicableList } from './ProjectAwardApplicableList';

/**
 * Awards for viewings. Agents apply for them; with `isCheck`, other users confirm and audit the applications.
 */
export default function ProjectAwardTabList() {
  // The page can be opened without params; both flags are then false and the first tab opens.
  // `isApplied` has an effect only when `isCheck` is false.
  const { isCheck = false, isApplied = false } = useParams('ProjectAwardTabList') ?? {};
  if (isCheck)
    return (
      <FilteredTabs
        definition={projectAwardLists}
        tabs={[appliedTab('审核列表', true)]}
        title="审核列表"
        placeholder="楼盘名称、报备编号、经纪人姓名、经纪人手机号"
      />
    );
  return (
    <FilteredTabs
      definition={projectAwardLists}
      tabs={[
        { title: '可申请列表', content: <ProjectAwardApplicableList /> },
        appliedTab('已申请列表', false),
      ]}
      firstTab={isApplied ? 1 : 0}
      underlined
    />
  );
}

/**
 * `isCheck` picks the list kind and is also handed to the detail page, together with the matching
 * `tabIndex`, so the list and the page it opens must agree on it.
 */
const appliedTab = (
  tabText: string,
  isCheck: boolean,
): ListTab<AwardKind, AwardChoices, ProjectAwardApplication> => ({
  title: tabText,
  kind: isCheck ? 'applicationCheck' : 'application',
  skeleton: 'estateOperationList',
  renderCard: (award) => (
    <AwardCard
      award={award}
      onPress={() =>
        NavigationService.goPage(
          {
            takeLookId: award.takeLookId,
            status: award.status,
            tabIndex: isCheck ? awardTabs.audit : awardTabs.applied,
            isCheck,
            tabText,
          },
          'ProjectAwardDetail',
        )
      }
    />
  ),
  bottomBar: <BatchBar />,
});

/** The button to the page where several award applications are confirmed or audited at once. */
function BatchBar() {
  const granted = useGrants();
  const confirms = granted('projectAwardBatchConfirm');
  // Confirming takes precedence: a user with both grants gets 批量审批 and `type` 0. With only the
  // check grant the button is 批量审核 with `type` 1, and with neither no bar is drawn.
  if (!confirms && !granted('projectAwardBatchCheck')) return null;
  return (
    <ActionBar
      actions={[
        {
          text: confirms ? '批量审批' : '批量审核',
          onPress: () => NavigationService.goPage({ type: confirms ? 0 : 1 }, 'ProjectAwardBatchList'),
        },
      ]}
    />
  );
}
