/*
 * Lists reports with the times of their filing and audit, and exports them. `useStatistics` holds
 * the query and fetches the rows, `StatisticsPage` shows them, and `paramsOf` turns a query into
 * request fields for both the list and the export. `exportReports` sets `reportListProgressState`
 * in the store, which this page reads to show the running download.
 */
import { RunningDownload } from '@/component/RunningDownload';
import { RecordCard } from '@/component/records/RecordCard';
import { presetRange } from '@/component/useTimeRange';
import { AppImages } from '@/component/zvComponent/images';
import { InnerCanalReportApi } from '@/data/innerCanalManager/reports/InnerCanalReportApi';
import type { ReportAgingRow } from '@/data/innerCanalManager/reports/types';
import { StatisticsPage, type StatisticsQuery } from '@/screens/innerCanalManager/statistics/StatisticsPage';
import { DEFAULT_SORT, sortTable } from '@/screens/innerCanalManager/statistics/sorts';
import { useStatistics } from '@/screens/innerCanalManager/statistics/useStatistics';
import { useSlice } from '@/store/appStore';
import { normalizeKeyword } from '@/utils/normalizeInput';
import { showTakeLookStatus, takeLookStatusColor } from '@/utils/orderStatus';
import { exportReports } from './exportReports';

const sorts = sortTable('type', ['报备时间', '审核时间', '审核时长']);

/**
 * Shared so that a given query filters and sorts the list and the spreadsheet alike. The keyword
 * is normalized here, on its way into a request. Paging is left out: the list adds its own, and
 * the export covers all rows.
 */
const paramsOf = ({ range, sort, keyword }: StatisticsQuery) => ({
  timeStart: range.startTime,
  timeEnd: range.endTime,
  orderByVO: sort.sortTypeValue,
  searchText: normalizeKeyword(keyword),
});

/** How long the audit of each report (报备单) took. */
export default function InnerCanalReporTimeTable() {
  const { reportListProgressState } = useSlice('innerCanalReport');
  // `shownQuery` is taken out for the export; everything else is spread into `StatisticsPage`.
  const { shownQuery, ...statistics } = useStatistics({
    start: () => ({ range: presetRange(), sort: DEFAULT_SORT, keyword: '' }),
    rows: (query, paging) => InnerCanalReportApi.getReports({ ...paging, ...paramsOf(query) }),
    // Rows are told apart by report number, so it has to be unique within the list.
    keyOf: ({ reportNum }) => reportNum,
  });
  return (
    <StatisticsPage
      title="报备审核时效表"
      searchPlaceholder="请输入报备编号、楼盘名称、门店名称"
      action={{
        icon: AppImages.downloadIcon,
        label: '导出',
        // Reads the query at the time of the tap. A tap during a running download only shows a
        // toast, as `exportReports` checks for that itself.
        onPress: () => exportReports(paramsOf(shownQuery)),
      }}
      sortData={sorts}
      {...statistics}
      loaderSkeletonType="renderStateMentList"
      renderItem={({ item }) => <ReportCard report={item} />}
      progress={<RunningDownload isRunning={reportListProgressState} />}
    />
  );
}

/**
 * The agent and field names share a row with a time. A missing name leaves its place empty and a
 * missing or empty time reads 暂无, so a report with neither shows "-[报备时间]暂无".
 */
const ReportCard = ({ report }: { report: ReportAgingRow }) => (
  <RecordCard
    title={report.reportNum}
    tag={{ text: showTakeLookStatus(report.status), color: takeLookStatusColor(report.status) }}
    rows={[
      { label: '楼盘名称', value: report.houseName, lines: 1 },
      {
        label: '经纪人',
        value: `${report.agentName ?? ''}-[报备时间]${report.createTime || '暂无'}`,
        lines: 2,
      },
      { label: '门店名称', value: report.storeName, lines: 1 },
      {
        label: '案场姓名',
        value: `${report.fieldName ?? ''}-[审核时间]${report.checkTime || '暂无'}`,
        lines: 2,
      },
      { label: '审核时长', value: report.checkTimePeriod, lines: 1 },
    ]}
  />
);
