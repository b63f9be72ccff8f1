/*
 * Hands each page of channelPages to the shared page tests, with sample params where needed.
 */
import { testPages } from '../../../phoneTests/testPages';
import { channelPages } from './pages';

// A name alone opens a page without params. A page added to channelPages needs an entry here to be
// opened with fitting params.
testPages(channelPages, {
  inner: () => [
    ['InnerCanalManager'],
    ['InnerCanalData'],
    ['InnerCanalStoreDetailList'],
    ['InnerCanalStoreData', { storeInfo: { storeId: 'store-1', storeName: '安栖湖西店' } }],
    ['InnerCanalPeopleList'],
    ['InnerCanalPeopleStoreData', { userId: '' }],
    ['InnerCanalPeopleStoreDetail', { storeInfo: { storeId: 'store-1', storeName: '安栖湖西店' } }],
    ['InnerCanalStoreList'],
    ['InnerCanalStoreDetail', { id: 'store-1' }],
    ['InnerCanalStoreAddFollow', { id: 'store-1' }],
    ['InnerCanalStoreFollowList', { id: 'store-1' }],
    ['InnerCanalStoreChangeOperate', { id: 'store-1' }],
    ['InnerCanalReporTimeTable'],
  ],
});
