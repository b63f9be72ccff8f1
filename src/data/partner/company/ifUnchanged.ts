/*
 * Compares a company or a store as a page shows it with the same record loaded anew. Both
 * functions hand the shown record, a loader and a map of fields to the shared `ifUnchanged`. In a
 * map, true marks a field whose difference counts and false one that is ignored; nested maps do
 * the same for nested records. The region and specialist maps are spread into both, so an edit to
 * either affects companies and stores alike.
 */
import type { ComparedFields } from '@/core/comparedFields';
import { ifUnchanged } from '@/core/ifUnchanged';
import type { StoreDetail } from '@/data/partner/store/types';
import type { RegionChoice } from '@/utils/regionChoice';
import { CompanyApi } from './CompanyApi';
import type { CompanyDetail, PartnerSpecialist } from './types';

// The audit status isn't compared, as the backend checks it anyway.

const region: ComparedFields<RegionChoice> = {
  cityName: true,
  areaName: true,
  tradeAreaName: true,
  cityCode: false,
  operateCityId: false,
  areaCode: false,
  cityAreaId: false,
  tradeAreaId: false,
};

/**
 * All four are false, so a new specialist alone doesn't make a partner count as changed, for
 * example when `outMangerId` goes from 'a' to 'b' and the rest stays equal.
 */
const specialist: ComparedFields<PartnerSpecialist> = {
  outMangerId: false,
  outMangerName: false,
  outMangerPhone: false,
  outMangerUserCode: false,
};

/**
 * Without `shown`, the comparison starts from an empty record. A different default account counts
 * as a change, but a different account id doesn't.
 */
export const ifCompanyUnchanged = (companyId: string, shown: CompanyDetail = {}) =>
  ifUnchanged({
    shown,
    // Passed as a function so that `ifUnchanged` decides when to send the request. The result can
    // be null.
    load: () => CompanyApi.getCompanyDetailInfo({ companyId }),
    comparedFields: {
      companyInfo: {
        name: true,
        legalPersonName: true,
        legalPersonMobile: true,
        invoiceHead: true,
        taxpayersNo: true,
        idCardSn: true,
        address: true,
        ...region,
        ...specialist,
        id: false,
        proveType: false,
        examinerList: false,
      },
      personnelInfo: {
        userName: true,
        userMobile: true,
        idCardSn: true,
        idCardImg: true,
        id: false,
        proveType: false,
      },
      accountInfo: {
        type: true,
        accountName: true,
        account: true,
        bank: true,
        provinceName: true,
        cityName: true,
        isDefault: true,
        id: false,
        provinceCode: false,
        cityCode: false,
        isNormal: false,
        isValid: false,
      },
      certificateInfo: {
        oldCardImgFileList: true,
        oldLicenseImgFileList: true,
        oldAccountImgFileList: true,
        oldAgreementImgs: { fileList: true, contractStartTime: true, contractEndTime: true },
        contractStartTime: true,
        contractEndTime: true,
        // Not compared: the fields above have the same photos and dates.
        idCardImg: false,
        businessLicense: false,
        corporateAccountImg: false,
        agreementImgs: false,
        isContractOverTime: false,
      },
      invoicingList: false,
      status: false,
      reason: false,
    },
  });

/**
 * Regions are compared by their names: a different `tradeAreaId` under the same `tradeAreaName` is
 * no change. The map position counts through both its coordinates and its `locationAddress`.
 */
export const ifStoreUnchanged = (storeId: string, shown: Partial<StoreDetail> = {}) =>
  ifUnchanged<Partial<StoreDetail>>({
    shown,
    load: () => CompanyApi.getStoreDetail({ storeId }),
    comparedFields: {
      companyName: true,
      name: true,
      address: true,
      longitude: true,
      latitude: true,
      locationAddress: true,
      idCardImg: true,
      businessLicense: true,
      doorHeadImgs: true,
      addressImgs: true,
      groupPhotoImgs: true,
      ...region,
      ...specialist,
      id: false,
      companyId: false,
      companyLegalPersonName: false,
      companyAddress: false,
      qrUrl: false,
      status: false,
      reason: false,
    },
  });
