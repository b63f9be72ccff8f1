import { AppStorage, currentCityCode } from '@/core/AppStorage';
import { fieldSetter } from '@/store/fieldSetter';
import type { AppThunk } from '@/store/types';
import { isEmptyObject } from '@/utils/format';
import { PointsActivityApi } from './PointsActivityApi';
import type { PointsActivityState } from './reducer';

export const updatePointsActivityParam = fieldSetter('UPDATE_POINTS_ACTIVITY_PARAM');

/**
 * Creates an action that loads a field of the slice. If the request fails or resolves with undefined, the old
 * value stays. Outdated responses are ignored: such a load ends when the newest one does.
 */
function loader<Key extends keyof PointsActivityState>(
  key: Key,
  request: (userId: string) => Promise<PointsActivityState[Key] | undefined>,
) {
  let newest: Promise<void> | undefined;
  return (): AppThunk<Promise<void>> => (dispatch) => {
    const load: Promise<void> = request(AppStorage.get('userId') ?? '')
      .then((value) => {
        if (load === newest && value !== undefined)
          dispatch(updatePointsActivityParam(key as never, value as never));
      })
      .finally(() => (load === newest ? undefined : newest));
    newest = load;
    return load;
  };
}

export const getPointsActivityDetail = loader(
  'pointsActivityDetail',
  async (userId) =>
    (await PointsActivityApi.pointActivityDetail({ userId, cityCode: currentCityCode() })) ?? undefined,
);

export const getLuckWheelDetail = loader(
  'luckWheelDetail',
  async (userId) => (await PointsActivityApi.pointActivityTurnPlateDetail({ userId })) ?? undefined,
);

export const getPayAccountInfo = loader('accountInfo', async (userId) => {
  const account = await PointsActivityApi.pointActivityEnvelopesAccountDetail({ userId, accountType: 1 });
  return account && isEmptyObject(account) ? null : account;
});
