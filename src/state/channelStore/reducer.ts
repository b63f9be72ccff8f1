import { emptySlice } from '@/store/createSlice';

export const channelStoreReducer = emptySlice;
