/*
 * Runs the shared page tests over `partnerPages`, giving a page the route params it opens with.
 */
import { testPages } from '../../../phoneTests/testPages';
import { partnerPages } from './pages';

// The entries cover all pages of `partnerPages`; a new page needs one here to be opened with
// params. `StoreMain` takes none and stands alone, while `RejectReason` uses `reasonType: 2` to
// match its `storeId`.
testPages(partnerPages, {
  operator: () => [
    ['StoreMain'],
    ['CompanyDetail', { companyId: 'company-1' }],
    ['StoreDetail', { storeId: 'store-1' }],
    ['RejectReason', { storeId: 'store-8', reasonType: 2 }],
    ['ChannelSpecialist', { storeId: 'store-1', cityCode: '320500', isShowLog: true }],
    ['StoreChangeLog', { id: 'company-1', enterFromCompany: true }],
    ['AddCompanyInfo'],
    ['AddCompanyRelevant'],
    ['AddAccountInfo'],
    ['AddCompanyCertificates'],
    ['AddStoreCompany', { companyId: 'company-1' }],
    ['AddStoreInfo'],
    ['AddStoreCertificates'],
    ['CompanyBindExecutives', { id: 'company-1', currentItem: {} }],
    [
      'StoreQRcode',
      { storeDetailData: { name: '安栖湖西店', address: '望湖街22号商铺', qrUrl: '/img/codes/store-1.png' } },
    ],
  ],
});
