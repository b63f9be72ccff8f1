import type { AuthorityMap } from '@/utils/authority';
import { AppPaths } from './AppPaths';
import type { CityData } from './AppStorage';
import { config } from './config';
import { httpRequest } from './httpRequest';

export interface UpdateAnswer {
  update: boolean;
  memo: string;
  url: string;
  currentVersion: string;
  force: boolean;
  mandatoryLogin: boolean;
}

interface AuthorityRequest {
  cityCode?: string;
  areaCode?: string;
  server: 'App';
  resource: string[];
}

interface MapPlaceQuery {
  keyword: string;
  city: string;
  location: string | null;
}

/** The requests of the app's frame. */
export const AppApi = {
  checkUpdate: (params: { appVersion: string; versionTag: number; platform: string }) =>
    httpRequest<UpdateAnswer>({ url: AppPaths.CHECK_UPDATE, method: 'POST', params, noToken: true }),

  /** The robot answers in a form of its own, and nobody is to see whether a report arrived. */
  ddJSExceptionHandler: (message: object) =>
    httpRequest<void>({
      url: config.getDomain().DD_ROBOT,
      baseUrl: config.ROBOT_HOST,
      method: 'POST',
      params: message,
      noToken: true,
      silent: true,
    }),

  getAuthority: (params: AuthorityRequest) =>
    httpRequest<AuthorityMap | null | undefined>({ url: AppPaths.GET_AUTHORITY, method: 'POST', params }),

  getAppCity: (params: { code: string }) =>
    httpRequest<CityData[] | null>({ url: AppPaths.GET_APP_CITY, params }),

  mapKeyWordsSearch: (params: MapPlaceQuery, isShowLoading = false) =>
    httpRequest<unknown[]>({ url: AppPaths.MAP_SEARCH_KEY_WORDS, params, isShowLoading }),

  submitBuriedPoint: (params: { dataList: object[]; pushTime: number }) =>
    httpRequest<unknown>({ url: AppPaths.SUBMIT_BURIED_POINT, method: 'POST', params, noToken: true }),

  getSkinResource: () =>
    httpRequest<{ bvalue?: string } | null>({
      url: AppPaths.GET_SKIN_RESOURCE,
      method: 'POST',
      params: { versions: 'V1_1', type: 'newHouseApp' },
      noToken: true,
    }),
};
