import { emptySlice } from '@/store/createSlice';

export const projectAwardReducer = emptySlice;
