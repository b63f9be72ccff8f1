import { codeTable } from './codeTable';
import { statusColors } from './statusColors';
import { TEXT_COLOR } from './ThemeTokens';

const { pending, passed, rejected, invalid } = statusColors;

/** How lists and pages show an order's status. */
export interface OrderState {
  text: string;
  color: string;
  /** Shown in grey after the text. */
  aside?: string;
  /** Set if the order is halted. */
  end?: 'rejected' | 'invalid' | 'withdrawing' | 'withdrawn';
}

type OrderStates = Readonly<Record<number, OrderState>>;

const states = {
  pending: { text: '待审核', color: pending.color },
  passed: { text: '审核通过', color: passed.color },
  rejected: { text: '驳回', color: rejected.color, end: 'rejected' },
  invalid: { text: '无效', color: TEXT_COLOR.TEXT_X_COLOR, end: 'invalid' },
  withdrawing: { text: '退单中', color: '#F5A623', end: 'withdrawing' },
  withdrawn: { text: '已退单', color: TEXT_COLOR.TEXT_X_COLOR, end: 'withdrawn' },
} as const satisfies Record<string, OrderState>;

type Codes = Partial<Record<keyof typeof states, number>>;

const entriesOf = (codes: Codes) => Object.entries(codes) as [keyof typeof states, number][];

const byCode = (codes: Codes): OrderStates =>
  Object.fromEntries(entriesOf(codes).map(([name, code]) => [code, states[name]]));

/** Turns status codes into filter options. */
export const statusChoices = (codes: Codes) =>
  entriesOf(codes).map(([name, key]) => ({ key, value: states[name].text }));

/** Status codes of reports, viewings and revisits. */
export const auditCodes = { pending: 0, passed: 1, rejected: 2, invalid: 3 } as const;
export const auditStates = byCode(auditCodes);

export const subscribeCodes = { ...auditCodes, withdrawing: 5, withdrawn: 6 } as const;
export const subscribeStates = byCode(subscribeCodes);

/** Status codes of draft contracts and sales. */
export const signSaleCodes = { ...auditCodes, withdrawing: 4, withdrawn: 5 } as const;
export const signSaleStates = byCode(signSaleCodes);

/** Status codes of withdrawals in the order filters of both channels (内渠, 外渠). */
export const channelWithdrawalCodes = { withdrawing: 8, withdrawn: 9 } as const;

const LAPSED = '超报备保护期';

/** Adds the backend's text to a status. In "审核通过·超报备保护期", the part after the dot is the `aside`. */
export function wordedState(
  states: OrderStates,
  { status, statusString }: { status?: number | null; statusString?: string | null },
): OrderState {
  const state = states[status ?? -1] ?? { color: TEXT_COLOR.TEXT_VVI_COLOR };
  const words = statusString ?? '';
  if (!words.includes(LAPSED) || !words.includes('·')) return { ...state, text: words };
  const [text, aside] = words.split('·');
  return { ...state, text: `${text}·`, aside };
}

/** Status codes of deals that have got no further than the subscription. `dealStates` has all codes. */
export const dealSubscriptionCodes = { pending: 1, passed: 2, rejected: 3 } as const;
export const dealStates: OrderStates = {
  [dealSubscriptionCodes.pending]: { ...states.pending, text: '认购待审核' },
  [dealSubscriptionCodes.passed]: { ...states.passed, text: '认购审核通过' },
  [dealSubscriptionCodes.rejected]: { ...states.rejected, text: '认购审核驳回' },
  4: { ...states.pending, text: '草网签待审核' },
  5: { ...states.passed, text: '草网签审核通过' },
  6: { ...states.rejected, text: '草网签审核驳回' },
  7: { ...states.pending, text: '成销待审核' },
  8: { ...states.passed, text: '成销审核通过' },
  9: { ...states.rejected, text: '成销审核驳回' },
  10: states.withdrawing,
  11: states.withdrawn,
  12: states.invalid,
};

export const dealState = (status: unknown): OrderState =>
  dealStates[Number(status)] ?? { text: '状态错误', color: TEXT_COLOR.TEXT_X_COLOR };

type Tags = Readonly<Record<number, { text: string; color: string; backgroundColor: string }>>;

const overTime = { text: '超保护期', ...rejected };
const takeLookTags: Tags = {
  [auditCodes.pending]: { text: '带看审核', ...pending },
  [auditCodes.passed]: { text: '带看通过', ...passed },
  [auditCodes.rejected]: { text: '带看驳回', ...rejected },
  [auditCodes.invalid]: { text: '带看无效', ...invalid },
};

/** Returns the tag beside an audited report's status: the status of its viewing, or "超保护期". */
export function takeLookTag(report: {
  status?: number | null;
  isOverTime?: boolean | null;
  takeLookStatus?: number | string | null;
  takeLookTime?: string | null;
}) {
  if (report.status === auditCodes.pending) return undefined;
  const code = Number.parseInt(String(report.takeLookStatus), 10);
  if (report.isOverTime && code !== auditCodes.pending && code !== auditCodes.passed) return overTime;
  return report.takeLookTime ? takeLookTags[code] : undefined;
}

/** Subscriptions' status codes in some lists. Unlike in `subscribeCodes`, 1 is rejected and 2 passed. */
export const viewingSubscriptionCodes = { pending: 0, passed: 2, rejected: 1, invalid: 3 } as const;

const subscribeTags: Tags = {
  [viewingSubscriptionCodes.pending]: { text: '认购审核', ...pending },
  [viewingSubscriptionCodes.rejected]: { text: '认购驳回', ...rejected },
  [viewingSubscriptionCodes.passed]: { text: '认购通过', ...passed },
  [viewingSubscriptionCodes.invalid]: { text: '认购无效', ...invalid },
};

/** Returns the tag beside an audited viewing's status: the status of its subscription, or "超保护期". */
export function subscribeTag(takeLook: {
  status?: number | null;
  isOverTime?: boolean | null;
  subscribeStatus?: number | null;
}) {
  const { status, isOverTime, subscribeStatus: code } = takeLook;
  if (status === auditCodes.pending) return undefined;
  if (isOverTime && code !== viewingSubscriptionCodes.pending && code !== viewingSubscriptionCodes.passed)
    return overTime;
  return subscribeTags[code ?? -1];
}

const partOf = <Look extends object, Part extends keyof Look>(
  looks: Readonly<Record<number, Look>>,
  part: Part,
): Record<number, Look[Part]> =>
  Object.fromEntries(Object.entries(looks).map(([code, look]) => [code, look[part]]));

export const showTakeLookStatus = codeTable('number', partOf(auditStates, 'text'), states.pending.text);

export const takeLookStatusColor = codeTable('number', partOf(auditStates, 'color'), pending.color);

/** @public */
export const showTakeLookSubscribeStatus = codeTable('number', partOf(subscribeTags, 'text'), undefined);

export const takeLookStatusSubscribeColor = codeTable(
  'number',
  partOf(subscribeTags, 'backgroundColor'),
  undefined,
);

/** @public */
export const takeLookStatusSubscribeTextColor = codeTable(
  'number',
  partOf(subscribeTags, 'color'),
  undefined,
);

export const dealSubscribeStatus = codeTable(
  'number',
  {
    [-1]: '无',
    [viewingSubscriptionCodes.pending]: '待审核',
    [viewingSubscriptionCodes.rejected]: '审核驳回',
    [viewingSubscriptionCodes.passed]: '审核通过',
    [viewingSubscriptionCodes.invalid]: '无效',
    4: '审核中',
    5: '退单中',
    6: '已退单',
  },
  '',
);

// Statements

export const settlementWayDesc = codeTable(
  'numericValue',
  { 1: '正常结佣', 2: '前置佣金结佣', 3: '垫佣', 4: '回款垫佣' },
  '暂无数据',
);

/** Whether the platform advances the commission. */
export const isAdvance = (settlementWay?: number) => [3, 4].includes(settlementWay ?? 0);

export const developersSettleTypeDesc = codeTable(
  'numericValue',
  { 1: '正常回款结算', 2: '前置佣金结算' },
  '暂无数据',
);

/** Says how a commission is split, by the code of the customer's source; '' for all other codes. */
export const judgeCustomResource = codeTable(
  'numericValue',
  { 101: '全员分账', 103: '流量池分账', 106: 'Zelvo新媒体分账' },
  '',
);
