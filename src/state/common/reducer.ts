import type { ListedCity, RegionCityGroup } from '@/core/CommonApi';
import type { Region, RegionCity } from '@/core/types';
import { createSlice } from '@/store/createSlice';
import { storeList } from '@/store/storeList';
import { RefreshState } from '@/utils/RefreshState';

/** What the city and region screens share. */
interface CommonState {
  cityListData: ListedCity[];
  /** The current city's districts with their trade areas. */
  areaTradeData: Region[];
  /** The districts of the city that a customer's demand names. */
  cityAreList: Region[];
  groupCityData: RegionCityGroup[];
  /** The region cities whose names contain `name`. */
  name: string;
  page: number;
  listData: RegionCity[];
  listLoading: RefreshState;
  totalRecords: number;
}

const initialState: CommonState = {
  cityListData: [],
  areaTradeData: [],
  cityAreList: [],
  groupCityData: [],
  name: '',
  page: 1,
  listData: [],
  listLoading: RefreshState.Idle,
  totalRecords: 0,
};

export const regionCityList = storeList<CommonState, RegionCity>({
  type: 'COMMON_LIST',
  fields: { page: 'page', rows: 'listData', loading: 'listLoading', total: 'totalRecords' },
  size: 500,
});

export const commonReducer = createSlice(initialState, {
  COMMON_CITY_LIST: ({ listData }: { listData: ListedCity[] }) => ({ cityListData: listData }),
  COMMON_CITY_AREA_LIST: ['areaTradeData'],
  COMMON_CUSTOM_CITY_AREA_LIST: ({ listData }: { listData: Region[] }) => ({ cityAreList: listData }),
  COMMON_CITY_GROUP_LIST: ['groupCityData'],
  ...regionCityList.handlers,
});
