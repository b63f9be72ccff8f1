/*
 * Turns order records into the rows and detail objects that the pages read. Rows and the details
 * of reports, viewings and subscriptions start from the shared report facts, then add the audit
 * result and their own fields. Later fields replace earlier ones, so the order inside each object
 * matters. The functions of orderRules decide which actions are offered, and orderStatus supplies
 * the codes, which differ between kinds of order. The records are only read here.
 */
import type { DealSubscribeDetail, DealTakeLookDetail } from '../src/data/customer/pool/types.ts';
import type {
  OperationListItem,
  OrderDetail,
  ReportDetail,
  SignSaleDetail,
  SubscribeDetail,
  TakeLookAgainRecord,
  TakeLookInfo,
} from '../src/data/estateOperation/types.ts';
import { roleMap } from '../src/utils/authority.ts';
import { maskPhones } from '../src/utils/RegularUtil.ts';
import type { Account } from './accounts.ts';
import {
  contactsOf,
  dealCode,
  draftOf,
  isOver,
  mayChangeAmounts,
  mayInvalidate,
  mayRecordSubscription,
  mayRecordTakeLook,
  mayRevisit,
  reportProtectedUntil,
  revisitsOf,
  saleOf,
  subscriptionsOf,
  takeLookOf,
  takeLookProtectedUntil,
} from './orderRules.ts';
import { auditCodes, signingCodes, statusTexts, viewingSubscriptionCodes } from './orderStatus.ts';
import {
  homeAt,
  type Order,
  type OrderChain,
  type Report,
  type Revisit,
  type Signing,
  type Subscription,
  type TakeLook,
} from './records/orders.ts';
import { dateTime } from './time.ts';

/** The current account and the records to read. */
export interface Reader {
  /**
   * Orders handed over with a reader must be the very objects of these records: orderRules
   * compares them by identity, as in takeLook.report === report, so a copy of a report would seem
   * to have no viewings.
   */
  records: OrderChain;
  account: Account;
}

/** The buyer's phone numbers, masked unless the account may see them in full. */
function phonesOf({ grants }: Account, { buyer: { phones } }: Report, place: 'List' | 'Detail') {
  const all = phones.join(',');
  // The masking permission wins: an account that has both permissions for the same place still
  // gets masked numbers. Lists and detail pages are checked separately.
  const seesAll =
    grants.has(`showCustomerPhone${place}`) && !grants.has(`desensitizationCustomerPhone${place}`);
  return seesAll ? all : maskPhones(all);
}

/** The status text. For a report, it also says if the protection expired without a viewing. */
export function wordingOf({ records }: Pick<Reader, 'records'>, { status }: Order, report?: Report) {
  // Any viewing, even a rejected one, prevents the suffix, because takeLookOf falls back to the
  // last viewing. A report without an end of protection never lapses, since isOver(null) is false.
  // Callers that pass no report get the plain status text.
  const hasLapsed = report && isOver(reportProtectedUntil(report)) && !takeLookOf(records, report);
  return statusTexts[status] + (hasLapsed ? '·超报备保护期' : '');
}

/**
 * Spread this after the report facts and take it from the order that the page is about, so that
 * the time and remark belong to the same audit as the status.
 */
const checkOf = ({ checkedAt, checkRemark }: Order): OrderDetail => ({ checkTime: checkedAt, checkRemark });

/** What most pages and cards show of an order and its report. */
function reportFacts(
  { records, account }: Reader,
  order: Report | TakeLook | Revisit | Subscription,
  report: Report,
  place: 'List' | 'Detail',
): Partial<OperationListItem & TakeLookInfo & SubscribeDetail> {
  const { estate, customer, buyer, store } = report;
  // While the order is in progress these are the people in charge now; afterwards contactsOf
  // returns the order itself, with the agent and staff stored in it.
  const { agent, onSite } = contactsOf(records, order, report);
  const phones = phonesOf(account, report, place);
  // The agency is the order's own, but the store and company are the report's. In a list,
  // customPhone is cut from the string after masking, so it can't reveal more than customPhoneAll
  // does.
  return {
    reportId: report.id,
    reportNum: report.number,
    createTime: report.createdAt,
    reportTime: report.createdAt,
    reportCreateTime: report.createdAt,
    expectArriveTime: report.expectedAt,
    remark: report.remark,
    newHouseId: estate.id,
    estateName: estate.name,
    estateAddress: estate.address,
    cooperativeCompanyName: order.agency.name,
    contactList: onSite
      .filter(({ role }) => role === roleMap.estateR)
      .map(({ account: { name, phone } }) => ({ contactName: name, contactPhone: phone })),
    customId: customer.id,
    customName: buyer.name,
    customSex: buyer.sex,
    customPhone: place === 'List' ? phones.split(',')[0] : phones,
    customPhoneAll: phones,
    userName: agent?.name ?? '',
    userPhone: agent?.phone ?? '',
    brandName: store.company.brand,
    companyName: store.company.name,
    storeName: store.name,
  };
}

const reportActions = (
  { records, account }: Reader,
  report: Report,
): Partial<OperationListItem & ReportDetail> => {
  const takeLook = takeLookOf(records, report);
  // isTakeLook and ableTakeLook can both be true: after a rejected viewing there is one to show,
  // and a new one may be recorded. Without a viewing the status is null, because 0 already means
  // pending.
  return {
    isTakeLook: mayRecordTakeLook(records, account, report),
    canInputTakeLook: false,
    ableTakeLook: Boolean(takeLook),
    takeLookId: takeLook?.id ?? '',
    takeLookTime: takeLook?.visitedAt ?? '',
    takeLookStatus: takeLook ? auditCodes[takeLook.status] : null,
  };
};

export const reportRow = (reader: Reader, report: Report): OperationListItem => ({
  ...reportFacts(reader, report, report, 'List'),
  ...checkOf(report),
  ...reportActions(reader, report),
  id: report.id,
  status: auditCodes[report.status],
});

export function reportDetail(reader: Reader, report: Report): ReportDetail {
  // Null for a report that hasn't passed its audit or whose estate has no protection time; the
  // page then gets isOverTime false and an empty end time.
  const protectedUntil = reportProtectedUntil(report);
  return {
    ...reportFacts(reader, report, report, 'Detail'),
    ...checkOf(report),
    ...reportActions(reader, report),
    id: report.id,
    status: auditCodes[report.status],
    statusString: wordingOf(reader, report, report),
    isOverTime: isOver(protectedUntil),
    protectEndTime: protectedUntil ? dateTime(protectedUntil) : '',
  };
}

/**
 * These codes swap two values of auditCodes: a passed subscription is 2 here and a rejected one 1,
 * so the two sets must not be mixed. The entries keep the order of the records, on which
 * takeLookActions relies.
 */
export const subscriptionEntries = ({ records }: Reader, takeLook: TakeLook) =>
  subscriptionsOf(records, takeLook).map(({ id, number, money, subscribedAt, status }) => ({
    subscribeId: id,
    subscribeNum: number,
    subscribeNo: number,
    money,
    subscribeTime: subscribedAt,
    subscribeStatus: viewingSubscriptionCodes[status],
    statusDec: statusTexts[status],
  }));

const takeLookActions = (
  reader: Reader,
  takeLook: TakeLook,
): Partial<OperationListItem & DealTakeLookDetail> => {
  const { records, account } = reader;
  const revisits = revisitsOf(records, takeLook).length;
  const entries = subscriptionEntries(reader, takeLook);
  // The status is that of the last subscription in the records. -1 stands for no subscription,
  // because 0 is the code for a pending one.
  return {
    newHouseSubscribeListVOS: entries,
    subscribeLists: entries,
    subscribeStatus: entries.at(-1)?.subscribeStatus ?? -1,
    isSubscribe: mayRecordSubscription(records, account, takeLook),
    canInputSubscribe: false,
    ableSubscribe: false,
    /** 1: the user can add a revisit, 2: they can't, but revisits exist, 3: neither. */
    takeLookAgain: mayRevisit(account, takeLook) ? 1 : revisits > 0 ? 2 : 3,
    takeLookAgainCount: revisits,
  };
};

export const takeLookRow = (reader: Reader, takeLook: TakeLook): OperationListItem => ({
  ...reportFacts(reader, takeLook, takeLook.report, 'List'),
  ...checkOf(takeLook),
  ...takeLookActions(reader, takeLook),
  id: takeLook.id,
  takeLookId: takeLook.id,
  takeLookTime: takeLook.visitedAt,
  status: auditCodes[takeLook.status],
});

export function takeLookDetail(reader: Reader, takeLook: TakeLook): TakeLookInfo {
  // Counts days from the visit, not from the audit, so a pending viewing already has an end time.
  // For a rejected one it is null.
  const protectedUntil = takeLookProtectedUntil(takeLook);
  return {
    ...reportFacts(reader, takeLook, takeLook.report, 'Detail'),
    ...checkOf(takeLook),
    ...takeLookActions(reader, takeLook),
    takeLookId: takeLook.id,
    status: auditCodes[takeLook.status],
    statusString: wordingOf(reader, takeLook),
    isOverTime: isOver(protectedUntil),
    protectEndTime: protectedUntil ? dateTime(protectedUntil) : '',
    takeLookTime: takeLook.visitedAt,
    urlList: takeLook.photos,
    ableEditor: mayInvalidate(reader.account, takeLook, takeLook.report),
  };
}

/**
 * createTime has to follow the report facts, which set it to the report's creation time. Both
 * flags need a pending revisit, but editFlag depends on whose report it is and accessCheck on a
 * permission.
 */
export const revisitRow = (reader: Reader, revisit: Revisit): TakeLookAgainRecord => ({
  ...reportFacts(reader, revisit, revisit.takeLook.report, 'List'),
  ...checkOf(revisit),
  id: revisit.id,
  takeLookId: revisit.takeLook.id,
  createTime: revisit.createdAt,
  takeLookTime: revisit.visitedAt,
  status: auditCodes[revisit.status],
  fileList: revisit.photos,
  editFlag: mayInvalidate(reader.account, revisit, revisit.takeLook.report),
  accessCheck: revisit.status === 'pending' && reader.account.grants.has('estateOperationCheckTookLookBtn'),
});

/**
 * Leaves out the id, since a signing's row needs its own. The commission is the raw amount, which
 * subscriptionDetail replaces with null while it is still to be entered.
 */
const subscriptionFacts = ({ takeLook, number, subscribedAt, money, commission }: Subscription) =>
  ({
    takeLookId: takeLook.id,
    subscribeNum: number,
    subscribeNo: number,
    subscribeTime: subscribedAt,
    money,
    commission,
  }) satisfies Partial<OperationListItem & DealSubscribeDetail>;

/**
 * Here createTime remains the report's creation time; the subscription's own time is in
 * subscribeTime.
 */
export const subscriptionRow = (reader: Reader, subscription: Subscription): OperationListItem => ({
  ...reportFacts(reader, subscription, subscription.takeLook.report, 'List'),
  ...checkOf(subscription),
  ...subscriptionFacts(subscription),
  id: subscription.id,
  status: auditCodes[subscription.status],
});

/** A subscription with its deal's latest status. */
export const dealRow = (reader: Reader, subscription: Subscription): OperationListItem => {
  const { records } = reader;
  // Looks for a sale first, then a draft, in the same order as dealCode, so the audit time and
  // remark belong to the order whose status is shown.
  const latest = saleOf(records, subscription) ?? draftOf(records, subscription) ?? subscription;
  // The id stays that of the subscription, whatever step the deal has reached. A passed
  // subscription without a draft gets status 2 here, not the 1 of subscriptionRow, and a passed
  // sale gets 8.
  return {
    ...subscriptionRow(reader, subscription),
    ...checkOf(latest),
    status: dealCode(records, subscription),
  };
};

/**
 * The signing's id replaces the subscription's, which moves to subscribeId. The contacts still
 * come from the subscription. The codes are those of signings, where 5 means withdrawn, while in a
 * subscription's row 5 means withdrawing.
 */
export const signingRow = (
  reader: Reader,
  signing: Signing,
  timeKey: 'draftTime' | 'finishedSaleTime',
): OperationListItem => ({
  ...subscriptionRow(reader, signing.subscription),
  ...checkOf(signing),
  id: signing.id,
  subscribeId: signing.subscription.id,
  [timeKey]: signing.createdAt,
  status: signingCodes[signing.status],
});

export function roomText({ room }: Pick<Subscription, 'room'>) {
  // Floor and room number are joined without a separator, so the number from homeAt must not
  // repeat the floor: floor 12 with room "1201" has to give "12" and "01", or the text would say
  // 121201.
  const { block, blockCell, floor, roomNumber } = homeAt(room);
  return `${block}幢${blockCell}单元${floor}${roomNumber}室`;
}

export function subscriptionDetail(reader: Reader, subscription: Subscription): SubscribeDetail {
  // Zero counts as not yet entered only while the subscription is pending. Once it has passed, a
  // deal prize of 0 is shown as 0, and a pending amount other than 0 is shown as it is.
  const { room, buildingArea, remark, commissionAgreement, status } = subscription;
  /** Null while an auditor still has to enter the amount. */
  const audited = (amount: number) => (status === 'pending' && amount === 0 ? null : amount);
  // The room's fields are passed on as stored, for example "1202" on floor 12, while roomInfo has
  // the uniform text. The audited commission must come after subscriptionFacts, or the raw 0 would
  // remain. A draft of any status, even a rejected one, sets isSign.
  return {
    ...reportFacts(reader, subscription, subscription.takeLook.report, 'Detail'),
    ...checkOf(subscription),
    ...subscriptionFacts(subscription),
    ...room,
    id: subscription.id,
    status: auditCodes[subscription.status],
    statusString: wordingOf(reader, subscription),
    signId: draftOf(reader.records, subscription)?.id ?? '',
    roomInfo: roomText(subscription),
    buildingArea,
    commission: audited(subscription.commission),
    companyIncome: audited(subscription.companyIncome),
    dealPrize: audited(subscription.dealPrize),
    payment: audited(subscription.payment),
    remark,
    commissionAgreement,
    subscribeArray: subscription.agreementPhotos,
    customIdArray: subscription.identityPhotos,
    paymentVoucherArray: subscription.voucherPhotos,
    isSign: Boolean(draftOf(reader.records, subscription)),
    canEditSubscribe: mayChangeAmounts(reader.records, reader.account, subscription),
  };
}

/** The details of a draft contract or a sale. */
export function signingDetail(reader: Reader, signing: Signing): SignSaleDetail {
  const { records } = reader;
  const { subscription } = signing;
  const { estate } = subscription.takeLook.report;
  // The sale is looked up through the subscription, because the given signing may be the draft.
  // That way a draft's page also shows the sale's id and papers.
  const sale = saleOf(records, subscription);
  // The amounts come from the subscription, so a draft and its sale can't show different ones. The
  // contracts are the draft's; if there is none, those of the given signing are used.
  return {
    ...checkOf(signing),
    status: signingCodes[signing.status],
    statusString: wordingOf(reader, signing),
    sellId: sale?.id ?? '',
    newHouseName: estate.name,
    cooperativeCompanyName: signing.agency.name,
    roomInfo: roomText(subscription),
    area: subscription.buildingArea,
    commission: subscription.commission,
    companyIncome: subscription.companyIncome,
    signAmount: subscription.money,
    dealPrize: subscription.dealPrize,
    invoice: Number(signing.isInvoiced),
    payment: subscription.payment,
    initialInfoArr: (draftOf(records, subscription) ?? signing).contracts,
    sellVO: { fileList: sale?.papers ?? [] },
    isSell: Boolean(sale),
  };
}
