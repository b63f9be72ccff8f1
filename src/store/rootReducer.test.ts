import { featureSlices } from './featureSlices';
import { createRootReducer } from './rootReducer';

test('the end of a session leaves the login form and the skin, and nothing of the user', () => {
  const reduce = createRootReducer(featureSlices);
  const start = reduce(undefined, { type: 'SESSION_END' });
  const used = [
    { type: 'UPDATE_LOGIN_ACCOUNT', account: 'agent' } as const,
    { type: 'UPDATE_SKIN_RESOURCE', skinResource: { a: 'b' } } as const,
    { type: 'END_CHECK_AUTHORITY', showErrorPage: true, errorType: 200 } as const,
    { type: 'UPDATE_CUR_ROLE', curRole: 'A000' } as const,
    { type: 'COMMON_CITY_AREA_LIST', areaTradeData: [{}] } as const,
    { type: 'CUSTOMER_LIST_CHANGE_SEARCH_TEXT', searchText: '王' } as const,
  ].reduce(reduce, start);
  expect(used.customerList.searchText).toBe('王');
  expect(reduce(used, { type: 'SESSION_END' })).toEqual({
    ...start,
    login: { ...start.login, account: 'agent' },
    app: { ...start.app, skinResource: { a: 'b' } },
  });
});
