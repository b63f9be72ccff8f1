/*
 * Checks what remains, what passes on and who is told when people leave their store or close their
 * account. `open` supplies a backend with helpers; some tests go through the routes, others call
 * the functions of `departures.ts` directly. Most of them read figures or messages, let someone
 * leave and then compare. Accounts, posts and messages are compared as objects, so a test keeps a
 * reference from before the departure.
 */
import { roleMap } from '../src/utils/authority.ts';
import { closeAccount, leaveStore, lossesOf } from './departures.ts';
import { testBackend } from './testBackend.ts';

interface Rows {
  data: Record<string, string | number>[];
}

/**
 * Wide enough for all dates in the records, with a page size that keeps the lists from being cut
 * off.
 */
const period = { startTime: '2000-01-01', endTime: '2100-01-01', size: 500 };

function open() {
  const { records, as } = testBackend();
  // Throws on an unknown login. `closeAccount` takes the account out of `records.accounts`, so
  // tests look it up before that.
  const accountOf = (login: string) => {
    const account = records.accounts.find((entry) => entry.login === login);
    if (!account) throw new Error(login);
    return account;
  };
  // Puts the SMS code into the records itself, so that the request can present a matching one
  // without asking for it first.
  const cancel = (login: string) => {
    const { userId, phone } = accountOf(login);
    records.smsCodes.set(phone, '123456');
    as(login)('POST /login/account/cancel', { userId, phone, code: '123456' });
  };
  const ask = (path: string, more = {}) => as('manager')<Rows>(`POST /${path}`, { ...period, ...more }).data;
  return { records, as, accountOf, cancel, ask };
}

test.each([
  ['outer', 'outerCanal', 'outerUserId'],
  ['inner', 'innerCanal', 'operateUserId'],
])(
  'a former operator of the %s channel keeps their figures, and their posts become vacant',
  (login, channel, key) => {
    const { records, accountOf, cancel, ask } = open();
    const account = accountOf(login);
    // Stores without reports are dropped, because only the figures have to survive. A store that
    // leaves the list together with the vacant post may do so if its count was 0.
    const figures = () => [
      ask(`${channel}/user/list`).find(({ userId }) => userId === account.userId),
      ask(`${channel}/data/list`, { [key]: account.userId }).flatMap(({ storeId, reportCount }) =>
        reportCount ? [[storeId, reportCount]] : [],
      ),
    ];
    const before = figures();
    // Without this, two empty lists would pass as unchanged figures.
    expect(before[1]).not.toEqual([]);
    cancel(login);
    expect(figures()).toEqual(before);
    expect(records.stores.some(({ specialist }) => specialist === account)).toBe(false);
    expect([...records.storeCare.values()].some(({ operator }) => operator === account)).toBe(false);
    expect(records.messages[0]?.content).toContain(`${account.name}已注销账号`);
  },
);

test('the new owner of a company gets the open statements of all its stores', () => {
  const { records, as, accountOf, cancel } = open();
  const former = accountOf('13900030000');
  const waiting = records.shopStatements.filter(({ terms }) => terms.store.company.owner === former);
  // Two different stores are needed to show that the new owner gets more than the statements of
  // one.
  expect(new Set(waiting.map(({ terms }) => terms.store.id)).size).toBe(2);
  cancel(former.login);
  expect(records.companies[1]?.owner).toBeNull();

  // A shopkeeper without a store, who sees no statements until the company is bound to them.
  const next = records.accounts.find(({ role, storeId }) => role === roleMap.shopKeeper && !storeId);
  const statements = () =>
    as(next?.login ?? '')<Rows>('POST /settlement/orderCombination/findPageListApp', {
      settlementStatus: '9,17,11,13,15,16',
      size: 500,
    }).data;
  expect(statements()).toEqual([]);
  as('operator')('POST /management/companyBindExecutives', {
    companyId: 'company-2',
    userIds: [next?.userId],
  });
  expect(statements()).toHaveLength(waiting.length);
});

test('a returning agent has neither their old customers nor their orders', () => {
  const { records, as, accountOf } = open();
  const agent = accountOf('agent');
  const listed = () => as('agent')<Rows>('POST /estateOperation/reportList', { size: 500 }).data.length;
  expect(listed()).toBeGreaterThan(0);
  // Kept because `leaveStore` sets it to null.
  const { storeId } = agent;

  leaveStore(records, agent);
  // Back in the same store, so the empty list below comes from the cut ties to customers and
  // orders, not from a missing store.
  agent.storeId = storeId;
  expect(listed()).toBe(0);
});

test('a sale still names its people after they have left, a running report names who took it over', () => {
  const { records, as, accountOf } = open();
  const agent = accountOf('agent');
  const sale = records.sales.find((entry) => entry.subscription.agent === agent && entry.status === 'passed');
  // A pending report without a take-look is still open, so it has to pass to someone else, unlike
  // the finished sale.
  const running = records.reports.find(
    (report) =>
      report.agent === agent &&
      report.status === 'pending' &&
      !records.takeLooks.some((takeLook) => takeLook.report === report),
  );
  if (!sale || !running) throw new Error('he has both');
  const { subscription } = sale;
  // Collects what four places say about the sale, so that one comparison covers them all. The last
  // entry is the number of hits, which has to stay 1.
  const told = () => {
    const manager = as('manager');
    const search = subscription.number;
    return [
      manager<Rows>('POST /estateOperation/finishedSaleList', {
        searchText: subscription.takeLook.report.number,
      }).data[0]?.userName,
      manager('GET /subscribe/detail/v2', { id: subscription.id }),
      manager('GET /report/queryNewHouseDetails/v3', { subscribeId: subscription.id }),
      // Finds the deal by the name of its on-site staff.
      manager<Rows>('POST /report/newHouseParameterReport/v3', {
        ...period,
        queryType: 7,
        search: '李静',
      }).data.filter(({ subscribeNo }) => subscribeNo === search).length,
    ];
  };
  // Asked as the auditor, whose account stays open throughout.
  const follower = () => as('auditor')('GET /report/detail/v2', { reportId: running.id });
  const before = told();
  expect([before[0], before[3]]).toEqual([agent.name, 1]);
  expect(follower()).toMatchObject({ userName: agent.name, contactList: [{ contactName: '李静' }] });
  closeAccount(records, agent);
  closeAccount(records, accountOf('operator'));
  expect(told()).toEqual(before);
  expect(follower()).toMatchObject({ userName: '王建国', contactList: [] });
});

test('the number of customers announced for the pool is the number that it gets', () => {
  const { records, as, accountOf } = open();
  const agent = accountOf('agent');
  const inPool = () => as('shopkeeper')<{ totalRecords: number }>('POST /customPool/list').totalRecords;
  const customerId = records.customers.find((customer) => customer.agent === agent)?.id;
  // Invalidates one customer first, since `leaveStore` clears the agent of invalid customers too.
  // With 5 customers, of whom 1 is invalid, the warning, the message and the growth of the pool
  // all have to say 4.
  as('agent')('POST /custom/invalid', { customerId, type: 1 });
  const before = inPool();
  const told = lossesOf(records, agent).join();
  leaveStore(records, agent);
  const passedOn = `${inPool() - before}位客源`;
  expect(told).toContain(passedOn);
  expect(records.messages[0]?.content).toContain(passedOn);
});

test("a company's rejection is still reported after its specialist has left", () => {
  const { records, as, cancel } = open();
  const company = records.companies.find(({ status, specialist }) => status === 0 && specialist);
  if (!company?.specialist) throw new Error('one waits');
  cancel(company.specialist.login);
  as('manager')('POST /management/reviewCompany/v2', {
    companyId: company.id,
    status: -1,
    reason: '照片不清',
  });
  const told = records.messages.filter(({ content }) => content.startsWith(`${company.name}被驳回`));
  // The company no longer has a specialist to tell, so the message has to reach the operator
  // instead.
  expect(told.map(({ account }) => account.login)).toContain('operator');
});

// Each row holds the post, who makes the change, the route, its two keys and the login of the new
// holder. In the second row the same person makes the change and receives the stores.
test.each([
  ['specialist', 'operator', 'POST /management/updateExternal', 'userId', 'storeIds', '13500010002'],
  [
    'operator',
    'inner',
    'POST /innerCanal/store/operate/batch/change',
    'operateUserId',
    'storeIdList',
    'inner',
  ],
])('the new %s and the former ones learn which stores are concerned', (_, login, path, user, ids, next) => {
  const { records, as, accountOf } = open();
  const stores = records.stores.slice(0, 3);
  // Lists one "login store" pair for each expected notice. A store that the new holder already has
  // yields none, and a vacant one yields only the pair for the new holder.
  const concerned = stores.flatMap((store) => {
    const former = login === 'inner' ? records.storeCare.get(store.id)?.operator : store.specialist;
    const people = former === accountOf(next) ? [] : [former, accountOf(next)];
    return people.flatMap((person) => (person ? `${person.login} ${store.name}` : []));
  });
  const before = new Set(records.messages);
  as(login)(path, { [user]: accountOf(next).userId, [ids]: stores.map(({ id }) => id) });
  // One message can name several stores, so it is split into one pair per store. If one person
  // loses all three stores to another, two messages become six pairs.
  const told = records.messages
    .filter((message) => !before.has(message))
    .flatMap(({ account, content }) =>
      stores.filter(({ name }) => content.includes(name)).map(({ name }) => `${account.login} ${name}`),
    );
  expect(told.sort()).toEqual(concerned.sort());
});

test('no successor is requested for an estate that can no longer be changed', () => {
  const { records, accountOf, cancel } = open();
  // Takes the first person who is still in their post. After that person leaves, it finds the next
  // one or nobody.
  const postOf = ({ staff }: (typeof records.estates)[0]) =>
    staff.flatMap(({ people }) => people).find(({ hasLeft }) => !hasLeft);
  const [released, waiting] = [true, false].map((isReleased) =>
    records.estates.find((estate) => (estate.release.status === 2) === isReleased && postOf(estate)),
  );
  if (!released || !waiting) throw new Error('both have people');
  const asked = () => records.messages.filter(({ content }) => content.includes('需重新指定负责人')).length;
  const account = accountOf('outer');
  // Gives the post in the released estate to the outer channel's account, whose closing must then
  // stay silent about estates.
  Object.assign(postOf(released) ?? {}, { account });
  expect(lossesOf(records, account).join()).not.toContain('楼盘的负责人');
  cancel('outer');
  expect(postOf(released)?.account).not.toBe(account);
  expect(asked()).toBe(0);
  // The same departure from an estate that hasn't passed its audit does lead to a request.
  cancel(postOf(waiting)?.account.login ?? '');
  expect(asked()).toBeGreaterThan(0);
});
