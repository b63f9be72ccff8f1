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
  /** All without one. */
  queryStatus: number | '';
}

/** Its codes differ from those of the list. */
interface LedgerTableRequest extends Paging {
  queryStatus: string;
  search: string;
  queryType: string;
  startTime: string;
  endTime: string;
}

/** The list goes through all deals of a period. */
const SLOW = { timeout: 50_000 };

export const ParameterApi = {
  getParameterList: (body: LedgerListRequest) =>
    post<PageResult<ParameterLedgerRow>>(ApiPaths.GET_PARAMETER_LIST, body, SLOW),
  getParameterDetail: (params: { subscribeId: string; type: string | number }) =>
    get<ParameterDetailRecord | null>(ApiPaths.GET_PARAMETER_DETAIL, params),
  /** The columns as a JSON text. */
  getParameterTableHeader: () => get<string>(ApiPaths.GET_PARAMETER_TABLE_HEADER),
  getParameterTableData: postTo<LedgerTableRequest, PageResult<LedgerTableRow>>(
    ApiPaths.GET_PARAMETER_TABLE_DATA,
  ),
};
