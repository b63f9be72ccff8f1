/*
 * Handles reports of mistakes in estates' data from submission to answer. `add` stores a
 * correction without a result and sends a task message to those who manage the estate. `settle`
 * fills in the result, removes those task messages and tells the author. In between, `list` and
 * `detail` read the same `records.corrections` array, where authors may see their own entries and
 * others need a grant. Whether a correction is open or done follows from its `result` alone.
 */
import { randomUUID } from 'node:crypto';
import type { CorrectionListRow, CorrectionRecord } from '../../src/data/estate/corrections/types.ts';
import { roleMap } from '../../src/utils/authority.ts';
import { ApiError, type Call, type EndpointTable, paginate, requireGrant } from '../endpoint.ts';
import { findEstate, managedEstate, whoManages, workingCity } from '../estateAccess.ts';
import {
  type Attachment,
  type Correction,
  type CorrectionOption,
  correctionNumber,
} from '../records/corrections.ts';
import { postsOf } from '../records/estates.ts';
import { deleteTaskMessages, notify } from '../records/messages.ts';
import { dateTime } from '../time.ts';

/**
 * Holds for each reported mistake and for the answer in `settle` alike.
 */
const TEXT_LIMIT = 50;
const PICTURE_LIMIT = 5;

/**
 * The status is derived and not stored: 1 while `result` is null, 2 once it is set. Setting
 * `result` is therefore all it takes to close a correction.
 */
const statusOf = ({ result }: Correction) => (result ? 2 : 1);

const summary = (correction: Correction): CorrectionListRow => ({
  id: correction.id,
  houseName: correction.estate.name,
  houseAddress: correction.estate.address,
  correctNum: correction.number,
  correctSubmitTime: correction.createdAt,
  correctStatus: statusOf(correction),
});

/**
 * Both limits are inclusive: 50 characters and 5 pictures pass, 51 or 6 throw. `length` counts
 * UTF-16 units, so most emoji take up two or more.
 */
function requireFitting(text: string, attachments: Attachment[]) {
  if (text.length > TEXT_LIMIT) throw new ApiError(`内容不超过${TEXT_LIMIT}字`);
  if (attachments.length > PICTURE_LIMIT) throw new ApiError(`最多上传${PICTURE_LIMIT}张图片`);
}

function add(call: Call) {
  requireGrant(call, 'houseDetailErrorCorrection');
  const { records, account, body } = call;
  const estate = findEstate(call, body.houseId);
  const options: CorrectionOption[] = body.correctOptionsList ?? [];
  if (options.length === 0) throw new ApiError('请选择纠错类型');
  // Checks all options before the correction is built, so one that doesn't fit leaves nothing half
  // saved. The limits count per option: two options may have five pictures each.
  for (const { correctContent, correctAttachmentList } of options)
    requireFitting(correctContent, correctAttachmentList);
  // One reading of the clock serves both the number and `createdAt`, so the two can't fall on
  // different days around midnight.
  const now = Date.now();
  const correction: Correction = {
    id: randomUUID(),
    number: correctionNumber(now, records.corrections.length + 1),
    estate,
    author: account,
    channel: body.correctChannel,
    createdAt: dateTime(now),
    options,
    result: null,
  };
  // Puts the newest first. `list` filters without sorting, so its order depends on this.
  records.corrections.unshift(correction);
  const { id, number } = correction;
  // `task` ties these messages to the correction. `settle` passes the same id to delete them.
  notify(records, whoManages(records, estate, 'errorCorrectionCanDeal'), {
    about: 'dictionary',
    title: '楼盘纠错待处理',
    content: `${account.name}提交了${estate.name}的纠错${number}，请及时处理。`,
    task: id,
  });
}

/** Lists the user's own corrections or, without `isMyCorrect`, all corrections in their city. */
function list(call: Call) {
  const { records, account, body } = call;
  if (!body.isMyCorrect) requireGrant(call, 'projectErrorCorrectionBtn');
  const text = body.search?.trim() ?? '';
  // A filter that wasn't sent lets everything through. Types are compared as text, so 3 and "3"
  // match, but the status is compared strictly and must arrive as a number. The search text may
  // occur in the estate's name, its address or the correction's number.
  const found = records.corrections.filter(
    (correction) =>
      (body.isMyCorrect ? correction.author === account : correction.estate.cityCode === workingCity(call)) &&
      (!body.correctStatus || body.correctStatus === statusOf(correction)) &&
      (!body.correctType ||
        correction.options.some(({ correctType }) => String(correctType) === String(body.correctType))) &&
      [correction.estate.name, correction.estate.address, correction.number].some((value) =>
        value.includes(text),
      ),
  );
  return paginate(
    found.map((correction) => ({
      ...summary(correction),
      correctTypeNameList: correction.options.map(({ correctTypeName }) => correctTypeName),
    })),
    body,
  );
}

function find({ records }: Call, wanted: string) {
  const correction = records.corrections.find(({ id }) => id === wanted);
  if (!correction) throw new ApiError('该纠错不存在');
  return correction;
}

function detail(call: Call): CorrectionRecord {
  const correction = find(call, call.query.id ?? '');
  const { estate, author, options, result, channel } = correction;
  // Authors can open their own corrections without the grant that anyone else needs.
  if (author !== call.account) requireGrant(call, 'projectErrorCorrectionBtn');
  // The estate may have nobody in this post. The contact fields then stay undefined and the rest
  // of the reply is unaffected.
  const caseField = postsOf(estate).find(({ role }) => role === roleMap.estateR)?.account;
  return {
    ...summary(correction),
    correctChannel: channel,
    createBy: author.name,
    createCellPhone: author.phone,
    cityName: call.records.cities.find(({ cityCode }) => cityCode === estate.cityCode)?.name,
    caseFieldUserName: caseField?.name,
    caseFieldCellPhone: caseField?.phone,
    correctOptionsList: options,
    correctHandlingTime: result?.time,
    correctResult: result?.text,
    correctResultAttachmentList: result?.attachments,
  };
}

function settle(call: Call) {
  const { correctId, correctResult: text, correctAttachmentList: attachments = [] } = call.body;
  const correction = find(call, correctId);
  managedEstate(call, 'errorCorrectionCanDeal', correction.estate.id);
  // A correction is settled once; a second answer is refused, so the first one isn't overwritten.
  // All checks come before the first change, so a refused answer also leaves the task messages in
  // place.
  if (correction.result) throw new ApiError('该纠错已处理完成');
  if (!text) throw new ApiError('请输入处理结果');
  requireFitting(text, attachments);
  correction.result = { text, attachments, time: dateTime(Date.now()) };
  // Clears the task for all managers who got it from `add`, not just for the one who answered. The
  // notice to the author below has no `task`, so it isn't tied to this cleanup.
  deleteTaskMessages(call.records, correction.id);
  notify(call.records, [correction.author], {
    about: 'dictionary',
    title: '楼盘纠错已处理',
    content: `您提交的${correction.estate.name}的纠错${correction.number}已处理：${text}`,
  });
}

/** Errors that users found in estates' data. */
export const correctionEndpoints: EndpointTable = {
  'POST /correct/addHouseCorrect': add,
  'POST /correct/getCorrectListByPage': list,
  'GET /correct/getNewHouseCorrectDetail': detail,
  'POST /correct/handleCorrectResult': settle,
};
