/*
 * Checks who may call which endpoint of the test backend, and what a refused caller gets to see.
 * Each test opens its own backend with `testBackend`, calls endpoints through `as(login)` and
 * compares the result with the backend's records. Refusals are recognized by a part of their
 * Chinese message, so rewording a message in the backend breaks these tests.
 */
import { startSession } from './endpoints/account.ts';
import type { Estate } from './records/estates.ts';
import type { Records } from './records.ts';
import { testBackend } from './testBackend.ts';

/**
 * Throws the login if no account has it, so a mistyped login fails by name and not later as a
 * missing property.
 */
const accountOf = ({ accounts }: Records, login: string) => {
  const account = accounts.find((entry) => entry.login === login);
  if (!account) throw new Error(login);
  return account;
};

const agency = { id: 'agency-1' };
/**
 * An account has two ids, one for the account and one for the person. The certification endpoint
 * must treat both alike, so the test runs through both.
 */
const idsOf = (records: Records, login: string) => [
  accountOf(records, login).userId,
  accountOf(records, login).personId,
];

test('only the owner can read their identity papers, by either of their ids', () => {
  const { records, as } = testBackend();
  const read = (userId?: string) => as('agent')('POST /login/getCertificationDetail', { userId });
  // `toBe` compares identity: the endpoint has to answer with the very object in the records, not
  // with an equal one.
  for (const id of idsOf(records, 'agent')) expect(read(id)).toBe(accountOf(records, 'agent').certification);
  for (const id of idsOf(records, 'newcomer')) expect(() => read(id)).toThrow('本人');
});

test('only users who may choose their company can move to another one', () => {
  const { records, as } = testBackend();
  // Sends the same valid choice for each login, so the caller's rights decide between refusal and
  // success.
  const move = (login: string) =>
    as(login)('POST /user/change/company', {
      cityCompanyId: 'company-wuxi',
      chooseId: 'choice-company-wuxi',
    });
  for (const login of ['operator', 'auditor', 'finance']) expect(() => move(login)).toThrow('暂无权限');
  // The successful move comes last and is checked in the records, as the call's return value alone
  // would not show that the company changed.
  move('agent');
  expect(accountOf(records, 'agent').cityCompanyId).toBe('company-wuxi');
});

test.each([
  ['GET /company/cooperative/getCompanyDetail', agency],
  ['POST /company/cooperative/getCompanyList', {}],
])('only estate staff may call %s', (name, sent) => {
  const { as } = testBackend();
  // The allowed call shows that the request itself is valid, so the refusals below come from the
  // caller's role and not from the data sent.
  expect(as('operator')(name, sent)).toBeTruthy();
  for (const login of ['agent', 'outer']) expect(() => as(login)(name, sent)).toThrow('暂无权限');
});

const policy = { commissionPolicy: '3%', commissionPolicyEffectiveTime: '2027-01-01' };

// Each row builds its request from an estate, because the endpoints differ in how they name the
// estate's id: `houseId`, `newHouseId` or `id`.
test.each<[name: string, sent: (estate: Estate) => object]>([
  ['POST /house/editShowOutSide', ({ id }) => ({ houseId: id, isShowOutSide: false })],
  ['POST /house/bindNewHouseLevel', ({ id }) => ({ newHouseId: id })],
  ['POST /house/editCommissionPolicy', ({ id }) => ({ newHouseId: id, ...policy })],
  ['GET /company/cooperative/bindingCompany', ({ id }) => ({ newHouseId: id })],
  ['POST /house/log', ({ id }) => ({ newHouseId: id })],
  ['POST /buildingManage/addFollowUp', ({ id }) => ({ id, content: '已回访' })],
])("only the staff of the estate's city may call %s", (name, sent) => {
  const { records, as } = testBackend();
  // The operator's current city is 320500, so the first estate is their own and the second is
  // foreign. Estates with a locked display are passed over.
  const [own, other] = ['320500', '320200'].map((city) =>
    records.estates.find(({ cityCode, isDisplayLocked }) => cityCode === city && !isDisplayLocked),
  );
  if (!own || !other) throw new Error('both cities have estates');
  // The text is a snapshot of the foreign estate. Comparing it after the refusals shows that no
  // endpoint changed the estate before it checked the rights.
  const before = JSON.stringify(other);
  expect(() => as('operator')(name, sent(other))).toThrow('不在您当前的城市');
  expect(() => as('agent')(name, sent(own))).toThrow('暂无权限');
  expect(JSON.stringify(other)).toBe(before);
  // This call must succeed, which shows that the same request is refused above only because of the
  // city or the role.
  as('operator')(name, sent(own));
});

test.each([
  [
    'POST /my/changePassword',
    { oldPassword: 'Pass1234', newPassword: 'Fresh567', confirmPassword: 'Fresh567' },
  ],
  ['POST /login/findPassword', { phone: '13800000001', code: '123456', freshPassword: 'Fresh567' }],
])('%s ends all sessions of the account, and no others', (name, sent) => {
  const { records, as } = testBackend();
  const [agent, operator] = ['agent', 'operator'].map((login) => accountOf(records, login));
  if (!agent || !operator) throw new Error('both are there');
  // The agent gets two sessions and the operator one. Afterwards exactly the operator's must be
  // left, so ending just one of the agent's sessions, or all sessions, would fail.
  for (const account of [agent, agent, operator]) startSession(records, account);
  // Resetting a forgotten password needs a code for the phone, and 123456 is what that row sends.
  // The row that changes the password with the old one sends no code.
  records.smsCodes.set(agent.phone, '123456');
  as('agent')(name, sent);
  expect(agent.password).toBe('Fresh567');
  expect([...records.sessions.values()]).toEqual([operator]);
});
