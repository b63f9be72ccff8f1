/*
 * Gives this slice the shared `emptySlice` as its reducer.
 */
import { emptySlice } from '@/store/createSlice';

export const storeReducer = emptySlice;
