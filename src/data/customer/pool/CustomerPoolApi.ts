/*
 * Defines the requests for customers without an agent: their list and detail, their deals, and
 * their assignment to an agent. Most entries are functions that `postTo` builds from a path and
 * options. `isPooled` is written out, as it has to interpret the reply to a list query.
 */
import { post, postTo } from '@/core/api';
import { type Paging, receivedFrom } from '@/core/lists/pagedList';
import type { PageResult } from '@/core/types';
import { menuCodes } from '@/data/customer/CustomerApi';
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

export interface PooledPerson {
  id: string;
  name?: string | null;
}

type DealQuery = Paging & { customId: string };

/**
 * Shared by the viewing list and the viewing detail, so that both treat the same fields as codes.
 */
const codes = ['status', 'subscribeStatus'];

export const CustomerPoolApi = {
  customerPoolReportList: postTo<DealQuery, PageResult<CustomerDealListItem>>('/custom/deal/report/page'),
  customerPoolTakeLookList: postTo<DealQuery, PageResult<CustomerDealListItem>>('/custom/deal/look/page/v1', {
    codes,
  }),
  customerPoolSubscribeList: postTo<DealQuery, PageResult<CustomerDealListItem>>(
    '/custom/deal/Subscriptions/page',
  ),
  customerPoolReport: postTo<{ id: string }, DealReportDetail>('/custom/deal/report/detail'),
  customerPoolTakeLook: postTo<{ id: string }, DealTakeLookDetail>('/custom/deal/look/detail/v1', { codes }),
  customerPoolSubscribe: postTo<{ id: string }, DealSubscribeDetail>('/custom/deal/Subscriptions/detail'),
  customerPoolDealCount: postTo<{ customId: string }, CustomerDealCounts>('/customPool/deal/count'),
  customerPoolList: postTo<PoolQuery, PageResult<PoolCustomer>>('/customPool/list'),
  customerPoolDetail: postTo<{ id: string }, PoolCustomerDetail>('/customPool/detail', { codes: menuCodes }),
  /** Whether the customer is still waiting for an agent. If unknown, they count as waiting. */
  async isPooled({ id, name }: PooledPerson) {
    // The search needs a name, so without one no request is sent.
    if (!name) return true;
    // The keyword only narrows the list. The id decides below, since customers can share a name.
    const query = { page: 1, size: 50, keyword: name };
    const reply = await post<PageResult<PoolCustomer>>('/customPool/list', query, { silent: true }).catch(
      () => undefined,
    );
    // The answer is false only if this page is the last and lacks the id. With no usable reply, or
    // more matches than the 50 rows requested, the customer can't be ruled out and counts as
    // waiting.
    const found = receivedFrom(reply, query.page, query.size);
    return !found?.isLast || found.rows.some((customer) => customer.id === id);
  },
  customerPoolAgentList: postTo<Paging & { name: string; storeId?: string }, PageResult<PoolAgentItem>>(
    '/agent/page/list',
  ),
  customerPoolDistributeAgent: postTo<{ agentId: string; customIds: string[] }, unknown>(
    '/replace/agent/custom',
    { changes: 'customers', sets: { agent: 'customIds' } },
  ),
};
