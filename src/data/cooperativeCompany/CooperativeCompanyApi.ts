import { ApiPaths } from '@/core/ApiPaths';
import { get, post, postTo } from '@/core/api';
import type { Paging } from '@/core/lists/pagedList';
import type { PageResult } from '@/core/types';
import type { AgencyAccount, AgencyDetail, AgencyItem } from './types';

interface AgencyQuery extends Paging {
  /** Searches the name, contact and address. */
  companyNameList?: string;
  /** Searches only the name. */
  companyName?: string;
  /** `true` for valid agencies, `false` for invalid ones, null for all. */
  status?: boolean | null;
  directIssue?: number | null;
}

export const CooperativeCompanyApi = {
  getcooperativeCompanyList: postTo<AgencyQuery, PageResult<AgencyItem>>(
    ApiPaths.GET_COOPERATIVE_COMPANY_LIST,
  ),
  getCooperativeCompanyDetail: (id: string) =>
    get<AgencyDetail | null>(ApiPaths.GET_COOPERATIVE_COMPANY_DETAIL, { id }, { codes: ['directIssue'] }),
  /** Updates the agency with this `id`. Without an `id`, creates one. */
  postCooperativeCompany: (agency: AgencyDetail & { companyList: AgencyAccount[] }) =>
    post(ApiPaths.POST_COOPERATIVE_COMPANY, agency, {
      changes: 'partners',
      ...(agency.id ? { identifiedBy: 'id' } : { creates: '代理商', identifiedBy: 'name' }),
    }),
  /** `queryType` 1 makes the agency valid, 2 invalid. */
  invalidCooperativeCompany: (params: { id: string; queryType: 1 | 2 }) =>
    get(ApiPaths.INVALID_COOPERATIVE_COMPANY, params, { changes: 'partners', stepOf: 'id' }),
  /** An empty `cooperativeCompanyId` removes the estate's agency. */
  changeCooperativeCompany: (params: { newHouseId: string; cooperativeCompanyId: string }) =>
    get(ApiPaths.CHANGE_COOPERATIVE_COMPANY, params, { changes: 'partners', sets: { agency: 'newHouseId' } }),
};
