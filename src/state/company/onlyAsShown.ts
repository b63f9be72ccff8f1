/*
 * Pairs the company or store a screen has shown with a request that loads the same record again,
 * and with the names of the facts that the shared helper has to compare. Both functions return
 * what that helper returns. A fact missing from a list takes no part in the comparison, so a newly
 * shown field has to be added here too.
 */
import { onlyAsShown } from '@/core/onlyAsShown';
import type { StoreDetail } from '@/state/partnerStore/types';
import { CompanyApi } from './CompanyApi';
import type { CompanyDetail } from './types';

// What was handed in is compared, not the state of its audit: one out of turn is refused by the backend, which says why.

const placeNames = ['cityName', 'areaName', 'tradeAreaName', 'address'] as const;

/**
 * An undefined `shown` becomes an empty record; null would not be replaced.
 */
export const onlyCompanyAsShown = (companyId: string, shown: CompanyDetail = {}) =>
  onlyAsShown({
    shown,
    // Handed over as a function, so no request starts before the helper calls it.
    load: () => CompanyApi.getCompanyDetailInfo({ companyId }),
    facts: [
      'companyInfo',
      'name',
      'legalPersonName',
      'legalPersonMobile',
      'invoiceHead',
      'taxpayersNo',
      'idCardSn',
      ...placeNames,
      'personnelInfo',
      'userName',
      'userMobile',
      'idCardImg',
      'accountInfo',
      'type',
      'accountName',
      'account',
      'bank',
      'provinceName',
      'isDefault',
      'certificateInfo',
      'oldCardImgFileList',
      'oldLicenseImgFileList',
      'oldAccountImgFileList',
      'oldAgreementImgs',
      'fileList',
      'contractStartTime',
      'contractEndTime',
    ],
  });

export const onlyStoreAsShown = (storeId: string, shown: Partial<StoreDetail> = {}) =>
  onlyAsShown<Partial<StoreDetail>>({
    shown,
    load: () => CompanyApi.getStoreDetail({ storeId }),
    facts: [
      'companyName',
      'name',
      ...placeNames,
      'longitude',
      'latitude',
      'locationAddress',
      'idCardImg',
      'businessLicense',
      'doorHeadImgs',
      'addressImgs',
      'groupPhotoImgs',
    ],
  });
