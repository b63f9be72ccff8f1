/*
 * Drives the store's action creators against a test backend, with only the HTTP function replaced,
 * and then reads the slices that result. Each mocked request is answered for whoever `user` names
 * when it is made, so a test sets `user` before it dispatches. The store and the backend's records
 * are shared by the tests and aren't put back between them, so a statement made in one is still
 * there in the next.
 */
import { httpRequest } from '@/core/httpRequest';
import { settlementBody } from '@/state/createStateMent/settlementBody';
import { reconciliationChangeCreators } from '@/state/reconciliationChange/reconciliationChangeCreators';
import { sellingChangeCreators } from '@/state/sellingChange/sellingChangeCreators';
import { Actions } from '@/store/Actions';
import { appStore } from '@/store/appStore';
import { featureSlices } from '@/store/featureSlices';
import { createRootReducer } from '@/store/rootReducer';
import { testBackend } from '../../../backend/testBackend';

const backend = testBackend();
let user = 'operator';

jest.mock('@/core/httpRequest');

/** What is absent doesn't travel. */
const sent = (value: unknown) => JSON.parse(JSON.stringify(value ?? null));
// Parameters and answers both pass through JSON, as they would over a network, so the store and
// the backend don't share objects. The backend has to answer synchronously, since a promise would
// be serialised as an empty object.
jest
  .mocked(httpRequest)
  .mockImplementation(async ({ url, method, params }) =>
    sent(backend.as(user)(`${method} ${url}`, sent(params))),
  );

const { dispatch, getState } = appStore;
/**
 * A zero timer fires after the promise callbacks that are already queued, so chains of mocked
 * requests finish first, as long as none of them waits for a timer of its own.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 0));
const numbers = () =>
  getState().stateMent.listData.map((row) => ('combinationNo' in row ? row.combinationNo : 'of a developer'));

beforeAll(() => appStore.replaceReducer(createRootReducer(featureSlices)));

test('a refresh from another page keeps to the statements that the list shows, whatever else is on its way', async () => {
  user = 'auditor';
  // The two refreshes overlap, and only the later one may fill the list.
  dispatch(Actions.refreshStateMentList(false));
  dispatch(Actions.refreshStateMentList(true));
  await settled();
  expect(numbers()).toHaveLength(10);
  expect(numbers()).not.toContain('of a developer');
  // Without an argument the refresh has to stay with stores' statements. The page loaded after it
  // is appended: 10 + 10 = 20 rows.
  dispatch(Actions.refreshStateMentList());
  await settled();
  dispatch(Actions.loadStateMentList());
  await settled();
  expect(numbers()).toHaveLength(20);
  expect(numbers()).not.toContain('of a developer');
});

test('picked sales become a statement, which keeps its number when all its lines are replaced', async () => {
  user = 'operator';
  const { houseStatements } = backend.records;
  dispatch(Actions.refreshCreateStateMentList(houseStatements[0]?.estate.id));
  await settled();
  const orders = getState().createStateMent.listData;
  const [first = '', second = ''] = orders.map(({ sellId }) => sellId);
  // The server compares the text, in which a missing number has to be as it came.
  const unsettled = orders.map((order) => ({ ...order, settlementNo: null }));
  const [param] = settlementBody(unsettled, [second]).param;
  expect(JSON.parse(param?.originalReqParameter ?? '')).toHaveProperty('settlementNo', null);
  await dispatch(Actions.updateSettlement(settlementBody(unsettled, [second])));
  // Read only after the dispatch, because the new statement is expected at the front of this same
  // array.
  const [made] = houseStatements;
  const count = houseStatements.length;
  const ids = () => made?.lines.map(({ sale }) => sale.id);
  expect(ids()).toEqual([second]);
  // With the number of the new statement on the orders, the same request replaces its lines,
  // `[second]` by `[first]`, instead of adding a statement.
  const ofMade = orders.map((order) => ({ ...order, settlementNo: made?.number }));
  await dispatch(Actions.updateSettlement(settlementBody(ofMade, [first])));
  expect(ids()).toEqual([first]);
  expect(houseStatements).toHaveLength(count);
});

test('a detail that comes late never takes the place of another', async () => {
  user = 'finance';
  const [one, two] = backend.records.houseStatements.map(({ id }) => JSON.stringify({ id, reportNo: '' }));
  dispatch(Actions.updateStateMentDetailInfo(one ?? ''));
  dispatch(Actions.updateStateMentDetailInfo(two ?? ''));
  await settled();
  expect(getState().stateMent.stateMentDetail).toMatchObject({ settlementId: JSON.parse(two ?? '').id });
});

test('new selling changes start from what the sales bring now', async () => {
  user = 'operator';
  const sellIds = backend.records.sales.filter(({ status }) => status === 'passed').map(({ id }) => id);
  await dispatch(
    Actions.getSellingChangeDetail(JSON.stringify({ tabIndex: 1, sellIds: sellIds.slice(0, 2) })),
  );
  // The detail may be one record or an array of them; `flat` makes an array of either.
  const changes = [getState().sellingChange.sellingChangeDetail].flat();
  expect(changes).toHaveLength(2);
  for (const change of changes) expect(change).toMatchObject({ type: 2, commissionFrom: change.commission });
  dispatch(sellingChangeCreators.reload('commissionCut', false));
  dispatch(reconciliationChangeCreators.reload('mineChange', undefined));
  await settled();
  expect(getState().sellingChange.commissionCutListData.map(({ type }) => type)).toEqual([2, 2, 2, 2, 2, 2]);
  expect(getState().reconciliationChange.mineChangeListData).toHaveLength(4);
});
