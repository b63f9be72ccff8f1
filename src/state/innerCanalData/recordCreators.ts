import { ApiPaths } from '@/core/ApiPaths';
import { postTo } from '@/core/api';
import type { PageResult } from '@/core/types';
import { ActionTypes } from '@/store/ActionTypes';
import { familyCreators } from '@/store/familyCreators';
import { fieldSetter } from '@/store/fieldSetter';
import type { Paging } from '@/store/pagedList';
import type { AppThunk } from '@/store/types';
import { markRange } from '@/utils/dayRange';
import type { ChannelOperator } from './ChannelApi';
import { type RecordList, recordLists } from './recordLists';
import type { OperationRecordRow } from './types';

/** Whose orders are listed. */
export interface RecordOwner extends ChannelOperator {
  agentId: string;
  storeId: string;
}

type RecordQuery = Paging &
  RecordOwner & {
    searchText: string;
    statusList: number[];
    startTime: string | null;
    endTime: string | null;
  };

const recordPage = postTo<RecordQuery, PageResult<OperationRecordRow>>;

const requestsOf = (channel: 'INNER' | 'OUTER') => ({
  report: recordPage(ApiPaths[`POST_${channel}_CANAL_DATA_REPORT_LIST`]),
  takeLook: recordPage(ApiPaths[`POST_${channel}_CANAL_DATA_TAKELOOK_LIST`]),
  subscribe: recordPage(ApiPaths[`POST_${channel}_CANAL_DATA_SUBSCRIPTION_LIST`]),
  draft: recordPage(ApiPaths[`POST_${channel}_CANAL_DATA_SIGN_LIST`]),
  finishedSale: recordPage(ApiPaths[`POST_${channel}_CANAL_DATA_SALES_LIST`]),
});

const inner = requestsOf('INNER');
const outer = requestsOf('OUTER');

export const innerCanalDataSwitchTab = (tabIndex: number) => ({
  type: ActionTypes.INNER_CANAL_DATA_SWITCH_TAB,
  tabIndex,
});

export const innerCanalDataChangePara = fieldSetter('INNER_CANAL_DATA_CHANGE_PARA', [
  'paraType',
  'paraValue',
]);

export const innerCanalDataResetEstateOperation = () => ({
  type: ActionTypes.INNER_CANAL_DATA_OPERATION_CLEAR,
});

/** Narrows all lists to the same days. */
export const innerCanalDataAgentListSelectedTime = (days: string[]) => ({
  type: ActionTypes.INNER_CANAL_DATA_AGENT_LIST_TIME,
  showData: markRange(days),
  dateRange: days,
  usedDateRange: days,
});

export const recordCreators = familyCreators({
  shows: ['orders'],
  family: recordLists,
  slice: 'innerCanalData',
  request: (list: RecordList, kind, { isInnerCanal, ...owner }: RecordOwner & { isInnerCanal: boolean }) => {
    const [startTime = null, endTime = startTime] = list.UsedListDateRange;
    const request = (isInnerCanal ? inner : outer)[kind];
    return (paging) =>
      request({
        ...paging,
        ...owner,
        searchText: list.ListSearchText,
        statusList: list.ListStatus,
        startTime,
        endTime,
      });
  },
  change: innerCanalDataChangePara,
  selectTab: innerCanalDataSwitchTab,
  reset: innerCanalDataResetEstateOperation,
});

/** Shows or hides the subscriptions of a viewing in the list. */
export const innerCanalDataReloadTakeLookList =
  (id: string): AppThunk =>
  (dispatch, getState) => {
    const listData = getState().innerCanalData.takeLookListData.map((row) =>
      row.id === id ? { ...row, isUnfold: !row.isUnfold } : row,
    );
    dispatch({ type: ActionTypes.INNER_CANAL_DATA_TAKE_LOOK_RELOAD, listData });
  };
