/*
 * Checks the estate creators on the app's store with httpRequest mocked, so thunks, reducers and
 * request bodies are tested together. The tests share one store and one mock, both of which are
 * reset before each test. A table fixes the body that each of the four lists sends without
 * filters; two more tests cover a refresh among several writes and the return of unconfirmed
 * choices.
 */
import { httpRequest } from '@/core/httpRequest';
import { appStore } from '@/store/appStore';
import { featureSlices } from '@/store/featureSlices';
import { createRootReducer } from '@/store/rootReducer';
import { estateChangePara, estateCreators, resetEstate } from './estateCreators';
import type { EstateKind } from './lists';

jest.mock('@/core/httpRequest');

const request = jest.mocked(httpRequest);
const { dispatch, getState } = appStore;

// The tests read and write the estate slice, so the feature slices go into the root reducer before
// the first action.
beforeAll(() => appStore.replaceReducer(createRootReducer(featureSlices)));

beforeEach(() => {
  dispatch(resetEstate());
  // mockReset forgets the recorded calls, so lastCall can't come from an earlier test. It drops
  // the prepared answer too, which is why the empty page is set again each time.
  request.mockReset().mockResolvedValue({ data: [], page: 1, totalPages: 0, totalRecords: 0 });
});

/** The body as it crosses the network, where fields without a value are gone. */
const lastBody = () => JSON.parse(JSON.stringify(request.mock.lastCall?.[0].params));

// An unset filter shows up in different ways: as 0, as null, or not at all. The cooperative list's
// two prices are undefined at first, so JSON leaves them out and the expected body lacks them.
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
  await dispatch(estateCreators.reload(kind, undefined));
  expect(lastBody()).toEqual(body);
});

// The refresh is the callback of the first write, and two more writes follow it in the same run.
// The body has to hold all three values, so the callback must not run straight after its own
// write. The cleared priceEnd is sent as an empty string, not as null.
test('a refresh after several writes sees them all', async () => {
  const refreshed = new Promise<void>((resolve) => {
    const refresh = async () => {
      await dispatch(estateCreators.restart('cooperativeEstate', undefined));
      resolve();
    };
    dispatch(estateChangePara('cooperativeEstatePriceStart', 1000, refresh));
  });
  dispatch(estateChangePara('cooperativeEstatePriceEnd', ''));
  dispatch(estateChangePara('cooperativeEstateSearchText', '湖'));
  await refreshed;
  expect(lastBody()).toMatchObject({ priceStart: 1000, priceEnd: '', regionOrName: '湖' });
});

// The indexes are written without being confirmed, so the proof has to work them out again. Status
// index 2 becomes -1 because no status is in force. The price index becomes 5, not the 1 that was
// written, since a start of 300 is in the state.
test('a choice that was not confirmed gives way to the one in force', () => {
  expect(getState().estate.newHouseEstateOutSideIndex).toBe(0);
  dispatch(estateChangePara('newHouseEstatePriceStart', 300));
  dispatch(estateChangePara('newHouseEstatePriceIndex', 1));
  dispatch(estateChangePara('newHouseEstateStatusIndex', 2));
  dispatch(estateCreators.proofFilterIndex('newHouseEstate'));
  expect(getState().estate).toMatchObject({
    newHouseEstatePriceIndex: 5,
    newHouseEstateStatusIndex: -1,
    newHouseEstateOutSideIndex: 0,
  });
});
