import { ActionTypes } from '@/store/ActionTypes';
import { recordLoader } from '@/store/recordLoader';
import type { StoreAction } from '@/store/rootReducer';
import type { AppThunk } from '@/store/types';
import type { RegionRows } from '@/utils/regionChoice';
import { CompanyApi } from './CompanyApi';
import { companyFormOf } from './form';
import { partnerCreators, storeChangePara } from './partnerCreators';
import type { CompanyDetail, CompanyForm } from './types';

export { storeChangePara } from './partnerCreators';

/** Shows the stores of one company, with the status filter of the store tab. */
export const showStoresOf =
  (companyId: string): AppThunk =>
  (dispatch) => {
    dispatch(storeChangePara('storeListSearchText', ''));
    dispatch(storeChangePara('storeListCompanyId', companyId));
    dispatch(storeChangePara('tabIndex', 1));
    dispatch(partnerCreators.restart('store', undefined));
  };

export const clearCompanyDetailInfo = (id = '') => ({ type: ActionTypes.CLEAR_COMPANY_DETAIL_INFO, id });

export const updateCompanyDetailInfo = recordLoader({
  heldId: ({ company }) => company.companyDetailId,
  hold: clearCompanyDetailInfo,
})(
  async (companyId): Promise<CompanyDetail | null | undefined> => {
    const [invoicingList, detail] = await Promise.all([
      CompanyApi.getCompanyInvoicingDetail({ companyId }),
      CompanyApi.getCompanyDetailInfo({ companyId }),
    ]);
    return detail && { ...detail, invoicingList };
  },
  (detail) => ({ type: ActionTypes.COMPANY_DETAIL_GET_SUCCESS, companyDetailInfo: detail ?? {} }),
);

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
