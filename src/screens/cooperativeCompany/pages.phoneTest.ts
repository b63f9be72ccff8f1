/*
 * Runs the shared page tests on the agency pages with sample params; the change page starts
 * without a present agency.
 */
import { testPages } from '../../../phoneTests/testPages';
import { cooperativeCompanyPages } from './pages';

testPages(cooperativeCompanyPages, {
  operator: () => [
    ['CooperativeCompany'],
    ['CooperativeCompanyAdd', { isEdit: false }],
    ['CooperativeCompanyDetail', { id: 'agency-1' }],
    ['CooperativeCompanyChange', { newHouseId: 'estate-1', currentCoopId: null, currentCoop: null }],
  ],
});
