import { FilteredTabs, type ListTab } from '@/component/lists/StoredTabs';
import { ActionBar } from '@/component/records/ActionBar';
import { useGrants } from '@/core/grants';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { type ProjectAwardKind, projectAwardKinds } from '@/state/projectAward/lists';
import { projectAwardCreators } from '@/state/projectAward/projectAwardCreators';
import type { ProjectAwardApplication } from '@/state/projectAward/types';
import { AwardCard } from './AwardCard';
import { ProjectAwardApplicableList } from './ProjectAwardApplicableList';

type AwardTab = ListTab<ProjectAwardKind, ProjectAwardApplication>;

/** Awards for take-looks. Agents apply for them; those who decide open the same page with `isCheck`. */
export default function ProjectAwardTabList() {
  const { isCheck = false, isApplied = false } = useParams('ProjectAwardTabList') ?? {};
  if (isCheck)
    return (
      <FilteredTabs
        creators={projectAwardCreators}
        params
        tabs={[appliedTab('审核列表', 2, true)]}
        title="审核列表"
        placeholder="楼盘名称、报备编号、经纪人姓名、经纪人手机号"
      />
    );
  return (
    <FilteredTabs
      creators={projectAwardCreators}
      params={false}
      tabs={[
        { title: '可申请列表', kind: 'applicationAdd', content: <ProjectAwardApplicableList /> },
        appliedTab('已申请列表', 1, false),
      ]}
      firstTab={isApplied ? 1 : 0}
      underlined
    />
  );
}

const appliedTab = (tabText: string, tabIndex: 1 | 2, isCheck: boolean): AwardTab => ({
  title: tabText,
  code: tabIndex,
  kind: projectAwardKinds[tabIndex],
  skeleton: 'estateOperationList',
  renderCard: (award) => (
    <AwardCard
      award={award}
      onPress={() =>
        NavigationService.goPage(
          { takeLookId: award.takeLookId, tabIndex, isCheck, tabText },
          'ProjectAwardDetail',
        )
      }
    />
  ),
  bottomBar: <BatchBar />,
});

/** The way to decide about several applications at once. */
function BatchBar() {
  const granted = useGrants();
  const confirms = granted('projectAwardBatchConfirm');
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
