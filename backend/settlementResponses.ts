/*
 * Builds the plain objects that the screens show for sales, developer statements and store
 * statements. Small builders for shared facts are spread into rows and details, and fields written
 * after a spread replace those from it, so their order matters. Remaining amounts are computed
 * from the settled statements on each call, while current amounts come from the statement's own
 * lines. The reader's account decides whether buyers' phone numbers are masked. The functions read
 * the records and don't change them.
 */
import type {
  CombinableStateMent,
  CombinationLine,
  InvoiceCompany as InvoiceData,
  SellOrder,
} from '../src/data/stateMent/sales.ts';
import type {
  CombinationOrder,
  HouseStateMentDetail,
  ShopStateMentDetail,
  StateMentRecord,
} from '../src/data/stateMent/types.ts';
import { differenceOf, sumOf } from '../src/utils/amounts.ts';
import { maskPhones } from '../src/utils/RegularUtil.ts';
import type { Account } from './accounts.ts';
import type { Call } from './endpoint.ts';
import { roomText } from './orderResponses.ts';
import type { Estate } from './records/estates.ts';
import { isReturned } from './records/homeReturns.ts';
import type { Signing } from './records/orders.ts';
import {
  type HouseStatement,
  houseStatus,
  type InvoiceCompany,
  type Settlements,
  type SettlementWay,
  type ShopPart,
  type ShopStatement,
  type StatementLine,
  shopStatus,
  stepsOf,
  storeTermsOf,
} from './records/settlements.ts';
import { balanceOf, canBeWithdrawn, editorsOf, remainingTotal, shopTotal } from './settlementRules.ts';

/**
 * The `Record` type makes the compiler demand a text when a way is added.
 */
const wayTexts: Record<SettlementWay, string> = {
  1: '正常结佣',
  2: '前置佣金结佣',
  3: '垫佣',
  4: '回款垫佣',
};

/** 1: the developer pays after the sale, 2: in advance. */
export const developersSettleType = ({ look }: Estate) => (look % 3 === 0 ? 2 : 1);

/** Who shares the store's commission. 101: all staff, 103: the traffic pool, 106: new media, 0: nobody. */
const sourceOf = ({ subscription }: Signing) => {
  // The first match wins: a number ending in 0035 gives 101 although 35 is also divisible by 7,
  // 0077 gives 103, 0022 gives 106 and 0001 gives 0.
  const number = Number(subscription.number.slice(-4));
  return number % 5 === 0 ? 101 : number % 7 === 0 ? 103 : number % 11 === 0 ? 106 : 0;
};

/**
 * The part of the store's commission that is shared if `sourceOf` isn't 0.
 */
const SHARE = 0.2;

/**
 * Splits a commission of 1000 into 200 and 800 if it is shared, else into 0 and 1000. The second
 * amount is the difference to the first, so that both add up to the commission. A debt is split
 * the same way: -500 becomes -100 and -400.
 */
function splitOf({ sale, commission }: StatementLine): CombinationLine {
  const accountCommission = sourceOf(sale) ? sumOf([commission * SHARE]) : 0;
  return { accountCommission, currentStoreCommission: differenceOf(commission, accountCommission) };
}

/**
 * Lists and details have separate grants, so the same reader may see full numbers in one and
 * masked ones in the other. Several phones are joined before masking.
 */
const phonesFor = ({ grants }: Account, { subscription }: Signing, place: 'List' | 'Detail') => {
  const phones = subscription.takeLook.report.buyer.phones.join(',');
  return grants.has(`showCustomerPhone${place}`) ? phones : maskPhones(phones);
};

/** Marks returned homes at the start of the text, because the app truncates long names. */
const markReturned = (sales: Signing[], text: string) =>
  `${sales.some(({ subscription }) => isReturned(subscription)) ? '【已退单】' : ''}${text}`;

/**
 * Names an estate once even if several of its homes are included. One returned home is enough to
 * mark the whole text.
 */
export const estatesOf = (sales: Signing[]) => {
  const names = new Set(sales.map(({ subscription }) => subscription.takeLook.report.estate.name));
  return markReturned(sales, [...names].join('、'));
};

/**
 * The fields common to developer and store statements. The agency is taken from the sale and not
 * from the estate, so that binding the estate to a new agency doesn't alter earlier sales.
 */
const saleFacts = (sale: Signing): SellOrder => {
  const { subscription } = sale;
  const { estate, buyer, number } = subscription.takeLook.report;
  return {
    sellId: sale.id,
    reportNo: number,
    subscribeNum: subscription.number,
    houseId: estate.id,
    houseName: estatesOf([sale]),
    houseAddress: estate.address,
    cooperativeCompanyId: sale.agency.id,
    cooperativeCompanyName: sale.agency.name,
    customName: buyer.name,
    gmv: subscription.money,
  };
};

/**
 * What is left of the sale now. Lines of passed statements are deducted, those of pending or
 * rejected ones aren't: with a commission of 1000 and a line of 400, the balance is 1000 while the
 * statement is pending and 600 once it has passed. It is negative if a settled home was returned.
 */
const balances = (settlements: Settlements, sale: Signing): Partial<SellOrder> => {
  const { commission, companyIncome, dealPrize } = balanceOf(settlements, sale);
  return {
    balanceCommission: commission,
    balanceCompanyCommission: companyIncome,
    balanceDealPrize: dealPrize,
  };
};

/**
 * `commission` is that of the whole deal here. The amount on a statement is in
 * `currentCommission`.
 */
const houseFacts = (sale: Signing): SellOrder => ({
  ...saleFacts(sale),
  developersSettleType: developersSettleType(sale.subscription.takeLook.report.estate),
  sellTime: sale.createdAt,
  roomInfo: roomText(sale.subscription),
  commission: sale.subscription.commission,
  businessCustomResource: sourceOf(sale),
});

/**
 * Looks the way up in the store's terms, whereas a store's statement carries its own `terms`. The
 * two can differ after the terms have changed.
 */
export const wayOf = (settlements: Settlements, { subscription }: Signing) =>
  storeTermsOf(settlements, subscription.takeLook.report.store).way;

/** A sale that can be settled. The form starts with its remaining amounts. */
export function saleRow({ records, account }: Call, sale: Signing): SellOrder {
  const { agent, takeLook } = sale.subscription;
  // Prefills the current amounts with the balances, so submitting the row unchanged settles all
  // that is left. The total comes from `remainingTotal` and not from these three amounts, because
  // a line's total may exceed their sum.
  const left = balanceOf(records, sale);
  return {
    ...houseFacts(sale),
    ...balances(records, sale),
    customPhone: phonesFor(account, sale, 'List'),
    agentName: agent.name,
    agentPhone: agent.phone,
    storeName: takeLook.report.store.name,
    areaInfo: sale.subscription.buildingArea,
    settlementWay: wayOf(records, sale),
    currentCommission: left.commission,
    currentCompanyCommission: left.companyIncome,
    currentDealPrize: left.dealPrize,
    currentSettlementPrice: remainingTotal(records, sale),
  };
}

/**
 * Relies on the numeric order of the statuses: passed, invoiced, booked, with pending, rejected
 * and invalid below them. `isSettled` depends on the same order.
 */
const auditFlow = ({ status }: HouseStatement): StateMentRecord['settlementAuditFlow'] => ({
  operatorAuditPass: status >= houseStatus.passed,
  financeAuditInvoicePass: status >= houseStatus.invoiced,
  financeAuditEnterPass: status >= houseStatus.booked,
});

/** Contact for questions about the statement. */
function contactOf(
  accounts: Account[],
  statement: HouseStatement,
  reader: Account,
): Partial<HouseStateMentDetail> {
  // The first editor's phone is shown. After the author has left, the other editors take over, and
  // a reader among them counts as responsible.
  const editors = editorsOf(accounts, statement);
  return { settlementPhone: editors[0]?.phone ?? '', currentUserOrder: editors.includes(reader) };
}

/**
 * Adds up what the developer pays. For the store's share, see `shopTotal`.
 */
const totalOf = (lines: StatementLine[]) => sumOf(lines.map(({ total }) => total));

/**
 * The report number and the agency are those of the first line and stay undefined if there is
 * none, whereas the name and the amount cover all lines.
 */
export const houseStatementRow = (statement: HouseStatement): StateMentRecord => ({
  settlementId: statement.id,
  settlementNo: statement.number,
  reportNo: statement.lines[0]?.sale.subscription.takeLook.report.number,
  houseName: estatesOf(statement.lines.map(({ sale }) => sale)),
  address: statement.estate.address,
  cooperativeCompanyName: statement.lines[0]?.sale.agency.name,
  developersSettleType: developersSettleType(statement.estate),
  settlementCommission: totalOf(statement.lines),
  status: statement.status,
  rejectReason: statement.rejections[0]?.text ?? '',
  settlementAuditFlow: auditFlow(statement),
});

/**
 * The statement's own `houseName` has no mark for returned homes, because the entries of the list
 * carry it. In an entry, the balances tell what is left of the sale now, and the current amounts
 * what this statement settles.
 */
export function houseStatementDetail(
  { records, account }: Call,
  statement: HouseStatement,
): HouseStateMentDetail {
  const { estate, lines, rejections } = statement;
  // May be undefined, hence the checks on `first` below.
  const [first] = lines;
  return {
    settlementId: statement.id,
    settlementNo: statement.number,
    settlementStatus: statement.status,
    settlementAuditFlow: auditFlow(statement),
    rejectCount: rejections.length,
    rejectReason: rejections[0]?.text ?? '',
    rejectTime: rejections[0]?.time ?? '',
    houseId: estate.id,
    houseName: estate.name,
    houseAddress: estate.address,
    totalCommission: totalOf(lines),
    reconciliationTime: statement.bookedAt,
    ...contactOf(records.accounts, statement, account),
    cooperativeCompanyId: first?.sale.agency.id,
    developersSettleType: developersSettleType(estate),
    settlementWay: first && wayOf(records, first.sale),
    list: lines.map((line) => ({
      ...houseFacts(line.sale),
      // A returned home is marked, such as "【已退单】3幢1单元502室".
      roomInfo: markReturned([line.sale], roomText(line.sale.subscription)),
      ...balances(records, line.sale),
      ...splitOf(line),
      area: line.sale.subscription.buildingArea,
      currentCommission: line.commission,
      currentCompanyCommission: line.companyIncome,
      currentDealPrize: line.dealPrize,
      totalCommission: line.total,
    })),
  };
}

/**
 * Describes one sale on a store's statement. The numbers come from the part: `combinationNo` is
 * the part's own number, which differs from the number of the combination it belongs to, and
 * `settlementNo` is that of the developer's statement behind it. `combinableRow` spreads the
 * result over `shopFacts`, so a field of the same name wins here: `commission`, for instance,
 * becomes that of the whole deal.
 */
function shopLine(
  { records, account }: Call,
  { terms }: ShopStatement,
  { number, statement, line }: ShopPart,
): CombinationLine & { settlementNo: string } {
  const { sale } = line;
  const { agent, subscribedAt, buildingArea, room, commission } = sale.subscription;
  // The shared amount goes into three fields below, whatever the source is.
  const split = splitOf(line);
  return {
    ...saleFacts(sale),
    ...balances(records, sale),
    ...split,
    qyCommission: split.accountCommission,
    flowPoolCommission: split.accountCommission,
    combinationNo: number,
    settlementNo: statement.number,
    customPhone: phonesFor(account, sale, 'Detail'),
    agentName: agent.name,
    agentPhone: agent.phone,
    storeName: terms.store.name,
    subscribeTime: subscribedAt,
    sellCheckTime: sale.createdAt,
    roomInfo: [room.block, room.blockCell, room.floor, room.roomNumber].join('-'),
    roomArea: buildingArea,
    refId: terms.channel,
    businessCustomSource: sourceOf(sale),
    reconciliationTime: statement.bookedAt,
    ...contactOf(records.accounts, statement, account),
    commission,
    currentCommission: line.commission,
    companyCommission: line.companyIncome,
    currentDealPrize: line.dealPrize,
    totalCommission: shopTotal(line),
    amountPrice: shopTotal(line),
  };
}

/**
 * One type for both kinds of rows, so that `shopFacts` can serve lists of statements and lists of
 * combinable ones.
 */
type ShopFacts = CombinableStateMent & CombinationOrder;

/**
 * Sums up all parts, so debts lower the amounts: 2000 and -2000 give 0. The platform's income is
 * listed separately and isn't in the total: a commission of 1000, a prize of 200 and an income of
 * 300 make a total of 1200.
 */
function shopFacts({ id, number, terms, parts, isCombination }: ShopStatement): ShopFacts {
  const lines = parts.map(({ line }) => line);
  const total = sumOf(lines.map(shopTotal));
  return {
    combinationId: id,
    combinationNo: number,
    orderType: isCombination ? 2 : 1,
    storeId: terms.store.id,
    storeName: terms.store.name,
    houseName: estatesOf(lines.map(({ sale }) => sale)),
    settlementWay: terms.way,
    settlementWayDesc: wayTexts[terms.way],
    totalCommission: total,
    amountPrice: total,
    commission: sumOf(lines.map(({ commission }) => commission)),
    companyCommission: sumOf(lines.map(({ companyIncome }) => companyIncome)),
    currentDealPrize: sumOf(lines.map(({ dealPrize }) => dealPrize)),
  };
}

/**
 * Which steps there are depends on the store's terms. A step that the terms don't contain is
 * reported as not done.
 */
function shopFlow({ terms, status }: ShopStatement): CombinationOrder['settlementAuditFlow'] {
  const steps = stepsOf(terms);
  // Compares positions, because the numbers of the statuses don't follow the order of the steps.
  // Without `includes`, a missing step would have position -1 and count as past.
  const isPast = (step: (typeof steps)[number]) =>
    steps.includes(step) && steps.indexOf(status) > steps.indexOf(step);
  return {
    operatorConfirm: isPast(shopStatus.audit),
    directorAuditPass: isPast(shopStatus.director),
    companyLeaderConfirm: isPast(shopStatus.store),
    companyLeaderInvoice: isPast(shopStatus.invoice),
    financeConfirm: isPast(shopStatus.finance),
  };
}

export const shopStatementRow = (statement: ShopStatement): ShopFacts => ({
  ...shopFacts(statement),
  status: statement.status,
  settlementAuditFlow: shopFlow(statement),
});

/** A statement that can be combined, with the fields of its only sale. */
export const combinableRow = (call: Call, statement: ShopStatement): CombinableStateMent => ({
  ...shopFacts(statement),
  ...(statement.parts[0] && shopLine(call, statement, statement.parts[0])),
});

/**
 * Compares the company objects by identity. Undefined if no invoice data belongs to the company.
 */
export const companyOf = ({ invoiceCompanies }: Settlements, { terms }: ShopStatement) =>
  invoiceCompanies.find(({ company }) => company === terms.store.company);

/**
 * The fields at the top describe the first sale, and `details` has all of them. `isWithdrawn` says
 * whether the confirmation can still be withdrawn, not whether it was. `shopIsFirstConfirm` is
 * also true if the company has no invoice data.
 */
export function shopStatementDetail(call: Call, statement: ShopStatement): ShopStateMentDetail {
  const [first] = statement.parts;
  const sale = first?.line.sale;
  const report = sale?.subscription.takeLook.report;
  const company = companyOf(call.records, statement);
  return {
    ...shopStatementRow(statement),
    reportNo: report?.number,
    settlementNo: first?.statement.number,
    houseId: first?.statement.estate.id,
    customId: report?.customer.id,
    customName: report?.buyer.name,
    customPhone: sale && phonesFor(call.account, sale, 'Detail'),
    isWithdrawn: canBeWithdrawn(call.records, statement),
    shopIsFirstConfirm: !company?.isConfirmed,
    company: company && {
      companyName: company.company.name,
      storeName: statement.terms.store.name,
      agreementImgList: company.agreementPhotos,
      contractStartTime: company.contractFrom,
      contractEndTime: company.contractTo,
    },
    details: statement.parts.map((part) => shopLine(call, statement, part)),
  };
}

/**
 * Copies the fields by name, so that contract dates, photos and `isConfirmed` stay out of the
 * response. A new field must be added here to be sent.
 */
export const companyInfo = ({ company, invoiceHead, taxpayersNo, ...data }: InvoiceCompany): InvoiceData => ({
  companyId: company.id,
  companyName: company.name,
  invoiceHead,
  taxpayersNo,
  bankName: data.bankName,
  bankAccount: data.bankAccount,
  provinceName: data.provinceName,
  cityName: data.cityName,
});
