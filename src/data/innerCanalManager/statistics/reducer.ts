import { sliceReducer } from '@/store/sliceReducer';

interface InnerCanalDataState {
  /** True while the channel pages show the inner channel, false for the outer one. */
  isInnerCanal: boolean;
}

const initialState: InnerCanalDataState = { isInnerCanal: true };

export const innerCanalDataReducer = sliceReducer(initialState, { CANAL_DATA_CHANGE_TYPE: ['isInnerCanal'] });
