/*
 * Serves the form that creates an estate or edits its full details, plus the lookups the form
 * needs: staff by role, dictionary entries and a watermark test. Everything written goes through
 * `save`, which works out the changed estate first, checks it for a name clash, and only then
 * touches the records, the log and the notifications. Dictionary entries pass through the same
 * `fullRecord` as real estates, so the form can be filled from either.
 */
import { ApiError, type Call, type EndpointTable, paginate, requireGrant } from '../endpoint.ts';
import { findEstate, logChange, managedEstate, workingCity } from '../estateAccess.ts';
import { fullRecord, withFullRecord } from '../estateForm.ts';
import { notifyOfEstate } from '../estateNotifications.ts';
import { auditStatus } from '../records/estateAudits.ts';
import { newEstate } from '../records/estateWork.ts';
import { dateTime } from '../time.ts';
import { isSameEstate, requireEstateStaff, requireNewName } from './estateManage.ts';

function dictionaryEntry({ records }: Call, wanted: string) {
  const entry = records.estateDictionary.find(({ id }) => id === wanted);
  if (!entry) throw new ApiError('楼盘字典中没有该楼盘');
  return entry;
}

function save(call: Call) {
  const { records, body } = call;
  // The comparison is strict: a body without `isEdit` counts as an edit and needs `newHouseId`.
  const isNew = body.isEdit === false;
  if (isNew) requireGrant(call, 'estateAddBtn');
  // A dictionary entry matters only for a new estate. Without `dictionaryId` the estate starts
  // from the city alone, while an unknown id raises an error.
  const entry = isNew && body.dictionaryId ? dictionaryEntry(call, body.dictionaryId) : undefined;
  const estate = isNew
    ? newEstate(workingCity(call), entry)
    : managedEstate(call, 'estateEditFullDetailBtn', body.newHouseId);
  if (estate.release.status === auditStatus.passed) throw new ApiError('楼盘信息已审核通过，不能修改');
  const changed = withFullRecord(estate, body, records.accounts);
  requireNewName(call, changed);
  // Must be worked out before `Object.assign`, because afterwards both sides are the same contract
  // object and the contract notice would not go out.
  const hasNewContract = changed.contract !== estate.contract;
  Object.assign(estate, changed, { updatedAt: dateTime(Date.now()) });
  // An edited estate is already in the list, so only a new one is inserted, at the front.
  if (isNew) records.estates.unshift(estate);
  logChange(call, estate, isNew ? '新增【楼盘】' : '编辑【楼盘详细信息】');
  notifyOfEstate(records, estate, 'release');
  if (hasNewContract) notifyOfEstate(records, estate, 'contract');
}

/** A picture counts as watermarked if its file contains `watermark` or 水印. */
function hasWatermark({ records, body }: Call) {
  // Takes the last path segment without its query: `/img/files/abc?w=200` gives `abc`. An id with
  // no stored file makes the answer false.
  const id = String(body.url).split('/').at(-1)?.split('?')[0] ?? '';
  const bytes = records.files.get(id)?.bytes;
  return Boolean(bytes?.includes('watermark') || bytes?.includes('水印'));
}

/** The estate information form and its options. */
export const estateEditEndpoints: EndpointTable = {
  'POST /houseManage/unRelease/detail': (call) => {
    requireEstateStaff(call);
    return fullRecord(findEstate(call, call.body.houseId));
  },
  'POST /house/new/update': save,
  'POST /house/new/water/mark/log/img/isContains/text': hasWatermark,

  'POST /houseManage/caseUser': (call) => {
    requireEstateStaff(call);
    const { caseUserType, userName } = call.body;
    // A missing or blank `userName` becomes an empty string, which every name contains, so
    // everyone with the role is found.
    const found = call.records.accounts.filter(
      ({ name, roles }) => roles.includes(caseUserType) && name.includes(userName?.trim() ?? ''),
    );
    return paginate(
      found.map(({ userId, name, phone, personal }) => ({
        userId,
        name,
        phone,
        avatarUrl: personal.onePhotoUrl,
      })),
      call.body,
    );
  },

  'POST /dictionary/newHouse/list': (call) => {
    requireEstateStaff(call);
    const { records, body } = call;
    const text = body.newHouseName?.trim() ?? '';
    const city = records.cities.find(({ cityCode }) => cityCode === workingCity(call));
    const found = records.estateDictionary.filter(
      (entry) =>
        entry.cityCode === city?.cityCode &&
        (entry.name.includes(text) || entry.address.includes(text)) &&
        // Excludes entries whose estate was already added.
        !records.estates.some((estate) => isSameEstate(estate, entry)),
    );
    return paginate(
      found.map((entry) => ({
        id: entry.id,
        newHouseName: entry.name,
        newHouseAddress: entry.address,
        developer: entry.developer,
        cityName: city?.name,
        areaName: entry.district.label,
        region: entry.tradeArea.label,
      })),
      body,
    );
  },
  'POST /dictionary/newHouse/detail': (call) => {
    requireEstateStaff(call);
    return fullRecord(dictionaryEntry(call, call.body.id));
  },
};
