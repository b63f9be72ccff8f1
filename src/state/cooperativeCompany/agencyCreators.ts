import { ActionTypes } from '@/store/ActionTypes';
import { familyCreators } from '@/store/familyCreators';
import { fieldSetter } from '@/store/fieldSetter';
import { filterQuery } from '@/store/filters/rules';
import { CooperativeCompanyApi } from './CooperativeCompanyApi';
import { agencyLists } from './lists';

export const agencyCreators = familyCreators({
  shows: ['partners'],
  family: agencyLists,
  slice: 'cooperativeCompany',
  request(list, kind) {
    const query = { companyNameList: list.ListSearchText, ...filterQuery(agencyLists.filtersOf(kind), list) };
    return (paging) => CooperativeCompanyApi.getcooperativeCompanyList({ ...paging, ...query });
  },
  change: fieldSetter('COOPERATIVE_COMPANY_LIST_CHANGE_FILTER'),
  reset: () => ({ type: ActionTypes.COOPERATIVE_COMPANY_LIST_CLEAR }),
});
