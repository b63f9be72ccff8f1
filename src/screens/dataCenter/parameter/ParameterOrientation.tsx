/*
 * Shows the ledger in landscape as a table whose columns come from the backend. Two loads run side
 * by side: `useRecord` fetches the columns, and `usePagedList` fetches the rows for the current
 * `query`, 50 at a time. The query starts from the route's params and afterwards changes through
 * `TablePage`. Rows mean nothing without columns, so the table gets no data and a refreshing state
 * until these arrive, and a retry page replaces it if they fail.
 */
import { useState } from 'react';
import { LoadingFailed } from '@/component/LoadingFailed';
import { LandscapePage } from '@/component/landscape/LandscapePage';
import type { TableColumn } from '@/component/landscape/TableRow';
import { presetRange } from '@/component/useTimeRange';
import { useParams } from '@/core/hooks';
import { usePagedList } from '@/core/lists/usePagedList';
import { useRecord } from '@/core/useRecord';
import { ParameterApi } from '@/data/dataCenter/parameter/ParameterApi';
import type { LedgerTableRow } from '@/data/dataCenter/parameter/types';
import { RefreshState } from '@/utils/RefreshState';
import { RegularUtil } from '@/utils/RegularUtil';
import { rangeOf } from '../periods';
import { TablePage, type TableQuery } from '../TablePage';
import { StatusFilter } from './StatusFilter';

/**
 * `status` is the value of `searchType`, not a position in this list: 5 is left out, so 认购编号
 * stands at index 5 but has the value 6.
 */
const searchTypes = [
  { status: 0, label: '全部' },
  { status: 1, label: '报备编号' },
  { status: 2, label: '楼盘名称' },
  { status: 3, label: '门店名称' },
  { status: 4, label: '房间号' },
  { status: 6, label: '认购编号' },
];

/** The backend's codes, where they differ from `searchType`. */
const queryTypes: Record<number, string> = { 0: '5', 5: '6' };

interface LedgerQuery extends TableQuery {
  /**
   * An index in `parameterStatusData`, or null for all.
   */
  status: number | null;
}

/** The backend defines the columns. The estate's name comes first, as the first column stays visible. */
async function requestColumns(): Promise<TableColumn<LedgerTableRow>[] | undefined> {
  // The header arrives as JSON text. Text that can't be parsed throws here, which rejects the
  // promise.
  const columns: { key: string; title: string }[] = JSON.parse(
    (await ParameterApi.getParameterTableHeader()) ?? '',
  );
  const isEstate = ({ key }: { key: string }) => key === 'newHouseName';
  // Both filters keep the backend's order, so reportNo, newHouseName, houseNo becomes
  // newHouseName, reportNo, houseNo. Without an estate column the order stays as it was.
  return [...columns.filter(isEstate), ...columns.filter((column) => !isEstate(column))].map(
    ({ key, title }) => ({
      key,
      title,
      // The `reportNo` cell holds two numbers, one per line. A missing number is dropped before
      // joining, so it leaves no blank line.
      text: (row) =>
        key === 'reportNo' ? [row.reportNo, row.subscribeNo].filter(Boolean).join('\n') : row[key],
    }),
  );
}

/** The ledger as a wide table. */
export default function ParameterOrientation() {
  const { screenData = {} } = useParams('ParameterOrientation') ?? {};
  const { timeType, startTime = '', endTime = '', searchType = 0, searchText = '' } = screenData;
  // Read on mount only; later changes go through `setQuery`. `??` keeps a status index of 0, which
  // `||` would turn into null.
  const [query, setQuery] = useState<LedgerQuery>(() => ({
    range: timeType ? rangeOf(timeType, startTime, endTime) : presetRange(),
    searchType,
    search: searchText,
    status: screenData.parameterStatusIndex ?? null,
    reloadCount: 0,
  }));
  const columns = useRecord({ id: 'columns', once: true, request: requestColumns });
  const { list, restart } = usePagedList({
    reloadOn: ['orders', 'statements'],
    query,
    size: 50,
    keepPreviousRows: true,
    // The status goes out as its index plus one, so index 0 is sent as '1'. The search type is
    // looked up in `queryTypes` first: 0 becomes '5', while 4 has no entry there and goes out as
    // '4'.
    request: ({ range, searchType, search, status, page, size }) =>
      ParameterApi.getParameterTableData({
        page,
        size,
        queryStatus: status === null ? '' : String(status + 1),
        search,
        queryType: queryTypes[searchType] ?? String(searchType),
        startTime: range.startTime,
        endTime: range.endTime,
      }),
    keyOf: ({ reportNo, subscribeNo, houseNo }) => `${reportNo} ${subscribeNo} ${houseNo}`,
  });
  if (columns.hasFailed)
    return (
      <LandscapePage>
        <LoadingFailed
          onRetry={() => {
            columns.reload();
            // Reloads the rows, which may have failed to load, too.
            restart();
          }}
        />
      </LandscapePage>
    );
  // The second spread must follow `list` to override its data and state while the columns are
  // missing. Once they are there it spreads false, which adds nothing.
  return (
    <TablePage
      {...list}
      {...(!columns.record && { data: [], refreshState: RefreshState.HeaderRefreshing })}
      columns={() => columns.record ?? []}
      spread={3}
      isFirstSticky
      query={query}
      onQuery={setQuery}
      searchTypes={searchTypes}
      accepts={(text) => !RegularUtil.hasPunctuation(text)}
      isFiltered={query.status !== null}
      filter={(isOpen, close, apply) => (
        <StatusFilter
          isOpen={isOpen}
          value={query.status}
          onConfirm={(status) => apply({ status })}
          onClosed={close}
        />
      )}
    />
  );
}
