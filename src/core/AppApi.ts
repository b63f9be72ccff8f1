/*
 * Ties app-level requests to their paths, parameter types and options, and leaves the sending to
 * `get` and `post`. The answer types are only declared here, so nothing in this code checks an
 * answer against them.
 */
import type { AuthorityMap } from '@/utils/authority';
import { AppPaths } from './AppPaths';
import type { CityData } from './AppStorage';
import { get, post } from './api';
import { config } from './config';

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

export const AppApi = {
  checkUpdate: (params: { appVersion: string; versionTag: number; platform: string }) =>
    post<UpdateAnswer>(AppPaths.CHECK_UPDATE, params, { noToken: true, silent: true }),

  /** Posts an error to the maintainers' chat. The user sees no message. */
  ddJSExceptionHandler: (message: object) =>
    post<void>(config.getDomain().DD_ROBOT, message, {
      baseUrl: config.ROBOT_HOST,
      noToken: true,
      silent: true,
    }),

  // The answer may be null or undefined, so callers must handle a missing map.
  getAuthority: (params: AuthorityRequest) =>
    post<AuthorityMap | null | undefined>(AppPaths.GET_AUTHORITY, params),

  getAppCity: (params: { code: string }) => get<CityData[]>(AppPaths.GET_APP_CITY, params, { isList: true }),

  // The entries are `unknown`, so callers must narrow them before use. Loading is shown only on
  // request.
  mapKeyWordsSearch: (params: MapPlaceQuery, isShowLoading = false) =>
    get<unknown[]>(AppPaths.MAP_SEARCH_KEY_WORDS, params, { isShowLoading, isList: true }),

  submitBuriedPoint: (params: { dataList: object[]; pushTime: number }) =>
    post<unknown>(AppPaths.SUBMIT_BURIED_POINT, params, { noToken: true, silent: true }),

  // Takes no parameters, as the version and type are fixed. Both the answer and its `bvalue` may
  // be missing.
  getSkinResource: () =>
    post<{ bvalue?: string } | null>(
      AppPaths.GET_SKIN_RESOURCE,
      { versions: 'V1_1', type: 'newHouseApp' },
      { noToken: true, silent: true },
    ),
};
