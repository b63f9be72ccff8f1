import { emptySlice } from '@/store/createSlice';

export const cooperativeCompanyReducer = emptySlice;
