/*
 * Binds the list, the detail and the rejections of reconciliation changes to typed POST calls. The
 * list takes its paging together with the filters, while the detail needs an id alone.
 */
import { ApiPaths } from '@/core/ApiPaths';
import { httpRequest } from '@/core/httpRequest';
import type { PageResult } from '@/core/types';
import type { Paging } from '@/store/pagedList';
import type {
  ReconciliationChangeRejectRecord,
  ReconciliationChangeRow,
  ReconciliationChangeStatement,
} from './types';

interface ReconciliationChangeQuery extends Paging {
  searchInfo: string;
  changeStatus: number | null;
  isMyChange: boolean;
  time: string[];
  /**
   * Undefined along with the end when no days are in force; time carries the same range as an
   * array.
   */
  submitTimeBegin?: string;
  submitTimeEnd?: string;
}

/**
 * Path and types are fixed when the table is built, the params come with the call.
 */
const post =
  <Params extends object, Answer>(url: string) =>
  (params: Params) =>
    httpRequest<Answer>({ url, method: 'POST', params });

export const ReconciliationChangeApi = {
  getReconciliationChangeList: post<ReconciliationChangeQuery, PageResult<ReconciliationChangeRow>>(
    ApiPaths.POST_RECONCILIATION_CHANGE_MINE_LIST,
  ),
  getReconciliationChangeDetail: post<{ id: string }, ReconciliationChangeStatement[] | null>(
    ApiPaths.POST_RECONCILIATION_CHANGE_DETAIL,
  ),
  /** All rejections at once, whatever the page. */
  getReconciliationChangeHistory: post<
    Paging & { settlementNo: string; changeId: string },
    ReconciliationChangeRejectRecord[] | null
  >(ApiPaths.POST_RECONCILIATION_CHANGE__REJECT_HISTORY_LIST),
};
