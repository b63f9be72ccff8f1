import { emptySlice } from '@/store/createSlice';

export const innerCanalPeopleReducer = emptySlice;
