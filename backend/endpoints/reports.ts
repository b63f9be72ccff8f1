/*
 * Creates customer reports and takes them through audit and invalidation. `addReports` checks the
 * whole request before it stores one order per estate, then queues a sound for the accounts that
 * may audit. The other routes look a report up with `findReport` and hand it to `decide`, the
 * detail reply or the history. Auditing and invalidating share `decide` but have separate
 * permission checks.
 */
import { roleMap } from '../../src/utils/authority.ts';
import { findCustomer, storeOf } from '../access.ts';
import type { Account } from '../accounts.ts';
import { ApiError, type Call, type EndpointTable, paginate, requireGrant } from '../endpoint.ts';
import { findEstate } from '../estateAccess.ts';
import { holdersOf } from '../grants.ts';
import { addOrder, decide, findOrder } from '../orderAudit.ts';
import { eventRow, historyOf } from '../orderHistory.ts';
import { reportDetail } from '../orderResponses.ts';
import { blocksReport, mayInvalidate } from '../orderRules.ts';
import { auditStatus } from '../records/estateAudits.ts';
import { buyerOf, newOrder, orderNumber, presentAt, type Report } from '../records/orders.ts';
import { careOf } from '../records/storeCare.ts';

const MOST_ESTATES = 5;

/**
 * The last argument returns the record unchanged, because the order looked up here is itself the
 * report.
 */
const findReport = (call: Call, id?: string) => findOrder(call, call.records.reports, id, (report) => report);

/**
 * Tells the agent whether the customer was reported by themselves or by another agent. The
 * report's agent must be the same object as `account` to count as their own.
 */
export const alreadyReportedError = (account: Account, { agent, estate }: Report) =>
  new ApiError(`该客源已${agent === account ? '' : '由其他经纪人'}报备${estate.name}`);

/** Reports a customer for all requested estates, or for none if one fails. */
function addReports(call: Call) {
  requireGrant(call, 'estateOperationAddReportBtn');
  const { records, account, body } = call;
  // Repeated ids are merged before counting, so six ids with one repeated pass as five estates.
  const ids = [...new Set<string>(body.newHouseIdList ?? [])];
  if (ids.length === 0) throw new ApiError('请至少选择一个新房');
  if (ids.length > MOST_ESTATES) throw new ApiError(`最多选择${MOST_ESTATES}项`);
  if (!body.expectArriveTime) throw new ApiError('请选择到访时间');
  // The result is dropped, so the call matters for what `storeOf` does by itself. The super
  // manager skips it.
  if (account.role !== roleMap.superManager) storeOf(call);
  const customer = findCustomer(call, body.customId);
  // Estates taken offline can still accept reports, unpublished ones can't.
  const estates = ids.map((id) => {
    // The checks for all estates run inside this `map`, before the loop below adds anything. If
    // the third estate fails, the first two have not been stored.
    const estate = findEstate(call, id);
    if (estate.release.status !== auditStatus.passed) throw new ApiError('楼盘尚未上架');
    if (!estate.takesReports) throw new ApiError(`${estate.name}暂不可报备`);
    // Looks for an earlier report on the same estate that still blocks this customer; which ones
    // do is up to `blocksReport`.
    const present = records.reports.find(
      (report) => report.estate === estate && blocksReport(records, report, customer),
    );
    if (present) throw alreadyReportedError(account, present);
    return estate;
  });
  // Every order takes the store from the customer and not from the reporting account, and with it
  // the specialist and the operator.
  const { store } = customer;
  for (const estate of estates) {
    const order = newOrder(presentAt(estate, account));
    // The length is read anew for each estate, so the number follows the size of the list at that
    // moment.
    addOrder(call, records.reports, {
      ...order,
      number: orderNumber('BB', order.createdAt, records.reports.length + 1),
      estate,
      customer,
      buyer: buyerOf(customer),
      hasAgentLeft: false,
      store,
      specialist: store.specialist,
      operator: careOf(records, store).operator,
      expectedAt: body.expectArriveTime,
      remark: body.remark ?? '',
    });
  }
  // One sound per auditor for the whole request: three estates and two auditors give two entries,
  // not six.
  const auditors = holdersOf(records, 'estateOperationCheckReportBtn');
  records.reportSounds.push(...auditors.map(({ userId }) => ({ listenerId: userId })));
}

/** Reports, which announce customers to estates. */
export const reportEndpoints: EndpointTable = {
  'POST /estateOperation/addReport': addReports,
  'GET /report/detail/v2': (call) => reportDetail(call, findReport(call, call.query.reportId)),
  'POST /estateOperation/checkReport': (call) => {
    requireGrant(call, 'estateOperationCheckReportBtn');
    const { id, status, checkRemark } = call.body;
    // Status 3 is what the invalidation route passes to `decide`. It is refused here so that it
    // can't get round the `mayInvalidate` check.
    if (status === 3) throw new ApiError('审核状态有误');
    decide(call, findReport(call, id), status, checkRemark);
  },
  'POST /estateOperation/invalidReport': (call) => {
    const report = findReport(call, call.body.reportId);
    if (!mayInvalidate(call.account, report, report)) throw new ApiError('该报备单不能无效');
    decide(call, report, 3);
  },
  'POST /operation/schedule': (call) =>
    paginate(historyOf(call.records, findReport(call, call.body.reportId)), call.body, eventRow),
};
