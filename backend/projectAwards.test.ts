/*
 * Exercises the project award requests from application to finance's decision, and the rules about
 * duplicates, rival agents and expiry. Every test sets up its own backend(), sends requests in the
 * name of a person, and reads or edits the records directly to arrange states such as an old date.
 * Statuses go from 10 after applying to 30 when finance rejects or 40 when it passes.
 */
import { roleMap } from '../src/utils/authority.ts';
import { awardStatus } from './records/projectAwards.ts';
import { testBackend } from './testBackend.ts';
import { DAY, dateTime, timeOf } from './time.ts';

interface Row {
  takeLookId: string;
  status: number;
  isApply: boolean;
  isDel: boolean;
}
type Page = { data: Row[]; totalRecords: number };

/**
 * Large enough for a whole list on one page. The last test compares `rows.length` with
 * `totalRecords`, which needs this.
 */
const all = { page: 1, size: 500 };

function backend() {
  const { as, records } = testBackend();
  const people = { agent: as('agent'), site: as('operator'), finance: as('finance') };
  const award = <Reply = unknown>(who: keyof typeof people, name: string, sent: object = all) =>
    people[who]<Reply>(`POST /projectAward/${name}`, sent);
  const agent = records.accounts.find(({ login }) => login === 'agent');
  // Left to the tests to call, because the first one also needs the agent without a payment
  // account.
  const bind = () =>
    records.payAccounts.set(agent?.userId ?? '', {
      id: 'p',
      accountName: '陈',
      accountId: '1',
      accountType: 1,
    });
  return { records, award, bind };
}

test('each step of an award is taken once, by the person responsible', () => {
  const { records, award, bind } = backend();
  const open = award<Page>('agent', 'getApplicationAddList').data.filter(({ isApply }) => isApply);
  const ids = open.slice(0, 2).map(({ takeLookId }) => takeLookId);
  const statuses = () =>
    award<Page>('agent', 'getApplicationList')
      .data.filter(({ takeLookId }) => ids.includes(takeLookId))
      .map(({ status }) => status);

  // Must run before `bind()`. The refused request leaves the awards open, so the same ids can be
  // applied for below.
  expect(() => award('agent', 'applyApplication', ids)).toThrow(expect.objectContaining({ code: -501 }));
  bind();
  award('agent', 'applyApplication', ids);
  expect(statuses()).toEqual([10, 10]);
  expect(() => award('agent', 'applyApplication', ids)).toThrow('已申请');
  expect(award<Page>('agent', 'getApplicationAddList').data).not.toContainEqual(
    expect.objectContaining({ takeLookId: ids[0] }),
  );

  // Finance can't decide before the site has confirmed, so the same body fails here and succeeds
  // at the end.
  const pass = { lookIds: ids, isAdopt: true };
  expect(() => award('finance', 'checkApplication', pass)).toThrow('已处理');
  expect(() => award('finance', 'confirmApplication', { lookIds: ids })).toThrow('暂无权限');
  award('site', 'confirmApplication', { lookIds: ids, fileList: ['photo'] });
  expect(() => award('finance', 'checkApplication', { lookIds: ids, isAdopt: false })).toThrow('驳回原因');
  award('finance', 'checkApplication', { lookIds: ids, isAdopt: false, rejectCause: '照片不清晰' });
  expect(statuses()).toEqual([30, 30]);
  // A rejected application goes back to the site. With null as `fileList`, the photo from the
  // first confirmation stays, as the detail below shows.
  award('site', 'confirmApplication', { lookIds: ids, fileList: null });
  expect(award('finance', 'getApplicationCheckDetail', { takeLookId: ids[0] })).toMatchObject({
    urlProjectList: ['photo'],
    rejectCauseList: [{ rejectCause: '照片不清晰' }],
  });

  // The payment account is checked again when finance passes an award, not just at application.
  records.payAccounts.clear();
  expect(() => award('finance', 'checkApplication', pass)).toThrow('未绑定支付宝');
  bind();
  award('finance', 'checkApplication', pass);
  expect(statuses()).toEqual([40, 40]);
  expect(records.messages[0]).toMatchObject({ title: '项目奖审核通过', account: { login: 'agent' } });
});

test('a batch that contains a settled application changes none', () => {
  const { records, award } = backend();
  const find = (wanted: number) => records.awardApplications.find(({ status }) => status === wanted);
  const [waiting, paid] = [find(awardStatus.applied), find(awardStatus.paid)];
  // The unsettled application goes first, so a backend that changed items while still checking the
  // batch would fail this test.
  const lookIds = [waiting?.takeLook.id, paid?.takeLook.id];
  expect(() => award('site', 'confirmApplication', { lookIds })).toThrow('已处理');
  expect(waiting?.status).toBe(awardStatus.applied);
});

test('showing a buyer the same estate again earns no second award, even for another agent', () => {
  const { records, award } = backend();
  const count = () => award<Page>('agent', 'getApplicationAddList').totalRecords;
  const before = count();
  const takeLook = records.takeLooks.find(
    ({ id }) => id === award<Page>('agent', 'getApplicationAddList').data[0]?.takeLookId,
  );
  if (!takeLook) throw new Error('there are some');
  const { report } = takeLook;
  // The customer's id is new in both calls, so only the phone number can show that it's the same
  // person: the known number adds no award, the new one adds one.
  const showTo = (phone?: string) => {
    const buyer = { ...report.buyer, phones: [phone ?? ''] };
    const customer = { ...report.customer, id: `customer-${phone}` };
    records.takeLooks.push({ ...takeLook, id: `look-${phone}`, report: { ...report, customer, buyer } });
  };
  showTo(report.buyer.phones[0]);
  expect(count()).toBe(before);
  showTo('13877776666');
  expect(count()).toBe(before + 1);
});

test('an award that one agent lets expire goes to the next agent who showed the estate', () => {
  const { records, award } = backend();
  const open = () => award<Page>('agent', 'getApplicationAddList').data.filter(({ isApply }) => isApply);
  const [row] = open();
  const own = records.takeLooks.find(({ id }) => id === row?.takeLookId);
  const rival = records.accounts.find(({ role, login }) => role === roleMap.agent && login !== 'agent');
  if (!own || !rival) throw new Error('there are some');
  // Being one second earlier than the agent's own look is enough to take the award away.
  const first = { ...own, id: 'first', agent: rival, checkedAt: dateTime(timeOf(own.checkedAt) - 1000) };
  records.takeLooks.push(first);
  expect(open()).not.toContainEqual(row);
  // The array holds this same object, so the new date takes effect at once: after 31 days the
  // rival's claim has lapsed, and the agent's row is open again.
  first.checkedAt = dateTime(Date.now() - 31 * DAY);
  expect(open()).toContainEqual(row);
});

test('only expired awards can be deleted', () => {
  const { award } = backend();
  const rows = award<Page>('agent', 'getApplicationAddList').data;
  const [late, open] = [rows.find(({ isDel }) => isDel), rows.find(({ isApply }) => isApply)];
  expect(() => award('agent', 'applyApplication', [late?.takeLookId])).toThrow('已过期');
  expect(() => award('agent', 'deleteApplication', open)).toThrow('不能删除');
  award('agent', 'deleteApplication', late);
  expect(award<Page>('agent', 'getApplicationAddList').totalRecords).toBe(rows.length - 1);
});
