import { emptySlice } from '@/store/createSlice';

export const innerCanalDataReducer = emptySlice;
