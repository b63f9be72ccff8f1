/*
 * Records subscriptions of homes, has them audited, and later changes their room and amounts while
 * logging what changed; it also serves follow-up notes and the details of draft contracts and
 * sales. Form fields arrive unchecked: roomPart and amount each parse one field, read applies such
 * a parser to a list of keys, and homeOf builds the part common to recording and auditing.
 * Wherever a room is set, requireFree runs before anything is stored. New orders go through
 * addOrder and audit results through decide, with 1 for passed, 2 for failed and 3 for invalid.
 */
import { randomUUID } from 'node:crypto';
import { followerOf } from '../access.ts';
import { ApiError, type Call, type EndpointTable, paginate, requireGrant } from '../endpoint.ts';
import { addOrder, decide, findOrder, requirePhotos } from '../orderAudit.ts';
import { roomText, signingDetail, subscriptionDetail } from '../orderResponses.ts';
import { dealCode, mayChangeAmounts, mayInvalidate, mayRecordSubscription } from '../orderRules.ts';
import {
  type DealAmounts,
  isSameHome,
  newOrder,
  orderNumber,
  presentAt,
  type Room,
  type Signing,
  type Subscription,
} from '../records/orders.ts';
import { noteChange } from '../records/subscriptionChanges.ts';
import { roleName } from '../roles.ts';
import { dateTime } from '../time.ts';

/**
 * The labels appear in error messages and in the change log. The keys also define which room
 * fields can be read and changed, and the Record type demands a label for every field of Room.
 */
const roomLabels: Record<keyof Room, string> = {
  block: '楼栋',
  blockCell: '单元',
  floor: '楼层',
  roomNumber: '房间号',
};

/**
 * Works like roomLabels for the numeric fields. buildingArea is added because it is parsed and
 * changed in the same way as the amounts.
 */
const amountLabels: Record<keyof DealAmounts | 'buildingArea', string> = {
  buildingArea: '建筑面积',
  money: '认购金额',
  payment: '供应商打款',
  commission: '成交佣金',
  companyIncome: '公司收入',
  dealPrize: '成交奖',
};

type RoomKey = keyof typeof roomLabels;
type AmountKey = keyof typeof amountLabels;
/**
 * Object.keys is typed as string[], so the cast is needed; it holds because the table has exactly
 * these keys.
 */
const roomKeys = Object.keys(roomLabels) as RoomKey[];
const amountKeys = Object.keys(amountLabels) as AmountKey[];

/**
 * Accepts letters and digits only: "12A" passes, "12-1" fails. A missing part becomes an empty
 * text and is refused too.
 */
function roomPart(key: RoomKey, sent: unknown) {
  const text = String(sent ?? '');
  if (!/^[A-Za-z0-9]+$/.test(text)) throw new ApiError(`请正确填写${roomLabels[key]}`);
  return text;
}

/**
 * Allows no sign, no leading zeros and at most two decimals: "0", "12.5" and "12." pass, while
 * "012", "1.234" and "-5" fail. A missing value is refused, so a zero must be sent explicitly.
 */
function amount(key: AmountKey, sent: unknown) {
  const text = String(sent ?? '');
  if (!/^(0|[1-9]\d*)(\.\d{0,2})?$/.test(text)) throw new ApiError(`请正确填写${amountLabels[key]}`);
  return Number(text);
}

/**
 * Builds an object with exactly the given keys and stops at the first field that the parser
 * refuses.
 */
const read = <Key extends string, Value>(
  keys: readonly Key[],
  body: Record<string, unknown>,
  parse: (key: Key, sent: unknown) => Value,
) => Object.fromEntries(keys.map((key) => [key, parse(key, body[key])])) as Record<Key, Value>;

/** Reads the fields that the agent's and the auditor's forms share. */
function homeOf({ body }: Call) {
  if (!body.subscribeTime) throw new ApiError('请选择认购时间');
  const attachments: { path: string; type: number }[] = body.attachmentList ?? [];
  // All files come in one list and are told apart by type: 0 for the agreement, 1 for identity
  // papers, 2 for payment vouchers. The name goes into the message for that group.
  const photos = (type: number, name: string) =>
    requirePhotos(
      attachments.filter((file) => file.type === type).map(({ path }) => path),
      `请上传${name}`,
    );
  return {
    room: read(roomKeys, body, roomPart),
    ...read(['buildingArea', 'money'], body, amount),
    subscribedAt: String(body.subscribeTime),
    agreementPhotos: photos(0, '认购书'),
    identityPhotos: photos(1, '客户证件'),
    voucherPhotos: photos(2, '交款凭证'),
  };
}

/** Throws if the home is taken by another subscription that has passed and wasn't withdrawn. */
function requireFree({ records }: Call, home: Pick<Subscription, 'takeLook' | 'room'>, own?: Subscription) {
  // A subscription being withdrawn still holds its home, but one awaiting audit doesn't, so
  // several can be recorded for the same home until one passes. The subscription being checked is
  // left out, as it would otherwise collide with itself.
  const isTaken = records.subscriptions.some(
    (other) =>
      other !== own &&
      (other.status === 'passed' || other.status === 'withdrawing') &&
      other.takeLook.report.estate === home.takeLook.report.estate &&
      isSameHome(other.room, home.room),
  );
  if (isTaken) throw new ApiError(`${roomText(home)}已被认购`);
}

/**
 * The callback tells findOrder how to get from this kind of order to its report; findSigning does
 * the same by way of the subscription.
 */
const findSubscription = (call: Call, id?: string) =>
  findOrder(call, call.records.subscriptions, id, ({ takeLook }) => takeLook.report);

const findSigning = (call: Call, signings: Signing[], id?: string) =>
  findOrder(call, signings, id, ({ subscription }) => subscription.takeLook.report);

/** Turns "blockCell" into "changeBlockCell". */
const changeKey = (key: string) => `change${key.charAt(0).toUpperCase()}${key.slice(1)}`;

/** Applies the sent changes to the subscription, all or none, and logs them. */
function changeSubscription(call: Call, subscription: Subscription) {
  const { body, account } = call;
  // Undefined and null mean that the field stays as it is. An empty text counts as sent and is
  // then refused by the parser.
  const isSent = (key: string) => body[changeKey(key)] !== undefined && body[changeKey(key)] !== null;
  // Only collects the changes. The old value has to be read here, before the subscription is
  // overwritten further down.
  const room = roomKeys.filter(isSent).map((key) => {
    const value = roomPart(key, body[changeKey(key)]);
    return { key, value, old: subscription.room[key], label: roomLabels[key] };
  });
  const amounts = amountKeys.filter(isSent).map((key) => {
    const value = amount(key, body[changeKey(key)]);
    return { key, value, old: subscription[key], label: amountLabels[key] };
  });
  const changed = Object.fromEntries(room.map(({ key, value }) => [key, value]));
  // Checks the room as it would be after the change: if only the room number is sent, block, unit
  // and floor come from the current room. The spreads make copies, so the subscription is
  // untouched if this throws.
  requireFree(call, { ...subscription, room: { ...subscription.room, ...changed } }, subscription);
  // Fields sent with their current value are left out of the log.
  const changes = [...room, ...amounts].filter(({ value, old }) => value !== old);
  // Writing starts only here, after every field has been parsed and the home found free, which is
  // what makes the change all or nothing.
  Object.assign(subscription.room, changed);
  for (const { key, value } of amounts) subscription[key] = value;
  noteChange(subscription, account, changes);
}

/** Subscriptions, with their draft contracts and sales. */
export const subscriptionEndpoints: EndpointTable = {
  'GET /subscribe/detail/v2': (call) => subscriptionDetail(call, findSubscription(call, call.query.id)),
  'GET /subscribe/detail/agent': (call) => {
    const subscription = findSubscription(call, call.query.id);
    // Stands after the spread so that this code takes precedence over a status from the shared
    // detail.
    return { ...subscriptionDetail(call, subscription), status: dealCode(call.records, subscription) };
  },
  'GET /custom/sign/detail': (call) =>
    signingDetail(call, findSigning(call, call.records.draftSignings, call.query.signId)),
  'GET /custom/sell/detail': (call) =>
    signingDetail(call, findSigning(call, call.records.sales, call.query.sellId)),

  'POST /subscribe/save': (call) => {
    requireGrant(call, 'estateOperationAddSubscribeBtn');
    const { records, account, body } = call;
    const takeLook = findOrder(call, records.takeLooks, body.takeLookId, ({ report }) => report);
    if (!mayRecordSubscription(records, account, takeLook)) throw new ApiError('该带看单不能录认购');
    const home = homeOf(call);
    // No own subscription is passed, since the new one isn't in the records yet.
    requireFree(call, { ...home, takeLook });
    const { report } = takeLook;
    const order = newOrder(presentAt(report.estate, followerOf(report) ?? account));
    // The commission fields start at 0 and the agreement text empty, because checkSuccess fills
    // them in from the auditor's form. The running number is one more than the subscriptions
    // stored so far.
    addOrder(call, records.subscriptions, {
      ...order,
      ...home,
      takeLook,
      number: orderNumber('RG', order.createdAt, records.subscriptions.length + 1),
      commission: 0,
      companyIncome: 0,
      dealPrize: 0,
      payment: 0,
      remark: '',
      commissionAgreement: '',
      changes: [],
      returns: [],
      notes: [],
    });
  },
  'POST /subscribe/checkSuccess': (call) => {
    requireGrant(call, 'estateOperationCheckSubscribeBtn');
    const { body } = call;
    const subscription = findSubscription(call, body.id);
    // The auditor's form sends the home data again, so room, area, price and photos may differ
    // from what the agent recorded.
    const audited = {
      ...homeOf(call),
      ...read(['payment', 'commission', 'companyIncome', 'dealPrize'], body, amount),
      remark: body.remark ?? '',
      commissionAgreement: body.commissionAgreement ?? '',
    };
    // Uses the auditor's room, not the recorded one, because that is the home the subscription
    // will hold once passed.
    requireFree(call, { ...subscription, ...audited }, subscription);
    // Comes before the data are written, so if the decision is refused with an error, the
    // subscription keeps its recorded values.
    decide(call, subscription, 1);
    Object.assign(subscription, audited);
  },
  'POST /subscribe/checkFail': (call) => {
    requireGrant(call, 'estateOperationCheckSubscribeBtn');
    decide(call, findSubscription(call, call.body.id), 2, call.body.checkRemark);
  },
  'POST /subscribe/editInvalid': (call) => {
    const subscription = findSubscription(call, call.query.id);
    if (!mayInvalidate(call.account, subscription, subscription.takeLook.report))
      throw new ApiError('该认购单不能无效');
    decide(call, subscription, 3);
  },

  'POST /estateOperation/addSubscribeLog': (call) => {
    const subscription = findSubscription(call, call.body.id);
    // This check covers room changes too, since changeSubscription applies both kinds from the
    // same request.
    if (!mayChangeAmounts(call.records, call.account, subscription))
      throw new ApiError('该认购单不能修改金额');
    changeSubscription(call, subscription);
  },
  'POST /estateOperation/getSubscribeLog': (call) =>
    findSubscription(call, call.body.subscribeId).changes.map(({ id, time, account, texts }) => ({
      id,
      createTime: time,
      createBy: account.name,
      changeLogList: texts,
    })),

  'POST /operation/followInfo': (call) =>
    paginate(findSubscription(call, call.body.sourceId).notes, call.body, ({ id, time, account, memo }) => ({
      id,
      time,
      memo,
      userId: account.userId,
      userName: account.name,
      roleName: roleName(account.role),
      status: 2,
      cellPhone: account.phone,
    })),
  'POST /operation/addFollowInfo': (call) => {
    requireGrant(call, 'estateOperationCreateFollowInfoBtn');
    const { sourceId, memo } = call.body;
    if (!memo) throw new ApiError('请输入详细跟进内容');
    // Added at the front, so the follow-up list begins with the latest note.
    findSubscription(call, sourceId).notes.unshift({
      id: randomUUID(),
      time: dateTime(Date.now()),
      account: call.account,
      memo,
    });
  },
};
