import { drawPages } from '../../../phoneTests/testPages';
import { authenticationPages } from './pages';

const personDetail = {};

drawPages(authenticationPages, {
  agent: ({ stores }) => [
    ['LoadingApp', { ModalType: 'Autonym', personDetail }],
    ['AutonymAuth', { personDetail }],
    ['TakePhoto', { direction: 'up' }],
    ['StoreAuth'],
    ['StoreInformation', { scanData: { parm: { storeId: stores[0]?.id } } }],
    ['CompanyAuth'],
  ],
});
