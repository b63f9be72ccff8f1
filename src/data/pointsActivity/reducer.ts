/*
 * Stores the activity's details, the luck wheel and the bound account; one action replaces any of
 * these fields, named by `paraKey`, with `paraValue`.
 */
import { sliceReducer } from '@/store/sliceReducer';
import type { LuckWheelDetail, PayAccount, PointsActivityDetail } from './types';

export interface PointsActivityState {
  pointsActivityDetail: PointsActivityDetail;
  luckWheelDetail: LuckWheelDetail;
  /** Undefined until loaded, null if no account is bound. */
  accountInfo: PayAccount | null | undefined;
}

/**
 * The empty records let components read fields before the first load.
 */
const initialState: PointsActivityState = {
  pointsActivityDetail: {},
  luckWheelDetail: {},
  accountInfo: undefined,
};

export const pointsActivityReducer = sliceReducer(initialState, {
  UPDATE_POINTS_ACTIVITY_PARAM: { key: 'paraKey', value: 'paraValue' },
});
