/*
 * Requests for the stores of the inner channel: their list and details, the operators who can be
 * bound to them, and the follow-up notes. The requests that bind an operator or add a note declare
 * that they change 'partners', a name that the store list has in its `reloadOn`. Binding exists
 * for one store and for several, and the `sets` option names the field with the store ids in each
 * case.
 */
import { ApiPaths } from '@/core/ApiPaths';
import { get, postTo } from '@/core/api';
import type { Paging } from '@/core/lists/pagedList';
import type { PageResult } from '@/core/types';
import type { InnerCanalOperator, InnerCanalStoreRecord, StoreFollowUp } from './types';

interface StoreQuery extends Paging {
  searchText: string;
  /**
   * Null when no status is chosen in the store list's filter.
   */
  statusList: number[] | null;
  /** Only stores without a manager. */
  isNullManager?: boolean;
  /** Only stores without an operator. */
  isNullOperate?: boolean;
  /** Sorts by the last follow-up note: 0 oldest first, 1 newest first. */
  orderByVO: { seq: number };
}

export const InnerCanalStoreApi = {
  getStoreList: postTo<StoreQuery, PageResult<InnerCanalStoreRecord>>(ApiPaths.POST_INNDER_CANAL_STORE_LIST),
  // The result can be null, so callers have to handle a store without details.
  getStoreDetail: (id: string) =>
    get<InnerCanalStoreRecord | null>(ApiPaths.GET_INNDER_CANAL_STORE_DETAIL, { id }),
  getOperators: postTo<Paging & { searchText: string }, PageResult<InnerCanalOperator>>(
    ApiPaths.GET_INNDER_CANAL_STORE_OPERATE_LIST,
  ),
  changeOperator: postTo<{ operateUserId: string; storeId: string }>(
    ApiPaths.POST_INNDER_CANAL_STORE_BIND_OPERATE,
    { changes: 'partners', sets: { operator: 'storeId' } },
  ),
  changeOperators: postTo<{ operateUserId: string; storeIdList: string[] }>(
    ApiPaths.POST_INNDER_CANAL_STORE_BATCH_BIND_OPERATE,
    { changes: 'partners', sets: { operator: 'storeIdList' } },
  ),
  addFollowUp: postTo<{ message: string; storeId: string }>(ApiPaths.POST_INNDER_CANAL_STORE_ADD_FOLLOW, {
    changes: 'partners',
    creates: '跟进',
    adds: true,
    identifiedBy: 'storeId',
  }),
  getFollowUps: postTo<Paging & { storeId: string }, PageResult<StoreFollowUp>>(
    ApiPaths.POST_INNDER_CANAL_STORE_FOLLOW_LIST,
  ),
};
