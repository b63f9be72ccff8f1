import { ApiError, type Call, type EndpointTable, requireGrant } from '../endpoint.ts';
import { findOrder } from '../orderAudit.ts';
import type { Report } from '../records/orders.ts';
import { dateTime } from '../time.ts';

const REPORT = 1;
const TAKE_LOOK = 2;
const SUBSCRIPTION = 3;

/** `occurPageType` of an award's page. Auditors of awards may see the customer's phone number there. */
const AWARD_PAGE = 16;

/** The report of the order whose page requests the phone number. */
function reportOf(call: Call): Report {
  const { reports, takeLooks, subscriptions } = call.records;
  const { sourceType, sourceId, reportNum } = call.body;
  // A viewing that isn't saved yet has no id, so its report is found by number.
  if (sourceType === TAKE_LOOK && !sourceId) {
    const reported = reports.find(({ number }) => number === reportNum);
    return findOrder(call, reports, reported?.id, (report) => report);
  }
  if (sourceType === REPORT) return findOrder(call, reports, sourceId, (report) => report);
  if (sourceType === TAKE_LOOK) return findOrder(call, takeLooks, sourceId, ({ report }) => report).report;
  if (sourceType === SUBSCRIPTION)
    return findOrder(call, subscriptions, sourceId, ({ takeLook }) => takeLook.report).takeLook.report;
  throw new ApiError('单据类型有误');
}

function note({ records, account, body }: Call) {
  records.phoneAccesses.push({ account, time: dateTime(Date.now()), query: body });
}

function awardedReport(call: Call): Report {
  requireGrant(call, 'projectAwardAuditBtn');
  const application = call.records.awardApplications.find(
    ({ takeLook }) => takeLook.id === call.body.sourceId,
  );
  if (!application) throw new ApiError('单据不存在或无权查看');
  return application.takeLook.report;
}

function reportInSight(call: Call): Report {
  if (call.body.occurPageType === AWARD_PAGE) return awardedReport(call);
  requireGrant(call, 'showCustomerPhoneDetail');
  return reportOf(call);
}

function phonesOf(call: Call) {
  const { phones } = reportInSight(call).buyer;
  if (phones.length === 0) throw new ApiError('号码不存在');
  note(call);
  return phones;
}

/** Customers' full phone numbers. Each access is logged. */
export const customerPhoneEndpoints: EndpointTable = {
  'POST /estateOperation/record/customer/phoneAll': (call) => phonesOf(call).join(','),
  'POST /estateOperation/record/customer/Phone': (call) => phonesOf(call)[0],
  'POST /estateOperation/saveRecord': note,
};
