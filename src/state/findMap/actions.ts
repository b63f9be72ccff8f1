import { AppStorage } from '@/core/AppStorage';
import type { HouseQuery } from '@/state/house/houseFilters';
import { type ActionType, ActionTypes } from '@/store/ActionTypes';
import { fieldSetter } from '@/store/fieldSetter';
import { filterQuery } from '@/store/filters/rules';
import type { AppThunk } from '@/store/types';
import { mapFilters } from './filters';
import type { FindMapState } from './reducer';

export type FindMapParams = Omit<HouseQuery, 'directIssue' | 'newHouseLevelId' | 'orderBy'> & {
  cityCode?: string;
  areaCode?: string;
};

/** Every map screen calls it when it closes: nothing of a filter outlives a visit. */
export const closeFindMapAllModal = () => ({ type: ActionTypes.CLOSE_FIND_MAP_ALL_SCREEN });

export const findMapChangePara = fieldSetter<FindMapState>('FIND_MAP_CHANGE_PARA');

const resets: Partial<Record<string, ActionType>> = {
  regionScreen: ActionTypes.FIND_MAP_RESET_REGION_SCREEN,
  schoolRegionScreen: ActionTypes.SCHOOL_MAP_RESET_REGION_SCREEN,
  screen: ActionTypes.FIND_MAP_RESET_FILTER,
};

/** Clears the pending choices of one panel; an unknown kind clears nothing. */
export const findMapResetFilter =
  (kind: string): AppThunk =>
  (dispatch) => {
    const type = resets[kind];
    if (type) dispatch({ type });
  };

/** The choices in force as the map's requests need them. */
export const returnFindMapParams = (): AppThunk<FindMapParams> => (_dispatch, getState) => {
  const { cityCode, areaCode } = AppStorage.get('cityData') ?? {};
  return { ...(filterQuery(mapFilters, getState().findMap) as unknown as FindMapParams), cityCode, areaCode };
};
