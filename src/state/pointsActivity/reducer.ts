import { emptySlice } from '@/store/createSlice';

export const pointsActivityReducer = emptySlice;
