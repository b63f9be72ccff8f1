/*
 * Plays whole deals through the backend's requests, from report to viewing, subscription, draft
 * contract and sale, and checks what different accounts see and which steps are refused. startWalk
 * gives a test its backend, a customer and two estates, and later steps use the ids that earlier
 * ones produced, so the statements within a test can't be reordered. Some tests take live objects
 * from the records and change their dates to let a protection period run out without waiting. The
 * last test looks only at the orders that the backend starts with.
 */
import { roleMap } from '../src/utils/authority.ts';
import { draftOf } from './orderRules.ts';
import { noteReturn } from './records/homeReturns.ts';
import { sellSubscription, signSubscription } from './records/orders.ts';
import { testBackend } from './testBackend.ts';
import { DAY, day } from './time.ts';

interface Row {
  id: string;
  status: number;
  reportId: string;
  estateName: string;
  customPhone: string;
  money: number;
}
interface Page {
  data: Row[];
  totalRecords: number;
}
type Figures = Record<string, number>;

const photos = ['https://files.test/1.jpg'];
/**
 * Amounts are sent as text and come back as numbers: "2100000" is later expected as 2_100_000. The
 * room number repeats the floor on purpose, so that "02" can be tried as another spelling of the
 * same home.
 */
const home = {
  block: '3',
  blockCell: '1',
  floor: '12',
  roomNumber: '1202',
  buildingArea: '98.5',
  money: '2100000',
  subscribeTime: '2024-05-02 10:00',
  attachmentList: [0, 1, 2].map((type) => ({ path: photos[0], type })),
};
const audited = { payment: '50000', commission: '37800.5', companyIncome: '12600', dealPrize: '0' };

const lists = {
  report: 'POST /estateOperation/reportList',
  takeLook: 'POST /estateOperation/takeLookList/V2',
  revisit: 'POST /estateOperation/takeLookAgainList',
  subscription: 'POST /estateOperation/subscriptList',
  deal: 'POST /estateOperation/agentList',
  draft: 'POST /estateOperation/draftList',
  sale: 'POST /estateOperation/finishedSaleList',
};

/**
 * Leaves the customer entered but not yet reported, so that a test can choose the estates and the
 * moment of the report.
 */
function startWalk() {
  const { records, as } = testBackend();
  const agent = as('agent');
  const auditor = as('auditor');
  const customId = agent<string>('POST /custom/add', {
    custom: { name: '顾行舟', sex: '男', customerWishes: 2, customerTels: [{ tel: '13877776666' }] },
    customNewHouseDetail: {},
  });
  // Searches by the buyer's phone number with an empty status filter, so orders of other buyers
  // don't get in the way. After the number is changed, it finds only what still matches the old
  // one.
  const find = (list: keyof typeof lists, login = 'agent') =>
    as(login)<Page>(lists[list], { searchText: '13877776666', status: [] }).data;
  const estates = records.estates.filter(({ isShown, takesReports }) => isShown && takesReports);
  // The two have to be different estates, because the walk expects one report for each. The first
  // is used alone where a test needs a single report.
  const houses = [estates[0], estates.find(({ cityCode }) => cityCode === '320200')];
  const report = (newHouseIdList = houses.map((estate) => estate?.id)) =>
    agent('POST /estateOperation/addReport', {
      newHouseIdList,
      customId,
      expectArriveTime: '2024-05-01 10:00',
    });
  return { records, as, agent, auditor, customId, find, report, houses };
}

test('an order goes from its report to the sale, and all pages show the same', () => {
  const { records, as, agent, auditor, customId, find, report } = startWalk();
  // The figures cover today only and are compared as differences, so the orders that already exist
  // don't affect the result.
  const today = { startDate: day(Date.now()), endDate: day(Date.now()) };
  const figures = () => agent<Figures>('POST /dataBoard/store/agent/kanban', today);
  const before = figures();

  report();
  const [first, second] = find('report');
  expect([first?.status, second?.status]).toEqual([0, 0]);
  auditor('POST /estateOperation/checkReport', { id: first?.id, status: 1, checkRemark: '' });
  auditor('POST /estateOperation/checkReport', { id: second?.id, status: 2, checkRemark: '预算不符' });
  // Only the passed report offers a viewing; the rejected one shows the auditor's reason.
  expect(find('report')).toMatchObject([
    { status: 1, isTakeLook: true },
    { status: 2, isTakeLook: false, checkRemark: '预算不符' },
  ]);

  const visit = { takeLookTime: '2024-05-01 10:00' };
  agent('POST /custom/takelook/save', { ...visit, reportId: first?.id, fileList: photos });
  const takeLookId = find('takeLook')[0]?.id;
  auditor('POST /custom/takelook/check', { id: takeLookId, status: 1 });
  agent('POST /custom/takeLookAgain/submitTakeLookAgain', { ...visit, takeLookId, images: photos });
  // The auditor may check the revisit but not edit it, because editing is left to those whose own
  // report it is.
  expect(find('revisit', 'auditor')).toMatchObject([{ status: 0, accessCheck: true, editFlag: false }]);
  auditor('POST /estateOperation/auditTakeLookAgain', { id: find('revisit')[0]?.id, status: 1 });

  agent('POST /subscribe/save', { ...home, takeLookId });
  const id = find('subscription')[0]?.id;
  // A deal has the id of its subscription. Its status 1 means that the subscription is pending,
  // which is 0 in the subscription list.
  expect(find('deal')).toMatchObject([{ id, status: 1, money: 2_100_000 }]);
  auditor('POST /subscribe/checkSuccess', { ...home, ...audited, id, takeLookId });
  // This works only between the audit and the draft contract. The deal prize is sent as 0, which
  // it already was, so the log has a line for the money alone.
  auditor('POST /estateOperation/addSubscribeLog', { id, changeMoney: '2150000', changeDealPrize: 0 });
  expect(auditor('POST /estateOperation/getSubscribeLog', { subscribeId: id })).toMatchObject([
    { createBy: '赵敏', changeLogList: ['认购金额：2100000 改为 2150000'] },
  ]);

  const subscription = records.subscriptions.find((entry) => entry.id === id);
  if (!subscription) throw new Error('no subscription');
  // The draft is made directly in the records. From here on the amounts are fixed, and the next
  // request must fail.
  signSubscription(records, subscription);
  expect(() => auditor('POST /estateOperation/addSubscribeLog', { id, changeMoney: '1' })).toThrow(
    '不能修改',
  );
  // The sale passes at once, so its own list shows 1 and the deal list 8. The money is the
  // corrected amount, since a sale's row reads it from the subscription.
  sellSubscription(records, subscription);
  for (const login of ['agent', 'shopkeeper', 'auditor', 'operator', 'manager']) {
    expect(find('sale', login)).toMatchObject([{ status: 1, money: 2_150_000, reportId: first?.id }]);
    expect(find('deal', login)).toMatchObject([{ status: 8 }]);
  }
  for (const list of ['subscription', 'deal', 'draft', 'sale'] as const)
    expect(agent(lists[list], { searchText: subscription.number })).toMatchObject({ totalRecords: 1 });
  // These accounts must find nothing in any of the seven lists, not just in the list of sales.
  for (const login of ['13900001001', 'finance', 'newcomer'])
    expect((Object.keys(lists) as (keyof typeof lists)[]).flatMap((list) => find(list, login))).toEqual([]);

  // The rejected report counts here, which makes two reports, while the dashboard figure checked
  // below rises by one only.
  expect(agent('POST /customPool/deal/count', { customId })).toEqual({
    reportCount: 2,
    takeLookCount: 1,
    subCount: 1,
  });
  expect(agent('GET /custom/detail', { customId })).toMatchObject({ custom: { takeLookCount: 1 } });
  expect(agent<Page>('POST /custom/deal/Subscriptions/page', { customId }).data).toMatchObject([
    {
      draftTime: draftOf(records, subscription)?.createdAt,
      finishedSaleTime: records.sales.at(-1)?.createdAt,
    },
  ]);
  const after = figures();
  // The customer was entered before the first reading, so the customer figures don't change. The
  // commission rises by 37800.5, the amount entered at the audit.
  expect(
    Object.fromEntries(Object.keys(before).map((key) => [key, (after[key] ?? 0) - (before[key] ?? 0)])),
  ).toEqual({
    addCustomerNum: 0,
    totalCustomerNum: 0,
    reportNum: 1,
    takeLookNum: 1,
    subscribeNum: 1,
    subscribeCommission: 37_800.5,
  });
  expect(as('operator')<Page>('POST /operation/schedule', { reportId: first?.id }).totalRecords).toBe(13);
});

test('steps in the wrong order or by the wrong people are refused and change nothing', () => {
  const { as, agent, auditor, find, report, houses } = startWalk();
  report([houses[0]?.id]);
  const id = find('report')[0]?.id;
  const approval = { id, status: 1 };
  const tomorrow = `${day(Date.now() + DAY)} 09:00`;
  const visit = { reportId: id, takeLookTime: '2024-05-01 10:00', fileList: photos };
  // The estate that is still free comes first in the list, yet it must not be reported either: one
  // refused estate refuses the whole request. The check for a single report below confirms it.
  expect(() => report([houses[1]?.id, houses[0]?.id])).toThrow('已报备');
  expect(() => agent('POST /estateOperation/checkReport', approval)).toThrow('暂无权限');
  // The report is still pending, and a viewing can be recorded only once it has passed.
  expect(() => agent('POST /custom/takelook/save', visit)).toThrow('不能录带看');
  expect(() => as('13900001001')('GET /report/detail/v2', { reportId: id })).toThrow('无权查看');
  // Being allowed to audit a report doesn't include invalidating it; that is for those whose own
  // report it is.
  expect(() => auditor('POST /estateOperation/invalidReport', { reportId: id })).toThrow('不能无效');
  expect(() => auditor('POST /estateOperation/checkReport', { id, status: 2 })).toThrow('驳回原因');
  // After all these refusals there is still one report, and it is still pending.
  expect(find('report')).toMatchObject([{ id, status: 0 }]);

  auditor('POST /estateOperation/checkReport', approval);
  expect(() => auditor('POST /estateOperation/checkReport', approval)).toThrow('已处理');
  expect(() => agent('POST /custom/takelook/save', { ...visit, takeLookTime: tomorrow })).toThrow('晚于今天');
  // The agent owns the report, but since it has passed, it can no longer be invalidated.
  expect(() => agent('POST /estateOperation/invalidReport', { reportId: id })).toThrow('不能无效');
  expect(() => agent('POST /custom/takelook/save', { ...visit, fileList: [] })).toThrow('请上传带看单');
  agent('POST /custom/takelook/save', visit);
  // The first viewing is still pending and so blocks a second one. Had it been rejected, another
  // could be recorded.
  expect(() => agent('POST /custom/takelook/save', visit)).toThrow('不能录带看');
  const takeLookId = find('takeLook')[0]?.id;
  // A subscription needs a passed viewing, so the same request succeeds only after the audit that
  // follows.
  expect(() => agent('POST /subscribe/save', { ...home, takeLookId })).toThrow('不能录认购');
  auditor('POST /custom/takelook/check', { id: takeLookId, status: 1 });
  expect(() => agent('POST /subscribe/save', { ...home, takeLookId, money: '-5' })).toThrow('认购金额');
  agent('POST /subscribe/save', { ...home, takeLookId });
  const pending = { ...home, ...audited, id: find('subscription')[0]?.id };
  // Three decimals are too many for an amount. The subscription must stay pending with a
  // commission of 0, so nothing of the refused audit was saved.
  expect(() => auditor('POST /subscribe/checkSuccess', { ...pending, commission: '1.234' })).toThrow(
    '成交佣金',
  );
  expect(find('subscription')).toMatchObject([{ status: 0, commission: 0 }]);
});

test('two stores with the same buyer and home: the buyer is protected while reported, the home is sold once', () => {
  const { records, as, agent, auditor, report, houses } = startWalk();
  // Picks an agent from a store other than store-1, because the protection is tested between
  // stores.
  const rivalOf = ({ login, role, storeId }: (typeof records.accounts)[number]) =>
    login !== 'agent' && role === roleMap.agent && storeId && storeId !== 'store-1';
  const rival = as(records.accounts.find(rivalOf)?.login ?? '');
  const newHouseIdList = [houses[0]?.id];
  const enter = (tel: string) =>
    rival<string>('POST /custom/add', {
      custom: { name: '顾先生', sex: '男', customerWishes: 1, customerTels: [{ tel }] },
    });
  const customId = enter('13877776666');
  // Counts the rival's customers who can be chosen for a report on this estate: 1 while the buyer
  // is free, 0 while someone else's report or viewing protects them.
  const choice = () =>
    rival<Page>('POST /custom/report/create/page', { houseIdList: newHouseIdList, keyword: '13877776666' })
      .data.length;
  const reportAnew = (id = customId) =>
    rival('POST /estateOperation/addReport', {
      newHouseIdList,
      customId: id,
      expectArriveTime: '2024-05-01 10:00',
    });
  expect(choice()).toBe(1);

  report(newHouseIdList);
  // This is the live record, not a copy, so the changes to checkedAt below take effect in the
  // backend.
  const first = records.reports.at(-1);
  if (!first) throw new Error('not reported');
  // The report itself and the choice of customers must agree; otherwise the rival could pick a
  // customer only to be refused afterwards.
  const isRefused = () => {
    expect(reportAnew).toThrow('已由其他经纪人报备');
    expect(choice()).toBe(0);
  };
  isRefused();
  auditor('POST /estateOperation/checkReport', { id: first.id, status: 1 });
  isRefused();
  const { checkedAt } = first;
  // Moves the audit far into the past, so the report's protection has run out and the rival can
  // choose the buyer. The real time is put back afterwards.
  first.checkedAt = '2024-05-01 10:00:00';
  expect(choice()).toBe(1);
  first.checkedAt = checkedAt;

  const view = (by: typeof agent) => {
    const { id } = records.reports.at(-1) ?? {};
    // The first report has already passed, and a second audit would be refused, so only the
    // rival's report is audited here.
    if (id !== first.id) auditor('POST /estateOperation/checkReport', { id, status: 1 });
    // The protection of a viewing counts from the visit, so the visit has to be recent for it to
    // last.
    const takeLookTime = day(Date.now());
    by('POST /custom/takelook/save', { reportId: id, takeLookTime, fileList: photos });
    const takeLookId = records.takeLooks.at(-1)?.id;
    auditor('POST /custom/takelook/check', { id: takeLookId, status: 1 });
    return takeLookId;
  };
  const own = view(agent);
  // With the report's own protection over again, only the agent's viewing can still block the
  // rival.
  first.checkedAt = '2024-05-01 10:00:00';
  isRefused();
  // Another phone number makes this a different person to the backend, so the rival gets a report
  // and a viewing of their own for the same estate.
  reportAnew(enter('13877775555'));
  const other = view(rival);

  // Room "02" on floor 12 is the same home as room "1202".
  const subscribe = (roomNumber = '02') => {
    rival('POST /subscribe/save', { ...home, roomNumber, takeLookId: other });
    return records.subscriptions.at(-1)?.id;
  };
  // The later values replace those of the shared home, which lets a call give a different room
  // number.
  const pass = (id?: string, more = {}) =>
    auditor('POST /subscribe/checkSuccess', { ...home, ...audited, ...more, id });
  // Both stores can have a pending subscription for the same home. Whichever passes its audit
  // first gets it, even if it was entered second.
  const late = subscribe();
  agent('POST /subscribe/save', { ...home, takeLookId: own });
  const kept = records.subscriptions.at(-1);
  pass(kept?.id);
  const taken = '3幢1单元1202室已被认购';
  expect(() => pass(late)).toThrow(taken);
  // The rival's viewing can have only one pending subscription, so this one must be closed first.
  // Otherwise the next attempts would be refused for that reason and not because the home is
  // taken.
  auditor('POST /subscribe/checkFail', { id: late, checkRemark: taken });
  expect(() => subscribe()).toThrow(taken);
  const id = subscribe('03');
  pass(id, { roomNumber: '03' });
  // Moving a passed subscription to another room must be checked like a new one, or it would be a
  // way to sell the home twice.
  const move = () => auditor('POST /estateOperation/addSubscribeLog', { id, changeRoomNumber: '02' });
  expect(move).toThrow(taken);
  // Once the first subscription is withdrawn, the home is free again, and the same move goes
  // through.
  if (kept) noteReturn(records, kept, { outcome: 'withdrawn', account: null, time: '' });
  move();
});

test('a corrected phone number appears in pending reports, and also finds passed ones with the old number', () => {
  const { records, as, agent, auditor, customId, report } = startWalk();
  report();
  // The two newest reports, in the order in which they were made. Only the first one passes, so
  // the change of number meets one report in each state.
  const [passed, waiting] = records.reports.slice(-2);
  auditor('POST /estateOperation/checkReport', { id: passed?.id, status: 1 });
  const custom = { name: '顾行舟', sex: '男', customerWishes: 2, customerTels: [{ tel: '13877775555' }] };
  agent('POST /custom/edit/base', { ...custom, id: customId });
  const found = (searchText: string) =>
    as('manager')<Page>(lists.report, { searchText, status: [] }).data.map(({ id, customPhone }) => [
      id,
      customPhone,
    ]);
  // The new number finds both reports, but the passed one still shows the old number, because it
  // keeps the buyer it was made with.
  expect(found('13877775555')).toEqual(
    expect.arrayContaining([
      [waiting?.id, '13877775555'],
      [passed?.id, '13877776666'],
    ]),
  );
  // The pending report has taken over the new number and is no longer found by the old one.
  expect(found('13877776666')).toEqual([[passed?.id, '13877776666']]);
});

test('a passed report keeps its buyer, and no customer can get the number of a buyer reported by others', () => {
  const { records, as, agent, auditor, customId, find, report, houses } = startWalk();
  const rival = as('13900001001');
  const custom = { name: '顾先生', sex: '男', customerWishes: 1, customerTels: [{ tel: '13877775555' }] };
  const id = rival<string>('POST /custom/add', { custom });
  const expectArriveTime = '2024-05-01 10:00';
  const newHouseIdList = [houses[0]?.id];
  rival('POST /estateOperation/addReport', { newHouseIdList, customId: id, expectArriveTime });
  // Each report is audited right after it is made, while it is still the last one in the records.
  auditor('POST /estateOperation/checkReport', { id: records.reports.at(-1)?.id, status: 1 });
  report(newHouseIdList);
  auditor('POST /estateOperation/checkReport', { id: records.reports.at(-1)?.id, status: 1 });
  // Both edits that follow send the other agent's number in second place and differ only in the
  // first number, which therefore decides whether the edit is refused.
  const edit = (tel: string) =>
    rival('POST /custom/edit/base', { ...custom, id, customerTels: [{ tel }, { tel: '13877776666' }] });
  expect(() => edit('13877776666')).toThrow(`该客源已由其他经纪人报备${houses[0]?.name}`);
  edit('13877774444');
  const kept = records.reports.find(({ customer }) => customer.id === id);
  // The customer now has another number, but the buyer in the passed report keeps the one it was
  // made with.
  expect(kept?.buyer).toEqual({ name: '顾先生', sex: '男', phones: ['13877775555'] });

  agent('POST /custom/edit/base', {
    ...custom,
    id: customId,
    name: '顾行远',
    customerTels: [{ tel: '13877773333' }],
  });
  // The search uses the old number and still finds the report under the old name, although the
  // agent has changed both in the customer's data.
  expect(find('report', 'manager')).toContainEqual(
    expect.objectContaining({ customName: '顾行舟', customPhone: '13877776666' }),
  );
  // The buyer's new number is protected, too: another agent can't save it for their own customer.
  expect(() => edit('13877773333')).toThrow('已由其他经纪人报备');
});

test('only one store at a time protects a buyer for an estate', () => {
  const { records, as, agent, auditor, report, houses } = startWalk();
  const rival = as(
    records.accounts.find(({ role, storeId }) => role === roleMap.agent && storeId === 'store-2')?.login ??
      '',
  );
  const [estate] = houses;
  if (!estate) throw new Error('no estate');
  // Without protection for reports, both stores can report the same buyer, so the conflict arises
  // only between their viewings.
  Object.assign(estate.customerRule, { reportProtectTime: 0, takeLookProtectTime: 7 });
  const custom = { name: '顾先生', sex: '男', customerWishes: 1, customerTels: [{ tel: '13877776666' }] };
  report([estate.id]);
  rival('POST /estateOperation/addReport', {
    newHouseIdList: [estate.id],
    customId: rival('POST /custom/add', { custom }),
    expectArriveTime: '2024-05-01 10:00',
  });
  // Each agent records a viewing for their own report: index 0 is the first store's and 1 the
  // rival's. Both are left pending, and pending viewings don't yet block each other.
  const looks = records.reports.slice(-2).map(({ id }, index) => {
    auditor('POST /estateOperation/checkReport', { id, status: 1 });
    const takeLookTime = day(Date.now());
    [agent, rival][index]?.('POST /custom/takelook/save', { reportId: id, takeLookTime, fileList: photos });
    return records.takeLooks.at(-1);
  });
  const pass = (index: number) => auditor('POST /custom/takelook/check', { id: looks[index]?.id, status: 1 });
  // The rival's viewing passes first although it was recorded second; what counts is which one
  // passes.
  pass(1);
  expect(() => pass(0)).toThrow('其他门店的带看保护期内');
  // The visit is now much more than 7 days ago, so the rival's protection has ended and the other
  // viewing can pass.
  if (looks[1]) looks[1].visitedAt = '2024-05-01 10:00:00';
  pass(0);
});

test('full phone numbers are shown only with permission, and each request is logged', () => {
  const { records, agent, find, report } = startWalk();
  report();
  const [row] = find('report');
  expect([row?.customPhone, find('report', 'manager')[0]?.customPhone]).toEqual([
    '138****6666',
    '13877776666',
  ]);
  // The request names the order, not the phone number, and the log must keep it exactly as sent.
  const query = { sourceType: 1, sourceId: row?.id, operType: 1 };
  expect(agent('POST /estateOperation/record/customer/phoneAll', query)).toBe('13877776666');
  // Exactly one entry is expected, so the lists read above, even the manager's with the full
  // number, have not been logged.
  expect(records.phoneAccesses).toMatchObject([{ account: { login: 'agent' }, query }]);
});

test('each list has orders with every status', () => {
  const { as } = testBackend();
  // The numeric comparison is needed because sort() would otherwise order the codes as text and
  // put 10 before 2.
  const codes = (list: keyof typeof lists) =>
    [...new Set(as('agent')<Page>(lists[list], { size: 999 }).data.map(({ status }) => status))].sort(
      (a, b) => a - b,
    );
  // Subscriptions have no code 4, while drafts and sales use 4 and 5 for the two withdrawal
  // states. Deals start at 1 and have a code for each step and result.
  expect([codes('subscription'), codes('draft'), codes('sale'), codes('deal')]).toEqual([
    [0, 1, 2, 3, 5, 6],
    [0, 1, 2, 3, 4, 5],
    [0, 1, 2, 3, 4, 5],
    [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12],
  ]);
  // Takes the highest code found, 5, and filters by it. The sets are equal only if the filter
  // returns at least one row and none with another status.
  const [some] = codes('draft').slice(-1);
  const { data } = as('agent')<Page>(lists.draft, { size: 999, status: [some] });
  expect(new Set(data.map(({ status }) => status))).toEqual(new Set([some]));
});
