/*
 * Defines the list of cooperating companies: two single-choice filter groups, the state they start
 * in, and the request that turns them and the keyword into a page of rows. Choices are held as
 * indexes into the option arrays, and the request looks up the value to send. It reads only the
 * applied indexes, so an option picked in the open panel has no effect on it until applied.
 */
import { listFilters } from '@/core/lists/filters/listFilters';
import type { ListsDefinition } from '@/core/lists/listsDefinition';
import { CooperativeCompanyApi } from './CooperativeCompanyApi';
import type { AgencyItem } from './types';

/** Indexes of filter options. `statusKey` is picked in the open panel, `status` was applied with "确定". */
export interface AgencyChoices {
  statusKey: number | null;
  status: number | null;
  directIssueKey: number | null;
  directIssue: number | null;
}

/** The index of "有效" in `statuses`. */
export const VALID = 1;

/**
 * The order matters: `VALID` and the stored choices are positions in this array.
 */
const statuses = [
  { text: '全部', isValid: null },
  { text: '有效', isValid: true },
  { text: '无效', isValid: false },
];
const estateKinds = [
  { text: '全部', directIssue: null },
  { text: '直签盘', directIssue: 1 },
  { text: '非直签盘', directIssue: 0 },
];

const filters = listFilters<AgencyChoices>({
  groups: [
    {
      title: '状态',
      options: statuses,
      text: 'text',
      none: null,
      afterReset: VALID,
      pending: 'statusKey',
      applied: 'status',
    },
    {
      title: '楼盘类型',
      options: estateKinds,
      text: 'text',
      none: null,
      afterReset: 0,
      pending: 'directIssueKey',
      applied: 'directIssue',
    },
  ],
  panel: { isHighlighted: () => true },
});

export const agencyLists: ListsDefinition<'company', AgencyChoices, AgencyItem> = {
  lists: {
    company: {
      filters,
      initial: { statusKey: VALID, status: VALID, directIssueKey: 0, directIssue: 0 },
    },
  },
  keyOf: ({ id }) => id,
  reloadOn: ['partners'],
  // Index 1 of `statuses` sends `isValid` true, index 0 sends null. A null choice becomes -1,
  // which finds no entry, so the field is undefined.
  request: ({ keyword, status, directIssue }, _, paging) =>
    CooperativeCompanyApi.getcooperativeCompanyList({
      ...paging,
      companyNameList: keyword,
      status: statuses[status ?? -1]?.isValid,
      directIssue: estateKinds[directIssue ?? -1]?.directIssue,
    }),
};
