import { ApiPaths } from '@/core/ApiPaths';
import { postTo } from '@/core/api';
import type { Paging } from '@/core/lists/pagedList';
import type { PageResult } from '@/core/types';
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
  submitTimeBegin?: string;
  submitTimeEnd?: string;
}

const codes = ['changeStatus'];

export const ReconciliationChangeApi = {
  getReconciliationChangeList: postTo<ReconciliationChangeQuery, PageResult<ReconciliationChangeRow>>(
    ApiPaths.POST_RECONCILIATION_CHANGE_MINE_LIST,
    { codes },
  ),
  getReconciliationChangeDetail: postTo<{ id: string }, ReconciliationChangeStatement[] | null>(
    ApiPaths.POST_RECONCILIATION_CHANGE_DETAIL,
    // The response is null if the change doesn't exist. `isList: true` would turn null into [].
    { isList: false, codes },
  ),
  /** The backend ignores the paging and returns all rejections. */
  getReconciliationChangeHistory: postTo<
    Paging & { settlementNo: string; changeId: string },
    ReconciliationChangeRejectRecord[]
  >(ApiPaths.POST_RECONCILIATION_CHANGE__REJECT_HISTORY_LIST, { isList: true }),
};
