/*
 * Loads cities and their regions and dispatches them to the common state, partly through
 * `RegionDataCache` and partly straight from `CommonApi`. Thunks wrapped in `quietly` resolve even
 * if the request fails. `getCommonCityAreaList` isn't wrapped, so its failures, also when started
 * by `getMissingRegions`, reach the caller, who has to handle them.
 */
import { currentCityCode } from '@/core/AppStorage';
import { CommonApi, type RegionCityGroup } from '@/core/CommonApi';
import type { Region } from '@/core/types';
import { ActionTypes } from '@/store/ActionTypes';
import { listCreators } from '@/store/listCreators';
import type { AppThunk } from '@/store/types';
import { RegionDataCache } from './RegionDataCache';
import { regionCityList } from './reducer';

/** A failure leaves what the screens show; the request has told the user what there is to tell. */
const quietly =
  (load: AppThunk<Promise<void>>): AppThunk<Promise<void>> =>
  (...store) =>
    load(...store).catch(() => undefined);

export const getCommonCityAreaList =
  (cityId: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const areaTradeData = await RegionDataCache.getAreaTradeData(cityId);
    dispatch({ type: ActionTypes.COMMON_CITY_AREA_LIST, areaTradeData });
  };

/** For a choice of regions that is about to open. Nothing when the city's are there. */
export const getMissingRegions = (): AppThunk<Promise<void> | undefined> => (dispatch, getState) =>
  getState().common.areaTradeData.length > 0 ? undefined : dispatch(getCommonCityAreaList(currentCityCode()));

export const getCommonCustomCityAreaList = (
  params: { cityId: string },
  callback?: (regions: Region[]) => void,
) =>
  quietly(async (dispatch) => {
    const listData = await CommonApi.getRegionCityAreaList(params);
    dispatch({ type: ActionTypes.COMMON_CUSTOM_CITY_AREA_LIST, listData });
    // Runs after the dispatch, and not at all if the request failed.
    callback?.(listData);
  });

export const getRegionGroupCityList = (callback?: (groups: RegionCityGroup[]) => void) =>
  quietly(async (dispatch) => {
    const groupCityData = await RegionDataCache.getAllGroupCityData();
    // Runs before the dispatch, unlike the callback of `getCommonCustomCityAreaList`. It has to
    // use its argument, as the new groups haven't been dispatched yet.
    callback?.(groupCityData);
    dispatch({ type: ActionTypes.COMMON_CITY_GROUP_LIST, groupCityData });
  });

export const getAppCityList = () =>
  quietly(async (dispatch) => {
    const listData = await CommonApi.getAppCityList('');
    dispatch({ type: ActionTypes.COMMON_CITY_LIST, listData });
  });

/**
 * `listCreators` supplies the `paging` of a request, while `name` comes from the caller and is
 * sent along with it.
 */
export const { restart: refreshCommonAllCityList, load: loadCommonAllCityList } = listCreators(
  (state) => state.common,
  regionCityList,
  {
    request:
      ({ name }) =>
      (paging) =>
        CommonApi.getRegionCityList({ ...paging, name }),
  },
);
