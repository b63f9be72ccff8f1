/*
 * Judges from the entered values alone whether the parts of a company's form are filled in: the
 * facts with their region, the bank accounts, and the certificate pictures. The checks are pure
 * and don't call each other.
 */
import { isRegionComplete, type RegionRows } from '@/utils/regionChoice';
import type { CompanyAccount, CompanyCertificates, CompanyFacts } from './types';

/** Whether the first step of the company's form can be left. */
export const isCompanyComplete = (facts: CompanyFacts, rows: RegionRows) => {
  const { name, legalPersonName, invoiceHead, taxpayersNo, legalPersonMobile, idCardSn, address } = facts;
  const texts = [name, legalPersonName, invoiceHead, taxpayersNo, legalPersonMobile, idCardSn, address];
  return texts.every((text) => text?.trim()) && isRegionComplete(facts, rows);
};

export const BANK_ACCOUNT = 3;

const isAccountComplete = ({ type, account, accountName, bank, cityCode }: CompanyAccount) => {
  // `Number` treats "3" and 3 alike; a missing type gives NaN, which fails both bounds below, so
  // such an account is incomplete.
  const kind = Number(type);
  const isBankKnown = kind !== BANK_ACCOUNT || (!!bank?.trim() && !!cityCode);
  return kind >= 1 && kind <= BANK_ACCOUNT && !!account?.trim() && !!accountName?.trim() && isBankKnown;
};

/**
 * An empty list passes, since `every` holds for no elements.
 */
export const areAccountsComplete = (accounts: readonly CompanyAccount[]) => accounts.every(isAccountComplete);

/** The identity card and the contract may be missing. */
export const areCertificatesComplete = ({ businessLicense, corporateAccountImg }: CompanyCertificates) =>
  !!businessLicense && !!corporateAccountImg;
