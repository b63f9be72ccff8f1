/*
 * Serves how long reports waited for their audit, either as a page of rows or as a spreadsheet.
 * Both outputs go through the same permission check, filter and sort, so they agree on which
 * reports appear and in what order. Each report then becomes a flat row, which the spreadsheet
 * reads column by column.
 */
import { type Call, FileAnswer, paginate, requireGrant } from './endpoint.ts';
import { auditCodes, statusTexts } from './orderStatus.ts';
import type { Report } from './records/orders.ts';
import { spreadsheet } from './spreadsheet.ts';
import { isBetween, timeOf } from './time.ts';

const MINUTE = 60_000;

/** Minutes from the report to its audit; undefined while pending. */
const waitOf = ({ createdAt, checkedAt }: Report) =>
  checkedAt ? Math.round((timeOf(checkedAt) - timeOf(createdAt)) / MINUTE) : undefined;

/**
 * Pending reports give an empty text. A wait of 135 minutes becomes 2小时15分钟.
 */
function waitText(report: Report) {
  const wait = waitOf(report);
  return wait === undefined ? '' : `${Math.floor(wait / 60)}小时${wait % 60}分钟`;
}

/** What reports are sorted by if `orderByVO.type` is 1, 2 or 3. Reports without a value come last. */
const sortValues: ((report: Report) => string | number | undefined)[] = [
  ({ createdAt }) => createdAt,
  ({ checkedAt }) => checkedAt || undefined,
  waitOf,
];

function reportsOf(call: Call): Report[] {
  requireGrant(call, 'dataCenterReporTimeTableBtn');
  const { records, body } = call;
  const word = (body.searchText ?? '').trim();
  // An empty search word is included in every text, so only the time range filters then. The
  // filter returns a new array, so sorting it below doesn't reorder the stored reports.
  const found = records.reports.filter(
    ({ createdAt, number, estate, store }) =>
      isBetween(createdAt, body.timeStart, body.timeEnd) &&
      [number, estate.name, store.name].some((text) => text.includes(word)),
  );
  // Types count from 1, and a missing one sorts by creation time. An unlisted type finds no
  // function, so all pairs compare as equal and the order stays.
  const sortValue = sortValues[(body.orderByVO?.type ?? 1) - 1];
  // Descending unless `seq` is 0.
  const way = body.orderByVO?.seq === 0 ? 1 : -1;
  return found.sort((a, b) => {
    const [first, second] = [sortValue?.(a), sortValue?.(b)];
    if (first === second) return 0;
    // These two checks ignore `way`, which keeps reports without a value last in both directions.
    if (first === undefined) return 1;
    if (second === undefined) return -1;
    return first < second ? -way : way;
  });
}

const rowOf = (report: Report) => ({
  agentId: report.agent.userId,
  reportNum: report.number,
  status: auditCodes[report.status],
  houseName: report.estate.name,
  agentName: report.agent.name,
  createTime: report.createdAt,
  storeName: report.store.name,
  fieldName: report.checkedBy?.name ?? '',
  checkTime: report.checkedAt,
  checkTimePeriod: waitText(report),
});

const columns: [title: string, text: (row: ReturnType<typeof rowOf>, report: Report) => string][] = [
  ['报备编号', ({ reportNum }) => reportNum],
  ['状态', (_, { status }) => statusTexts[status]],
  ['楼盘名称', ({ houseName }) => houseName],
  ['经纪人', ({ agentName }) => agentName],
  ['报备时间', ({ createTime }) => createTime],
  ['门店名称', ({ storeName }) => storeName],
  ['案场姓名', ({ fieldName }) => fieldName],
  ['审核时间', ({ checkTime }) => checkTime],
  ['审核时长', ({ checkTimePeriod }) => checkTimePeriod],
];

/** How long reports waited for their audit, as a list and as a spreadsheet. */
export const reportAging = {
  list: (call: Call) => paginate(reportsOf(call), call.body, rowOf),
  // Takes all matching reports, without paging.
  file: (call: Call) =>
    new FileAnswer(
      'application/vnd.ms-excel',
      spreadsheet('报备审核时效表', [
        columns.map(([title]) => title),
        ...reportsOf(call).map((report) => columns.map(([, text]) => text(rowOf(report), report))),
      ]),
    ),
};
