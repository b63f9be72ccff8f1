import { ActionTypes } from '@/store/ActionTypes';
import type { StoreAction } from '@/store/rootReducer';
import type { RegionRows } from '@/utils/regionChoice';
import { companyFormOf } from './form';
import type { CompanyDetail, CompanyForm } from './types';

/** Empties the company form, or fills it to submit the company `detail` again. */
export const resetCompanyData = (detail?: CompanyDetail): StoreAction => ({
  type: ActionTypes.COMPANY_RESET_DATA,
  submittedBefore: detail && companyFormOf(detail),
});

/** Changes the company form. `rows` says which region fields the form shows. */
export const updateCompanyForm = (changes: Partial<CompanyForm>, rows?: RegionRows) => ({
  type: ActionTypes.COMPANY_UPDATE_FORM,
  changes,
  rows,
});
