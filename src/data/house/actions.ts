/*
 * Turns the answers about one estate into store actions. `load` wraps a request and an action
 * builder into a thunk that takes the estate's id, and it learns from `place` which estate the
 * store holds. The details and the surroundings load separately, while `getAttention` changes only
 * the copy in the store and sends no request.
 */
import { ActionTypes } from '@/store/ActionTypes';
import { recordLoader } from '@/store/recordLoader';
import type { RootState } from '@/store/rootReducer';
import type { AppThunk } from '@/store/types';
import { HouseDetailApi } from './HouseDetailApi';
import type { HouseDetailState } from './reducer';
import { withContent } from './sellingPoints';
import type { NewHouseDetail } from './types';

/**
 * Connects the loader to the `house` slice: how to read the id of the held estate, and which
 * action makes the slice hold another. That action is the one `clearHouseInfo` sends, but with an
 * id.
 */
const place = {
  heldId: ({ house }: RootState) => house.houseId,
  hold: (houseId: string) => ({ type: ActionTypes.HOUSE_CLEAR, houseId }),
};
const load = recordLoader(place);

/**
 * Gives each field a fallback, so an empty `detail` produces empty objects, empty lists and zero
 * counts. `??` skips only null and undefined: an empty `survery` list is kept and `image` is not
 * consulted. The photo total adds up the albums, so albums with 3, no and 5 `images` give 8.
 */
const detailState = (detail: NewHouseDetail): HouseDetailState => {
  const { houseInfo, buildingPhoto, buildingDynamic } = detail;
  return {
    houseData: houseInfo ?? {},
    houseSurveyArray: houseInfo?.survery ?? houseInfo?.image ?? [],
    houseTimeAxis: detail.buildingTimeLine ?? [],
    houseFloorPhotos: buildingPhoto ?? [],
    houseFloorPhotosTotal: (buildingPhoto ?? []).reduce((sum, { images }) => sum + (images?.length ?? 0), 0),
    houseTypeIntroduce: detail.houseTypeIntroduce1 ?? detail.houseTypeIntroduce ?? {},
    houseDynamicArray: buildingDynamic?.dynamicList ?? [],
    houseDynamicCount: buildingDynamic?.total ?? 0,
    houseSellingPoint: withContent(detail.buildingSell),
    houseFloorInfo: detail.buildingInfo ?? {},
    houseClientRule: detail.CustomerRule ?? {},
    houseIncentivePolicyInfo: detail.inspiritPolicyInfo ?? {},
    houseCommissionPolicyInfo: detail.commissionPolicyInfo ?? {},
    houseRoleArray: detail.roleInfo ?? [],
    houseCoopCompanyInfo: detail.coopCompanyInfo ?? {},
  };
};

/**
 * The categories don't depend on an estate, so this bypasses `load` and its id.
 */
const getLocationFatherType = (): AppThunk<Promise<void>> => async (dispatch) => {
  const houseAroundTab = await HouseDetailApi.locationFatherType();
  // Rejects the `Promise.all` in `getSurroundings`; the two other loads still run to their end. An
  // empty list is a valid answer and passes.
  if (!houseAroundTab) throw new Error('no answer');
  dispatch({ type: ActionTypes.HOUSE_LOCATION_AROUND_TAB, houseAroundTab });
};

const loadAround = load(
  (id) => HouseDetailApi.locationEstateRound({ id }),
  (houseAroundInfo) => ({
    type: ActionTypes.HOUSE_LOCATION_AROUND_INFO,
    houseAroundInfo: houseAroundInfo ?? {},
  }),
);
const loadAroundDetail = load(
  (id) => HouseDetailApi.locationEstateRoundDetail({ id }),
  (houseAroundDetail) => ({
    type: ActionTypes.HOUSE_LOCATION_AROUND_DETAIL,
    houseAroundDetail: houseAroundDetail ?? {},
  }),
);

/** Loads an estate's surroundings: the categories, the nearest places and all places. */
export const getSurroundings =
  (id: string): AppThunk<Promise<unknown>> =>
  (dispatch) =>
    Promise.all([
      dispatch(getLocationFatherType()),
      dispatch(loadAround(id)),
      dispatch(loadAroundDetail(id)),
    ]);

/** Loads what the estate's page shows, except the surroundings. */
export const getHouseDetail = load(HouseDetailApi.houseDetail, (detail) => ({
  type: ActionTypes.HOUSE_UPDATEINFO,
  ...detailState(detail ?? {}),
}));

/** Removes the estate from the store, but keeps `pdfDownLoadList`. Ignores late responses for the estate. */
export const clearHouseInfo = () => ({ type: ActionTypes.HOUSE_CLEAR });

/** Flips the estate's `isAttention` in the store. If `isFollow` is false, flips `isShowOutSide` instead. */
export const getAttention =
  (isFollow = true, callback?: () => void): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { houseData } = getState().house;
    // Without a loaded estate nothing is flipped and `callback` is not called.
    if (Object.keys(houseData).length === 0) return;
    const flag = isFollow ? 'isAttention' : 'isShowOutSide';
    // Sends a copy, so the object in the store is not mutated. A missing flag counts as false and
    // becomes true.
    dispatch({ type: ActionTypes.HOUSE_ATTENTION, houseData: { ...houseData, [flag]: !houseData[flag] } });
    callback?.();
  };

export const upadteNewHousePdfDownLoadList = (pdfDownLoadList: string[]) => ({
  type: ActionTypes.HOUSE_PDF_DOWNLOAD_LIST,
  pdfDownLoadList,
});
