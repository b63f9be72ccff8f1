import { createSlice } from '@/store/createSlice';
import { withPrefix } from '@/store/storedFamily';
import type { MarkedDates } from '@/utils/dayRange';
import { type RecordLists, recordListNames, recordLists } from './recordLists';
import type { OperationRecordRow } from './types';

interface InnerCanalDataState extends RecordLists {
  /** Whether the channel pages are about the inner channel, or the outer one: as the last way in has set it. */
  isInnerCanal: boolean;
  /** The kind of orders in sight. */
  tabIndex: number;
}

const noRecords = { ...recordLists.initialState, tabIndex: 0 };

const initialState: InnerCanalDataState = { ...noRecords, isInnerCanal: true };

export const innerCanalDataReducer = createSlice(initialState, {
  ...recordLists.handlers,
  CANAL_DATA_CHANGE_TYPE: ['isInnerCanal'],
  INNER_CANAL_DATA_SWITCH_TAB: ['tabIndex'],
  INNER_CANAL_DATA_CHANGE_PARA: { key: 'paraType', value: 'paraValue' },
  INNER_CANAL_DATA_TAKE_LOOK_RELOAD: ({ listData }: { listData: OperationRecordRow[] }) => ({
    takeLookListData: listData,
  }),
  INNER_CANAL_DATA_AGENT_LIST_TIME: ({
    showData,
    dateRange,
    usedDateRange,
  }: {
    showData: MarkedDates;
    dateRange: string[];
    usedDateRange: string[];
  }) =>
    Object.assign(
      {},
      ...recordListNames.map((kind) =>
        withPrefix(kind, {
          TimeModalShowData: showData,
          ListDateRange: dateRange,
          UsedListDateRange: usedDateRange,
        }),
      ),
    ),
  INNER_CANAL_DATA_OPERATION_CLEAR: () => noRecords,
});
