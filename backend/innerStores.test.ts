/*
 * Checks the store list of the inner channel through requests: assigning an operator to several
 * stores, sorting by the latest note and filtering by status.
 */
import { testBackend } from './testBackend.ts';

interface Stores {
  data: { storeId: string; operateUserName: string; latestFollowUpMessage: string }[];
  totalRecords: number;
}

const LIST = 'POST /innerCanal/store/list';

test('stores without an operator get one in a batch, and the store with the latest note comes first', () => {
  const { as, records } = testBackend();
  const inner = as('inner');
  const missing = inner<Stores>(LIST, { isNullOperate: true, isNullManager: false });
  expect(missing.data.map(({ storeId }) => storeId)).toEqual(['store-3']);

  // The user assigns the stores to their own account.
  const operateUserId = records.accounts.find(({ login }) => login === 'inner')?.userId;
  const change = () =>
    inner('POST /innerCanal/store/operate/batch/change', {
      operateUserId,
      storeIdList: ['store-3', 'store-4'],
    });
  change();
  // The same request again is refused, as both stores now have this operator. `change` is passed
  // uncalled so that `expect` can catch the error.
  expect(change).toThrow('与当前运营相同');
  expect(inner<Stores>(LIST, { isNullOperate: true }).totalRecords).toBe(0);
  // An empty note is refused, so it can't become the latest one.
  expect(() => inner('POST /innerCanal/store/follow/save', { storeId: 'store-3', message: '' })).toThrow();
  inner('POST /innerCanal/store/follow/save', { storeId: 'store-3', message: '首次拜访' });
  expect(inner<Stores>(LIST, { orderByVO: { seq: 1 } }).data[0]).toMatchObject({
    storeId: 'store-3',
    operateUserName: '周强',
    latestFollowUpMessage: '首次拜访',
  });
});

// Codes 1 and 2 split the 12 stores into 8 and 4, and 3 and 4 make up a second pair. Codes of one
// pair widen the result, as [3, 4] finds all 12; codes of different pairs must both hold, as [1,
// 4] finds 7 of the 8.
test.each([
  [null, 12],
  [[1], 8],
  [[2], 4],
  [[1, 4], 7],
  [[2, 3], 1],
  [[3, 4], 12],
])('the status filter %j finds %i stores', (statusList, count) => {
  expect(testBackend().as('inner')<Stores>(LIST, { statusList }).totalRecords).toBe(count);
});
