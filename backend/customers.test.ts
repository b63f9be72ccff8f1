/*
 * Tests the life of a customer: being added, edited, found, assigned from the pool, made invalid
 * and created from a visitor. Each test starts its own backend and sends requests as an agent, a
 * shop owner or a manager. Where no request can bring about the needed state, the test changes the
 * records directly. Two subjects recur: who may see or take a customer, and when two customers
 * count as the same person.
 */
import type { Customer } from './records/customers.ts';
import { testBackend } from './testBackend.ts';
import { day } from './time.ts';

interface Row {
  id: string;
  name: string;
  takeLookCount: number;
  storeId: string;
  followUpData: string;
}
interface Page {
  data: Row[];
  totalRecords: number;
}
interface Detail {
  custom: { id: string; customerTels: { tel: string }[] };
  customNewHouseDetail: object;
}

/**
 * The smallest form these tests need for a new customer; the id is null because the backend
 * assigns one and returns it.
 */
const form = (name: string, tel: string) => ({
  custom: { id: null, name, sex: '女', customerWishes: 3, customerTels: [{ tel, telType: '大陆' }] },
  customNewHouseDetail: { firstPayBudgetFrom: '80', firstPayBudgetTo: '120', customerId: '' },
});

test('a new customer comes first in the list, only for its agent and store, and counts on the home page', () => {
  const { as } = testBackend();
  const today = { startDate: day(Date.now()), endDate: day(Date.now()) };
  const home = () => as('agent')<Record<string, number>>('POST /dataBoard/store/agent/kanban', today);
  // Taken before the customer is added, because the figures are compared with it twice: after
  // adding and after making the customer invalid.
  const before = home();
  const id = as('agent')<string>('POST /custom/add', form('沈清', '13911112222'));
  const first = (login: string) => as(login)<Page>('POST /customer/list', { keyword: '沈清' }).data[0]?.id;
  // The agent and their shop owner find the new customer; the other agent and the operator don't.
  expect([first('agent'), first('shopkeeper'), first('13900001001'), first('operator')]).toEqual([
    id,
    id,
    undefined,
    undefined,
  ]);
  expect(() => as('13900001001')('GET /custom/detail', { customId: id })).toThrow('无权查看');
  // All other figures must stay as they were, since the whole object is compared.
  expect(home()).toEqual({
    ...before,
    addCustomerNum: (before.addCustomerNum ?? 0) + 1,
    totalCustomerNum: as('agent')<Page>('POST /customer/list').totalRecords,
  });

  // Making the customer invalid takes it out of the list and sets the home page figures back to
  // those before it was added.
  as('agent')('POST /custom/invalid', { customerId: id, type: 2, reason: '暂不买房' });
  expect(first('agent')).toBeUndefined();
  expect(home()).toEqual(before);
});

test('an edit that sends back masked phone numbers keeps the full ones', () => {
  const { records, as } = testBackend();
  // Several numbers are needed, so that the changed order below shows whether each masked number
  // is matched to its own full one.
  const customer = records.customers.find(({ phones, agent }) => phones.length === 3 && agent);
  const login = customer?.agent?.login ?? '';
  // A copy, so that the comparison still has the old numbers even if the edit changes the array in
  // place.
  const phones = [...(customer?.phones ?? [])];
  const { custom } = as(login)<Detail>('GET /custom/detail', { customId: customer?.id });
  expect(custom.customerTels[0]?.tel).toMatch(/^\d{3}\*{4}\d{4}$/);
  // Sends the masked numbers in reverse. The backend must recognise each by its visible digits and
  // not by its position.
  as(login)('POST /custom/edit/base', { ...custom, customerTels: custom.customerTels.toReversed() });
  expect(customer?.phones).toEqual(phones.toReversed());
  // This masked number fits none of the customer's own, so there is no full number to put in its
  // place and the edit is refused.
  expect(() =>
    as(login)('POST /custom/edit/base', { ...custom, customerTels: [{ tel: '139****0000' }] }),
  ).toThrow('手机号码');
});

test('an agent can have the same person as a customer only once', () => {
  const { records, as } = testBackend();
  const add = (login: string, tel: string) => as(login)<string>('POST /custom/add', form('沈清', tel));
  const id = add('agent', '13911112222');
  expect(() => add('agent', '13911112222')).toThrow('该客源已存在（沈清）');
  const other = add('agent', '13911113333');
  const { custom } = as('agent')<Detail>('GET /custom/detail', { customId: other });
  // Saving a customer unchanged must work: it may not count as a duplicate of itself.
  as('agent')('POST /custom/edit/base', custom);
  const customerTels = [{ tel: '13911112222' }];
  expect(() => as('agent')('POST /custom/edit/base', { ...custom, customerTels })).toThrow('已存在');

  const agent = records.accounts.find(({ login }) => login === 'agent');
  // Three customers of store-1 without an agent, for three outcomes in one request.
  const [pooled, second, twin] = records.customers.filter(
    (customer) => !customer.agent && customer.store.id === 'store-1',
  );
  if (!pooled || !second || !twin) throw new Error('there are more');
  // `pooled` gets the number of a customer the agent already has. `twin` gets the numbers of
  // `second`, so those two clash only with each other.
  pooled.phones = ['13911112222'];
  twin.phones = second.phones;
  const assign = (...customers: Customer[]) =>
    as('shopkeeper')('POST /replace/agent/custom', {
      agentId: agent?.userId,
      customIds: customers.map((customer) => customer.id),
    });
  // One request can succeed in part. `pooled` clashes with 沈清, `second` is assigned, and `twin`
  // then clashes with `second`, so the check must include customers assigned earlier in the same
  // request. The error names both clashes and says that the rest are assigned.
  expect(() => assign(pooled, second, twin)).toThrow(
    `${pooled.name}已是陈晓明的客源（沈清），${twin.name}已是陈晓明的客源（${second.name}），其他客源已分配`,
  );
  expect([pooled, second, twin].map((customer) => customer.agent)).toEqual([null, agent, null]);
  // Invalid customers don't count as duplicates.
  as('agent')('POST /custom/invalid', { customerId: id, type: 2, reason: '' });
  // With 沈清 invalid, the same number no longer stands in the way.
  assign(pooled);
  expect(pooled.agent).toBe(agent);
});

test('a husband and wife who share their second number are two customers', () => {
  const { as } = testBackend();
  const agent = as('agent');
  const shared = { tel: '13911110000' };
  // Replaces the form's single number with any list of numbers, in the given order.
  const add = (name: string, ...tels: object[]) => {
    const { custom, ...rest } = form(name, '');
    return agent<string>('POST /custom/add', { ...rest, custom: { ...custom, customerTels: tels } });
  };
  add('沈清', { tel: '13911112222' }, shared);
  const wife = add('顾兰', { tel: '13911113333' }, shared);
  const { custom } = agent<Detail>('GET /custom/detail', { customId: wife });
  const edit = (...customerTels: object[]) => agent('POST /custom/edit/base', { ...custom, customerTels });
  // The wife's second number may equal the husband's first one. Only when that number becomes her
  // first does she count as the same person.
  edit({ tel: '13911113333' }, { tel: '13911112222' });
  expect(() => edit({ tel: '13911112222' })).toThrow('该客源已存在（沈清）');
});

// Each case has a query and a condition that the returned rows must meet. The two orders compare
// each row with the one before; the first row has none and is compared with 0 or 99 instead. The
// last case also needs a first row above 0, as a list of zeros would fit either order.
test.each<[name: string, query: object, holds: (rows: Row[]) => boolean]>([
  ['more than five visits', { takeLookCount: 6 }, (rows) => rows.every((row) => row.takeLookCount > 5)],
  ['no visit', { takeLookCount: 0 }, (rows) => rows.length > 0 && rows.every((row) => !row.takeLookCount)],
  [
    'the fewest visits first',
    { takeLookOrder: true },
    (rows) => rows.every((row, index) => row.takeLookCount >= (rows[index - 1]?.takeLookCount ?? 0)),
  ],
  [
    'the most visits first',
    { takeLookOrder: false },
    (rows) =>
      rows.every((row, index) => row.takeLookCount <= (rows[index - 1]?.takeLookCount ?? 99)) &&
      (rows[0]?.takeLookCount ?? 0) > 0,
  ],
])('the list answers a query for %s', (_name, query, holds) => {
  const { as } = testBackend();
  expect(holds(as('agent')<Page>('POST /customer/list', { size: 99, ...query }).data)).toBe(true);
});

test('pool customers can be assigned to an agent of their own store, once', () => {
  const { records, as } = testBackend();
  // Read anew on each call, so that later checks see the pool after the assignments. The manager
  // sees customers of several stores.
  const pool = () => as('manager')<Page>('POST /customPool/list', { size: 99 }).data;
  const own = pool().filter(({ storeId }) => storeId === 'store-1');
  const other = pool().find(({ storeId }) => storeId !== 'store-1');
  const agentId = records.accounts.find(({ login }) => login === 'agent')?.userId;
  const assign = (login: string, ...rows: (Row | undefined)[]) =>
    as(login)('POST /replace/agent/custom', { agentId, customIds: rows.map((row) => row?.id) });
  expect(() => assign('agent', own[0])).toThrow('暂无权限');
  // One customer of another store makes the whole request fail. `own[0]` must still be free
  // afterwards, or the next assignment would fail.
  expect(() => assign('manager', own[0], other)).toThrow('所属门店');
  assign('shopkeeper', own[0], own[1]);
  // The manager's pool is exactly the customers without an agent, so the two just assigned are
  // gone from it.
  expect(pool()).toHaveLength(records.customers.filter(({ agent }) => !agent).length);
  expect(() => assign('shopkeeper', own[0])).toThrow('已被分配');
  expect(as('agent')<Page>('POST /customer/list', { keyword: own[0]?.id }).data[0]?.id).toBe(own[0]?.id);
});

test('a visitor becomes a customer once', () => {
  const { as } = testBackend();
  // Type 0 lists visitors not yet entered as customers, type 1 those already entered.
  const visitors = (type: number) =>
    as('agent')<Page>('POST /visitors/customer/page', { type, size: 99 }).data;
  const id = visitors(0)[0]?.id ?? '';
  // `sourceId` links the new customer to the visitor; through it the visitor changes lists and
  // later leads to the customer's data.
  const entry = { ...form('访客一', '13922223333'), scene: '1', sourceId: id };
  as('agent')('POST /visitors/customer/add', entry);
  expect([visitors(0), visitors(1)].map((rows) => rows.some((row) => row.id === id))).toEqual([false, true]);
  expect(as('agent')<Detail>('POST /visitors/customer/record/detail', { id }).custom).toMatchObject({
    name: '访客一',
  });
  // Sending the same entry again is refused because the visitor has already been entered.
  expect(() => as('agent')('POST /visitors/customer/add', entry)).toThrow('已录入');
});
