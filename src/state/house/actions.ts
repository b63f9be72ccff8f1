/*
 * Thunks and action creators that fill the slice of one estate from `HouseDetailApi`. Requests
 * that need just the estate's id go through `load`, which gets `place` to learn which estate is
 * held and how to switch to another; their null answers are stored as empty arrays or objects.
 * House types and news are loaded by hand: they write their state first, wait for the answer, then
 * read the slice again and drop an answer that no longer fits.
 */
import { ActionTypes } from '@/store/ActionTypes';
import { listOf, receivedFrom } from '@/store/pagedList';
import { recordLoader } from '@/store/recordLoader';
import type { RootState } from '@/store/rootReducer';
import type { AppThunk } from '@/store/types';
import { newestOnly } from '@/utils/newestOnly';
import { RefreshState } from '@/utils/RefreshState';
import { HouseDetailApi, type NewsQuery } from './HouseDetailApi';
import type { HouseDetailState } from './reducer';
import type { AlbumTab, EstateNewsItem, HouseTypeDetail, NewHouseDetail, SellingPoint } from './types';

/**
 * `hold` empties the slice, except for the downloads, and sets the new id in the same action, so
 * data of one estate never stands under the id of another.
 */
const place = {
  heldId: ({ house }: RootState) => house.houseId,
  hold: (houseId: string) => ({ type: ActionTypes.HOUSE_CLEAR, houseId }),
};
const load = recordLoader(place);

/**
 * Drops points that have neither an image nor a text. Both ways to `houseSellingPoint`, the whole
 * detail and `getFloorSellingPoint`, pass through here, so they store the same kind of rows.
 */
const withContent = (points?: SellingPoint[] | null) =>
  (points ?? []).filter(({ images, content }) => images?.length || content);

const detailState = (detail: NewHouseDetail): HouseDetailState => {
  const { houseInfo, buildingPhoto, buildingDynamic } = detail;
  // Each `??` falls back on null or undefined only: an empty `survery` is kept and `image` is not
  // consulted. The photo total adds up the images of all categories, so categories with 3, none
  // and 5 images give 8.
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
 * The request takes no estate id, so it doesn't go through `load`. If it fails, the promise
 * rejects, and with it the one that `getSurroundings` returns.
 */
const getLocationFatherType = (): AppThunk<Promise<void>> => async (dispatch) => {
  const houseAroundTab = (await HouseDetailApi.locationFatherType()) ?? [];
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

/** Loads the categories, what is nearest in each, and all there is. */
export const getSurroundings =
  (id: string): AppThunk<Promise<unknown>> =>
  (dispatch) =>
    Promise.all([
      dispatch(getLocationFatherType()),
      dispatch(loadAround(id)),
      dispatch(loadAroundDetail(id)),
    ]);

/** Loads what the estate's page shows, but for what lies around the estate. */
export const getHouseDetail = load(HouseDetailApi.houseDetail, (detail) => ({
  type: ActionTypes.HOUSE_UPDATEINFO,
  ...detailState(detail ?? {}),
}));

/** Empties the slice. What was asked for until now is dropped when it comes. */
export const clearHouseInfo = () => ({ type: ActionTypes.HOUSE_CLEAR });

/** Flips whether the user follows the estate, or with `false` whether customers can see it. */
export const getAttention =
  (isFollow = true, callback?: () => void): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { houseData } = getState().house;
    // Without a loaded estate there is nothing to flip; the callback isn't run then either.
    if (Object.keys(houseData).length === 0) return;
    const flag = isFollow ? 'isAttention' : 'isShowOutSide';
    // Changes the store only; no request is sent from here. A flag that is missing counts as false
    // and becomes true.
    dispatch({ type: ActionTypes.HOUSE_ATTENTION, houseData: { ...houseData, [flag]: !houseData[flag] } });
    callback?.();
  };

export const getBuildingInfo = load(HouseDetailApi.houseFloorDetail, (buildings) => ({
  type: ActionTypes.HOUSE_BUILDING_INFO,
  houseBuildingList: buildings ?? [],
}));

export const getHouseTypePhotos = load(HouseDetailApi.houseTypePhotos, (tabs) => ({
  type: ActionTypes.HOUSE_TYPE_PHOTOS,
  houseTypePhotoList: tabs ?? [],
}));

export const getFloorSellingPoint = load(HouseDetailApi.floorSellingPoint, (points) => ({
  type: ActionTypes.HOUSE_SELLING_POINT,
  houseSellingPoint: withContent(points),
}));

/**
 * Flattens the groups of a tab into one list in their order: groups of 2 and 3 images become 5
 * entries, each starting with `selectedNum` 0.
 */
const sharePhotos = ({ title, num, listData }: AlbumTab) => ({
  title,
  num,
  images: (listData ?? []).flatMap(({ images }) =>
    (images ?? []).map(({ id, url }) => ({ selectedNum: 0, id, url })),
  ),
});

export const getFloorPhotos = load(HouseDetailApi.floorPhotos, (tabs) => ({
  type: ActionTypes.HOUSE_FLOOR_PHOTOS,
  houseFloorPhotoList: tabs ?? [],
  shareFloorPhotoList: (tabs ?? []).map(sharePhotos),
}));

const getPosterBackgrounds = load(HouseDetailApi.getPosterBackground, (backgrounds) => ({
  type: ActionTypes.HOUSE_SHARE_BACKGROUND,
  shareBackgroundList: backgrounds?.data ?? [],
}));

/** Loads what a poster is made of: the album, then the backgrounds, unless another estate is open by then. */
export const getShareInfo =
  (houseId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(getFloorPhotos(houseId));
    if (place.heldId(getState()) === houseId) await dispatch(getPosterBackgrounds(houseId));
  };

const houseTypeIs = (houseTypeId: string, houseTypeInfo: HouseTypeDetail = {}) => ({
  type: ActionTypes.HOUSE_TYPE_INFO,
  houseTypeId,
  houseTypeInfo,
});

/** Loads one house type. Until it is there `houseTypeInfo` has no key. */
export const getHouseTypeDetail =
  (modelId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Puts the new id in place and empties the old info before the request, because the check
    // below compares with that id. Reloading the same type keeps its info on show meanwhile.
    if (getState().house.houseTypeId !== modelId) dispatch(houseTypeIs(modelId));
    const answer = await HouseDetailApi.houseTypeDetail(modelId);
    // If type B was opened while A was loading, the held id is B and A's answer is dropped. A null
    // answer stores nothing.
    if (answer && getState().house.houseTypeId === modelId) dispatch(houseTypeIs(modelId, answer));
  };

export const clearHouseTypeDetail = () => houseTypeIs('');

/**
 * The position is `dynamicType - 1` and also the index in `floorDynamicLoadStatus`, so the order
 * matters: type 3 has index 2 and fills `houseDynamicList2`. Each entry has its own `runs`, so a
 * request of one kind doesn't supersede one of another.
 */
const newsLists = [
  {
    field: 'houseDynamicList',
    runs: newestOnly(),
    store: (houseDynamicList: EstateNewsItem[]) => ({ type: ActionTypes.FLOOR_DYNAMIC, houseDynamicList }),
  },
  {
    field: 'houseDynamicList1',
    runs: newestOnly(),
    store: (houseDynamicList1: EstateNewsItem[]) => ({ type: ActionTypes.FLOOR_DYNAMIC1, houseDynamicList1 }),
  },
  {
    field: 'houseDynamicList2',
    runs: newestOnly(),
    store: (houseDynamicList2: EstateNewsItem[]) => ({ type: ActionTypes.FLOOR_DYNAMIC2, houseDynamicList2 }),
  },
  {
    field: 'houseDynamicList3',
    runs: newestOnly(),
    store: (houseDynamicList3: EstateNewsItem[]) => ({ type: ActionTypes.FLOOR_DYNAMIC3, houseDynamicList3 }),
  },
] as const;

/**
 * Loads a page of one kind of news; a first page replaces the list. Answers whether the page has arrived, so that
 * the next one can be asked for. A page that another request of that kind has superseded is dropped.
 */
export const getFloorDynamic =
  (query: NewsQuery): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { houseId, page, dynamicType } = query;
    const tabIndex = dynamicType - 1;
    const list = newsLists[tabIndex];
    if (!list) return false;
    const { signal } = list.runs.start();

    // Has to come before the refresh state is set: `HOUSE_CLEAR` puts all four states back to
    // idle, and the check after the request would then take the page for one nobody awaits.
    if (getState().house.houseId !== houseId) dispatch(place.hold(houseId));
    const { HeaderRefreshing, FooterRefreshing, Failure } = RefreshState;
    dispatch(updateDynamicRefreshStatus(page === 1 ? HeaderRefreshing : FooterRefreshing, tabIndex));
    // A failure becomes undefined instead of leaving the function, so the list doesn't stay in its
    // refreshing state.
    const reply = await HouseDetailApi.houseDynamic(query).catch(() => undefined);

    // Read afresh, since the slice may have changed during the request.
    const { house } = getState();
    const loading = house.floorDynamicLoadStatus[tabIndex];
    // `clearFloorDynamic` sets the states to idle, so a page that was asked for before the
    // clearing is dropped here.
    const isAwaited = loading === HeaderRefreshing || loading === FooterRefreshing;
    if (signal.aborted || house.houseId !== houseId || !isAwaited) return false;
    const received = receivedFrom(reply, page, query.size);
    // Page 1 starts from no rows; a later page is appended to those stored now. Without a usable
    // reply `news` is undefined: the rows stay and the state becomes `Failure`.
    const rows = page === 1 ? [] : house[list.field];
    const news = received && listOf([...rows, ...received.rows], page, received);
    if (news) dispatch(list.store(news.rows));
    dispatch(updateDynamicRefreshStatus(news?.loading ?? Failure, tabIndex));
    return received !== undefined;
  };

/**
 * Copies the current states and replaces one, so the other three lists keep theirs.
 */
const updateDynamicRefreshStatus =
  (refreshState: RefreshState, tabIndex: number): AppThunk =>
  (dispatch, getState) => {
    const states = getState().house.floorDynamicLoadStatus;
    dispatch({
      type: ActionTypes.FLOOR_DYNAMIC_LOADSTATUS,
      floorDynamicLoadStatus: states.map((state, index) => (index === tabIndex ? refreshState : state)),
    });
  };

export const clearFloorDynamic = () => ({ type: ActionTypes.HOUSE_CLEAR_DYNAMIC });

/**
 * Replaces the whole list. `HOUSE_CLEAR` leaves it alone, so it outlives a change of estate.
 */
export const upadteNewHousePdfDownLoadList = (pdfDownLoadList: string[]) => ({
  type: ActionTypes.HOUSE_PDF_DOWNLOAD_LIST,
  pdfDownLoadList,
});
