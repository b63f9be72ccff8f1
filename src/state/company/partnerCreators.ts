import { ActionTypes } from '@/store/ActionTypes';
import { familyCreators } from '@/store/familyCreators';
import { fieldSetter } from '@/store/fieldSetter';
import { CompanyApi } from './CompanyApi';
import { partnerLists } from './lists';

export const storeChangePara = fieldSetter('STORE_CHANGE_PARA', ['paraType', 'paraValue']);

export const resetCompany = () => ({ type: ActionTypes.RESET_COMPANY_STATE });

export const partnerCreators = familyCreators({
  shows: ['partners'],
  family: partnerLists,
  slice: 'company',
  request({ ListSearchText: keyword, ListStatus: status, ListCompanyId: companyId = '' }, kind) {
    const query = { keyword, status };
    return (paging) =>
      kind === 'company'
        ? CompanyApi.getCompanyList({ ...paging, ...query })
        : CompanyApi.getStoreList({ ...paging, ...query, companyId });
  },
  change: storeChangePara,
  selectTab: (tabIndex) => ({
    type: ActionTypes.STORE_CHANGE_PARA,
    paraType: 'tabIndex',
    paraValue: tabIndex,
  }),
  reset: resetCompany,
});
