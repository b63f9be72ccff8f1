import { Toast } from '@/component/zvComponent/overlays/Toast';
import {
  isUnconfirmed,
  NETWORK_ERROR_TEXT,
  PendingChangeError,
  shownErrorMessage,
  UNCONFIRMED_TEXT,
} from '@/core/requestErrors';
import { HouseDetailApi } from '@/data/house/HouseDetailApi';
import { actions } from '@/store/Actions';
import { appStore } from '@/store/appStore';

/**
 * Changes a flag of the estate at once. If the request fails, reverts it, unless another estate is open by
 * then or a reload has changed the flag.
 */
async function toggle(
  flag: 'isAttention' | 'isShowOutSide',
  request: (houseId: string, value: boolean) => Promise<unknown>,
  failureText: (error: unknown) => string,
) {
  const flip = () => actions.getAttention(flag === 'isAttention');
  const { houseId, houseData } = appStore.getState().house;
  const value = !houseData[flag];
  flip();
  try {
    if ((await request(houseId, value)) === undefined) throw undefined;
  } catch (error) {
    const { house } = appStore.getState();
    if (house.houseId === houseId && house.houseData[flag] === value) flip();
    if (error instanceof PendingChangeError) Toast.show(error.message);
    else Toast.show(isUnconfirmed(error) ? UNCONFIRMED_TEXT : failureText(error));
  }
}

export function toggleFollow() {
  const isFollowed = appStore.getState().house.houseData.isAttention;
  Toast.show(isFollowed ? '取消楼盘关注' : '关注楼盘成功');
  const request = isFollowed ? HouseDetailApi.getAttentionCancel : HouseDetailApi.getAttentionAdd;
  toggle(
    'isAttention',
    (houseId) => request(houseId),
    () => (isFollowed ? '取消关注失败' : '关注失败'),
  );
}

/** Switches whether customers can see the estate whose page is open. */
export const toggleDisplay = () =>
  toggle(
    'isShowOutSide',
    (houseId, isShowOutSide) => HouseDetailApi.postEditHouseShowOutSite({ houseId, isShowOutSide }),
    (error) => shownErrorMessage(error) ?? NETWORK_ERROR_TEXT,
  );
