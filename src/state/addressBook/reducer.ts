/*
 * Gives the address book the shared `emptySlice` as its reducer.
 */
import { emptySlice } from '@/store/createSlice';

export const addressBookReducer = emptySlice;
