import { AppPaths } from '@/core/AppPaths';
import { type CompanyInfo, currentCityCode, type EnumEntry } from '@/core/AppStorage';
import { get, post } from '@/core/api';
import { config } from '@/core/config';

export interface LoginAnswer {
  token: string;
  role: string;
  userId: string;
  region: string;
  /** Whether the user's certification must be checked before the main tabs open. */
  certification?: boolean;
  /** Whether the user must choose an account type before the main tabs open. */
  chooseRole?: boolean;
  details: PersonRecord;
}

interface PersonRecord {
  id: string;
  cellPhone: string;
  name: string;
  userCode: string;
  photoId: string;
  photoUrl: string;
  onePhotoId?: string | null;
  onePhotoUrl?: string | null;
  [field: string]: unknown;
}

interface PushDeviceRegistration {
  source: 201;
  deviceInfo: {
    deviceSn: string;
    manufactor: string;
    brand: string;
    iosToken: string;
    version: string;
    hwToken: string;
    oppoRegistId: string;
  };
}

/** Loads options for a filter. Their texts may come as `value` or as `name`. */
const postForOptions = async (url: string, params: object): Promise<EnumEntry[]> => {
  const options = await post<(EnumEntry & { name?: string })[]>(url, params, { isList: true });
  return options?.map((option) => ({ ...option, value: option.value ?? option.name }));
};

export const AccountApi = {
  accountLogin: (
    params: { account: string; password: string; s: number; scope: number },
    source: AbortController,
  ) => post<LoginAnswer | undefined>('/login/password/v108', params, { noToken: true, source }),
  accountLoginChooseRole: (params: { roleCode: string; userId: string }) =>
    post<unknown>('/user/account/choose/user/role', params, { changes: 'people', sets: { role: null } }),
  logout: (params: { scope: number }) => post<unknown>('/login/loginOut', params),
  getUserCity: () => get<(CompanyInfo & { cityCode?: string }) | null>(AppPaths.GET_USER_CITY),
  getEnumsInfo: () => get<Record<string, EnumEntry[]> | null>('/login/getEnums'),

  getFindPasswordCode: (params: { phone: string }, headers: { sign: string; t: string }) =>
    post<unknown>('/login/findPassword/getPhoneCode', params, { headers, noToken: true }),
  postFindPassword: (params: { phone: string; code: string; freshPassword: string }) =>
    post<unknown>('/login/findPassword', params, { changes: 'people', identifiedBy: 'phone' }),
  changePassword: (params: { oldPassword: string; newPassword: string; confirmPassword: string }) =>
    post<unknown>('/my/changePassword', params, { changes: 'people', sets: { password: null } }),
  cancelAccountInfo: (params: { userId: string }) =>
    post<{ isPass: boolean; message: string[] | null } | null>(AppPaths.POST_CANCEL_ACCOUNT_INFO, params),
  cancelUserAccount: (params: { code: string; phone: string; userId: string }) =>
    post<unknown>(AppPaths.POST_CANCEL_ACCOUNT, params, { changes: 'people', sets: { account: null } }),

  getHouseLevel: () =>
    post<{ id: string; newHouseLevel: string }[]>('/login/getHouseLevel', null, { isList: true }),
  getHouseLevelNew: (pageType = 2) => postForOptions('/login/getHouseLevelNew', { pageType }),
  getHouseTag: (pageType: number) =>
    postForOptions('/login/getHouseTag', { pageType, cityCode: currentCityCode() }),

  registerPush: (params: PushDeviceRegistration) =>
    post<unknown>('/push/register/user/info/getDeviceInfo', params, { baseUrl: config.getCommonDomain() }),
  /** Shows no error, since the session ends even if this fails. */
  unRegisterPush: () =>
    get<unknown>('/push/register/user/info/unbound', undefined, {
      baseUrl: config.getCommonDomain(),
      silent: true,
    }),
};
