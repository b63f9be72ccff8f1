import { listFilters } from '@/store/filters/listFilters';
import { listFamily } from '@/store/storedFamily';
import type { RefreshState } from '@/utils/RefreshState';
import { auditStatus, type CompanyListItem } from './types';

export type PartnerKind = 'company' | 'store';

export interface PartnerList {
  ListSearchText: string;
  /** The audit status being picked, and the one in force. */
  ListStatusKey: number | null;
  ListStatus: number | null;
  ListPage: number;
  ListData: CompanyListItem[];
  ListLoading: RefreshState;
  /** Only the stores of this company. */
  ListCompanyId?: string;
}

const filters = listFilters<PartnerList>({
  groups: [
    {
      title: '状态',
      options: [
        { label: '待审核', status: auditStatus.pending },
        { label: '审核通过', status: auditStatus.passed },
        { label: '驳回', status: auditStatus.rejected },
      ],
      text: 'label',
      by: 'status',
      none: null,
      pending: 'ListStatusKey',
      applied: 'ListStatus',
    },
  ],
});

/** The list of companies and that of stores. */
export const partnerLists = listFamily<PartnerKind, PartnerList>({
  keyOf: ({ id }) => id,
  kinds: {
    company: { type: 'COMPANY_LIST', filters },
    store: { type: 'STORE_LIST', filters, initial: { ListCompanyId: '' } },
  },
});
