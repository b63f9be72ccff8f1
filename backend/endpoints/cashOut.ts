/*
 * Lets a user collect a red envelope, bind a payment account and withdraw cash to it. Amounts are
 * stored and compared in cents, and converted from and to yuan at the edge. The balance comes from
 * `centsOf` each time instead of being updated here. Withdrawing requires that the bound account
 * is the one named in the request.
 */
import { ApiError, type Call, type EndpointTable, paginate } from '../endpoint.ts';
import { centsOf, envelope, hasEnvelope, userAction, withdrawalStatus } from '../records/points.ts';

/** Throws if the request is for another user, because points and cash are private. */
export function requireOwner({ account, body }: Call) {
  // A request without a body or `userId` counts as the caller's own.
  if (String(body?.userId ?? account.userId).toLowerCase() !== account.userId)
    throw new ApiError('只能操作本人账户');
}

/**
 * 888 cents are the 8.88 yuan named in the withdrawal message, so change both together.
 */
const SMALLEST_CENTS = 888;

const statusTexts = { refused: '提现失败，已退回', paid: '已到账', pending: '处理中' };

/** Converts yuan, sent as a number or string, to cents. Returns undefined if the amount is invalid. */
const centsFrom = (amount: unknown) =>
  /^\d+(\.\d{1,2})?$/.test(String(amount)) ? Math.round(Number(amount) * 100) : undefined;

export const cashOutEndpoints: EndpointTable = {
  'POST /activity/envelopes/collar/register/trans': (call) => {
    requireOwner(call);
    const { records, account } = call;
    if (records.banned.has(account)) throw new ApiError('您已被管理员封禁，暂时无法参与门店活动');
    // An account can collect the envelope once. A ban is checked first and blocks collecting
    // altogether.
    if (hasEnvelope(records, account)) throw new ApiError('您已领取过该红包');
    records.envelopes.push({ ...userAction(account), ...envelope });
    return { money: envelope.cents / 100, integral: envelope.point };
  },

  'POST /activity/envelopes/account/detail': (call) => {
    requireOwner(call);
    return call.records.payAccounts.get(call.account.userId) ?? null;
  },
  /** Each `authCode` from the payment app works once. */
  'POST /activity/envelopes/alipay/userInfo': ({ records, body }) => {
    const nickName = records.consents.get(body.authCode);
    if (!nickName) throw new ApiError('授权已失效，请重新授权');
    records.consents.delete(body.authCode);
    // Keeps up to 12 digits of the code: "a1b2c3" gives "2088123".
    return { externalUserId: `2088${body.authCode.replace(/\D/g, '').slice(0, 12)}`, nickName };
  },
  'POST /activity/envelopes/bind/agent/account': (call) => {
    requireOwner(call);
    const { records, account, body } = call;
    const { accountName, accountId, accountType } = body;
    if (!accountId || !accountName) throw new ApiError('支付宝账户信息不完整');
    // Replacing an account takes two steps, because the old one must be unbound first.
    if (records.payAccounts.has(account.userId)) throw new ApiError('您已绑定支付宝账户');
    const id = `pay-${account.userId}`;
    records.payAccounts.set(account.userId, { id, accountName, accountId, accountType });
  },
  'POST /activity/envelopes/unbound/agent/account': (call) => {
    requireOwner(call);
    // `delete` returns false if there was no entry, so one call both removes the account and
    // detects that none was bound.
    if (!call.records.payAccounts.delete(call.account.userId)) throw new ApiError('您还没有绑定支付宝账户');
  },

  'POST /activity/envelopes/balance': (call) => {
    requireOwner(call);
    return centsOf(call.records, call.account) / 100;
  },
  'POST /activity/envelopes/withdrawal': (call) => {
    requireOwner(call);
    const { records, account, body } = call;
    // Rounding removes floating-point error: "19.99" times 100 is 1998.9999999999998 and becomes
    // 1999. "8.888" and "-5" fail the pattern and give undefined.
    const cents = centsFrom(body.transAmount);
    // Must come before the comparisons below. Both are false for undefined, so an invalid amount
    // would pass them.
    if (cents === undefined) throw new ApiError('提现金额有误');
    if (cents < SMALLEST_CENTS) throw new ApiError('提现金额8.88元起');
    if (cents > centsOf(records, account)) throw new ApiError('金额不足');
    if (records.payAccounts.get(account.userId)?.accountId !== body.accountId)
      throw new ApiError('收款账户已变更，请确认后重新提现');
    records.withdrawals.push({ ...userAction(account), cents, status: 'pending' });
  },
  'POST /activity/envelopes/user/withdrawal/list': (call) => {
    requireOwner(call);
    const own = call.records.withdrawals.filter(({ account }) => account === call.account);
    // `filter` made a new array, so reversing it leaves the stored order alone. Withdrawals are
    // appended, so this shows the newest first.
    return paginate(own.reverse(), call.body, ({ id, time, cents, status }) => ({
      id,
      withdrawalTypeDes: '支付宝',
      balance: cents / 100,
      withdrawalTime: time,
      withdrawalStatus: withdrawalStatus[status],
      withdrawalStatusDes: statusTexts[status],
    }));
  },
};
