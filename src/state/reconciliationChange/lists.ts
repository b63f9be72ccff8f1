import { listFamily } from '@/component/lists/listFamily';
import { listFilters } from '@/component/lists/listFilters';
import { RefreshState } from '@/component/zvComponent/lists/RefreshState';
import type { ReconciliationChangeRow } from './types';

export interface ReconciliationChangeList {
  ListSearchText: string;
  /** The days being picked, and those in force. */
  TimeModalShowData: string[];
  UsedListDateRange: string[];
  ListTypeKey: number | null;
  ListType: number | null;
  ListPage: number;
  ListData: ReconciliationChangeRow[];
  ListLoading: RefreshState;
}

const filters = listFilters<ReconciliationChangeList>({
  days: { pending: 'TimeModalShowData', applied: 'UsedListDateRange' },
  groups: [
    {
      title: '状态',
      options: [
        { status: 1, name: '待审核' },
        { status: 2, name: '审核通过' },
        { status: 3, name: '驳回' },
      ],
      text: 'name',
      by: 'status',
      pending: 'ListTypeKey',
      applied: 'ListType',
    },
  ],
});

/** The user's own changes, and everybody's. */
export const reconciliationChangeLists = listFamily({
  empty: {
    ListSearchText: '',
    TimeModalShowData: [],
    UsedListDateRange: [],
    ListTypeKey: null,
    ListType: null,
    ListPage: 1,
    ListData: [],
    ListLoading: RefreshState.Idle,
  } as ReconciliationChangeList,
  kinds: {
    mineChange: { type: 'RE_CHANGE_LIST_MINE', filters },
    allChange: { type: 'RE_CHANGE_LIST_ALL', filters },
  },
});

export type ReconciliationChangeKind = keyof typeof reconciliationChangeLists.lists;
