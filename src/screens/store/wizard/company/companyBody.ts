/*
 * Converts a company between three shapes: the detail from the server, the flat values of the form
 * and the body of a request. `companyValuesOf` flattens the detail, so that an edit can be
 * compared and merged key by key, and `companyBody` builds the request from the result. The groups
 * and descriptions here serve that merge in the last step.
 */
import type { KeyGroups } from '@/core/mergeEdit';
import type {
  CompanyAccount,
  CompanyCertificates,
  CompanyDetail,
  CompanyFacts,
  CompanyPerson,
} from '@/state/company/types';
import { regionKeys } from '@/utils/regionChoice';
import { regionTitles, type Titles, told } from '../told';
import { isAnybody } from './peopleRules';

/** What all steps of the company's form have filled in. */
export interface CompanyValues extends CompanyFacts, CompanyCertificates {
  /**
   * May hold entries left blank; `companyBody` filters them out before sending.
   */
  people: CompanyPerson[];
  accounts: CompanyAccount[];
}

/** The form for a company that was handed in before. */
export const companyValuesOf = (company: CompanyDetail): CompanyValues => ({
  ...company.companyInfo,
  ...company.certificateInfo,
  people: company.personnelInfo ?? [],
  accounts: company.accountInfo ?? [],
});

/**
 * Keys to be merged as one. The last step checks the contract before the merge, so mixing photos
 * from one version with dates from another could send a contract that is only partly filled in.
 */
export const companyGroups: KeyGroups<CompanyValues> = [
  regionKeys,
  ['agreementImgs', 'contractStartTime', 'contractEndTime'],
];

/**
 * Ids and codes have no title here and get an empty one in `describeCompany`; a region is known by
 * its names instead.
 */
const titles: Titles<CompanyValues> = {
  ...regionTitles,
  name: '公司名称',
  legalPersonName: '公司法人',
  invoiceHead: '发票抬头',
  taxpayersNo: '纳税人识别号',
  legalPersonMobile: '联系电话',
  idCardSn: '身份证号',
  address: '具体地址',
  people: '人员',
  accounts: '账户',
  idCardImg: '法人身份证',
  businessLicense: '营业执照',
  corporateAccountImg: '对公账户',
  agreementImgs: '合作分销合同',
  contractStartTime: '合作开始时间',
  contractEndTime: '合作结束时间',
};

/**
 * Turns one field into a title and something to show, for telling the user about it.
 */
export function describeCompany(key: keyof CompanyValues, company: CompanyValues) {
  const title = titles[key] ?? '';
  // People and accounts are lists of objects, and `told` would take any list for photos, so both
  // are written out here. Two people named A and B become "A、B".
  if (key === 'people') return { title, text: company.people.map(({ userName }) => userName).join('、') };
  if (key === 'accounts')
    return {
      title,
      text: company.accounts.map(({ accountName, account }) => `${accountName} ${account}`).join('、'),
    };
  // `told` tells photos from text by the value: a list, or a text that starts like a web address
  // or with a slash, is shown as photos. Null becomes an empty text.
  return { title, ...told(company[key]) };
}

/** The company as it is handed in. */
export const companyBody = (company: CompanyValues) => ({
  isValid: 1,
  id: company.id ?? null,
  accountList: company.accounts,
  address: company.address?.trim(),
  agreementImgs: company.agreementImgs,
  areaCode: company.areaCode ?? '',
  businessLicense: company.businessLicense,
  corporateAccountImg: company.corporateAccountImg,
  idCardImg: company.idCardImg,
  idCardSn: company.idCardSn,
  legalPersonMobile: company.legalPersonMobile,
  legalPersonName: company.legalPersonName?.trim(),
  name: company.name?.trim(),
  invoiceHead: company.invoiceHead?.trim(),
  taxpayersNo: company.taxpayersNo?.trim(),
  operateCityId: company.operateCityId ?? '',
  proveType: 1,
  tradeAreaId: company.tradeAreaId ?? '',
  userList: company.people.filter(isAnybody).map((person) => ({
    idcardimg: person.idCardImg,
    idcardsn: person.idCardSn,
    provetype: person.proveType,
    userMobile: person.userMobile,
    userName: person.userName,
  })),
  contractStartTime: company.contractStartTime ?? null,
  contractEndTime: company.contractEndTime ?? null,
});
