import { AppStorage, currentCityCode } from '@/core/AppStorage';
import { fieldSetter } from '@/store/fieldSetter';
import type { AppThunk } from '@/store/types';
import { isEmptyObject } from '@/utils/format';
import { latestOnly } from '@/utils/latestOnly';
import { PointsActivityApi } from './PointsActivityApi';
import type { PointsActivityState } from './reducer';

export const updatePointsActivityParam = fieldSetter('UPDATE_POINTS_ACTIVITY_PARAM');

/**
 * Creates an action that loads fields of the slice. If the request fails, the action rejects, and the old
 * values stay. Outdated responses are ignored.
 */
function loader(request: (userId: string) => Promise<Partial<PointsActivityState>>) {
  const runs = latestOnly();
  return (): AppThunk<Promise<void>> => async (dispatch) => {
    const { signal } = runs.start();
    const fields = await request(AppStorage.get('userId') ?? '');
    if (signal.aborted) return;
    for (const [key, value] of Object.entries(fields))
      dispatch(updatePointsActivityParam(key as never, value as never));
  };
}

export const getPointsActivityDetail = loader(async (userId) => ({
  pointsActivityDetail:
    (await PointsActivityApi.pointActivityDetail({ userId, cityCode: currentCityCode() })) ?? {},
}));

export const getLuckWheelDetail = loader(async (userId) => ({
  luckWheelDetail: (await PointsActivityApi.pointActivityTurnPlateDetail({ userId })) ?? {},
}));

export const getPayAccountInfo = loader(async (userId) => {
  const account = await PointsActivityApi.pointActivityEnvelopesAccountDetail({ userId, accountType: 1 });
  return { accountInfo: isEmptyObject(account) ? null : account };
});
