import type { RegionChoice } from '@/utils/regionChoice';

/** The audit status codes of companies and stores. */
export const auditStatus = { pending: 0, passed: 1, rejected: -1 } as const;

export interface CompanyAuditStatus {
  statusId: number;
  /** The displayed text. */
  lable?: string;
  styleColor?: string | null;
}

export interface StoreOwner {
  id?: string;
  name?: string | null;
  phone?: string | null;
  userCode?: string | null;
}

/** A company or a store in a list. */
export interface CompanyListItem {
  id: string;
  name?: string;
  status?: CompanyAuditStatus;
  legalPersonName?: string;
  address?: string;
  /** The reason for a rejection, otherwise empty. */
  reason?: string | null;
  /** The company that owns a listed store. */
  companyName?: string;
  /** The company's number of stores. If it is 1, `storeId` is that store's id. */
  storeNum?: number | string;
  storeId?: string | null;
  /** The first entry is the company's store owner. */
  examinerList?: StoreOwner[] | null;
}

/** The specialist who looks after a company or a store. */
export interface PartnerSpecialist {
  outMangerId?: string;
  outMangerName?: string | null;
  outMangerPhone?: string | null;
  outMangerUserCode?: string | null;
}

/** The fields of the company form's first step. */
export interface CompanyFacts {
  name: string;
  legalPersonName: string;
  invoiceHead: string;
  taxpayersNo: string;
  legalPersonMobile: string;
  /** The kind of certificate: 1 identity card. */
  proveType: number;
  idCardSn: string;
  region: RegionChoice;
  address: string;
}

export interface CompanyPerson {
  id?: string;
  userName?: string;
  userMobile?: string;
  idCardSn?: string;
  idCardImg?: string;
  /** The kind of certificate: 1 identity card. */
  proveType?: number;
}

/** A province with its cities, for the addresses of banks. */
export interface Province {
  label: string;
  code: string;
  children?: { label: string; code: string }[];
}

/** The `type` of a `CompanyAccount` at a bank. */
export const BANK_ACCOUNT = 3;

export interface CompanyAccount {
  id?: string;
  /** A key of the enumeration `companyAccountType`: 1 Alipay, 2 WeChat, 3 bank. 0 or null: not chosen. */
  type?: number | string | null;
  accountName?: string;
  account?: string;
  bank?: string;
  provinceName?: string;
  provinceCode?: string;
  cityName?: string;
  cityCode?: string;
  isNormal?: number;
  isDefault?: number;
  isValid?: number;
}

/** A contract's photos and period. */
export interface CompanyContract {
  agreementImgs: string[] | undefined;
  /** "2026-12-25" */
  contractStartTime: string | null;
  contractEndTime: string | null;
  /** Whether the stored contract has expired. */
  isContractOverTime: boolean;
}

/** The fields of the company form's last step: photo addresses and the contract. */
export interface CompanyPapers {
  idCardImg: string | undefined;
  businessLicense: string | undefined;
  corporateAccountImg: string | undefined;
  contract: CompanyContract;
}

/** The fields of all steps of the company form. */
export interface CompanyForm extends CompanyFacts, CompanyPapers {
  /** Null for a new company. */
  id: string | null;
  people: CompanyPerson[];
  accounts: CompanyAccount[];
}

/** The fields `old…` are for the company's page, the others are for the form. */
interface StoredCertificates extends Partial<Omit<CompanyPapers, 'contract'> & CompanyContract> {
  oldCardImgFileList?: string[] | null;
  oldLicenseImgFileList?: string[] | null;
  oldAccountImgFileList?: string[] | null;
  oldAgreementImgs?:
    | { fileList?: string[] | null; contractStartTime?: string | null; contractEndTime?: string | null }[]
    | null;
}

interface StoredFacts extends Partial<Omit<CompanyFacts, 'region'>>, RegionChoice, PartnerSpecialist {
  id?: string;
  examinerList?: StoreOwner[] | null;
}

export interface InvoicingRecord {
  companyName?: string;
  invoiceHead?: string;
  taxpayersNo?: string;
  bank?: string;
  account?: string;
}

export interface CompanyDetail {
  status?: CompanyAuditStatus;
  reason?: string | null;
  companyInfo?: StoredFacts;
  personnelInfo?: CompanyPerson[] | null;
  accountInfo?: CompanyAccount[] | null;
  certificateInfo?: StoredCertificates | null;
  invoicingList?: InvoicingRecord[] | null;
}

export interface RejectRecord {
  examineTime?: string;
  reason?: string;
}

/** A change of a company's or a store's specialist. */
export interface SpecialistChangeLogEntry {
  id: string;
  createTime?: string;
  createBy?: string;
  roleName?: string | null;
  /** Names in 【】 are highlighted. */
  changeContent?: string | null;
}

/** A candidate for a company's store owner. */
export interface ExecutiveItem {
  id?: string;
  userId: string;
  userName?: string | null;
  userPhone?: string | null;
  userCode?: string | null;
}
