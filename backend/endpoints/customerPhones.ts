import { type Call, type EndpointTable, Refusal, requireGrant } from '../endpoint.ts';
import { findOrder } from '../orderAudit.ts';
import type { Report } from '../records/orders.ts';
import { dateTime } from '../time.ts';

const REPORT = 1;
const TAKE_LOOK = 2;
const SUBSCRIPTION = 3;

/** The report behind the order on whose page the number is asked for. */
function reportOf(call: Call): Report {
  const { reports, takeLooks, subscriptions } = call.records;
  const { sourceType, sourceId, reportNum } = call.body;
  // A visit that is still being recorded has no id yet.
  if (sourceType === TAKE_LOOK && !sourceId) {
    const reported = reports.find(({ number }) => number === reportNum);
    return findOrder(call, reports, reported?.id, (report) => report);
  }
  if (sourceType === REPORT) return findOrder(call, reports, sourceId, (report) => report);
  if (sourceType === TAKE_LOOK) return findOrder(call, takeLooks, sourceId, ({ report }) => report).report;
  if (sourceType === SUBSCRIPTION)
    return findOrder(call, subscriptions, sourceId, ({ takeLook }) => takeLook.report).takeLook.report;
  throw new Refusal('单据类型有误');
}

function note({ records, account, body }: Call) {
  records.phoneAccesses.push({ account, time: dateTime(Date.now()), query: body });
}

function phonesOf(call: Call) {
  requireGrant(call, 'showCustomerPhoneDetail');
  const { phones } = reportOf(call).customer;
  if (phones.length === 0) throw new Refusal('号码不存在');
  note(call);
  return phones;
}

/** Customers' whole numbers. Who asks for one leaves a note. */
export const customerPhoneEndpoints: EndpointTable = {
  'POST /estateOperation/record/customer/phoneAll': (call) => phonesOf(call).join(','),
  'POST /estateOperation/record/customer/Phone': (call) => phonesOf(call)[0],
  'POST /estateOperation/saveRecord': note,
};
