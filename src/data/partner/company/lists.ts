/*
 * Defines the company list and the store list, which share one status filter, one key and one
 * request function. A change reported under 'partners' concerns both, and the kind of list decides
 * which request of CompanyApi is sent.
 */
import { listFilters } from '@/core/lists/filters/listFilters';
import type { ListsDefinition } from '@/core/lists/listsDefinition';
import { CompanyApi } from './CompanyApi';
import { auditStatus, type CompanyListItem } from './types';

export type PartnerKind = 'company' | 'store';

export interface PartnerChoices {
  /** The audit status chosen in the panel. "确定" copies it to `status`. */
  statusKey: number | null;
  status: number | null;
  /** Only the stores of this company. */
  companyId?: string;
}

const filters = listFilters<PartnerChoices>({
  groups: [
    {
      title: '状态',
      options: [
        { label: '待审核', status: auditStatus.pending },
        { label: '审核通过', status: auditStatus.passed },
        { label: '驳回', status: auditStatus.rejected },
      ],
      text: 'label',
      valueField: 'status',
      none: null,
      pending: 'statusKey',
      applied: 'status',
    },
  ],
});

export const partnerLists: ListsDefinition<PartnerKind, PartnerChoices, CompanyListItem> = {
  lists: { company: { filters }, store: { filters } },
  keyOf: ({ id }) => id,
  reloadOn: ['partners'],
  // Reads `status`, not `statusKey`, so a choice that is still pending in the panel doesn't affect
  // the request. `companyId` gets a default because getStoreList requires it; company requests
  // leave it out.
  request({ keyword, status, companyId = '' }, kind, paging) {
    const query = { ...paging, keyword, status };
    return kind === 'company'
      ? CompanyApi.getCompanyList(query)
      : CompanyApi.getStoreList({ ...query, companyId });
  },
};
