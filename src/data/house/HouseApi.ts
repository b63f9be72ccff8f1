import { ApiPaths } from '@/core/ApiPaths';
import { AppStorage, currentCityCode } from '@/core/AppStorage';
import { post } from '@/core/api';
import type { PageResult } from '@/core/types';
import type { HouseQuery } from './houseFilters';

export interface NewHouseListItem {
  houseId: string;
  name?: string;
  /** The cover picture; may be empty. */
  url?: string | null;
  isVr?: boolean;
  /** A key of the enumeration `houseKeeperType`. */
  type?: string | number;
  houseDetail?: string;
  prizeTags?: { name: string }[] | null;
  operatingTags?: string[] | null;
  address?: string;
  /** Yuan per square metre; 0 without a price. */
  price?: string | number;
  newHouseLevel?: string;
}

export interface HouseListQuery extends Partial<HouseQuery> {
  page: number;
  size: number;
  searchText?: string;
  areaCode?: string;
  /** 1 asks for recommendations, not for search results. */
  isHomePage?: number;
  permissionGroupEnum?: string;
}

export interface RankedHouse {
  newHouseId: string;
  newHouseName: string;
  houseKeeperType: string | number;
  countryAreaName: string;
  tradeAreaName: string;
  salePrice: string | number;
}

export interface HotRankLists {
  hotHouseList: { newHouseId: string; newHouseName: string }[];
  newHouseHotLists: { newHouseId: string; newHouseName: string }[];
  rankHouseList: RankedHouse[];
}

interface MapPoint {
  longitude: string | number;
  latitude: string | number;
}

/** A district, a trade area or an estate on the map. */
export interface HouseMapMarker {
  id: string;
  gcjLongitude: string | number;
  gcjLatitude: string | number;
  regionName?: string;
  tradeName?: string;
  /** The number of estates in a district or trade area. */
  sellNumber?: number;
  newHouseName?: string;
  /** The starting price in 万; empty or 0 without a price. */
  sellPrice?: string | number | null;
}

export interface MapSchool {
  id: string;
  gcjLongitude: string | number;
  gcjLatitude: string | number;
  /** The outlines of the school's catchment area. */
  borders?: { borderPointVOS: MapPoint[] }[] | null;
  schoolName?: string;
  schoolLogo?: string;
  schoolAddress?: string;
  address?: string;
  scope?: string;
}

/** 1 primary school, 2 junior high school. */
export type SchoolType = 1 | 2;

export interface HouseMapDetail extends NewHouseListItem {
  /** The schools' longitude and latitude are swapped. */
  schoolInfoVOS?: { type: SchoolType; schoolDetailInfoVO: MapSchool }[] | null;
}

export interface SchoolEstate
  extends MapPoint,
    Omit<NewHouseListItem, 'name' | 'address' | 'price' | 'type'> {
  newHouseName?: string;
  sellPrice?: string | number | null;
  houseAddress?: string;
  houseKeeperType?: string | number;
}

/** A map marker for one estate, or for an area with `num` estates. */
export interface FindMapMarker extends MapPoint {
  id: string;
  name: string;
  num: number | string;
  price?: string | number | null;
  nextLongitude?: string | number;
  nextLatitude?: string | number;
}

export interface FindMapQuery extends MapPoint {
  cityCode: string;
  houseType: 3;
  searchType: number;
  geoPointDTOList: MapPoint[];
  cityAreaId: string | number | null;
  tradeAreaId: string | number | null;
  isShowOutSide: boolean;
  salePriceRangeList: { start: number | null; end: number | '' }[] | null;
  roomList: number[] | null;
  newHouseStatusList: (string | number)[] | null;
  tagType: (string | number)[] | null;
  attentionType: true | null;
}

/** Asks for a poster's QR code. The code opens a mini-program page, with `scene` as its params. */
export interface AppletCodeQuery {
  page: string;
  targetPage: string;
  width: number;
  scene: string;
}

const MAP_TIMEOUT = 50000;

const currentCity = () => ({
  cityCode: currentCityCode(),
  cityAreaCode: AppStorage.get('cityData')?.areaCode ?? '',
});

/** Requests that list estates, show them on maps, share them or set their levels. */
export const HouseApi = {
  houseList: (query: HouseListQuery) =>
    post<PageResult<NewHouseListItem>>(ApiPaths.GET_NEW_HOUSE_LIST_ES, { ...query, ...currentCity() }),
  getSearchPageHotRankList: () => post<HotRankLists>('/newhouse/search/page/disp', currentCity()),

  getFindMapListRevision: (
    params: MapPoint & {
      proportion: number;
      cityCode: string;
      regionCode?: string;
      tradeId: string | number | null;
    },
    source?: AbortController,
  ) =>
    post<{ type: number; list: HouseMapMarker[] }>('/map/house/search', params, {
      timeout: MAP_TIMEOUT,
      source,
      codes: ['type'],
    }),
  getFindMapHouseDetail: (params: { houseId: string }) =>
    post<HouseMapDetail>('/map/house/detail', params, { codes: ['type'] }),
  /** The city at a position. `cityCode` is empty if no city is near. */
  getUserCurrentLocation: (params: MapPoint) =>
    post<{ cityCode?: string } | null>('/map/house/local/search', params),

  postFindSchoolMarker: (
    params: MapPoint & { cityCode: string; proportion: number; searchType: SchoolType },
  ) => post<MapSchool[]>('/map/school/search', params, { timeout: MAP_TIMEOUT, isList: true }),
  postFindContainSchoolMarker: (params: MapPoint & { schoolType: SchoolType; schoolIdList: string[] }) =>
    post<MapSchool | null>('/map/school/location/school/contains', params, { timeout: MAP_TIMEOUT }),
  postFindSchoolHouse: (params: { schoolId: string }) =>
    post<{ schoolId: string; data: SchoolEstate[] }>('/map/school/detail/house', params, {
      timeout: MAP_TIMEOUT,
    }),

  getFindMapList: (params: FindMapQuery, source?: AbortController) =>
    post<FindMapMarker[]>('/map/house/new/search', params, { timeout: MAP_TIMEOUT, source, isList: true }),
  getFindMapHouseList: (params: { houseId: string }) =>
    post<PageResult<NewHouseListItem>>('/house/new/es/list', params),

  /** A null `levelId` removes the estate's level. */
  bindNewHouseLevel: (params: { levelId: string | null; newHouseId: string }) =>
    post<unknown>('/house/bindNewHouseLevel', params, { changes: 'estates', sets: { level: 'newHouseId' } }),

  /**
   * Registers that an estate is being shared, by a card (0) or a poster's QR code (1). Resolves with an id
   * for the shared link; null if the estate can't be shared.
   */
  getAppletCodePre: (params: { houseId: string; type: 0 | 1 }) =>
    post<string | null>('/house/share/pre', params),
  getAppletCode: (params: AppletCodeQuery) => post<{ qrCode?: string } | null>('/house/share/qr', params),
  saveShareNewHouseRecord: () =>
    post<unknown>('/house/share/saveRecord', { userId: AppStorage.get('userId') }),
};
