import { emptySlice } from '@/store/createSlice';

export const innerCanalStoreReducer = emptySlice;
