import { ActionTypes } from '@/store/ActionTypes';
import type { StoreAction } from '@/store/rootReducer';
import type { RegionRows } from '@/utils/regionChoice';
import { companyFormOf } from './form';
import type { CompanyDetail, CompanyForm } from './types';

/** Empties the company's form for a new company, or fills it with what was handed in before. */
export const resetCompanyData = (detail?: CompanyDetail): StoreAction => ({
  type: ActionTypes.COMPANY_RESET_DATA,
  handedIn: detail && companyFormOf(detail),
});

/** Keeps what a step of the company's form has changed, and which rows it has below the city. */
export const updateCompanyForm = (changes: Partial<CompanyForm>, rows?: RegionRows) => ({
  type: ActionTypes.COMPANY_UPDATE_FORM,
  changes,
  rows,
});
