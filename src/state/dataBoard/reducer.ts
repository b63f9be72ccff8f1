import { emptySlice } from '@/store/createSlice';

export const dataBoardReducer = emptySlice;
