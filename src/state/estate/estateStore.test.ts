/*
 * Tests the estate store as pages use it, mainly through the bound actions, with httpRequest
 * mocked and the app's store underneath. Each test starts from a reset slice and a mock that
 * answers with an empty page. The cases cover the body of each list without filters, a refresh
 * that has to see writes made after it was asked for, and the return of unconfirmed choices.
 */
import { httpRequest } from '@/core/httpRequest';
import { actions } from '@/store/Actions';
import { appStore } from '@/store/appStore';
import { featureSlices } from '@/store/featureSlices';
import { createRootReducer } from '@/store/rootReducer';
import { estateStore } from './estateStore';
import type { EstateKind } from './lists';

jest.mock('@/core/httpRequest');

const request = jest.mocked(httpRequest);

// Without the estate slice in the root reducer there would be no state for these actions to
// change.
beforeAll(() => appStore.replaceReducer(createRootReducer(featureSlices)));

beforeEach(() => {
  // The store outlives a single test, so a price or search text written in one would otherwise
  // turn up in the body of the next.
  actions.resetEstate();
  // The mock needs its answer again after the reset; without it httpRequest would return undefined
  // and not a page.
  request.mockReset().mockResolvedValue({ data: [], page: 1, totalPages: 0, totalRecords: 0 });
});

/** The body as it crosses the network, where fields without a value are gone. */
const lastBody = () => JSON.parse(JSON.stringify(request.mock.lastCall?.[0].params));

// Each row gives a kind and the whole body expected for it. toEqual compares all fields, so a
// parameter that is added or dropped makes the case fail.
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
])('%s asks for everything while nothing is chosen', async (kind, body) => {
  // refresh takes the kind as an argument, which suits a table; the bound actions have one
  // function for each list.
  await appStore.dispatch(estateStore.refresh(kind, undefined));
  expect(lastBody()).toEqual(body);
});

test('a refresh after several writes sees them all', async () => {
  // The promise settles when the refresh has finished, so lastBody isn't read before the request
  // was made.
  const refreshed = new Promise<void>((resolve) => {
    actions.estateChangePara('cooperativeEstatePriceStart', 1000, async () => {
      await actions.refreshCooperativeEstateList();
      resolve();
    });
  });
  // Both writes come after the refresh was handed over but before anything is awaited. If the
  // callback ran at once, the body would lack the search text.
  actions.estateChangePara('cooperativeEstatePriceEnd', '');
  actions.estateChangePara('cooperativeEstateSearchText', '湖');
  await refreshed;
  expect(lastBody()).toMatchObject({ priceStart: 1000, priceEnd: '', regionOrName: '湖' });
});

test('a choice that was not confirmed gives way to the one in force', () => {
  // A snapshot from before the writes. It keeps pointing at the old state, so the check at the end
  // has to call getState again.
  const { estate } = appStore.getState();
  expect(estate.newHouseEstateOutSideIndex).toBe(0);
  actions.estateChangePara('newHouseEstatePriceStart', 300);
  actions.estateChangePara('newHouseEstatePriceIndex', 1);
  actions.estateChangePara('newHouseEstateStatusIndex', 2);
  // Works the indexes out from the values in force: the status returns from 2 to -1, and the price
  // goes from 1 to 5 to match the start of 300. The outside index was not touched and stays 0.
  actions.proofNewHouseEstateFilterIndex();
  expect(appStore.getState().estate).toMatchObject({
    newHouseEstatePriceIndex: 5,
    newHouseEstateStatusIndex: -1,
    newHouseEstateOutSideIndex: 0,
  });
});
