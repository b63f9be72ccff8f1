/*
 * Sends the list's query to the export endpoint and saves the reply as a file. A flag in the app
 * store admits one download at a time and also drives the progress display of the page.
 */
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { AppStorage, currentCityCode } from '@/core/AppStorage';
import { config } from '@/core/config';
import { saveDocument } from '@/core/saveDocument';
import type { ReportAgingQuery } from '@/data/innerCanalManager/reports/InnerCanalReportApi';
import { actions } from '@/store/Actions';
import { appStore } from '@/store/appStore';
import { roleMap } from '@/utils/authority';
import { DateUtil } from '@/utils/DateUtil';

/** Limits a super manager's export to the current city. */
const cityOf = () =>
  AppStorage.get('role') === roleMap.superManager
    ? { cityCode: currentCityCode(), areaCode: AppStorage.get('cityData')?.areaCode ?? '' }
    : undefined;

/** Downloads all rows of the query as a spreadsheet, unless a download is running. */
export async function exportReports(query: ReportAgingQuery) {
  // No `await` stands between this check and setting the flag, so a second tap cannot slip in
  // between them.
  if (appStore.getState().innerCanalReport.reportListProgressState) return Toast.show('下载中...');
  actions.innerCanalTimeTableChangeParam('reportListProgressState', true);
  // The city fields are spread last, so they win over equal names in the query. For other roles
  // `cityOf` returns undefined, and spreading that adds nothing.
  await saveDocument({
    url: `${config.getDomain().IMG}/resource/workflow/report/aging/export/app`,
    method: 'POST',
    headers: {
      Authorization: `Bearer ${AppStorage.get('userToken')}`,
      'Content-Type': 'application/json',
    },
    body: JSON.stringify({ ...query, ...cityOf() }),
    name: `报备审核时效表${DateUtil._format(new Date(), 'YYYY-MM-DD HH:mm:ss')}.xls`,
  });
  actions.innerCanalTimeTableChangeParam('reportListProgressState', false);
}
