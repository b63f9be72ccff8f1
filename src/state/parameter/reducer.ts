import { createSlice } from '@/store/createSlice';
import type { TimeRange } from '@/utils/dayRange';

export interface ParameterFilter {
  /** This month while nothing was chosen. */
  range?: TimeRange;
  keyword: string;
  /** A code of `parameterTypeData`. */
  searchType: number;
  /** A place in `parameterStatusData`. */
  parameterStatusIndex: number | null;
}

/** What the ledger is asked for. */
interface ParameterState extends ParameterFilter {
  /** How often it was asked anew. */
  turn: number;
}

const initialState: ParameterState = { keyword: '', searchType: 0, parameterStatusIndex: null, turn: 0 };

export const parameterReducer = createSlice(initialState, {
  PARAMETER_CHANGE_PARA: ({ filter }: { filter: Partial<ParameterFilter> }, { turn }) => ({
    ...filter,
    turn: turn + 1,
  }),
  RESET_PARAMETER_STATE: () => ({ ...initialState, range: undefined }),
});
