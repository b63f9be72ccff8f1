import { codeTable } from './codeTable';
import { statusColors } from './statusColors';
import { TEXT_COLOR } from './ThemeTokens';

const { pending, passed, rejected, invalid } = statusColors;

/** What an order's status looks like in lists and on pages. */
export interface OrderState {
  text: string;
  color: string;
  /** Told in grey behind the text. */
  aside?: string;
  /** How the order has ended, if it has. */
  end?: 'rejected' | 'invalid' | 'withdrawing' | 'withdrawn';
}

type OrderStates = Readonly<Record<number, OrderState>>;

const passedState = { text: '审核通过', color: passed.color };
const pendingState = { text: '待审核', color: pending.color };
const rejectedState = { text: '驳回', color: rejected.color, end: 'rejected' } as const;
const invalidState = { text: '无效', color: TEXT_COLOR.TEXT_X_COLOR, end: 'invalid' } as const;
const withdrawingState = { text: '退单中', color: '#F5A623', end: 'withdrawing' } as const;
const withdrawnState = { text: '已退单', color: TEXT_COLOR.TEXT_X_COLOR, end: 'withdrawn' } as const;

/** Of reports, viewings and revisits. */
export const auditStates: OrderStates = [pendingState, passedState, rejectedState, invalidState];

export const subscribeStates: OrderStates = { ...auditStates, 5: withdrawingState, 6: withdrawnState };

/** Of draft signings and sales. */
export const signSaleStates: OrderStates = { ...auditStates, 4: withdrawingState, 5: withdrawnState };

const LAPSED = '超报备保护期';

/** A state in the backend's own words, which may add that the report's protection has run out. */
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

/** Of a subscription whose deal is followed to its sale. The codes begin with 1. */
export const dealStates: readonly OrderState[] = [
  ...['认购', '草网签', '成销'].flatMap((stage) => [
    { ...pendingState, text: `${stage}待审核` },
    { ...passedState, text: `${stage}审核通过` },
    { ...rejectedState, text: `${stage}审核驳回` },
  ]),
  withdrawingState,
  withdrawnState,
  invalidState,
];

export const dealState = (status: unknown): OrderState =>
  dealStates[Number(status) - 1] ?? { text: '状态错误', color: TEXT_COLOR.TEXT_X_COLOR };

const overTime = { text: '超保护期', ...rejected };
const takeLookTags = [
  { text: '带看审核', ...pending },
  { text: '带看通过', ...passed },
  { text: '带看驳回', ...rejected },
  { text: '带看无效', ...invalid },
];

/** What has become of an audited report: the tag beside its status. */
export function takeLookTag(report: {
  status?: number | null;
  isOverTime?: boolean | null;
  takeLookStatus?: number | string | null;
  takeLookTime?: string | null;
}) {
  if (report.status === 0) return undefined;
  const code = Number.parseInt(String(report.takeLookStatus), 10);
  if (report.isOverTime && code !== 0 && code !== 1) return overTime;
  return report.takeLookTime ? takeLookTags[code] : undefined;
}

/** What has become of an audited viewing: the tag beside its status. */
export function subscribeTag(takeLook: {
  status?: number | null;
  isOverTime?: boolean | null;
  subscribeStatus?: number | null;
}) {
  const { status, isOverTime, subscribeStatus: code } = takeLook;
  if (status === 0) return undefined;
  if (isOverTime && code !== 0 && code !== 2) return overTime;
  const text = showTakeLookSubscribeStatus(code);
  return text
    ? {
        text,
        color: takeLookStatusSubscribeTextColor(code),
        backgroundColor: takeLookStatusSubscribeColor(code),
      }
    : undefined;
}

// Audit status of reports, take-looks and revisits: 1 is passed, 2 is rejected.

export const showTakeLookStatus = codeTable('number', ['待审核', '审核通过', '驳回', '无效'], '待审核');

export const takeLookStatusColor = codeTable(
  'number',
  [pending.color, passed.color, rejected.color, TEXT_COLOR.TEXT_X_COLOR],
  pending.color,
);

// Subscription status: here 1 is rejected and 2 is passed. Codes without an entry have no tag.

export const showTakeLookSubscribeStatus = codeTable(
  'number',
  ['认购审核', '认购驳回', '认购通过', '认购无效'],
  undefined,
);

const subscribeTags = [pending, rejected, passed, invalid];

export const takeLookStatusSubscribeColor = codeTable(
  'number',
  subscribeTags.map((tag) => tag.backgroundColor),
  undefined,
);

export const takeLookStatusSubscribeTextColor = codeTable(
  'number',
  subscribeTags.map((tag) => tag.color),
  undefined,
);

export const dealSubscribeStatus = codeTable(
  'number',
  {
    [-1]: '无',
    0: '待审核',
    1: '审核驳回',
    2: '审核通过',
    3: '无效',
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

/** The platform advances the store's commission. */
export const isAdvance = (settlementWay?: number) => [3, 4].includes(Number(settlementWay));

export const developersSettleTypeDesc = codeTable(
  'numericValue',
  { 1: '正常回款结算', 2: '前置佣金结算' },
  '暂无数据',
);

/** Empty when the line's commission is not split. */
export const judgeCustomResource = codeTable(
  'numericValue',
  { 101: '全员分账', 103: '流量池分账', 106: 'Zelvo新媒体分账' },
  '',
);
