import { AppPaths } from '@/core/AppPaths';
import { postTo, put } from '@/core/api';
import type { PersonDetail } from '@/core/types';

/** Status codes of a person's certification. Any other code means that there is no result yet. */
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

/** A store as shown to new members. */
export interface StoreInfo {
  id: string;
  name: string;
  companyName: string;
  cityName?: string | null;
  areaName?: string | null;
  tradeAreaName?: string | null;
  address?: string | null;
  /** Why the store was rejected. */
  reason?: string | null;
}

export const CertificationApi = {
  certifiedPerson: postTo<PersonCertification, CertificationResult | null | undefined>(
    AppPaths.POST_PERSON_CERTIFIED,
    { changes: 'people', sets: { person: null } },
  ),
  certifiedPersonDetail: postTo<{ userId: string | null }, PersonDetail | null | undefined>(
    AppPaths.POST_GET_CERTIFIED_DETAIL,
  ),
  /** Resubmits a refused certification. */
  certifiedPersonUpdate: (params: PersonCertification & { id?: string }) =>
    put<CertificationResult | null | undefined>(AppPaths.POST_PERSON_CERTIFIED_UPDATE, params, {
      changes: 'people',
      sets: { person: null },
    }),
  certifiedStore: postTo<{ storeId?: string; legalPersonName: string }, unknown>(
    AppPaths.POST_CERTIFIED_STORE,
    { changes: 'people', sets: { store: null } },
  ),
  getStoreDetail: postTo<{ storeId?: string }, StoreInfo | null | undefined>(AppPaths.POST_STORE_DETAIL),
};
