/*
 * Builds the actions for the lists of companies and of stores from one definition, where the kind
 * picks the endpoint and the filters come from that list's own state.
 */
import { ActionTypes } from '@/store/ActionTypes';
import { familyCreators } from '@/store/familyCreators';
import { fieldSetter } from '@/store/fieldSetter';
import type { AppThunk } from '@/store/types';
import { CompanyApi } from './CompanyApi';
import { partnerLists } from './lists';

export const storeChangePara = fieldSetter('STORE_CHANGE_PARA', ['paraType', 'paraValue']);

export const resetCompany = () => ({ type: ActionTypes.RESET_COMPANY_STATE });

export const partnerCreators = familyCreators({
  shows: ['partners'],
  family: partnerLists,
  slice: 'company',
  // The filters are read once, so each page asked through the returned function uses the same
  // ones.
  request({ ListSearchText: keyword, ListStatus: status, ListCompanyId: companyId = '' }, kind) {
    const query = { keyword, status };
    return (paging) =>
      kind === 'company'
        ? CompanyApi.getCompanyList({ ...paging, ...query })
        : CompanyApi.getStoreList({ ...paging, ...query, companyId });
  },
  change: storeChangePara,
  /** Whoever chooses a tab himself finds the stores of all companies there. */
  selectTab:
    (tabIndex): AppThunk =>
    (dispatch, getState) => {
      dispatch(storeChangePara('tabIndex', tabIndex));
      // With no company in force the store list already shows all stores, so it isn't loaded
      // again.
      if (!getState().company.storeListCompanyId) return;
      // Cleared before the restart, because the request reads the company from the state.
      dispatch(storeChangePara('storeListCompanyId', ''));
      dispatch(partnerCreators.restart('store', undefined));
    },
  reset: resetCompany,
});
