/*
 * Keeps the charts' answers and what became of their requests. DATA_BOARD_START sets the period
 * and marks the requested charts as loading; DATA_BOARD_CHANGE_PARA then stores one chart's answer
 * and ends its loading.
 */
import { createSlice } from '@/store/createSlice';
import type { TimeRange } from '@/utils/dayRange';
import type { AnswerKey, DataBoardAnswers } from './types';

interface DataBoardState {
  /** What the answers are about. */
  period?: TimeRange;
  /** While a period loads, those of the last one are still here. */
  answers: Partial<DataBoardAnswers>;
  loads: Partial<Record<AnswerKey, 'loading' | 'failed'>>;
}

const initialState: DataBoardState = { period: undefined, answers: {}, loads: {} };

export const dataBoardReducer = createSlice(initialState, {
  DATA_BOARD_START: ({ period, paraKeys }: { period: TimeRange; paraKeys: AnswerKey[] }, { loads }) => ({
    period,
    loads: { ...loads, ...Object.fromEntries(paraKeys.map((key: AnswerKey) => [key, 'loading'])) },
  }),
  // An undefined paraValue means failure and also replaces the previous answer. An empty object is
  // truthy, so it counts as a success.
  DATA_BOARD_CHANGE_PARA: (
    { paraKey, paraValue }: { paraKey: AnswerKey; paraValue?: object },
    { answers, loads },
  ) => ({
    answers: { ...answers, [paraKey]: paraValue },
    loads: { ...loads, [paraKey]: paraValue ? undefined : 'failed' },
  }),
  DATA_BOARD_CLEAR_INFO: () => initialState,
});
