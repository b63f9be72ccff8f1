import { createSlice } from '@/store/createSlice';

interface InnerCanalDataState {
  /** Whether the channel pages are about the inner channel, or the outer one: as the last way in has set it. */
  isInnerCanal: boolean;
}

const initialState: InnerCanalDataState = { isInnerCanal: true };

export const innerCanalDataReducer = createSlice(initialState, { CANAL_DATA_CHANGE_TYPE: ['isInnerCanal'] });
