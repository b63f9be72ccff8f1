import { AppPaths } from '@/core/AppPaths';
import { httpRequest } from '@/core/httpRequest';
import type { PersonDetail } from '@/core/types';

/** Any other status of a person: not certified yet. */
export const PERSON_CERTIFIED = 2;
export const PERSON_REFUSED = 3;

interface PersonCertification {
  userId: string | null;
  userName: string;
  identityNum: string;
  identityFront: string;
  identityBack: string;
}

interface CertificationResult {
  status: number;
}

/** A store as its future members see it. */
export interface StoreInfo {
  id: string;
  name: string;
  companyName: string;
  cityName?: string | null;
  areaName?: string | null;
  tradeAreaName?: string | null;
  address?: string | null;
  /** Why the store was rejected last. */
  reason?: string | null;
}

const send =
  <Params extends object, Result>(url: string, method = 'POST') =>
  (params: Params, isShowLoading = false) =>
    httpRequest<Result>({ url, method, params, isShowLoading });

export const CertificationApi = {
  certifiedPerson: send<PersonCertification, CertificationResult | undefined>(AppPaths.POST_PERSON_CERTIFIED),
  certifiedPersonDetail: send<{ userId: string | null }, PersonDetail | null | undefined>(
    AppPaths.POST_GET_CERTIFIED_DETAIL,
  ),
  /** Submits again what was refused. */
  certifiedPersonUpdate: send<PersonCertification & { id?: string }, CertificationResult | undefined>(
    AppPaths.POST_PERSON_CERTIFIED_UPDATE,
    'PUT',
  ),
  certifiedStore: send<{ storeId?: string; legalPersonName: string }, unknown>(AppPaths.POST_CERTIFIED_STORE),
  getStoreDetail: send<{ storeId?: string }, StoreInfo | null | undefined>(AppPaths.POST_STORE_DETAIL),
};
