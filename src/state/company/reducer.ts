import { createSlice } from '@/store/createSlice';
import type { FamilyState } from '@/store/storedFamily';
import type { RegionRows } from '@/utils/regionChoice';
import { emptyCompanyForm } from './form';
import { type PartnerKind, type PartnerList, partnerLists } from './lists';
import type { CompanyDetail, CompanyForm } from './types';

/** The company's form. It lasts until it is opened anew. */
interface CompanyWizard extends RegionRows {
  form: CompanyForm;
  /** What the form held when it was opened for a company that is handed in again. */
  handedIn?: CompanyForm;
}

type CompanyState = FamilyState<PartnerKind, PartnerList> &
  CompanyWizard & {
    tabIndex: number;
    /** Whose record this is, or will be. */
    companyDetailId: string;
    companyDetailInfo: CompanyDetail;
  };

const emptyWizard: CompanyWizard = {
  form: emptyCompanyForm,
  handedIn: undefined,
  isShowArea: true,
  isShowTradeArea: true,
};

const initialState: CompanyState = {
  ...partnerLists.initialState,
  ...emptyWizard,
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
  COMPANY_RESET_DATA: ({ handedIn }: { handedIn?: CompanyForm }) => ({
    ...emptyWizard,
    ...(handedIn && { form: handedIn, handedIn }),
  }),
  COMPANY_UPDATE_FORM: (
    { changes, rows }: { changes: Partial<CompanyForm>; rows?: RegionRows },
    { form },
  ) => ({ form: { ...form, ...changes }, ...rows }),
});
