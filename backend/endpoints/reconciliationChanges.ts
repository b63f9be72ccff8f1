/*
 * Answers queries about reconciliation changes and writes nothing to the records. Each route
 * checks the same grant before it reads: `list` does so itself, the other two through `find`. The
 * list shows one row per change, while the detail route returns one entry per statement and
 * repeats the change's status, reason, author and rejections in each. Both build on
 * `statementFacts`, so a field added there appears in both replies.
 */
import type {
  ReconciliationChangeLine,
  ReconciliationChangeRow,
} from '../../src/data/reconciliationChange/types.ts';
import { sumOf } from '../../src/utils/amounts.ts';
import { ApiError, type Call, type EndpointTable, paginate, requireGrant } from '../endpoint.ts';
import { roomText } from '../orderResponses.ts';
import type { ReconciliationChange, StatementLine } from '../records/settlements.ts';
import { matches, statementTexts } from '../settlementRules.ts';
import { isBetween } from '../time.ts';

const rejects = ({ rejections }: ReconciliationChange) =>
  rejections.map(({ time, text }) => ({ rejectReason: text, rejectTime: time }));

/**
 * The total covers this one statement's lines. The detail reply keeps it, while `list` replaces it
 * with the total of the whole change.
 */
const statementFacts = ({
  statement,
  lines,
}: ReconciliationChange['statements'][number]): Omit<ReconciliationChangeRow, 'id'> => ({
  houseName: statement.estate.name,
  houseAddress: statement.estate.address,
  settlementNo: statement.number,
  changeTotalCommission: sumOf(lines.map(({ total }) => total)),
});

function list(call: Call) {
  requireGrant(call, 'reconciliationChangeBtn');
  const { records, account, body } = call;
  // A missing `isMyChange` or `changeStatus` lets every change through that condition. The author
  // is compared as an object, so `account` must be the very object held in the records, not a copy
  // with the same id.
  const found = records.reconciliationChanges.filter(
    ({ author, status, createdAt, statements }) =>
      (!body.isMyChange || author === account) &&
      (!body.changeStatus || body.changeStatus === status) &&
      isBetween(createdAt, body.submitTimeBegin, body.submitTimeEnd) &&
      matches(
        body.searchInfo,
        statements.flatMap(({ statement, lines }) => statementTexts(statement, lines)),
      ),
  );
  // The first statement lends its house and settlement number to the row. It is spread first so
  // that the later keys win: with statements of 300 and 200, the row shows 500 and not 300. A
  // change without statements leaves the house fields out.
  return paginate(found, body, (change) => ({
    ...(change.statements[0] && statementFacts(change.statements[0])),
    id: change.id,
    changeStatus: change.status,
    changeTotalCommission: sumOf(change.statements.flatMap(({ lines }) => lines.map(({ total }) => total))),
    changeRejectList: rejects(change),
  }));
}

function find(call: Call, wanted: unknown) {
  requireGrant(call, 'reconciliationChangeBtn');
  // The comparison is strict, so an id sent as another type finds nothing and ends in the error
  // below.
  const change = call.records.reconciliationChanges.find(({ id }) => id === wanted);
  if (!change) throw new ApiError('该变更不存在');
  return change;
}

const lineReply = ({
  sale,
  commission,
  companyIncome,
  dealPrize,
}: StatementLine): ReconciliationChangeLine => {
  // The buyer and the report number come from the report at the start of the chain from sale to
  // subscription to visit, the agency and time from the sale itself.
  const { subscription } = sale;
  const { number, buyer } = subscription.takeLook.report;
  return {
    reportNo: number,
    subscribeNum: subscription.number,
    cooperativeCompanyName: sale.agency.name,
    customName: buyer.name,
    sellTime: sale.createdAt,
    roomInfo: roomText(subscription),
    area: subscription.buildingArea,
    commission: subscription.commission,
    changeGmv: subscription.money,
    changeCurrentCommission: commission,
    changeCurrentCompanyCommission: companyIncome,
    changeDealPrize: dealPrize,
  };
};

/** Returns the change's statements. Each repeats the data of the whole change. */
function detail(call: Call) {
  const change = find(call, call.body.id);
  return change.statements.map((entry) => ({
    ...statementFacts(entry),
    list: entry.lines.map(lineReply),
    changeStatus: change.status,
    changeRejectList: rejects(change),
    changeReason: change.reason,
    submitTime: change.createdAt,
    submitBy: change.author.name,
    submitCellPhone: change.author.phone,
    // Full URLs: `server.ts` completes only single paths, not comma-separated ones.
    changeVoucher: change.vouchers.map((path) => `${call.origin}${path}`).join(','),
  }));
}

/** Changes to passed statements. The app only reads them. */
export const reconciliationChangeEndpoints: EndpointTable = {
  'POST /settlement/change/getList': list,
  'POST /settlement/change/getDetail': detail,
  'POST /settlement/change/getAuditReasonList': (call) =>
    find(call, call.body.changeId).rejections.map(({ time, text }) => ({
      createTime: time,
      auditReason: text,
      settlementId: call.body.settlementNo,
    })),
};
