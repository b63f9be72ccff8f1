/*
 * Lists parameters with which `testPages` can open the pages of `housePages` for an agent. Each
 * entry is a page name with its parameters, if it takes any; one id comes from the records that
 * the test passes in.
 */
import { first } from '../../../phoneTests/records';
import { testPages } from '../../../phoneTests/testPages';
import { housePages } from './pages';

const id = 'estate-1';
const houseId = id;
const title = '楼盘';
const picture = 'https://example.com/1.jpg';
const location = { latitude: 31.3, longitude: 120.6 };
/**
 * Its `typeCode` must equal the `tabIndex` passed to `HouseAround`, which names the tab open at
 * first.
 */
const houseAroundTab = { typeCode: '1', typeName: '交通' };

// Empty records for `BaseNewHouse` and `EstateNotesDetail` open those pages with all fields
// missing.
testPages(housePages, {
  agent: ({ recommendPosters }) => [
    ['HouseDetail', { id }],
    ['FloorInformation', { houseId }],
    ['RealEstateTrends', { id }],
    ['RealeSellingPoint', { houseId }],
    ['VrLink', { vrUrl: 'https://example.com/' }],
    ['HouseTypeList', { title, data: id }],
    ['HouseTypeDetails', { houseTypeItem: { id: `${id}-type-1` }, houseId }],
    ['ImageDetailView', { title, data: id }],
    ['ImageWatch', { data: [picture, picture], houseId, indexI: 0, indexII: 1, title, issale: true }],
    ['BaseNewHouse', { data: {} }],
    ['EstateNotesDetail', { noteOutputVO: {}, name: title }],
    [
      'HouseAround',
      { houseId, title, location, tabIndex: '1', houseAroundTab: [houseAroundTab], houseAroundDetail: {} },
    ],
    ['ShareNewHouse', { cardId: id, cardData: {} }],
    ['PublicityPosterList'],
    ['PublicityPosterPreview', { imgUrl: picture }],
    ['RecommendPosterDetail', { newHouseId: id, locationId: first(recommendPosters).id }],
  ],
});
