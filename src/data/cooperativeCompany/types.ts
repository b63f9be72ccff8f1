export interface AgencyItem {
  id: string;
  name?: string | null;
  isValid?: boolean;
  contacts?: string | null;
  contactsMobile?: string | null;
  remarks?: string | null;
}

export interface AgencyAccount {
  /** The bank and its branch. */
  bankCode?: string | null;
  /** The account holder. */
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
