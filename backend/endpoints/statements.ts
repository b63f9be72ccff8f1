/*
 * Handles the statements made from sales: offering sales that can be settled, creating and editing
 * statements, auditing or invalidating them, and listing the reasons for rejections. In save, the
 * lines sent by the app are checked against the sales and become statement lines; when audit
 * passes a statement, its lines give rise to the store statements. New and edited statements are
 * pending, and only pending ones can be audited. A rejected statement can be edited, which makes
 * it pending again, or invalidated.
 */
import { randomUUID } from 'node:crypto';
import { centsOf } from '../../src/utils/amounts.ts';
import { ApiError, type Call, type EndpointTable, paginate, requireGrant } from '../endpoint.ts';
import { deleteTaskMessages } from '../records/messages.ts';
import {
  type HouseStatement,
  houseStatementNumber,
  houseStatus,
  type Rejection,
  type StatementLine,
  shopStatementsOf,
  storeTermsOf,
} from '../records/settlements.ts';
import { notifyOfHouseStatement, notifyOfShopStatement } from '../settlementNotifications.ts';
import { houseStatementDetail, houseStatementRow, saleRow } from '../settlementResponses.ts';
import {
  canBeSettled,
  matches,
  openStatementOf,
  requireFitting,
  requireNoPendingReturn,
  saleTexts,
  sharedAmounts,
  statementTexts,
  termsOf,
} from '../settlementRules.ts';
import { dateTime, isBetween, newestFirst } from '../time.ts';

/** Tells the app that the data on its page are outdated. */
const OUT_OF_DATE = -29666;
/**
 * Used where the request refers to something that has changed or gone since the page was loaded.
 * Plain input errors use ApiError without this code.
 */
const outOfDate = (message: string) => new ApiError(message, OUT_OF_DATE);

function list(call: Call) {
  requireGrant(call, 'stateMentHouseBtn');
  const { records, body } = call;
  const codes = String(body.settlementStatus ?? '').split(',');
  // A line doesn't hold its channel, so it is looked up through the store that reported the sale.
  // One line in the wanted channel is enough for the whole statement to be listed.
  const channelOf = ({ sale }: StatementLine) =>
    storeTermsOf(records, sale.subscription.takeLook.report.store).channel;
  const found = records.houseStatements.filter(
    (statement) =>
      codes.includes(String(statement.status)) &&
      isBetween(statement.createdAt, body.startCreateTime, body.endCreateTime) &&
      (!body.refId || statement.lines.some((line) => String(channelOf(line)) === body.refId)) &&
      matches(body.search, statementTexts(statement, statement.lines)),
  );
  return paginate(found, body, houseStatementRow);
}

/**
 * Checks only the general grant for statements; audit and invalidate ask for their own grants on
 * top.
 */
function find(call: Call, wanted: unknown): HouseStatement {
  requireGrant(call, 'stateMentHouseBtn');
  const statement = call.records.houseStatements.find(({ id }) => id === wanted);
  if (!statement) throw new ApiError('该对账单不存在');
  return statement;
}

function sales(call: Call) {
  requireGrant(call, 'stateMentAddBtn');
  const { records, body } = call;
  const found = records.sales.filter(
    (sale) =>
      (!body.houseId || sale.subscription.takeLook.report.estate.id === body.houseId) &&
      matches(body.search, [...saleTexts(sale), sale.agency.name]) &&
      canBeSettled(records, sale),
  );
  // Sorting in place is harmless here, because filter has returned a new array and records.sales
  // keeps its order.
  return paginate(found.sort(newestFirst), body, (sale) => saleRow(call, sale));
}

/**
 * One line as the app sends it. The amounts are unknown because a request may hold text, null or
 * nothing; lineOf turns them into numbers through amount.
 */
interface SentLine {
  sellId?: string;
  currentCommission?: unknown;
  currentCompanyCommission?: unknown;
  currentDealPrize?: unknown;
  totalCommission?: unknown;
}

/**
 * A missing or null amount counts as 0, while text such as "abc" becomes NaN and is refused. The
 * value must also survive the conversion to cents and back unchanged. The sign isn't checked here.
 */
function amount(sent: unknown, name: string) {
  const value = Number(sent ?? 0);
  if (!Number.isFinite(value) || centsOf(value) / 100 !== value) throw new ApiError(`请正确填写${name}`);
  return value;
}

/**
 * Turns one sent line into a statement line, or throws. While a statement is being edited, its own
 * sales are still open in it, so finding that very statement is no conflict; any other open
 * statement is.
 */
function lineOf({ records }: Call, sent: SentLine, edited?: HouseStatement): StatementLine {
  const sale = records.sales.find(({ id }) => id === sent.sellId);
  if (!sale) throw outOfDate('成销单不存在，请刷新后重新选择');
  requireNoPendingReturn(sale);
  const other = openStatementOf(records, sale);
  if (other && other !== edited)
    throw outOfDate(`成销单${sale.subscription.number}已在对账单${other.number}中，请重新选择`);
  // Not asked for a sale that the edited statement already holds, since that sale is in settlement
  // through this very statement.
  if (!other && !canBeSettled(records, sale))
    throw outOfDate(`成销单${sale.subscription.number}已全部结算，请重新选择`);
  const line = {
    sale,
    commission: amount(sent.currentCommission, sharedAmounts.commission.part),
    companyIncome: amount(sent.currentCompanyCommission, sharedAmounts.companyIncome.part),
    dealPrize: amount(sent.currentDealPrize, sharedAmounts.dealPrize.part),
    total: amount(sent.totalCommission, '本次总计可结'),
  };
  // Comes last because it checks the line as a whole, with all amounts parsed.
  requireFitting(records, line);
  return line;
}

const estateOf = ({ sale }: StatementLine) => sale.subscription.takeLook.report.estate;

/** Returns the statement that the request edits, or undefined if it creates new ones. */
function editedStatement(call: Call, items: { settlementNo?: string | null }[]) {
  // Null and empty numbers are dropped and repeated ones merge, so "A", null, "A" gives one
  // number. An empty set means that new statements are to be created.
  const numbers = new Set(items.flatMap(({ settlementNo }) => settlementNo || []));
  if (numbers.size === 0) return undefined;
  requireGrant(call, 'stateMentEditBtn');
  const edited = call.records.houseStatements.find(({ number }) => numbers.has(number));
  // One request can edit only one statement, so two different numbers are refused even if both
  // exist.
  if (!edited || numbers.size > 1) throw outOfDate('对账单不存在，请刷新后重试');
  if (edited.status !== houseStatus.pending && edited.status !== houseStatus.rejected)
    throw outOfDate('该对账单已处理，不能再编辑');
  return edited;
}

/** Creates a statement per estate, or replaces the edited statement's lines. */
function save(call: Call) {
  const { records, account, body } = call;
  const items: { settlementNo?: string; list?: SentLine[] }[] = body.param ?? [];
  const edited = editedStatement(call, items);
  if (!edited) requireGrant(call, 'stateMentAddBtn');

  // All lines of all items are checked before anything is stored, so one bad line stops the entire
  // request.
  const lines = items.flatMap((item) => item.list ?? []).map((sent) => lineOf(call, sent, edited));
  // Map keys are compared by identity. The look-up of the edited statement's estate below relies
  // on sales and statements sharing the same estate objects.
  const byEstate = Map.groupBy(lines, estateOf);
  if (lines.length === 0) throw new ApiError('至少选中一个成销单');
  if (new Set(lines.map(({ sale }) => sale)).size < lines.length)
    throw new ApiError('同一成销单不能重复选择');
  // This holds across the whole request, even when the lines are split into several statements by
  // estate.
  if (new Set(lines.map(({ sale }) => sale.agency)).size > 1)
    throw new ApiError('请选中同一代理商渠道下的成销单');

  if (edited) {
    // An edited statement keeps its estate: the new lines must all belong to it.
    if (byEstate.size > 1 || !byEstate.has(edited.estate)) throw new ApiError('请选中同一楼盘下的成销单');
    // Setting the status to pending sends a rejected statement back to audit. Its number, author
    // and earlier rejections stay.
    Object.assign(edited, { lines, status: houseStatus.pending });
    notifyOfHouseStatement(records, edited);
    return true;
  }
  const createdAt = dateTime(Date.now());
  for (const [estate, ofEstate] of byEstate) {
    const statement: HouseStatement = {
      id: randomUUID(),
      number: houseStatementNumber(createdAt, records.houseStatements.length + 101),
      estate,
      lines: ofEstate,
      status: houseStatus.pending,
      rejections: [],
      createdAt,
      author: account,
      bookedAt: '',
    };
    // Must happen inside the loop, because the next number is built from the length of this list.
    // With 3 statements stored, two estates get 104 and 105.
    records.houseStatements.unshift(statement);
    notifyOfHouseStatement(records, statement);
  }
  return true;
}

function requirePending({ status }: HouseStatement) {
  if (status !== houseStatus.pending) throw new ApiError('该对账单已处理，请刷新后查看');
}

function audit(call: Call) {
  const { records, body } = call;
  const statement = find(call, body.settlementId);
  // Passing and rejecting share one route but need different grants, so the wanted result is
  // settled before the grant is checked.
  const isPassed = body.settlementStatus === houseStatus.passed;
  if (!isPassed && body.settlementStatus !== houseStatus.rejected) throw new ApiError('审核状态有误');
  requireGrant(call, isPassed ? 'stateMentHouseDetailPassBtn' : 'stateMentHouseDetailRejectedBtn');
  requirePending(statement);
  const time = dateTime(Date.now());
  if (!isPassed) {
    if (!body.message) throw new ApiError('请输入驳回原因');
    // Added at the front, so the list of reasons shows the latest rejection first.
    statement.rejections.unshift({ time, text: body.message });
    statement.status = houseStatus.rejected;
    notifyOfHouseStatement(records, statement);
    return true;
  }
  // The sale may have changed since the statement was made.
  for (const line of statement.lines) requireFitting(records, line, statement.createdAt);
  // Reached only if every line still fits; an error above leaves the statement pending and creates
  // no store statements.
  statement.status = houseStatus.passed;
  // The terms are worked out at this moment and stored with each store statement, which is where
  // confirm reads its steps from.
  const toStores = shopStatementsOf(records, statement, time).map((each) => ({
    ...each,
    terms: termsOf(records, each),
  }));
  records.shopStatements.unshift(...toStores);
  notifyOfHouseStatement(records, statement);
  for (const each of toStores) notifyOfShopStatement(records, each);
  return true;
}

function invalidate(call: Call) {
  const statement = find(call, call.query.id);
  requireGrant(call, 'stateMentHouseDetailInvalidBtn');
  // Rejected and pending statements may be invalidated; requirePending throws for passed ones and
  // for those already invalid.
  if (statement.status !== houseStatus.rejected) requirePending(statement);
  statement.status = houseStatus.invalid;
  deleteTaskMessages(call.records, statement.id);
  // Authors who invalidate their own statement get no notification about it.
  if (statement.author !== call.account) notifyOfHouseStatement(call.records, statement);
  return true;
}

/**
 * Looks the statement up by number, not by id. An unknown number gives an empty page instead of an
 * error.
 */
function rejections(call: Call) {
  requireGrant(call, 'stateMentHouseBtn');
  const { records, body } = call;
  const found = records.houseStatements.find(({ number }) => number === body.settlementNo)?.rejections ?? [];
  return paginate(found, body, ({ time, text }: Rejection) => ({ createTime: time, message: text }));
}

/** Statements of what developers owe for sales, and their audit. */
export const statementEndpoints: EndpointTable = {
  'POST /settlement/getList': list,
  'GET /settlement/getDetail': (call) => houseStatementDetail(call, find(call, call.query.id)),
  'POST /settlement/getSell': sales,
  'POST /settlement/addSettlement': save,
  'POST /settlement/examine/updateSettlementStatus': audit,
  'GET /settlement/invalid': invalidate,
  'POST /settlement/examine/getRejectReasonList': rejections,
};
