import { listFamily } from '@/component/lists/listFamily';
import { listFilters } from '@/component/lists/listFilters';
import { RefreshState } from '@/component/zvComponent/lists/RefreshState';
import type { SellingChangeRecord } from './types';

export interface SellingChangeList {
  ListSearchText: string;
  /** The days being picked, and those in force. */
  TimeModalShowData: string[];
  UsedListDateRange: string[];
  ListTypeKey: number | null;
  ListType: number | null;
  ListPage: number;
  ListData: SellingChangeRecord[];
  ListLoading: RefreshState;
}

export const sellingChangeStatuses = [
  { status: 1, name: '待运营审核' },
  { status: 2, name: '待总监审核' },
  { status: 3, name: '待财务审核' },
  { status: 6, name: '审核通过' },
  { status: 4, name: '审核驳回' },
  { status: 5, name: '无效' },
];

const filters = listFilters<SellingChangeList>({
  days: { pending: 'TimeModalShowData', applied: 'UsedListDateRange' },
  groups: [
    {
      title: '状态',
      options: sellingChangeStatuses,
      text: 'name',
      by: 'status',
      pending: 'ListTypeKey',
      applied: 'ListType',
    },
  ],
});

/** More commission, less of it, and homes given back. */
export const sellingChangeLists = listFamily({
  empty: {
    ListSearchText: '',
    TimeModalShowData: [],
    UsedListDateRange: [],
    ListTypeKey: null,
    ListType: null,
    ListPage: 1,
    ListData: [],
    ListLoading: RefreshState.Idle,
  } as SellingChangeList,
  kinds: {
    commissionAdd: { type: 'SELLING_CHANGE_LIST_COM_ADD', filters },
    commissionCut: { type: 'SELLING_CHANGE_LIST_COM_CUT', filters },
    subscribeBack: { type: 'SELLING_CHANGE_LIST_SUB_BACK', filters },
  },
});

export type SellingChangeKind = keyof typeof sellingChangeLists.lists;

/** In the order of the tabs. */
export const sellingChangeKinds: readonly SellingChangeKind[] = [
  'commissionAdd',
  'commissionCut',
  'subscribeBack',
];
