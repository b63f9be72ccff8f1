/*
 * Checks the body that each estate list sends before the user has picked a filter or typed a
 * keyword, with the HTTP layer mocked.
 */
import { httpRequest } from '@/core/httpRequest';
import { initialChoices } from '@/core/lists/filters/choices';
import { type EstateKind, estateLists } from './lists';

// Jest hoists this call above the imports, so the API modules under test already receive the mock.
jest.mock('@/core/httpRequest');

const request = jest.mocked(httpRequest);

test.each<[EstateKind, object]>([
  ['todoEstate', { type: 0, page: 1, size: 10, regionOrName: '', status: 0 }],
  ['contractEstate', { type: 1, page: 1, size: 10, regionOrName: '', status: 0, auditStatus: 0 }],
  [
    'cooperativeEstate',
    { page: 1, size: 10, regionOrName: '', houseKeeperType: 0, operStatus: 0, room: null, status: 0 },
  ],
  [
    'newHouseEstate',
    {
      page: 1,
      size: 10,
      searchText: '',
      showState: 1,
      price_S: null,
      price_E: null,
      room: null,
      status: null,
      tag: null,
      newHouseLevelId: null,
      cityCode: '320500',
      cityAreaCode: '',
      attentionType: null,
      orderBy: null,
      tradeAreaId: null,
      countryAreaId: null,
      permissionGroupEnum: 'HOUSE_COOPERATION',
    },
  ],
])('%s requests all rows while nothing is chosen', async (kind, body) => {
  const { filters, initial } = estateLists.lists[kind];
  // `initial` is spread last so that it overrides the empty choices. That is how `outSide` 1
  // reaches the body of `newHouseEstate` as `showState` 1.
  const nothing = { statusIndex: null, ...initialChoices(filters), ...initial };
  await estateLists.request({ ...nothing, keyword: '' }, kind, { page: 1, size: 10 });
  // The body as sent: JSON drops undefined fields.
  expect(JSON.parse(JSON.stringify(request.mock.lastCall?.[0].params))).toEqual(body);
});
