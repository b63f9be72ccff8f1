/*
 * Describes the requests about pool customers and their deals as a table of functions. Each entry
 * is made by post, which binds a URL and two types and leaves a function that takes just the
 * parameters. The three deal lists share one shape, so they can be handed as values to code that
 * pages them. Nothing is caught or converted here: the promise of httpRequest goes to the caller
 * as it is.
 */
import { httpRequest } from '@/core/httpRequest';
import type { PageResult } from '@/core/types';
import type { Paging } from '@/store/pagedList';
import type {
  CustomerDealCounts,
  CustomerDealListItem,
  DealReportDetail,
  DealSubscribeDetail,
  DealTakeLookDetail,
  PoolAgentItem,
  PoolCustomer,
  PoolCustomerDetail,
} from './types';

interface PoolQuery extends Paging {
  keyword: string;
  customerWishes?: number | null;
  takeLookOrder?: boolean | null;
  takeLookCount?: number | null;
}

type DealQuery = Paging & { customId: string };

/**
 * Params and Answer exist for the compiler alone. The answer isn't checked here at run time, so a
 * type that doesn't fit the backend shows up where the answer is used.
 */
const post =
  <Params extends object, Answer>(url: string) =>
  (params: Params) =>
    httpRequest<Answer>({ url, method: 'POST', params });

export const CustomerPoolApi = {
  customerPoolReportList: post<DealQuery, PageResult<CustomerDealListItem>>('/custom/deal/report/page'),
  customerPoolTakeLookList: post<DealQuery, PageResult<CustomerDealListItem>>('/custom/deal/look/page/v1'),
  customerPoolSubscribeList: post<DealQuery, PageResult<CustomerDealListItem>>(
    '/custom/deal/Subscriptions/page',
  ),
  customerPoolReport: post<{ id: string }, DealReportDetail>('/custom/deal/report/detail'),
  customerPoolTakeLook: post<{ id: string }, DealTakeLookDetail>('/custom/deal/look/detail/v1'),
  customerPoolSubscribe: post<{ id: string }, DealSubscribeDetail>('/custom/deal/Subscriptions/detail'),
  customerPoolDealCount: post<{ customId: string }, CustomerDealCounts>('/customPool/deal/count'),
  customerPoolList: post<PoolQuery, PageResult<PoolCustomer>>('/customPool/list'),
  customerPoolDetail: post<{ id: string }, PoolCustomerDetail>('/customPool/detail'),
  customerPoolAgentList: post<Paging & { name: string; storeId?: string }, PageResult<PoolAgentItem>>(
    '/agent/page/list',
  ),
  customerPoolDistributeAgent: post<{ agentId: string; customIds: string[] }, unknown>(
    '/replace/agent/custom',
  ),
};
