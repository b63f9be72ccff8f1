/*
 * Keeps one viewing beside the id that it was asked for. The clearing action writes both fields at
 * once, so noting a new id also drops the previous viewing's data.
 */
import type { TakeLookInfo } from '@/state/estateOperation/types';
import { createSlice } from '@/store/createSlice';

/** The viewing whose page is open. */
interface TakeLookState {
  takeLookInfoId: string;
  takeLookInfo: Partial<TakeLookInfo>;
}

const initialState: TakeLookState = { takeLookInfoId: '', takeLookInfo: {} };

export const takeLookReducer = createSlice(initialState, {
  ESTATE_OPERATION_TAKE_LOOK_DETAIL: ['takeLookInfo'],
  ESTATE_OPERATION_TAKE_LOOK_DETAIL_CLEAR: ({ takeLookInfoId = '' }: { takeLookInfoId?: string }) => ({
    takeLookInfoId,
    takeLookInfo: {},
  }),
});
