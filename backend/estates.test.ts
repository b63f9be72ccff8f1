/*
 * Checks the estate list, following, the online switch and the store figures by sending requests
 * to a backend that each test builds afresh with the same fixed instant. `as(login)` gives a
 * function that sends a route and a body as that user, while `records` is the data behind the
 * replies. Tests change `records` directly to set a scene, then read the effect through a request,
 * so the handlers must look at the current records each time.
 */
import type { Estate } from './records/estates.ts';
import { testBackend } from './testBackend.ts';

const backend = () => testBackend(Date.parse('2024-05-15T10:00:00+08:00'));

type Page = { data: { houseId: string }[] };
type Detail = { houseInfo: { isAttention: boolean } };
type Figures = Record<string, number>;

const idsOf = ({ data }: Page) => data.map(({ houseId }) => houseId);

// `found` is the ids of the reply joined in order, so each row checks both the selection and the
// sorting. With an area of 100, a unit price of 20,000 gives 20,000 × 100 / 10,000 = 200: estate a
// costs 200, b 500, c nothing and d 300. A band includes its lower end and excludes its upper one,
// hence a is in 200–300 but not in 100–200.
test.each<[name: string, query: object, found: string]>([
  ['no limits', {}, 'cba'],
  ['another city', { cityCode: '320200' }, ''],
  ['a district as text or number', { countryAreaId: 320508 }, 'ba'],
  ['"不限" as the district', { countryAreaId: 0, tradeAreaId: 0 }, 'cba'],
  ['offline estates', { showState: 2 }, 'd'],
  ['a price on the lower end of its band', { price_S: 200, price_E: 300 }, 'a'],
  ['a price on the upper end of its band', { price_S: 100, price_E: 200 }, ''],
  ['the open band', { price_S: 300, price_E: '' }, 'b'],
  ['the lowest band, without the estate that has no price', { price_S: 0, price_E: 100 }, ''],
  ['exactly five rooms', { room: 5 }, ''],
  ['six rooms or more', { room: 6 }, 'b'],
  ['estates signed through others', { directIssue: 0 }, 'b'],
  ['a text in the district', { searchText: ' 工业园区 ' }, 'c'],
  ['prices upwards, none last', { orderBy: { name: 'salePrice', seq: 1 } }, 'abc'],
  ['prices downwards, none last', { orderBy: { name: 'salePrice', seq: 0 } }, 'bac'],
  ['the default order', { orderBy: { name: 'defaultSort', seq: null } }, 'cba'],
])('the list answers a query for %s', (_name, query, found) => {
  const { records, as } = backend();
  // The seed needs an estate in both districts, because the cast drops the `undefined` that `find`
  // may return.
  const [old, park] = ['320508', '320571'].map((value) =>
    records.estates.find((estate) => estate.district.value === value),
  ) as [Estate, Estate];
  // District, tags and release come from the seeded estate. `more` is spread last so that it can
  // override the defaults, as b and d do.
  const estate = (id: string, place: Estate, rooms: number, unitPrice: number, more: object = {}) => ({
    ...place,
    id,
    unitPrice,
    isShown: true,
    isDirect: true,
    houseTypes: place.houseTypes.slice(0, 1).map((type) => ({ ...type, rooms, area: 100 })),
    ...more,
  });
  // Replaces the seeded estates entirely. The stored order c, b, a differs from both price orders,
  // so a sort that does nothing can't pass as a working one.
  records.estates = [
    estate('c', park, 2, 0),
    estate('b', old, 7, 50_000, { isDirect: false }),
    estate('a', old, 3, 20_000),
    estate('d', park, 2, 30_000, { isShown: false }),
  ];
  // `query` comes after the default city so that the row with another city can replace it.
  const reply = as('agent')<Page>('POST /newHouse/houseList/es', { cityCode: '320500', ...query });
  expect(idsOf(reply).join('')).toBe(found);
});

test('following an estate affects only the user who follows it, in the list and on the page', () => {
  const { as } = backend();
  // Asks both places anew on each call, as the list filter and the flag on the page must agree.
  const followed = (login: string) => [
    idsOf(as(login)('POST /newHouse/houseList/es', { cityCode: '320500', attentionType: 1 })),
    as(login)<Detail>('GET /newHouse/detail', { houseId: 'estate-9' }).houseInfo.isAttention,
  ];
  as('agent')('GET /house/new/attention/add/', { newHouseId: 'estate-9' });
  expect(followed('agent')).toEqual([['estate-9'], true]);
  // The shopkeeper follows nothing in the seed, so an estate here would mean that the agent's
  // choice had leaked.
  expect(followed('shopkeeper')).toEqual([[], false]);
  as('agent')('GET /house/new/attention/cancel/', { newHouseId: 'estate-9' });
  expect(followed('agent')).toEqual([[], false]);
});

test('only staff can take an estate offline, which moves it to the offline list', () => {
  const { as } = backend();
  const change = { houseId: 'estate-1', isShowOutSide: false };
  // The large `size` keeps estate-1 from being missed just because it is beyond the first page.
  const isListed = (showState: number) =>
    idsOf(as('agent')('POST /newHouse/houseList/es', { cityCode: '320500', showState, size: 99 })).includes(
      'estate-1',
    );
  expect(() => as('agent')('POST /house/editShowOutSide', change)).toThrow('暂无权限');
  // The refused request must leave the estate online.
  expect([isListed(1), isListed(2)]).toEqual([true, false]);
  as('operator')('POST /house/editShowOutSide', change);
  expect([isListed(1), isListed(2)]).toEqual([false, true]);
});

test("a store's figures are the sums of its agents' and count only what passed within the days", () => {
  const { records, as } = backend();
  const today = { startDate: '2024-05-15', endDate: '2024-05-15' };
  // Takes the agents' rows out, so that `store` keeps only figures that can be summed.
  const { agentWorkFlowVOS, ...store } = as('shopkeeper')<Figures & { agentWorkFlowVOS: Figures[] }>(
    'POST /dataBoard/store/manager/kanban',
    today,
  );
  for (const key of Object.keys(store)) {
    // The key is part of the comparison so that a failure names the figure that is off.
    expect([key, store[key]]).toEqual([
      key,
      agentWorkFlowVOS.reduce((sum, agent) => sum + (agent[key] ?? 0), 0),
    ]);
  }
  const own = () => as('agent')<Figures>('POST /dataBoard/store/agent/kanban', today).reportNum ?? 0;
  const before = own();
  expect(before).toBeGreaterThan(0);
  const report = records.reports.find(
    ({ agent, createdAt, status }) =>
      agent.login === 'agent' && createdAt.startsWith('2024-05-15') && status === 'passed',
  );
  // Changes the record without a request. If no report was found, the assignment goes to a
  // throwaway object and the next expectation fails.
  Object.assign(report ?? {}, { status: 'rejected' });
  expect(own()).toBe(before - 1);
});
