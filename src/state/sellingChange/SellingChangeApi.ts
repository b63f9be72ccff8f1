/*
 * Binds the calls of selling changes to typed POST requests: listing them, picking sales, and
 * adding, editing, checking or invalidating a change. Two lists share one query shape, one for
 * existing changes and one for sales that can still be changed.
 */
import { ApiPaths } from '@/core/ApiPaths';
import { httpRequest } from '@/core/httpRequest';
import type { PageResult } from '@/core/types';
import type { Paging } from '@/store/pagedList';
import type { SellingChangeRecord, SellingChangeSaleOrderRow } from './types';

/**
 * The list of sales fills the dates with null, time with an empty array and isCheck with false,
 * since it filters by text and type alone.
 */
interface SellingChangeListQuery extends Paging {
  searchText: string;
  /** Sales have none. */
  status?: number | null;
  startTime: string | null;
  endTime: string | null;
  time: string[];
  isCheck: boolean;
  /**
   * The place of the tab plus one, so the first tab, 0, is sent as 1.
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

/**
 * The loading sign stays off unless a call asks for it. Calls declared without an Answer yield
 * unknown, so their result can't be read without a check.
 */
const post =
  <Params extends object, Answer = unknown>(url: string) =>
  (params: Params, isShowLoading = false) =>
    httpRequest<Answer>({ url, method: 'POST', params, isShowLoading });

export const SellingChangeApi = {
  getSellingChangeList: post<SellingChangeListQuery, PageResult<SellingChangeRecord>>(
    ApiPaths.POST_SELLING_CHANGE_LIST,
  ),
  getSellingChangeSelectList: post<SellingChangeListQuery, PageResult<SellingChangeSaleOrderRow>>(
    ApiPaths.POST_SELLING_CHANGE_SELECT_LIST,
  ),
  /** The sales of the ids, in groups. */
  getSellingChangeSelectedList: post<
    string[],
    { signChooseListDTOS?: (SellingChangeRecord | null)[] | null }[] | null
  >(ApiPaths.POST_SELLING_CHANGE_SELECTED),
  getSellingChangeDetail: post<{ id: string; isAdd: false; tabIndex: number }, SellingChangeRecord | null>(
    ApiPaths.POST_SELLING_CHANGE_DETAIL,
  ),
  addSellingChange: post<{ commissionChangeDTOS: SellingChangeRecord[] }>(ApiPaths.POST_SELLING_CHANGE_ADD),
  invalidSellingChange: post<{ id: string }>(ApiPaths.POST_SELLING_CHANGE_INVALID),
  editSellingChange: post<SellingChangeRecord>(ApiPaths.POST_SELLING_CHANGE_EDIT),
  checkSellingChange: post<SellingChangeCheck>(ApiPaths.POST_SELLING_CHANGE_CHECK),
};
