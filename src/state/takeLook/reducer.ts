import type { TakeLookInfo } from '@/state/estateOperation/types';
import { createSlice } from '@/store/createSlice';

/** The viewing whose page is open. */
interface TakeLookState {
  takeLookInfoId: string;
  takeLookInfo: Partial<TakeLookInfo>;
}

export const takeLookReducer = createSlice<TakeLookState>(
  { takeLookInfoId: '', takeLookInfo: {} },
  {
    ESTATE_OPERATION_TAKE_LOOK_DETAIL: ({ takeLookInfo }) => ({ takeLookInfo }),
    ESTATE_OPERATION_TAKE_LOOK_DETAIL_CLEAR: ({ takeLookInfoId = '' }) => ({
      takeLookInfoId,
      takeLookInfo: {},
    }),
  },
);
