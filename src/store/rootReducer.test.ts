/*
 * Runs the root reducer with all feature slices through a used session and its end, and compares
 * the result with a fresh state.
 */
import { featureSlices } from './featureSlices';
import { createRootReducer, type RootState, type StoreAction } from './rootReducer';

test('the end of a session keeps the login form and the skin, and nothing of the user', () => {
  const reduce = createRootReducer(featureSlices);
  // Without a state there is nothing to keep, so this yields the initial values of the slices.
  const start = reduce(undefined, { type: 'SESSION_END' });
  const actions: StoreAction[] = [
    { type: 'UPDATE_LOGIN_ACCOUNT', account: 'agent' },
    { type: 'UPDATE_SKIN_RESOURCE', skinResource: { a: 'b' } },
    { type: 'END_CHECK_AUTHORITY', showErrorPage: true, errorType: 200 },
    { type: 'UPDATE_CUR_ROLE', curRole: 'A000' },
    { type: 'COMMON_CITY_AREA_LIST', areaTradeData: [{ label: '吴中区', value: 1 }] },
    { type: 'CUSTOMER_RESET_DATAIL_DATA', detailId: 'customer-1' },
  ];
  const used = actions.reduce<RootState>(reduce, start);
  // Shows that the actions did change a feature slice; otherwise the comparison below could pass
  // without any reset.
  expect(used.customerList.detailId).toBe('customer-1');
  expect(reduce(used, { type: 'SESSION_END' })).toEqual({
    ...start,
    login: { ...start.login, account: 'agent' },
    app: { ...start.app, skinResource: { a: 'b' } },
  });
});
