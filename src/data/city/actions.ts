import { currentCityCode } from '@/core/AppStorage';
import type { RegionCityGroup } from '@/core/CommonApi';
import { ActionTypes } from '@/store/ActionTypes';
import type { AppThunk } from '@/store/types';
import { RegionDataCache } from './RegionDataCache';

/** Ignores a failure: the screens keep their data, and the backend's message, if any, was already shown. */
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

/** Loads the regions for a picker about to open, unless they are already loaded. */
export const getMissingRegions = (): AppThunk<Promise<void> | undefined> => (dispatch, getState) =>
  getState().common.areaTradeData.length > 0 ? undefined : dispatch(getCommonCityAreaList(currentCityCode()));

export const getRegionGroupCityList = (callback: (groups: RegionCityGroup[]) => void) =>
  quietly(async () => callback(await RegionDataCache.getAllGroupCityData()));
