import { emptySlice } from '@/store/createSlice';

export const companyReducer = emptySlice;
