/*
 * Hands the authentication pages to the shared page tests, together with the parameters each one
 * is opened with.
 */
import { testPages } from '../../../phoneTests/testPages';
import { authenticationPages } from './pages';

const personDetail = {};

testPages(authenticationPages, {
  agent: ({ stores }) => [
    ['LoadingApp', { ModalType: 'Autonym', personDetail }],
    ['AutonymAuth', { personDetail }],
    ['TakePhoto', { direction: 'up' }],
    ['StoreAuth'],
    ['StoreInformation', { scanData: { parm: { storeId: stores[0]?.id } } }],
    ['CompanyAuth'],
  ],
});
