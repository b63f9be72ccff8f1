/*
 * Calls the backend to upload files, to look up cities and regions, and to check for new reports.
 * The methods hand path, params and options to `get` or `post`, which turn a text `status` into a
 * number and drop nulls from arrays. Uploads go to the `IMG` host and the report check to `API_B`.
 */
import { AppPaths } from './AppPaths';
import { get, post } from './api';
import { config } from './config';
import type { RequestOptions } from './httpRequest';
import type { AppCity, PageResult, Region, RegionCity } from './types';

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

/** The options that cancel an upload or follow its progress. */
export type Transfer = Pick<RequestOptions, 'source' | 'onProgress'>;

export const CommonApi = {
  // `transfer` is spread first, so the host and timeout set here win. The timeout is a tenth of
  // the one in `uploadHMFile`.
  uploadFile: (form: FormData, transfer?: Transfer) =>
    post<StoredFile>('/system/static/upload/ZVHMAppImages', form, {
      ...transfer,
      baseUrl: config.getDomain().IMG,
      timeout: 30000,
    }),

  uploadHMFile: (form: FormData, isShowLoading = false, transfer?: Transfer) =>
    post<StoredFile>('/system/static/protocol/upload', form, {
      ...transfer,
      baseUrl: config.getDomain().IMG,
      timeout: 300000,
      isShowLoading,
    }),

  getAppCityList: (keyword: string) =>
    get<ListedCity[]>(AppPaths.GET_APP_CITYLIST, { keyword }, { isList: true }),

  getRegionCityAreaList: (params: { cityId?: string }) =>
    get<Region[]>(AppPaths.GET_REGION_CITY_AREA_LIST, params, { isList: true }),

  getRegionGroupCityList: (params: object) =>
    post<RegionCityGroup[]>(AppPaths.GET_REGION_GROUP_CITYLIST, params, { isList: true }),

  // The answer is a page object, not an array, so `isList` isn't set and a null answer reaches the
  // caller as null.
  getRegionCityList: (params: { page: number; size: number; name: string }) =>
    post<PageResult<RegionCity>>(AppPaths.GET_REGION_CITYLIST, params),

  /** Asks whether there are new reports for the user to audit. If so, `Data` has entries. */
  getZvhmReportPush: () =>
    get<{ Data?: unknown[] | null }>(AppPaths.GET_ZVHM_REPORT_PUSH, undefined, {
      baseUrl: config.getDomain().API_B,
      silent: true,
    }),
};
