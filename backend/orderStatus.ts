export const statusTexts = {
  pending: '待审核',
  passed: '审核通过',
  rejected: '驳回',
  invalid: '无效',
  withdrawing: '退单中',
  withdrawn: '已退单',
};

export type OrderStatus = keyof typeof statusTexts;

/** The status codes that most order pages use. */
export const auditCodes: Record<OrderStatus, number> = {
  pending: 0,
  passed: 1,
  rejected: 2,
  invalid: 3,
  withdrawing: 5,
  withdrawn: 6,
};

export const signingCodes = { ...auditCodes, withdrawing: 4, withdrawn: 5 };

/** Status codes of subscriptions in the data of viewings, and in the filters of the channels' order lists. */
export const viewingSubscriptionCodes = { ...auditCodes, passed: 2, rejected: 1 };

type Audited = 'pending' | 'passed' | 'rejected' | 'invalid';

/** The codes of "退单中" and "已退单" in the status filter of the channel staff's order lists. */
export const channelWithdrawalCodes: Record<Exclude<OrderStatus, Audited>, number> = {
  withdrawing: 8,
  withdrawn: 9,
};

const dealEnds = { withdrawing: 10, withdrawn: 11, invalid: 12 };

/** A deal's status codes, by the last step it has reached. */
export const dealSubscriptionCodes = {
  subscription: { ...dealEnds, pending: 1, passed: 2, rejected: 3 },
  draft: { ...dealEnds, pending: 4, passed: 5, rejected: 6 },
  sale: { ...dealEnds, pending: 7, passed: 8, rejected: 9 },
} satisfies Record<string, Record<OrderStatus, number>>;
