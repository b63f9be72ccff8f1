/*
 * Requests pages of reports with their audit times. The query combines a period, a search text and
 * a sort order with the paging fields.
 */
import { ApiPaths } from '@/core/ApiPaths';
import { postTo } from '@/core/api';
import type { Paging } from '@/core/lists/pagedList';
import type { PageResult } from '@/core/types';
import type { ReportAgingRow } from './types';

export interface ReportAgingQuery {
  timeStart: string;
  timeEnd: string;
  searchText: string;
  orderByVO: object | null;
}

export const InnerCanalReportApi = {
  getReports: postTo<ReportAgingQuery & Paging, PageResult<ReportAgingRow>>(
    ApiPaths.POST_INNER_CANAL_REPORT_LIST,
  ),
};
