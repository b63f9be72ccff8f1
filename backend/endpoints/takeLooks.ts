/*
 * Records viewings and revisits of an estate and has them audited or invalidated. A viewing is
 * made from a report and a revisit from a viewing, and each step first asks the order rules
 * whether the account may take it. Both kinds are stored through addOrder and judged through
 * decide, where status 3 means invalid.
 */
import { followerOf } from '../access.ts';
import { ApiError, type Call, type EndpointTable, requireGrant } from '../endpoint.ts';
import { addOrder, decide, findOrder, requirePhotos } from '../orderAudit.ts';
import { takeLookDetail } from '../orderResponses.ts';
import { mayInvalidate, mayRecordTakeLook, mayRevisit, rivalOf } from '../orderRules.ts';
import { newOrder, presentAt } from '../records/orders.ts';
import { day, isBetween } from '../time.ts';

const findTakeLook = (call: Call, id?: string) =>
  findOrder(call, call.records.takeLooks, id, ({ report }) => report);

/** Throws for a missing or future date. A viewing's protection starts on this date. */
function requireTime(time: string | undefined, name: string) {
  if (!time) throw new ApiError(`请选择${name}`);
  // The null leaves the range open at the start: any past date is accepted, and today is the last
  // one allowed.
  if (!isBetween(time, null, day(Date.now()))) throw new ApiError(`${name}不能晚于今天`);
}

/** Viewings and revisits of an estate. */
export const takeLookEndpoints: EndpointTable = {
  'GET /custom/takelook/detail/v3': (call) => takeLookDetail(call, findTakeLook(call, call.query.takeLookId)),
  'POST /custom/takelook/save': (call) => {
    requireGrant(call, 'estateOperationAddTookLookBtn');
    const { records, account, body } = call;
    const report = findOrder(call, records.reports, body.reportId, (entry) => entry);
    if (!mayRecordTakeLook(records, account, report)) throw new ApiError('该报备单不能录带看');
    requireTime(body.takeLookTime, '带看日期');
    const photos = requirePhotos(body.fileList, '请上传带看单');
    addOrder(call, records.takeLooks, {
      ...newOrder(presentAt(report.estate, followerOf(report) ?? account)),
      report,
      visitedAt: body.takeLookTime,
      photos,
    });
  },
  'POST /custom/takelook/check': (call) => {
    requireGrant(call, 'estateOperationCheckTookLookBtn');
    const { id, status, checkRemark } = call.body;
    // Invalidating has its own route with its own permission check, so the audit grant alone must
    // not lead to status 3 here.
    if (status === 3) throw new ApiError('审核状态有误');
    const takeLook = findTakeLook(call, id);
    // Matters only for passing; a viewing that falls into another store's protection can still be
    // rejected.
    if (status === 1 && rivalOf(call.records, takeLook)) throw new ApiError('该客源在其他门店的带看保护期内');
    decide(call, takeLook, status, checkRemark);
  },
  /** The app uses this only to invalidate viewings. */
  'POST /custom/takelook/edit': (call) => {
    const takeLook = findTakeLook(call, call.body.takeLookId);
    // isValid must be exactly false. A missing or true value is refused, even for users who may
    // invalidate.
    if (call.body.isValid !== false || !mayInvalidate(call.account, takeLook, takeLook.report))
      throw new ApiError('该带看单不能无效');
    decide(call, takeLook, 3);
  },

  'POST /custom/takeLookAgain/submitTakeLookAgain': (call) => {
    const { records, account, body } = call;
    const takeLook = findTakeLook(call, body.takeLookId);
    if (!mayRevisit(account, takeLook)) throw new ApiError('该带看单不能录复访');
    requireTime(body.takeLookTime, '复访时间');
    const photos = requirePhotos(body.images, '请上传复访单');
    addOrder(call, records.revisits, {
      ...newOrder(presentAt(takeLook.report.estate, followerOf(takeLook.report) ?? account)),
      takeLook,
      visitedAt: body.takeLookTime,
      photos,
    });
  },
  'POST /estateOperation/auditTakeLookAgain': (call) => {
    const { id, status, checkRemark } = call.body;
    const revisit = findOrder(call, call.records.revisits, id, ({ takeLook }) => takeLook.report);
    // One route serves both actions with different rights: an audit result needs the grant, while
    // status 3 depends on mayInvalidate.
    if (status !== 3) requireGrant(call, 'estateOperationCheckTookLookBtn');
    else if (!mayInvalidate(call.account, revisit, revisit.takeLook.report))
      throw new ApiError('该复访单不能无效');
    decide(call, revisit, status, checkRemark);
  },
};
