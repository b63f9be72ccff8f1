import type { Region } from '@/core/types';
import { sliceReducer } from '@/store/sliceReducer';

interface CommonState {
  /** The current city's districts with their trade areas. */
  areaTradeData: Region[];
}

const initialState: CommonState = { areaTradeData: [] };

export const commonReducer = sliceReducer(initialState, { COMMON_CITY_AREA_LIST: ['areaTradeData'] });
