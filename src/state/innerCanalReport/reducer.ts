import { emptySlice } from '@/store/createSlice';

export const innerCanalReportReducer = emptySlice;
