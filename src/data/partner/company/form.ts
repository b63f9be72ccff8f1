import { pickFields } from '@/core/comparedFields';
import type { ComparedParts } from '@/core/threeWayMerge';
import { type RegionChoice, regionKeys } from '@/utils/regionChoice';
import type { CompanyAccount, CompanyContract, CompanyDetail, CompanyForm, CompanyPerson } from './types';

export const emptyRegion: RegionChoice = Object.fromEntries(regionKeys.map((key) => [key, '']));

const emptyPhotos = { idCardImg: undefined, businessLicense: undefined, corporateAccountImg: undefined };

const emptyContract: CompanyContract = {
  agreementImgs: undefined,
  contractStartTime: null,
  contractEndTime: null,
  isContractOverTime: false,
};

export const emptyCompanyForm: CompanyForm = {
  id: null,
  name: '',
  legalPersonName: '',
  invoiceHead: '',
  taxpayersNo: '',
  legalPersonMobile: '',
  proveType: 1,
  idCardSn: '',
  region: emptyRegion,
  address: '',
  people: [],
  accounts: [],
  ...emptyPhotos,
  contract: emptyContract,
};

/** Fills the keys of an empty form from a record. Missing values stay empty. */
export const filledFrom = <Form extends object>(empty: Form, record: object = {}) =>
  Object.fromEntries(
    Object.entries(empty).map(([key, none]) => [key, (record as Record<string, unknown>)[key] ?? none]),
  ) as Form;

/** Ids aren't compared: the backend may give new ones with each submission. */
export const comparedParts: ComparedParts<CompanyForm> = {
  people: pickFields<CompanyPerson>({
    id: false,
    userName: true,
    userMobile: true,
    idCardSn: true,
    idCardImg: true,
    proveType: true,
  }),
  accounts: pickFields<CompanyAccount>({
    id: false,
    type: true,
    accountName: true,
    account: true,
    bank: true,
    provinceName: true,
    provinceCode: true,
    cityName: true,
    cityCode: true,
    isNormal: true,
    isDefault: true,
    isValid: true,
  }),
};

/** Fills the form with a company submitted before. */
export const companyFormOf = (company: CompanyDetail): CompanyForm => {
  const { companyInfo, personnelInfo, accountInfo } = company;
  const certificateInfo = company.certificateInfo ?? {};
  return {
    ...filledFrom(emptyCompanyForm, companyInfo),
    // Only the photos, as the certificates' `id` must not replace the company's.
    ...filledFrom(emptyPhotos, certificateInfo),
    region: filledFrom(emptyRegion, companyInfo),
    people: personnelInfo ?? [],
    accounts: (accountInfo ?? []).map((account) => ({ ...account, isDefault: account.isDefault ?? 0 })),
    contract: filledFrom(emptyContract, certificateInfo),
  };
};

export const trimmed = <Form extends object>(form: Form) =>
  Object.fromEntries(
    Object.entries(form).map(([key, value]) => [key, typeof value === 'string' ? value.trim() : value]),
  ) as Form;

/** The region fields that companies and stores are submitted with. */
export const regionBody = ({ operateCityId, areaCode, tradeAreaId }: RegionChoice) => ({
  operateCityId,
  areaCode,
  tradeAreaId,
});

/** The names of a person's fields in the request. */
const personNames: Record<Exclude<keyof CompanyPerson, 'id'>, string> = {
  userName: 'userName',
  userMobile: 'userMobile',
  proveType: 'provetype',
  idCardSn: 'idcardsn',
  idCardImg: 'idcardimg',
};
const personBody = (person: CompanyPerson) =>
  Object.fromEntries(
    Object.entries(personNames).map(([key, name]) => [name, person[key as keyof CompanyPerson]]),
  );

export const isAnybody = ({ userName, userMobile, idCardSn, idCardImg }: CompanyPerson) =>
  !!(userName || userMobile || idCardSn || idCardImg);

export function companyBody({ region, people, accounts, contract, ...company }: CompanyForm) {
  const { isContractOverTime: _, ...papers } = contract;
  return {
    ...trimmed(company),
    ...regionBody(region),
    ...papers,
    // The legal person's certificate is an identity card.
    proveType: 1,
    isValid: 1,
    accountList: accounts.map(trimmed),
    userList: people.map(trimmed).filter(isAnybody).map(personBody),
  };
}
