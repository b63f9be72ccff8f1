import { createSlice } from '@/store/createSlice';
import { withPrefix } from '@/store/listFamily';
import { type RecordLists, recordKinds, recordLists } from './recordLists';

export interface InnerCanalDataState extends RecordLists {
  /** Whether the channel pages are about the inner channel, or the outer one: as the last way in has set it. */
  isInnerCanal: boolean;
  /** The kind of orders in sight. */
  tabIndex: number;
}

const noRecords = { ...recordLists.initialState, tabIndex: 0 };

export const innerCanalDataReducer = createSlice<InnerCanalDataState>(
  { ...noRecords, isInnerCanal: true },
  {
    ...recordLists.handlers,
    CANAL_DATA_CHANGE_TYPE: ({ isInnerCanal }) => ({ isInnerCanal }),
    INNER_CANAL_DATA_SWITCH_TAB: ({ tabIndex }) => ({ tabIndex }),
    INNER_CANAL_DATA_CHANGE_PARA: ({ paraType, paraValue }) => ({ [paraType]: paraValue }),
    INNER_CANAL_DATA_TAKE_LOOK_RELOAD: ({ listData }) => ({ takeLookListData: listData }),
    INNER_CANAL_DATA_AGENT_LIST_TIME: ({ showData, dateRange, usedDateRange }) =>
      Object.assign(
        {},
        ...recordKinds.map((kind) =>
          withPrefix(kind, {
            TimeModalShowData: showData,
            ListDateRange: dateRange,
            UsedListDateRange: usedDateRange,
          }),
        ),
      ),
    INNER_CANAL_DATA_OPERATION_CLEAR: () => noRecords,
  },
);
