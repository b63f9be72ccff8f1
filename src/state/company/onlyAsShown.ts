import { onlyAsShown } from '@/core/onlyAsShown';
import type { StoreDetail } from '@/state/partnerStore/types';
import { CompanyApi } from './CompanyApi';
import type { CompanyDetail } from './types';

// What was handed in is compared, not the state of its audit: one out of turn is refused by the backend, which says why.

export const onlyCompanyAsShown = (companyId: string, shown: CompanyDetail = {}) =>
  onlyAsShown({
    shown,
    load: () => CompanyApi.getCompanyDetailInfo({ companyId }),
    passed: ({ companyInfo, personnelInfo, accountInfo, certificateInfo }) => [
      companyInfo,
      personnelInfo,
      accountInfo,
      certificateInfo,
    ],
  });

export const onlyStoreAsShown = (storeId: string, shown: Partial<StoreDetail> = {}) =>
  onlyAsShown({
    shown,
    load: () => CompanyApi.getStoreDetail({ storeId }),
    // A store has a code once it has passed.
    passed: ({ status: _status, reason: _reason, qrUrl: _code, ...store }) => store,
  });
