/*
 * Checks that points, envelopes, exchanges and withdrawals cannot be claimed or spent twice. Each
 * test creates its own backend, and `as` returns a function that sends requests for one login.
 * Some tests also edit `records` directly to set up a state. The steps within a test build on each
 * other, so their order matters.
 */
import { roleMap } from '../src/utils/authority.ts';
import { createAccount } from './accounts.ts';
import { testBackend } from './testBackend.ts';

/**
 * Only the fields that these tests read.
 */
type Detail = {
  point: number;
  account: number;
  isCollarMoney: boolean;
  signInVO: { signInContinueDay: number };
};
const detail = (call: ReturnType<ReturnType<typeof testBackend>['as']>) =>
  call<Detail>('POST /activity/point/app/detail');

test('each reward can be claimed only once, and the balances are right', () => {
  const { as } = testBackend();
  const agent = as('agent');
  // Read before any claim, as the final total is compared with it.
  const before = detail(agent);
  const signedIn = agent<{ point: number }>('POST /activity/point/sign/in');
  const received = agent<{ money: number; integral: number }>(
    'POST /activity/envelopes/collar/register/trans',
  );
  const drawn = agent<{ point: number }>('POST /activity/point/app/turnPlate');
  // The repeated claims come before the balance check, so it also shows that a refused claim adds
  // nothing.
  for (const path of ['point/sign/in', 'envelopes/collar/register/trans', 'point/app/turnPlate'])
    expect(() => agent(`POST /activity/${path}`)).toThrow(/今日已签到|已领取过|机会已用完/);
  // The 10 taken off is the price of a turn of the wheel. A streak of 3 after one sign-in relies
  // on the test data already having days on record.
  expect(detail(agent)).toMatchObject({
    point: before.point + signedIn.point + received.integral + drawn.point - 10,
    account: 8.88,
    isCollarMoney: false,
    signInVO: { signInContinueDay: 3 },
  });
});

test('a user who closes their account and registers again gets no second envelope', () => {
  const { as, records } = testBackend();
  const former = records.accounts.find(({ login }) => login === 'agent');
  if (!former) throw new Error('no agent');
  // Set before the envelope is claimed, so that the claim belongs to this identity.
  former.certification.identityNum = '320502199001011234';
  as('agent')('POST /activity/envelopes/collar/register/trans');
  // Adds an account directly to the records. The certification is copied, so the former account
  // keeps its own number.
  const enter = (login: string, phone: string, identityNum: string) => {
    const certification = { ...former.certification, identityNum };
    records.accounts.push(
      createAccount({ login, phone, name: '陈晓明', role: roleMap.agent, certification }),
    );
    return as(login);
  };
  // The first account shares only the phone and the second only the identity number, so each match
  // has to be enough by itself.
  for (const again of [
    enter('again', former.phone, ''),
    enter('other', '13877776666', '320502199001011234'),
  ]) {
    expect(detail(again).isCollarMoney).toBe(false);
    expect(() => again('POST /activity/envelopes/collar/register/trans')).toThrow('已领取过');
  }
  // The counter-check: with neither detail in common, the envelope is still on offer.
  expect(detail(enter('new', '13877775555', '')).isCollarMoney).toBe(true);
});

test('an exchanged product is paid for once and handed out once', () => {
  const { as, records } = testBackend();
  const agent = as('agent');
  const { point } = detail(agent);
  const exchange = (awardId: string) =>
    agent<{ code: string }>('POST /activity/point/app/exchange', { awardId, cityCode: '320500' });
  const { code } = exchange('product-4');
  expect(detail(agent).point).toBe(point - 680);
  // Relies on product 4 being the fourth record, with a stock of 6 before the exchange.
  expect(records.products[3]?.stock).toBe(5);
  // Three different refusals: the limit per user, too few points and no stock. The messages tell
  // them apart.
  expect(() => exchange('product-4')).toThrow('兑换上限');
  expect(() => exchange('product-5')).toThrow('积分不足');
  expect(() => exchange('product-6')).toThrow('已兑完');

  // The agent may not redeem the code, and the attempt must not use it up, since the staff member
  // redeems it next.
  expect(() => agent('POST /activity/point/app/award/verify', { code })).toThrow('暂无权限');
  const staff = as('shopkeeper');
  staff('POST /activity/point/app/award/verify', { code });
  expect(() => staff('POST /activity/point/app/award/verify', { code })).toThrow('已核销');
});

test('cash goes to the bound account of its owner, to the cent', () => {
  const { as, records } = testBackend();
  const agent = as('agent');
  const other = records.accounts.find(({ login }) => login === '13900001001');
  agent('POST /activity/envelopes/collar/register/trans');
  const withdraw = (transAmount: string, accountId = '2088123') =>
    agent('POST /activity/envelopes/withdrawal', { transAmount, accountId });
  // The balance would cover this, so the refusal is due to the account, which is not bound yet.
  expect(() => withdraw('8.88')).toThrow('收款账户已变更');
  // Registers a code as the user's consent. It works once: the second request with it fails.
  records.consents.set('code-123', '晓明');
  const info = agent<object>('POST /activity/envelopes/alipay/userInfo', { authCode: 'code-123' });
  expect(() => agent('POST /activity/envelopes/alipay/userInfo', { authCode: 'code-123' })).toThrow('已失效');
  agent('POST /activity/envelopes/bind/agent/account', {
    ...info,
    accountId: '2088123',
    accountName: '晓明',
    accountType: 1,
  });
  // One cent below the minimum, one cent above the balance, a negative amount and a fraction of a
  // cent. The full withdrawal afterwards shows that none of them touched the balance.
  for (const [amount, reason] of [
    ['8.87', '8.88元起'],
    ['8.89', '金额不足'],
    ['-9', '有误'],
    ['8.888', '有误'],
  ] as const)
    expect(() => withdraw(amount)).toThrow(reason);
  withdraw('8.88');
  expect(agent('POST /activity/envelopes/balance')).toBe(0);
  // Asking for another user's balance must be refused, even for a user who is signed in.
  expect(() => agent('POST /activity/envelopes/balance', { userId: other?.userId })).toThrow('本人');
});
