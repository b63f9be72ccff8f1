/*
 * Tests, for many kinds of submission, that a lost response holds back a repeat of the same item
 * but not a submission about another one. Each row names an API method and two bodies that differ
 * in what they are about. The test loses the response to the first body, sends the second, then
 * sends the first again, and this order is what gives the last result its meaning.
 */
import { AppStorage } from '@/core/AppStorage';
import { NoResponseError, PossibleDuplicateError } from '@/core/requestErrors';
import { CooperativeCompanyApi } from './cooperativeCompany/CooperativeCompanyApi';
import { CustomerApi } from './customer/CustomerApi';
import { VisitorApi } from './customer/VisitorApi';
import { ErrorCorrectionApi } from './estate/corrections/ErrorCorrectionApi';
import { EstateApi } from './estate/EstateApi';
import { HousePolicyApi } from './estate/HousePolicyApi';
import { EstateOperationApi } from './estateOperation/EstateOperationApi';
import { StateMentApi } from './stateMent/StateMentApi';

// Jest hoists this call above the imports, so the modules under test get the fake. Its writes do
// nothing, and it has no `getItem`, so reading through it would fail.
jest.mock('@react-native-async-storage/async-storage', () => ({
  setItem: async () => undefined,
  removeItem: async () => undefined,
  clear: async () => undefined,
}));

/**
 * This body is an array, so the id sits in its element and not on the body itself.
 */
const combined = (combinationId: string) => [{ combinationId }];

// The parameter type `never` lets methods with different body types share one table, which is why
// the calls below cast their bodies. The row for reports keeps the customer and changes only the
// house, so the customer alone must not identify a report.
test.each<[name: string, submit: (body: never) => Promise<unknown>, one: object, other: object]>([
  ['notes on customers', CustomerApi.getCustomerAddFollow, { customId: 'a' }, { customId: 'b' }],
  ['customers', CustomerApi.updateCustomerInfo, { id: 'a' }, { id: 'b' }],
  ['demands', CustomerApi.updateCustomerDemandInfo, { customerId: 'a' }, { customerId: 'b' }],
  ['entered visitors', VisitorApi.visitorManagerAddCustomer, { sourceId: 'a' }, { sourceId: 'b' }],
  ['corrections', ErrorCorrectionApi.errorCorrectAdd, { houseId: 'a' }, { houseId: 'b' }],
  ['new short estates', EstateApi.addEstateDetail, { buildingName: 'a' }, { buildingName: 'b' }],
  ['short estates', EstateApi.editEstateDetail, { id: 'a' }, { id: 'b' }],
  [
    'new estates that no dictionary knows',
    EstateApi.postHouseManageUpdateHouseDetail,
    { isEdit: false, dictionaryId: '', newHouseName: 'a' },
    { isEdit: false, dictionaryId: '', newHouseName: 'b' },
  ],
  [
    'estates',
    EstateApi.postHouseManageUpdateHouseDetail,
    { isEdit: true, newHouseId: 'a' },
    { isEdit: true, newHouseId: 'b' },
  ],
  ['contracts', EstateApi.uploadContract, { id: 'a' }, { id: 'b' }],
  ['notes on estates', EstateApi.addEstateFollow, { id: 'a' }, { id: 'b' }],
  ['commission policies', HousePolicyApi.editCommissionPolicy, { newHouseId: 'a' }, { newHouseId: 'b' }],
  ['incentive policies', HousePolicyApi.editIncentivePolicy, { newHouseId: 'a' }, { newHouseId: 'b' }],
  ['new agencies', CooperativeCompanyApi.postCooperativeCompany, { name: 'a' }, { name: 'b' }],
  ['agencies', CooperativeCompanyApi.postCooperativeCompany, { id: 'a' }, { id: 'b' }],
  [
    'reports of one customer',
    EstateOperationApi.addReport,
    { customId: 'a', newHouseIdList: ['a'] },
    { customId: 'a', newHouseIdList: ['b'] },
  ],
  ['combinations', StateMentApi.combinationSave, combined('a'), combined('b')],
])('of two %s, only the one whose response was lost needs a confirmation', async (_, submit, one, other) => {
  // Rows reuse the ids a and b, and some share a method, so nothing stored by an earlier row may
  // remain.
  AppStorage.clear();
  // `fetch` rejects with a TypeError when the connection fails. Only the first request does so
  // here; later ones succeed with code 0 and no data.
  globalThis.fetch = jest
    .fn()
    .mockRejectedValueOnce(new TypeError('the connection broke'))
    .mockResolvedValue({ ok: true, json: async () => ({ code: 0 }) });
  await expect(submit(one as never)).rejects.toThrow(NoResponseError);
  // A success without data resolves to null, not undefined.
  await expect(submit(other as never)).resolves.toBeNull();
  // The mock would answer this request with a success, so the rejection can't come from the
  // network.
  await expect(submit(one as never)).rejects.toThrow(PossibleDuplicateError);
});
