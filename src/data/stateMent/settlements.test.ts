/*
 * Runs the statement, sale search and selling change calls against one test backend instead of a
 * network. The mocked `httpRequest` hands the method, address and parameters to that backend as an
 * operator, and both directions pass through JSON as they would on the wire. The tests then read
 * `backend.records` directly to see what a call changed. Since the backend is shared, a statement
 * made in one test is still there in the next.
 */
import { httpRequest } from '@/core/httpRequest';
import { rowsOf } from '@/core/lists/pagedList';
import { requestSellingChange } from '@/data/sellingChange/requestSellingChange';
import { findSale } from '@/data/stateMent/findSale';
import type { SellOrder } from '@/data/stateMent/sales';
import { settlementBody } from '@/data/stateMent/settlementBody';
import { testBackend } from '../../../backend/testBackend';
import { StateMentApi } from './StateMentApi';

/**
 * Lives as long as the module, so what it stores carries over between the tests.
 */
const backend = testBackend();

// Jest moves this above the imports, so the data modules also get the mocked function.
jest.mock('@/core/httpRequest');

/** The value as sent: JSON drops undefined fields. */
const sent = (value: unknown) => JSON.parse(JSON.stringify(value ?? null));
// The copy made by `sent` also keeps a test's rows apart from the backend's records. An answer of
// undefined arrives as null.
jest
  .mocked(httpRequest)
  .mockImplementation(async ({ url, method, params }) =>
    sent(backend.as('operator')(`${method} ${url}`, sent(params))),
  );

test('picked sales become a statement, which keeps its number when all its lines are replaced', async () => {
  const { houseStatements } = backend.records;
  const houseId = houseStatements[0]?.estate.id;
  const orders: SellOrder[] = rowsOf(
    await StateMentApi.getSellList({ page: 1, size: 10, search: '', houseId }),
  );
  const [first = '', second = ''] = orders.map(({ sellId }) => sellId);
  // A `settlementNo` of null must be sent as null, not left out.
  const unsettled = orders.map((order) => ({ ...order, settlementNo: null }));
  // Only the second sale is picked, so there is a single param even though several orders are
  // passed in.
  const [param] = settlementBody(unsettled, [second]).param;
  expect(JSON.parse(param?.originalReqParameter ?? '')).toHaveProperty('settlementNo', null);
  await StateMentApi.addSettlement(settlementBody(unsettled, [second]));
  // Read after the call, because the new statement is expected at the front of the array.
  const [made] = houseStatements;
  const count = houseStatements.length;
  // A function, so that the lines are read afresh after the second call.
  const ids = () => made?.lines.map(({ sale }) => sale.id);
  expect(ids()).toEqual([second]);
  // With the number of the new statement, the same call replaces its lines: `[second]` becomes
  // `[first]`, and the count stays the same.
  const ofMade = orders.map((order) => ({ ...order, settlementNo: made?.number }));
  await StateMentApi.addSettlement(settlementBody(ofMade, [first]));
  expect(ids()).toEqual([first]);
  expect(houseStatements).toHaveLength(count);
});

test('a sale is found on any page of similar numbers, and missing only if no page has it', async () => {
  const reportNo = 'BB';
  const orders = rowsOf(await StateMentApi.getSellList({ page: 1, size: 999, search: reportNo }));
  // The last of more than ten matches, which a search that stopped after ten rows would miss.
  const last = orders.at(-1);
  expect(orders.length).toBeGreaterThan(10);
  expect(await findSale({ sellId: last?.sellId ?? '', reportNo })).toEqual(last);
  expect(await findSale({ sellId: 'settled', reportNo })).toBeNull();
  // The response for an account without login right.
  jest.mocked(httpRequest).mockResolvedValueOnce(undefined);
  // Undefined means that no answer came, while null means that the search ended without finding
  // the sale.
  expect(await findSale({ sellId: 'settled', reportNo })).toBeUndefined();
});

test('new selling changes start from the current amounts of the sales', async () => {
  const sellIds = backend.records.sales.filter(({ status }) => status === 'passed').map(({ id }) => id);
  const found = await requestSellingChange({ tabIndex: 1, sellIds: sellIds.slice(0, 2) });
  // Evens out a single change and an array of changes.
  const changes = [found].flat();
  expect(changes).toHaveLength(2);
  for (const change of changes) expect(change).toMatchObject({ type: 2, commissionFrom: change?.commission });
});
