import { ApiPaths } from '@/core/ApiPaths';
import { get, post, postTo } from '@/core/api';
import type { Paging } from '@/core/lists/pagedList';
import type { PageResult } from '@/core/types';
import type { LedgerTableRow, ParameterDetailRecord, ParameterLedgerRow } from './types';

interface LedgerListRequest extends Paging {
  search: string;
  timeType: string;
  startTime: string;
  endTime: string | null;
  queryType: number;
  /** An empty text requests all statuses. */
  queryStatus: number | '';
}

/** `queryStatus` and `queryType` have other codes than in `LedgerListRequest`. */
interface LedgerTableRequest extends Paging {
  queryStatus: string;
  search: string;
  queryType: string;
  startTime: string;
  endTime: string;
}

/** The backend needs time to search all deals of a period. */
const SLOW = { timeout: 50_000 };

export const ParameterApi = {
  getParameterList: (body: LedgerListRequest) =>
    post<PageResult<ParameterLedgerRow>>(ApiPaths.GET_PARAMETER_LIST, body, SLOW),
  getParameterDetail: (params: { subscribeId: string; type: string | number }) =>
    get<ParameterDetailRecord | null>(ApiPaths.GET_PARAMETER_DETAIL, params),
  /** The columns of the ledger's wide table, as a JSON text. */
  getParameterTableHeader: () => get<string>(ApiPaths.GET_PARAMETER_TABLE_HEADER),
  getParameterTableData: postTo<LedgerTableRequest, PageResult<LedgerTableRow>>(
    ApiPaths.GET_PARAMETER_TABLE_DATA,
  ),
};
