import type { Region } from '@/core/types';
import { createSlice } from '@/store/createSlice';

interface CommonState {
  /** The current city's districts with their trade areas. */
  areaTradeData: Region[];
}

const initialState: CommonState = { areaTradeData: [] };

export const commonReducer = createSlice(initialState, { COMMON_CITY_AREA_LIST: ['areaTradeData'] });
