import { createSlice } from '@/store/createSlice';
import type { FamilyState } from '@/store/listFamily';
import type { RegionRows } from '@/utils/regionChoice';
import { type PartnerKind, type PartnerList, partnerLists } from './lists';
import type {
  CompanyAccount,
  CompanyCertificates,
  CompanyDetail,
  CompanyFacts,
  CompanyPerson,
} from './types';

/** What the steps of the company's form have filled in. It lasts until the form is opened anew. */
export interface CompanyForm extends RegionRows {
  /** 0 a new company, 1 one that is handed in again. */
  uploadType: 0 | 1;
  /** What the company was when the form was opened. */
  handedIn?: CompanyDetail;
  addCompanyInfo: CompanyFacts;
  addCompanyRelevant: CompanyPerson[];
  addAccountArr: CompanyAccount[];
  addCertificateInfo: CompanyCertificates;
}

type CompanyState = FamilyState<PartnerKind, PartnerList> &
  CompanyForm & {
    tabIndex: number;
    /** Whose record this is, or will be. */
    companyDetailId: string;
    companyDetailInfo: CompanyDetail;
  };

const emptyForm: CompanyForm = {
  uploadType: 0,
  handedIn: undefined,
  isShowArea: true,
  isShowTradeArea: true,
  addCompanyInfo: {},
  addCompanyRelevant: [],
  addAccountArr: [],
  addCertificateInfo: {},
};

const initialState: CompanyState = {
  ...partnerLists.initialState,
  ...emptyForm,
  tabIndex: 0,
  companyDetailId: '',
  companyDetailInfo: {},
};

export const companyReducer = createSlice(initialState, {
  ...partnerLists.handlers,
  STORE_CHANGE_PARA: { key: 'paraType', value: 'paraValue' },
  RESET_COMPANY_STATE: () => initialState,
  CLEAR_COMPANY_DETAIL_INFO: ({ id = '' }: { id?: string }) => ({
    companyDetailId: id,
    companyDetailInfo: {},
  }),
  COMPANY_DETAIL_GET_SUCCESS: ['companyDetailInfo'],
  COMPANY_RESET_DATA: ({ form }: { form?: Partial<CompanyForm> }) => ({ ...emptyForm, ...form }),
  COMPANY_UPDATE_FORM: ({ changes }: { changes: Partial<CompanyForm> }) => changes,
});
