import { createSlice } from '@/store/createSlice';

interface InnerCanalDataState {
  /** Whether the channel pages show the inner channel, not the outer one. Set when they are opened. */
  isInnerCanal: boolean;
}

const initialState: InnerCanalDataState = { isInnerCanal: true };

export const innerCanalDataReducer = createSlice(initialState, { CANAL_DATA_CHANGE_TYPE: ['isInnerCanal'] });
