/*
 * Sends the requests about the user's own menu, personal data, feedback and operating company.
 * Requests that expect a list pass `isList`, and those that save something pass `changes:
 * 'people'`. Personal data has two shapes: `UserData` as loaded, where most fields may be absent,
 * and the complete `PersonalInfo` that is sent back.
 */
import { get, post } from '@/core/api';

export interface MineMenuItem {
  icon: string;
  title: string;
  /** The route that the entry opens. */
  url: string;
}

/** The signed-in user's data. */
export interface UserData {
  id: string;
  name?: string | null;
  /** The user's number in the system. */
  userCode?: string | null;
  /** The user's login name. */
  itCode?: string | null;
  cellPhone?: string | null;
  certificateNumber?: string | null;
  birthday?: string | null;
  /** The 3:4 photo. */
  photoId?: string | null;
  photoUrl?: string | null;
  /** The user's square photo (1:1); `photoId` is the upright one (3:4). */
  onePhotoId?: string | null;
  onePhotoUrl?: string | null;
  storeId?: string | null;
}

/**
 * No field is optional: a missing photo is sent as null, because JSON leaves out undefined fields
 * and the backend would then not see them.
 */
export interface PersonalInfo {
  id: string | null;
  name: string;
  cellPhone: string;
  /** 1 identity card */
  certificateType: 1;
  certificateNumber: string;
  photoId: string | null;
  photoUrl: string | null;
  onePhotoId: string | null;
  onePhotoUrl: string | null;
  birthday: string;
}

export interface FeedbackProblemType {
  id: string;
  type: string;
}

interface FeedbackReport {
  typeList: string[];
  description: string;
  pictureList: string[];
  roleCode: string;
  roleName: string;
}

export interface OperateCompany {
  cityCompanyId: string;
  cityCompanyName: string;
  chooseId: string;
}

export const MineApi = {
  getMenuList: () => get<MineMenuItem[]>('/my/getMenu', null, { isList: true }),
  // The answer may be null or undefined, so check it before reading fields or passing it to
  // `formOf`.
  getSomeMyData: (params: { id: string | null }) =>
    post<UserData | null | undefined>('/my/getUserInfo', params),
  savePersonalInfo: (params: PersonalInfo) =>
    post<unknown>('/my/saveUserInfo', params, { changes: 'people', identifiedBy: 'id' }),
  getFeedbackType: () => get<FeedbackProblemType[]>('/my/feedback/type', null, { isList: true }),
  // Posts a new feedback report, despite the `get` in its name.
  getFeedbackSave: (params: FeedbackReport) =>
    post<unknown>('/my/feedback', params, { changes: 'people', creates: '反馈', adds: true }),
  getOperateCompanyList: (params: { cityCode: string }) =>
    post<OperateCompany[] | undefined>('/user/current/company', params, { isList: true }),
  // Needs `chooseId` besides the company's id; an `OperateCompany` from the list has both.
  changeOperateCompany: (params: { cityCompanyId: string; chooseId: string }) =>
    post<unknown>('/user/change/company', params, { changes: 'people', sets: { company: null } }),
};
