import type { ChoiceGroup } from '@/store/filters/definition';
import { listFilters } from '@/store/filters/listFilters';
import { listFamily } from '@/store/storedFamily';
import type { RefreshState } from '@/utils/RefreshState';
import { awardCodes } from '@/utils/statusFlow';
import type { ProjectAwardApplication } from './types';

export interface ProjectAwardList {
  ListSearchText: string;
  /** The days being picked, and those in force. */
  ListTimeModalShowData: string[];
  ListUsedListDateRange: string[];
  /** The status and the channel being picked, and those in force. */
  ListStatusKey: number | null;
  ListStatus: number | null;
  ListTypeKey: number | null;
  ListType: number | null;
  ListPage: number;
  ListData: ProjectAwardApplication[];
  ListLoading: RefreshState;
}

/** What an agent can apply for, his applications, and everybody's for those who decide. The order is that of the tabs. */
export const projectAwardKinds = ['applicationAdd', 'application', 'applicationCheck'] as const;
export type ProjectAwardKind = (typeof projectAwardKinds)[number];

/** One status reads differently for whoever has done his part and for whoever is next. Its code is the whole part. */
const statuses: ChoiceGroup<ProjectAwardList> = {
  title: '状态',
  options: [
    { key: awardCodes.applied, name: '新房案场待确认' },
    { key: awardCodes.confirmed, name: '新房案场已确认' },
    { key: 20.1, name: '新房财务待审核' },
    { key: awardCodes.passed, name: '新房财务审核通过' },
    { key: awardCodes.rejected, name: '新房财务审核驳回' },
    { key: 40.1, name: '财务待打款' },
    { key: awardCodes.paid, name: '财务已打款' },
  ],
  text: 'name',
  by: 'key',
  column: 2,
  pending: 'ListStatusKey',
  applied: 'ListStatus',
};

const channels: ChoiceGroup<ProjectAwardList> = {
  title: '渠道',
  options: [
    { key: 102, name: '外渠' },
    { key: 100, name: '内渠' },
  ],
  text: 'name',
  by: 'key',
  column: 2,
  pending: 'ListTypeKey',
  applied: 'ListType',
};

const days = { pending: 'ListTimeModalShowData', applied: 'ListUsedListDateRange' } as const;

export const projectAwardLists = listFamily<ProjectAwardKind, ProjectAwardList>({
  keyOf: ({ id, takeLookId }) => id ?? takeLookId,
  size: 15,
  kinds: {
    applicationAdd: {
      type: 'PROJECT_AWARD_LIST_ADD_APPLICATION',
      filters: listFilters({}),
      initial: { ListStatus: null, ListUsedListDateRange: [] },
    },
    application: {
      type: 'PROJECT_AWARD_LIST_APPLICATION',
      filters: listFilters({ days, groups: [statuses] }),
      initial: { ListType: null },
    },
    applicationCheck: {
      type: 'PROJECT_AWARD_LIST_CHECK_APPLICATION',
      filters: listFilters({ days, groups: [statuses, channels] }),
    },
  },
});
