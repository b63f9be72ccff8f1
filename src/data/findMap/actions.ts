import { AppStorage } from '@/core/AppStorage';
import { filterQuery } from '@/core/lists/filters/choices';
import type { HouseQuery } from '@/data/house/houseFilters';
import { ActionTypes } from '@/store/ActionTypes';
import { fieldSetter } from '@/store/fieldSetter';
import type { StoreAction } from '@/store/rootReducer';
import type { AppThunk } from '@/store/types';
import { mapFilters } from './filters';

export type FindMapParams = Omit<HouseQuery, 'directIssue' | 'newHouseLevelId' | 'orderBy'> & {
  cityCode?: string;
  areaCode?: string;
};

/** Clears all filter choices when a map page closes. */
export const closeFindMapAllModal = () => ({ type: ActionTypes.CLOSE_FIND_MAP_ALL_SCREEN });

export const findMapChangePara = fieldSetter('FIND_MAP_CHANGE_PARA');

const resets: Partial<Record<string, StoreAction>> = {
  regionScreen: { type: ActionTypes.FIND_MAP_RESET_REGION_SCREEN },
  screen: { type: ActionTypes.FIND_MAP_RESET_FILTER },
};

/** Resets the options picked in the filter panel `kind`, except 关注楼盘. The applied filter stays. */
export const findMapResetFilter =
  (kind: string): AppThunk =>
  (dispatch) => {
    const reset = resets[kind];
    if (reset) dispatch(reset);
  };

/** Returns the applied filter choices as params of the map's requests. */
export const returnFindMapParams = (): AppThunk<FindMapParams> => (_dispatch, getState) => {
  const { cityCode, areaCode } = AppStorage.get('cityData') ?? {};
  return { ...(filterQuery(mapFilters, getState().findMap) as unknown as FindMapParams), cityCode, areaCode };
};
