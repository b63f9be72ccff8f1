import { sliceReducer } from '@/store/sliceReducer';

interface InnerCanalReportState {
  /** Whether the table "报备审核时效表" is being exported. The export continues after the page closes. */
  reportListProgressState: boolean;
}

const initialState: InnerCanalReportState = { reportListProgressState: false };

export const innerCanalReportReducer = sliceReducer(initialState, {
  INNER_CANAL_REPORT_TIME_TABLE_CHANGE_PARAM: { key: 'paraKey', value: 'paraValue' },
});
