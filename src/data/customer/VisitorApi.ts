import { ApiPaths } from '@/core/ApiPaths';
import { post } from '@/core/api';
import type { Paging } from '@/core/lists/pagedList';
import type { PageResult } from '@/core/types';
import { type CustomerAddRequest, menuCodes } from './CustomerApi';
import type { CustomerDetailInfo } from './types';

/** A person who opened an estate page shared by an agent. */
export interface VisitorRecord {
  id: string;
  nickname?: string | null;
  /** `nickname`, as the detail response spells it. */
  nickName?: string | null;
  nickPhoto?: string | null;
  phone?: string | null;
  callNum?: number | null;
  /** 1 once the visitor is a customer. */
  isEnter?: number | null;
  scene?: string | number;
  /** How often the visitor has scanned a code. */
  shareOpenNumber?: number | string | null;
  /** How long the visitor has looked at estates. */
  scanTime?: string | null;
}

export interface VisitorEstateVisit {
  id: string;
  houseId: string;
  houseName?: string | null;
  houseModel?: string | null;
  houseArea?: string | null;
  houseMoney?: string | null;
  visitTime?: string | null;
  duration?: string | null;
}

export const VisitorApi = {
  /** `type`: 0 visitors not yet added as customers, 1 those added. */
  visitorManagerList: (params: Paging & { type: 0 | 1 }) =>
    post<PageResult<VisitorRecord>>(ApiPaths.POST_VISITOR_LIST, params),

  visitorManagerDetail: (params: { id: string }) => post<VisitorRecord>(ApiPaths.POST_VISITOR_DETAIL, params),

  visitorManagerDetailList: (params: Paging & { accId: string }) =>
    post<PageResult<VisitorEstateVisit>>(ApiPaths.POST_VISITOR_DETAIL_LIST, params),

  visitorManagerAddCustomer: (request: CustomerAddRequest) =>
    post<unknown>(ApiPaths.POST_VISITOR_ADD, request, {
      changes: 'customers',
      creates: '客源',
      identifiedBy: 'sourceId',
    }),

  /** The customer that a visitor has become. */
  visitorDetail: (params: { id: string }) =>
    post<CustomerDetailInfo>(ApiPaths.POST_VISITOR_ADD_DETAIL, params, { codes: menuCodes }),

  visitorManagerCall: (params: { id: string }) =>
    post<unknown>(ApiPaths.POST_VISITOR_CALL, params, { changes: 'customers', adds: true }),
};
