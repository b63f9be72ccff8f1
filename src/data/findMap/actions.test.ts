/*
 * Checks, against the real app store, how the map's filter choices turn into request fields and
 * what a panel's reset clears. Choices are set through the same actions that the app exports, and
 * the results are read from the thunk's return value or from the `findMap` slice.
 */
import { AppStorage, defaultCity } from '@/core/AppStorage';
import { actions } from '@/store/Actions';
import { appStore } from '@/store/appStore';
import { featureSlices } from '@/store/featureSlices';
import { createRootReducer } from '@/store/rootReducer';
import type { FindMapState } from './reducer';

const change = (values: Partial<FindMapState>) => {
  for (const [key, value] of Object.entries(values)) actions.findMapChangePara(key as never, value as never);
};

beforeAll(() => appStore.replaceReducer(createRootReducer(featureSlices)));

// The store and storage outlive a test, so both are reset. The saved city supplies the `cityCode`
// and `areaCode` that the requests are expected to carry.
beforeEach(() => {
  AppStorage.clear();
  AppStorage.save('cityData', defaultCity);
  actions.closeFindMapAllModal();
});

test('the applied choices become the fields of the request', () => {
  const nothingChosen = {
    countryAreaId: null,
    tradeAreaId: null,
    showState: 1,
    price_S: null,
    price_E: null,
    room: null,
    status: null,
    tag: null,
    attentionType: null,
    cityCode: '320500',
    areaCode: '',
  };
  // Each case lists only the fields that differ from `nothingChosen`. For example,
  // `showOutSideFilter: 1` changes `showState` from 1 to 2.
  const cases: [Partial<FindMapState>, object][] = [
    [{}, {}],
    [{ showOutSideFilter: 1 }, { showState: 2 }],
    [{ priceFilter: 0 }, { price_S: 0, price_E: 100 }],
    [{ priceFilter: 7 }, { price_S: 1000, price_E: '' }],
    // No options are stored for status and tag, so these choices are ignored.
    [{ houseStatusFilter: 0, houseLabelFilter: 0 }, {}],
    [{ cityAreaFilter: { value: 0, label: '不限' } }, { countryAreaId: 0 }],
    // Choices that were made in a panel but not applied are ignored.
    [{ priceIndex: 3, cityArea: { value: '320508' } }, {}],
  ];
  for (const [choices, fields] of cases) {
    // Without this, choices would pile up: the `showState` of 2 from the second case would leak
    // into the third.
    actions.closeFindMapAllModal();
    change(choices);
    expect(actions.returnFindMapParams()).toEqual({ ...nothingChosen, ...fields });
  }
});

test('a reset clears the pending choices of its panel, but not 关注楼盘', () => {
  const cityArea = { value: '320508' };
  change({ cityArea, showOutSideIndex: 1, priceIndex: 3, focusBuildingIndex: 0, priceFilter: 3 });
  actions.findMapResetFilter('houseSort');
  // 'houseSort' has no entry in `resets`, so nothing is dispatched and the choices stay.
  expect(appStore.getState().findMap).toMatchObject({ cityArea, priceIndex: 3 });
  actions.findMapResetFilter('screen');
  expect(appStore.getState().findMap).toMatchObject({
    cityArea,
    showOutSideIndex: 0,
    priceIndex: null,
    focusBuildingIndex: 0,
    priceFilter: 3,
  });
  actions.findMapResetFilter('regionScreen');
  expect(appStore.getState().findMap.cityArea).toEqual({});
});
