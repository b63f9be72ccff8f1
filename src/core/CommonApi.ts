import { AppPaths } from './AppPaths';
import { config } from './config';
import { httpRequest } from './httpRequest';
import type { AppCity, PageResult, Region, RegionCity } from './types';

/** A city as the list of all cities has it. */
export interface ListedCity extends AppCity {
  pinyin: string;
}

export interface RegionCityGroup {
  label: string;
  children: RegionCity[];
}

interface StoredFile {
  id: string;
  path: string;
  httpPath: string;
}

/** Requests that many features share. */
export const CommonApi = {
  uploadFile: (form: FormData, folder = '', isShowLoading = false) =>
    httpRequest<StoredFile>({
      url: `/system/static/upload/${encodeURIComponent(folder || 'ZVHMAppImages')}`,
      baseUrl: config.getDomain().IMG,
      method: 'POST',
      params: form,
      timeout: 30000,
      isShowLoading,
    }),

  uploadHMFile: (form: FormData, isShowLoading = false) =>
    httpRequest<StoredFile>({
      url: '/system/static/protocol/upload',
      baseUrl: config.getDomain().IMG,
      method: 'POST',
      params: form,
      timeout: 300000,
      isShowLoading,
    }),

  getAppCityList: (keyword: string) =>
    httpRequest<ListedCity[]>({ url: AppPaths.GET_APP_CITYLIST, params: { keyword } }),

  getRegionCityAreaList: (params: { cityId?: string }, isShowLoading = false) =>
    httpRequest<Region[]>({ url: AppPaths.GET_REGION_CITY_AREA_LIST, params, isShowLoading }),

  getRegionGroupCityList: (params: object, isShowLoading = false) =>
    httpRequest<RegionCityGroup[]>({
      url: AppPaths.GET_REGION_GROUP_CITYLIST,
      method: 'POST',
      params,
      isShowLoading,
    }),

  getRegionCityList: (params: { page: number; size: number; name: string }) =>
    httpRequest<PageResult<RegionCity>>({ url: AppPaths.GET_REGION_CITYLIST, method: 'POST', params }),

  /**
   * The gateway's answer arrives whole: a pending sound is an entry of `Data`. Nobody has asked for this
   * request, so a failure is kept from the user.
   */
  getZvhmReportPush: () =>
    httpRequest<{ Data?: unknown[] | null }>({
      url: AppPaths.GET_ZVHM_REPORT_PUSH,
      baseUrl: config.getDomain().API_B,
      silent: true,
    }),
};
