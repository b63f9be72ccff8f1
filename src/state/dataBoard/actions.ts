import { ActionTypes } from '@/store/ActionTypes';
import type { AppThunk } from '@/store/types';
import type { TimeRange } from '@/utils/dayRange';
import { DATA_BOARD_SETTING_ARRAY, type DataBoardSetting } from './charts';
import { DataBoardApi } from './DataBoardApi';

const load =
  (period: TimeRange, charts: readonly DataBoardSetting[]): AppThunk =>
  (dispatch, getState) => {
    dispatch({ type: ActionTypes.DATA_BOARD_START, period, paraKeys: charts.map(({ paraKey }) => paraKey) });
    for (const chart of charts)
      DataBoardApi.getDataBoardInfo(chart, period)
        // A success without content has nothing to show.
        .then((answer) => (answer === null ? {} : answer))
        .catch(() => undefined)
        .then((paraValue) => {
          // Another period may have been chosen meanwhile, or the page closed.
          if (getState().dataBoard.period === period)
            dispatch({ type: ActionTypes.DATA_BOARD_CHANGE_PARA, paraKey: chart.paraKey, paraValue });
        });
  };

/** Asks for all charts at once. What they show stays until the answer of each has come. */
export const dataBoardGetInfo = (period: TimeRange) => load(period, DATA_BOARD_SETTING_ARRAY);

/** Asks again for the charts that failed. */
export const dataBoardRetry = (): AppThunk => (dispatch, getState) => {
  const { period, loads } = getState().dataBoard;
  if (period)
    dispatch(
      load(
        period,
        DATA_BOARD_SETTING_ARRAY.filter(({ paraKey }) => loads[paraKey] === 'failed'),
      ),
    );
};

export const dataBoardClearInfo = () => ({ type: ActionTypes.DATA_BOARD_CLEAR_INFO });
