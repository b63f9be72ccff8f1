import { emptySlice } from '@/store/createSlice';

export const parameterReducer = emptySlice;
