export interface AgencyItem {
  id: string;
  name?: string | null;
  isValid?: boolean;
  contacts?: string | null;
  contactsMobile?: string | null;
  remarks?: string | null;
}

export interface AgencyAccount {
  /** The name of the bank and its branch (开户行/支行), not a code. */
  bankCode?: string | null;
  /** The name of the account holder (开户名), not of the bank. */
  bankName?: string | null;
  bankNumber?: string | null;
  /** Whether this is the default account; at most one is. */
  isDefault?: boolean | number | null;
}

export interface AgencyFacts extends Partial<AgencyItem> {
  /** 1 if the agency signs directly with developers, otherwise 0. */
  directIssue?: number | null;
  socialCreditCode?: string | null;
  invoiceHead?: string | null;
  taxpayerIdentificationNumber?: string | null;
  address?: string | null;
}

export interface AgencyDetail extends AgencyFacts {
  bankList?: AgencyAccount[] | null;
}
