import { codeTable } from './codeTable';
import { statusColors } from './statusColors';

const { pending, passed, rejected, invalid } = statusColors;

// Audit status of reports, take-looks and revisits: 1 is passed, 2 is rejected.

export const showTakeLookStatus = codeTable('number', ['待审核', '审核通过', '驳回', '无效'], '待审核');

export const takeLookStatusColor = codeTable(
  'number',
  [pending.color, passed.color, rejected.color, '#CCCCCC'],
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
