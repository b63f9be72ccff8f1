/*
 * Describes the agency list and its two filters, by status and by kind of estate. A choice is kept
 * as a position in an option table, once while being picked and once in force, and `queryOf` turns
 * the chosen entry into request fields.
 */
import { listFilters } from '@/store/filters/listFilters';
import { listFamily } from '@/store/storedFamily';
import type { RefreshState } from '@/utils/RefreshState';
import type { AgencyItem } from './types';

export interface AgencyList {
  ListSearchText: string;
  /** Positions in the tables below: being picked, and in force. Null without a choice. */
  StatusIndex: number | null;
  StatusFilter: number | null;
  DirectIssueIndex: number | null;
  DirectIssueFilter: number | null;
  ListPage: number;
  ListData: AgencyItem[];
  ListLoading: RefreshState;
}

/** The place of "有效". */
export const VALID = 1;

/**
 * Positions are stored, so the order matters: moving "有效" away from place 1 would make `VALID`
 * select another status.
 */
const statuses = [
  { text: '全部', query: { status: null } },
  { text: '有效', query: { status: true } },
  { text: '无效', query: { status: false } },
];
const estateKinds = [
  { text: '全部', query: { directIssue: null } },
  { text: '直签盘', query: { directIssue: 1 } },
  { text: '非直签盘', query: { directIssue: 0 } },
];
/**
 * Place 2 of `estateKinds` gives { directIssue: 0 }. No choice gives no field at all, whereas "全部"
 * gives an explicit null.
 */
const queryOf = (chosen: { query?: object } | undefined) => chosen?.query ?? {};

const filters = listFilters<AgencyList>({
  groups: [
    {
      title: '状态',
      options: statuses,
      text: 'text',
      none: null,
      afterReset: VALID,
      pending: 'StatusIndex',
      applied: 'StatusFilter',
      query: queryOf,
    },
    {
      title: '楼盘类型',
      options: estateKinds,
      text: 'text',
      none: null,
      afterReset: 0,
      pending: 'DirectIssueIndex',
      applied: 'DirectIssueFilter',
      query: queryOf,
    },
  ],
  panel: { isHighlighted: () => true },
});

/**
 * Both fields of each filter start with the value of `afterReset`, so a new list and a reset one
 * agree.
 */
export const agencyLists = listFamily<'company', AgencyList>({
  keyOf: ({ id }) => id,
  kinds: {
    company: {
      type: 'COOPERATIVE_COMPANY_LIST',
      filters,
      initial: { StatusIndex: VALID, StatusFilter: VALID, DirectIssueIndex: 0, DirectIssueFilter: 0 },
    },
  },
});
