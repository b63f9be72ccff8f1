/*
 * Builds the actions of the agency list, sending its search text as `companyNameList` along with
 * the paging.
 */
import { ActionTypes } from '@/store/ActionTypes';
import { familyCreators } from '@/store/familyCreators';
import { fieldSetter } from '@/store/fieldSetter';
import { CooperativeCompanyApi } from './CooperativeCompanyApi';
import { agencyLists } from './lists';

export const agencyCreators = familyCreators({
  shows: ['partners'],
  family: agencyLists,
  slice: 'cooperativeCompany',
  // The text is captured before paging, so one returned function searches for one word throughout.
  request:
    ({ ListSearchText }) =>
    (paging) =>
      CooperativeCompanyApi.getcooperativeCompanyList({ ...paging, companyNameList: ListSearchText }),
  change: fieldSetter('COOPERATIVE_COMPANY_LIST_CHANGE_FILTER'),
  reset: () => ({ type: ActionTypes.COOPERATIVE_COMPANY_LIST_CLEAR }),
});
