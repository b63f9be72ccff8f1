import { createSlice } from '@/store/createSlice';
import type { LuckWheelDetail, PayAccount, PointsActivityDetail } from './types';

export interface PointsActivityState {
  pointsActivityDetail: PointsActivityDetail;
  luckWheelDetail: LuckWheelDetail;
  /** Undefined until loaded, null if no account is bound. */
  accountInfo: PayAccount | null | undefined;
}

const initialState: PointsActivityState = {
  pointsActivityDetail: {},
  luckWheelDetail: {},
  accountInfo: undefined,
};

export const pointsActivityReducer = createSlice(initialState, {
  UPDATE_POINTS_ACTIVITY_PARAM: { key: 'paraKey', value: 'paraValue' },
});
