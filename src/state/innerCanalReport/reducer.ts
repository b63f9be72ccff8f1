import { createSlice } from '@/store/createSlice';

export interface InnerCanalReportState {
  /** The timeliness table is being exported. It goes on when the page closes. */
  reportListProgressState: boolean;
}

const initialState: InnerCanalReportState = { reportListProgressState: false };

export const innerCanalReportReducer = createSlice<InnerCanalReportState>(initialState, {
  INNER_CANAL_REPORT_TIME_TABLE_CHANGE_PARAM: ({ paraKey, paraValue }) => ({ [paraKey]: paraValue }),
});
