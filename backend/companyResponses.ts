/*
 * Turns company and store records into the replies that the app's partner pages expect. The small
 * helpers ending in `Of` each build one group of fields, and the row and detail functions spread
 * these groups into their results. Nothing here changes a record. Missing people, cities or
 * invoice data become empty strings, empty lists or null, so the pages can rely on the fields
 * being there.
 */
import type {
  CompanyDetail,
  CompanyListItem,
  InvoicingRecord,
  PartnerSpecialist,
  StoreOwner,
} from '../src/data/partner/company/types.ts';
import type { StoreDetail } from '../src/data/partner/store/types.ts';
import type { RegionChoice } from '../src/utils/regionChoice.ts';
import type { Account } from './accounts.ts';
import { codeAddress } from './codes.ts';
import { type Company, type Partner, partnerStatus } from './records/companies.ts';
import type { InvoiceCompany } from './records/settlements.ts';
import type { Store } from './records/stores.ts';
import type { Records } from './records.ts';
import { day } from './time.ts';

/**
 * Keyed by the partner status, so a new status needs an entry here. The key `lable` is part of the
 * reply's type and must keep this spelling.
 */
const statuses = {
  [partnerStatus.pending]: { lable: '待审核', styleColor: '#FF9F00' },
  [partnerStatus.passed]: { lable: '审核通过', styleColor: '#3CB298' },
  [partnerStatus.rejected]: { lable: '驳回', styleColor: '#E64340' },
};

export const codeOf = ({ login }: Account) => login.toUpperCase();

/**
 * Gives the reason of the first entry in `rejections`, and only while the partner is rejected. A
 * partner that passed after a rejection therefore shows no reason, though the entry is still in
 * its history.
 */
const auditOf = ({ status, rejections }: Partner): Pick<CompanyDetail, 'status' | 'reason'> => ({
  status: { statusId: status, ...statuses[status] },
  reason: status === partnerStatus.rejected ? (rejections[0]?.reason ?? '') : '',
});

/**
 * Without a specialist, all four fields are empty strings.
 */
const specialistOf = ({ specialist }: Partner): PartnerSpecialist => ({
  outMangerId: specialist?.userId ?? '',
  outMangerName: specialist?.name ?? '',
  outMangerPhone: specialist?.phone ?? '',
  outMangerUserCode: specialist ? codeOf(specialist) : '',
});

/**
 * A company has at most one owner, but the reply wants a list: one entry, or none without an
 * owner.
 */
const ownersOf = ({ owner }: Company): StoreOwner[] =>
  owner ? [{ id: owner.userId, name: owner.name, phone: owner.phone, userCode: codeOf(owner) }] : [];

/** Whether companies and stores in the city have a district. In Kunshan (昆山), they have only a trade area. */
export const hasAreas = (cityCode: string) => cityCode !== '320583';

/**
 * Works for companies and stores alike, since both have these three fields. `cityAreaId` and
 * `areaCode` both carry the district's value. For city code 320583 the three district fields are
 * empty and only the trade area is filled in.
 */
function placeOf({ cities }: Records, { cityCode, district, tradeArea }: Company | Store): RegionChoice {
  // A code that isn't in the list gives an empty city id and name, but the code itself is still
  // returned.
  const city = cities.find((entry) => entry.cityCode === cityCode);
  const hasArea = hasAreas(cityCode);
  return {
    operateCityId: city?.id ?? '',
    cityCode,
    cityName: city?.name ?? '',
    cityAreaId: hasArea ? district.value : '',
    areaCode: hasArea ? district.value : '',
    areaName: hasArea ? district.label : '',
    tradeAreaId: tradeArea.value,
    tradeAreaName: tradeArea.label,
  };
}

export function companyRow({ stores }: Records, company: Company): CompanyListItem {
  // Stores refer to their company by object, not by id, so `company` must be the very object from
  // the records; a copy would find no stores.
  const own = stores.filter((store) => store.company === company);
  // `storeId` is the first store found, or null if the company has none yet.
  return {
    id: company.id,
    name: company.name,
    ...auditOf(company),
    legalPersonName: company.legalPerson,
    address: company.address,
    storeNum: own.length,
    storeId: own[0]?.id ?? null,
    examinerList: ownersOf(company),
  };
}

/**
 * Shares its type with the company rows, but fills in `companyName` and leaves out the number of
 * stores and the owner.
 */
export const storeRow = (store: Store): CompanyListItem => ({
  id: store.id,
  name: store.name,
  ...auditOf(store),
  companyName: store.company.name,
  legalPersonName: store.company.legalPerson,
  address: store.address,
});

/**
 * Undefined if the company has no invoice data; the callers below each handle that.
 */
const invoiceDataOf = ({ invoiceCompanies }: Records, company: Company) =>
  invoiceCompanies.find((entry) => entry.company === company);

/**
 * The invoice data is looked up once and used for both the company's fields and its certificates.
 */
export function companyDetail(records: Records, company: Company): CompanyDetail {
  const invoice = invoiceDataOf(records, company);
  return {
    ...auditOf(company),
    companyInfo: {
      id: company.id,
      name: company.name,
      legalPersonName: company.legalPerson,
      legalPersonMobile: company.legalPersonPhone,
      idCardSn: company.idCardNumber,
      invoiceHead: invoice?.invoiceHead ?? '',
      taxpayersNo: invoice?.taxpayersNo ?? '',
      ...placeOf(records, company),
      address: company.address,
      examinerList: ownersOf(company),
      ...specialistOf(company),
    },
    personnelInfo: company.people,
    accountInfo: company.accounts,
    certificateInfo: certificatesOf(company, invoice),
  };
}

/** Lists each certificate twice: for the detail page and for the form. */
function certificatesOf(
  company: Company,
  invoice: InvoiceCompany | undefined,
): CompanyDetail['certificateInfo'] {
  const { idCardPhoto, licencePhoto, accountPhoto } = company;
  // The defaults cover both a missing invoice and missing fields within it.
  const { agreementPhotos: pages = [], contractFrom = '', contractTo = '' } = invoice ?? {};
  // An empty photo gives an empty list rather than a list with an empty address.
  const list = (photo: string) => (photo ? [photo] : []);
  // Empty dates become null. The period is used twice below: with the agreement pages and at the
  // top level.
  const period = { contractStartTime: contractFrom || null, contractEndTime: contractTo || null };
  // The lists beginning with `old` and the plain fields hold the same photos. The end of the
  // contract is compared with today as text, so it must have the format of `day`. A contract that
  // ends today isn't over yet, and one without an end is never over.
  return {
    oldCardImgFileList: list(idCardPhoto),
    oldLicenseImgFileList: list(licencePhoto),
    oldAccountImgFileList: list(accountPhoto),
    oldAgreementImgs: pages.length > 0 ? [{ fileList: pages, ...period }] : [],
    idCardImg: idCardPhoto,
    businessLicense: licencePhoto,
    corporateAccountImg: accountPhoto,
    agreementImgs: pages,
    ...period,
    isContractOverTime: !!contractTo && contractTo < day(Date.now()),
  };
}

/**
 * Gives one record at most, as a list because the reply's type is one.
 */
export function invoicingList(records: Records, company: Company): InvoicingRecord[] {
  const invoice = invoiceDataOf(records, company);
  if (!invoice) return [];
  const { invoiceHead, taxpayersNo, bankName, bankAccount } = invoice;
  return [{ companyName: company.name, invoiceHead, taxpayersNo, bank: bankName, account: bankAccount }];
}

/** The store data that a user may read before joining. */
export const publicStore = (records: Records, store: Store): StoreDetail => ({
  id: store.id,
  name: store.name,
  companyName: store.company.name,
  ...placeOf(records, store),
  address: store.address,
});

/**
 * Adds the audit, the photos and the specialist to the public data, so fields added to
 * `publicStore` appear here too. The address of the QR code is empty until the store has passed,
 * in line with `storeCodes`, which draws codes only for passed stores.
 */
export const storeDetail = (records: Records, store: Store): StoreDetail => ({
  ...publicStore(records, store),
  ...auditOf(store),
  companyId: store.company.id,
  companyLegalPersonName: store.company.legalPerson,
  companyAddress: store.company.address,
  longitude: store.longitude,
  latitude: store.latitude,
  locationAddress: store.placeName,
  idCardImg: store.idCardPhoto,
  businessLicense: store.licencePhoto,
  doorHeadImgs: store.doorPhotos,
  addressImgs: store.addressPhotos,
  groupPhotoImgs: store.groupPhotos,
  ...specialistOf(store),
  qrUrl: store.status === partnerStatus.passed ? codeAddress(store.id) : '',
});
