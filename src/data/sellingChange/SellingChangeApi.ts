/*
 * Builds the typed POST calls for sale changes, from picking sales through saving to auditing.
 * Each call that writes declares `changes: 'orders'`, one of the names in the change lists'
 * `reloadOn`; the reading calls declare nothing of the kind. Request shapes differ: adding wraps
 * an array in `commissionChangeDTOS`, editing takes the bare record, and checking sends one record
 * together with the verdict.
 */
import { ApiPaths } from '@/core/ApiPaths';
import { postTo } from '@/core/api';
import type { Paging } from '@/core/lists/pagedList';
import type { PageResult } from '@/core/types';
import type { SellingChangeRecord, SellingChangeSaleOrderRow } from './types';

interface SellingChangeListQuery extends Paging {
  searchText: string;
  /** Sent for the list of changes, but not for the list of sales. */
  status?: number | null;
  startTime: string | null;
  endTime: string | null;
  /**
   * The chosen days as they are, sent along with the two bounds derived from them.
   */
  time: string[];
  isCheck: boolean;
  /**
   * In the list of changes, this is the tab's index plus one: index 2 sends 3.
   */
  type: number;
}

interface SellingChangeCheck {
  /** 4 rejects, 6 passes. */
  changeType: 4 | 6;
  commissionChangeDTO: SellingChangeRecord;
  id: string;
  roleCodeType: string;
}

export const SellingChangeApi = {
  getSellingChangeList: postTo<SellingChangeListQuery, PageResult<SellingChangeRecord>>(
    ApiPaths.POST_SELLING_CHANGE_LIST,
  ),
  getSellingChangeSelectList: postTo<SellingChangeListQuery, PageResult<SellingChangeSaleOrderRow>>(
    ApiPaths.POST_SELLING_CHANGE_SELECT_LIST,
  ),
  /** Reloads the sales with these ids. Leaves out those that can't be changed any more. */
  getSellingChangeSelectedList: postTo<string[], { signChooseListDTOS?: SellingChangeRecord[] | null }[]>(
    ApiPaths.POST_SELLING_CHANGE_SELECTED,
    { isList: true },
  ),
  getSellingChangeDetail: postTo<{ id: string; isAdd: false; tabIndex: number }, SellingChangeRecord | null>(
    ApiPaths.POST_SELLING_CHANGE_DETAIL,
  ),
  addSellingChange: postTo<{ commissionChangeDTOS: SellingChangeRecord[] }>(
    ApiPaths.POST_SELLING_CHANGE_ADD,
    {
      changes: 'orders',
      creates: '变更申请',
      // New changes have no `id` yet, so the creation is identified by the `sellId`s of its sales.
      identifiedBy: ({ commissionChangeDTOS }) => commissionChangeDTOS.map(({ sellId }) => sellId),
    },
  ),
  invalidSellingChange: postTo<{ id: string }>(ApiPaths.POST_SELLING_CHANGE_INVALID, {
    changes: 'orders',
    stepOf: 'id',
  }),
  editSellingChange: postTo<SellingChangeRecord>(ApiPaths.POST_SELLING_CHANGE_EDIT, {
    changes: 'orders',
    stepOf: 'id',
  }),
  checkSellingChange: postTo<SellingChangeCheck>(ApiPaths.POST_SELLING_CHANGE_CHECK, {
    changes: 'orders',
    stepOf: 'id',
  }),
};
