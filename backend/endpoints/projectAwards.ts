/*
 * Handles the awards that agents can claim for their viewings. An application moves from applied
 * to confirmed and then to passed or rejected, and a rejected one can be confirmed again.
 * Endpoints that change applications in batches look up and check everything first and only then
 * change the entries one by one, with a notification for each. Lists and details are built from
 * the same parts: `facts` for what all rows share, `openRow` before an application exists and
 * `row` afterwards.
 */
import type { ProjectAwardApplication, ProjectAwardDetail } from '../../src/data/projectAward/types.ts';
import { maskPhones } from '../../src/utils/RegularUtil.ts';
import { notifyOfAward } from '../awardNotifications.ts';
import { ApiError, type Call, type EndpointTable, paginate, requireGrant } from '../endpoint.ts';
import { findEstate } from '../estateAccess.ts';
import { awardRule } from '../estateResponses.ts';
import { isOver, takeLookProtectedUntil } from '../orderRules.ts';
import type { TakeLook } from '../records/orders.ts';
import {
  type AwardApplication,
  applyUntil,
  awardStatus,
  newApplication,
  openAwards,
  prizeOf,
  validRules,
} from '../records/projectAwards.ts';
import { dateTime, day, isBetween } from '../time.ts';

/** Makes the app offer to open the payment account page. */
const NO_PAY_ACCOUNT = -501;
/**
 * The one `refId` that `applicationPage` accepts. Any other value, except an empty one, gives an
 * empty list.
 */
const OUTER_CHANNEL = 102;

interface AwardQuery {
  page?: number;
  size?: number;
  search?: string;
  status?: number | null;
  refId?: number | null;
  applyTimeStart?: string | null;
  applyTimeEnd?: string | null;
}

/**
 * An application has no id of its own: the viewing's id serves as both `id` and `takeLookId`, and
 * requests use it to find the application. The payment account is looked up on each request, so
 * the flag changes as soon as the agent adds one.
 */
const facts = ({ records }: Call, { id, agent, report }: TakeLook): ProjectAwardApplication => ({
  id,
  takeLookId: id,
  newHouseName: report.estate.name,
  reportNum: report.number,
  projectDes: '带看奖',
  isBindAlipay: records.payAccounts.has(agent.userId),
});

/**
 * An open award can be either applied for or deleted, never both: until the deadline `isApply` is
 * true, after it `isDel`. The endpoints for applying and deleting test the same deadline again.
 */
const openRow =
  (call: Call) =>
  (takeLook: TakeLook): ProjectAwardApplication => {
    const until = applyUntil(takeLook);
    return {
      ...facts(call, takeLook),
      lookPrize: prizeOf(takeLook),
      isApply: !isOver(until),
      isDel: isOver(until),
      overdueTime: `${day(until)} 截止`,
    };
  };

/**
 * Shows the prize stored in the application, whereas `openRow` works it out from the viewing.
 */
const row =
  (call: Call) =>
  ({ takeLook, prize, appliedAt, status }: AwardApplication): ProjectAwardApplication => ({
    ...facts(call, takeLook),
    lookPrize: prize,
    applyTime: appliedAt,
    status,
  });

/**
 * The customer's phone number is masked, and a buyer without one gives an empty string; the
 * agent's number is shown in full. Without a protection end, `protectEndTime` is empty too.
 */
function detail(takeLook: TakeLook): Partial<ProjectAwardDetail> & { sellId: string } {
  const { id, agent, report, visitedAt, checkedAt, photos } = takeLook;
  const { estate, customer, buyer, store } = report;
  const protectedUntil = takeLookProtectedUntil(takeLook);
  return {
    sellId: id,
    newHouseId: estate.id,
    externalChannel: '外渠',
    customerId: customer.id,
    customerName: buyer.name,
    customerSex: buyer.sex,
    customerPhone: maskPhones(buyer.phones[0] ?? ''),
    lookUserName: agent.name,
    lookUserPhone: agent.phone,
    brandName: store.company.brand,
    companyName: store.company.name,
    storeName: store.name,
    protectEndTime: protectedUntil ? dateTime(protectedUntil) : '',
    takeLookTime: visitedAt,
    checkTime: checkedAt,
    urlList: photos,
  };
}

/**
 * Accepts undefined so that callers can pass the result of `find` directly. An application that
 * doesn't exist and one that belongs to another agent thus lead to the same error.
 */
const applicationDetail = (call: Call, application: AwardApplication | undefined): ProjectAwardDetail => {
  if (!application) throw new ApiError('申请单不存在或无权查看');
  const { takeLook, paidAt, photos, rejections } = application;
  return {
    ...detail(takeLook),
    ...row(call)(application),
    paymentTime: paidAt,
    urlProjectList: photos,
    rejectCauseList: rejections.map(({ text, time }) => ({ rejectCause: text, createTime: time })),
  };
};

const isOwnOf =
  ({ account }: Call) =>
  ({ takeLook }: AwardApplication) =>
    takeLook.agent === account;

const latestFirst = (a: AwardApplication, b: AwardApplication) => b.appliedAt.localeCompare(a.appliedAt);

/**
 * Checks no rights itself: the caller passes only applications that the user may see. Null,
 * undefined and 0 all switch off the status filter, and blank search text matches everything.
 */
function applicationPage(call: Call, applications: AwardApplication[]) {
  const query: AwardQuery = call.body;
  const text = query.search?.trim().toLowerCase();
  const found = applications.filter(({ takeLook: { agent, report }, status, appliedAt }) => {
    const { estate, number } = report;
    return (
      (!query.status || status === query.status) &&
      (!query.refId || query.refId === OUTER_CHANNEL) &&
      isBetween(appliedAt, query.applyTimeStart, query.applyTimeEnd) &&
      (!text ||
        [estate.name, number, agent.name, agent.phone].some((fact) => fact.toLowerCase().includes(text)))
    );
  });
  return paginate(found.sort(latestFirst), query, row(call));
}

const waiting = (call: Call, wanted: AwardApplication['status']) =>
  paginate(
    call.records.awardApplications.filter(({ status }) => status === wanted).sort(latestFirst),
    call.body,
    row(call),
  );

/** Finds all entries or throws, as a batch is processed completely or not at all. */
function findAll<Entry>(ids: unknown, find: (id: string) => Entry | undefined, refusal: string): Entry[] {
  if (!Array.isArray(ids) || ids.length === 0) throw new ApiError('请选择带看单');
  // The set removes repeated ids, so ['a', 'a', 'b'] gives two entries. Without it, a viewing sent
  // twice would get two applications, because callers change nothing until the whole list has been
  // found.
  return [...new Set<string>(ids)].map((id) => {
    const entry = find(id);
    if (!entry) throw new ApiError(refusal);
    return entry;
  });
}

/**
 * The status is part of the search, so an application that someone else has already processed
 * counts as not found and stops the whole batch.
 */
const findWaiting = ({ records, body }: Call, statuses: AwardApplication['status'][]) =>
  findAll(
    body.lookIds,
    (id) =>
      records.awardApplications.find(
        ({ takeLook, status }) => takeLook.id === id && statuses.includes(status),
      ),
    '申请单已处理，请刷新后查看',
  );

/** Awards for viewings: the agent applies, estate operators confirm, finance decides. */
export const projectAwardEndpoints: EndpointTable = {
  'POST /projectAward/getApplicationAddList': (call) =>
    paginate(
      openAwards(call.records, call.account).sort((a, b) => b.visitedAt.localeCompare(a.visitedAt)),
      call.body,
      openRow(call),
    ),
  'POST /projectAward/getApplicationList': (call) =>
    applicationPage(call, call.records.awardApplications.filter(isOwnOf(call))),
  'POST /projectAward/getApplicationCheckList': (call) => {
    requireGrant(call, 'projectAwardAuditBtn');
    return applicationPage(call, call.records.awardApplications);
  },

  'POST /projectAward/getApplicationAddDetail': (call) => {
    const { records, account, body } = call;
    const takeLook = records.takeLooks.find(({ id, agent }) => id === body.takeLookId && agent === account);
    if (!takeLook) throw new ApiError('带看单不存在或无权查看');
    // The page shows no buttons for an award that is no longer open.
    const settled = !openAwards(records, account).includes(takeLook) && { isApply: false, isDel: false };
    // The order matters: `settled` comes last to override the flags from `openRow`. While the
    // award is open, it is false, and spreading false adds nothing.
    return { ...detail(takeLook), ...openRow(call)(takeLook), ...settled };
  },
  'POST /projectAward/getApplicationDetail': (call) =>
    applicationDetail(
      call,
      call.records.awardApplications
        .filter(isOwnOf(call))
        .find(({ takeLook }) => takeLook.id === call.body.takeLookId),
    ),
  'POST /projectAward/getApplicationCheckDetail': (call) => {
    requireGrant(call, 'projectAwardAuditBtn');
    return applicationDetail(
      call,
      call.records.awardApplications.find(({ takeLook }) => takeLook.id === call.body.takeLookId),
    );
  },

  /** The body is an array of viewing ids. */
  'POST /projectAward/applyApplication': (call) => {
    requireGrant(call, 'projectAwardApplyBtn');
    const { records, account, body } = call;
    // Narrows the open awards to those before their deadline, so one overdue viewing refuses the
    // whole request.
    const open = openAwards(records, account).filter((takeLook) => !isOver(applyUntil(takeLook)));
    const takeLooks = findAll(
      body,
      (id) => open.find((takeLook) => takeLook.id === id),
      '带看单已申请或已过期，请刷新后查看',
    );
    // Thrown before the loop, so no application has been stored yet. The user can add an account
    // and send the same selection again.
    if (!records.payAccounts.has(account.userId))
      throw new ApiError('您还未绑定支付宝账户，请完善后再申请', NO_PAY_ACCOUNT);
    for (const takeLook of takeLooks) {
      const application = newApplication(takeLook);
      records.awardApplications.push(application);
      notifyOfAward(records, application);
    }
  },
  'POST /projectAward/deleteApplication': ({ records, account, body }) => {
    const takeLook = openAwards(records, account).find(({ id }) => id === body.takeLookId);
    if (!takeLook) throw new ApiError('该带看单已申请或已删除');
    // Mirrors `isDel` in `openRow`: only an overdue award can be removed. The viewing itself stays
    // in the records and is just noted in `droppedAwards`.
    if (!isOver(applyUntil(takeLook))) throw new ApiError('未过期的带看单不能删除');
    records.droppedAwards.add(takeLook);
  },

  /** Without `fileList`, the stored pictures stay. */
  'POST /projectAward/confirmApplication': (call) => {
    requireGrant(call, 'projectAwardComfirmBtn');
    const { records, body } = call;
    // Rejected applications are accepted too, which is how one gets back to finance after a
    // refusal. New pictures replace the stored ones and are not added to them.
    for (const application of findWaiting(call, [awardStatus.applied, awardStatus.rejected])) {
      application.status = awardStatus.confirmed;
      if (body.fileList) application.photos = body.fileList;
      notifyOfAward(records, application);
    }
  },
  'POST /projectAward/checkApplication': (call) => {
    requireGrant(call, 'projectAwardPassBtn');
    const { records, body } = call;
    const { isAdopt, rejectCause } = body;
    const applications = findWaiting(call, [awardStatus.confirmed]);
    // Both conditions are tested before the loop, so a batch is never half decided. Rejecting
    // needs a reason; passing needs a payment account for every agent, and a single missing one
    // stops the batch.
    if (!isAdopt && !rejectCause) throw new ApiError('请填写驳回原因');
    if (isAdopt && applications.some(({ takeLook }) => !records.payAccounts.has(takeLook.agent.userId)))
      throw new ApiError('经纪人未绑定支付宝帐号');
    for (const application of applications) {
      application.status = isAdopt ? awardStatus.passed : awardStatus.rejected;
      // Puts the newest reason first and keeps the earlier ones, so an application rejected twice
      // shows both, in the order that `applicationDetail` passes on. Status and reason are set
      // before the notification, which receives the application itself.
      if (!isAdopt) application.rejections.unshift({ text: rejectCause, time: dateTime(Date.now()) });
      notifyOfAward(records, application);
    }
  },

  'POST /projectAward/getWaitConfirmList': (call) => {
    requireGrant(call, 'projectAwardBatchConfirm');
    return waiting(call, awardStatus.applied);
  },
  'POST /projectAward/getWaitCheckList': (call) => {
    requireGrant(call, 'projectAwardBatchCheck');
    return waiting(call, awardStatus.confirmed);
  },
  'POST /projectAward/getRuleList': (call) =>
    paginate(validRules(findEstate(call, call.body.houseId), day(Date.now())), call.body, awardRule),
};
