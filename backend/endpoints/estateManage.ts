/*
 * Lets staff list, create, edit and follow up estates, and carries an estate through its two
 * audits. `contract` and `release` are parallel parts of an estate, each with a status, a change
 * time and a list of rejections, which is why lists and audits pick one by name. `uploadContract`
 * sets the contract to pending, and `check` then settles whichever part is pending. Passing the
 * release goes through `release`, which may also pass the contract. The read endpoints wrap a
 * plain function of the estate in `ofEstate`, which does the permission check and the lookup.
 */
import type { EstateBaseInfo, EstateContractInfo, EstateFullInfo } from '../../src/data/estate/types.ts';
import { roleMap } from '../../src/utils/authority.ts';
import { ApiError, type Call, type EndpointTable, paginate, requireGrant } from '../endpoint.ts';
import { findEstate, logChange, managedEstate, workingCity } from '../estateAccess.ts';
import { fromShortRecord, shortRecord, withFacts } from '../estateForm.ts';
import { auditGrants, notifyOfEstate } from '../estateNotifications.ts';
import { feeText } from '../estateResponses.ts';
import { fits } from '../estateSearch.ts';
import { auditStatus, type ContractFile, fileType, rejection } from '../records/estateAudits.ts';
import type { Estate, StaffRole } from '../records/estates.ts';
import { newEstate } from '../records/estateWork.ts';
import { regions } from '../regions.ts';
import { dateTime } from '../time.ts';

/**
 * Longest audit remark or follow-up, counted by string length: 200 is accepted, 201 is refused.
 */
const REMARK_LIMIT = 200;

/**
 * Either grant is enough; the error is raised only when both are missing.
 */
export function requireEstateStaff({ account }: Call) {
  if (!account.grants.has('houseManagerBtn') && !account.grants.has('contractVerificationBtn'))
    throw new ApiError('暂无权限，请联系管理员');
}

/** An endpoint that reads one estate. Only for estate staff. */
const ofEstate = (answer: (estate: Estate, call: Call) => unknown) => (call: Call) => {
  requireEstateStaff(call);
  return answer(findEstate(call, call.query.id ?? ''), call);
};

/**
 * Page and size arrive as query text and are converted to numbers before `paginate` gets them.
 */
const pageOfEstate = (rows: (estate: Estate) => unknown[]) =>
  ofEstate((estate, { query }) =>
    paginate(rows(estate), { page: Number(query.page), size: Number(query.size) }),
  );

/** The estates in the user's city. Those whose `part` changed last come first. */
const estatesOf = (call: Call, part: 'contract' | 'release') =>
  call.records.estates
    .filter(({ cityCode }) => cityCode === workingCity(call))
    .sort((a, b) => b[part].changedAt - a[part].changedAt);

function buildingList(call: Call) {
  requireEstateStaff(call);
  const { body } = call;
  // The two lists split the estates between them: type 1 shows those whose contract status is
  // anything but `none`, and any other type shows those still at `none`.
  const isContractList = body.type === 1;
  const part = isContractList ? 'contract' : 'release';
  // `estatesOf` filters into a new array before sorting, so the order of `records.estates` stays
  // as it is. A pending contract gives `true === isContractList`, so it appears for type 1 and is
  // left out otherwise. `body.auditStatus` narrows the contract list alone, and a missing one lets
  // all its statuses through.
  const found = estatesOf(call, part).filter(
    (estate) =>
      (estate.contract.status !== auditStatus.none) === isContractList &&
      (!isContractList || !body.auditStatus || estate.contract.status === body.auditStatus) &&
      fits(estate, { searchText: body.regionOrName, status: body.status }),
  );
  return paginate(
    found.map((estate) => ({
      id: estate.id,
      name: estate.name,
      status: estate[part].status,
      type: estate.propertyType,
      price: estate.unitPrice,
      adress: estate.address,
      reason: reasonOf(estate[part]),
    })),
    body,
  );
}

/**
 * The first rejection is the latest, because `check` puts new ones at the front. Old rejections
 * stay stored after a new upload, so the status has to be tested before a reason is shown.
 */
const reasonOf = ({ status, rejections }: Estate['contract'] | Estate['release']) =>
  status === auditStatus.rejected ? (rejections[0]?.remark ?? '') : '';

/** Estates whose contract has passed or whose data was submitted. */
function releaseList(call: Call) {
  requireEstateStaff(call);
  const { body } = call;
  // An empty `operStatus` or `houseKeeperType` switches that filter off; the conditions that
  // remain must all hold.
  const found = estatesOf(call, 'release').filter(
    (estate) =>
      (estate.contract.status === auditStatus.passed || estate.release.status !== auditStatus.toMaintain) &&
      (!body.operStatus || estate.release.status === body.operStatus) &&
      (!body.houseKeeperType || estate.propertyType === body.houseKeeperType) &&
      fits(estate, {
        searchText: body.regionOrName,
        status: body.status,
        room: body.room,
        price_S: body.priceStart,
        price_E: body.priceEnd,
      }),
  );
  // The row's `id` carries a prefix and doesn't match an estate's id. `newHouseId` is the one that
  // does.
  return paginate(
    found.map((estate) => ({
      id: `release-${estate.id}`,
      newHouseId: estate.id,
      newHouseName: estate.name,
      operStatus: estate.release.status,
      houseKeeperType: estate.propertyType,
      salePrice: estate.unitPrice,
      newHouseAddress: estate.address,
      areaName: estate.district.label,
      tradeAreaName: estate.tradeArea.label,
    })),
    body,
  );
}

function baseInfo(estate: Estate): EstateBaseInfo {
  // Keeps the first ten characters, so `2024-05-01 09:30:00` becomes `2024-05-01`.
  const date = (time: string) => time.slice(0, 10);
  return {
    baseInfo: {
      buildIngName: estate.name,
      buildIngStatus: estate.saleStatus,
      price: estate.unitPrice,
      openDatea: date(estate.opensAt),
      checkDate: date(estate.handoverAt),
      propertyType: estate.propertyType,
      developer: estate.developer,
    },
    adressInfo: {
      projectRegionName: estate.district.label,
      projectTradeName: estate.tradeArea.label,
      buildingAdress: estate.address,
      saleAdress: estate.salesAddress,
      longitude: estate.longitude.toFixed(6),
      latitude: estate.latitude.toFixed(6),
      locationAddress: estate.placeName,
    },
    status: {
      contractAuditStatusCode: String(estate.contract.status),
      releaseAuditStatusCode: String(estate.release.status),
    },
  };
}

/** Staff roles in the order in which the page shows them. */
const staffOrder: StaffRole[] = [roleMap.estateR, roleMap.estateS, roleMap.estateD];

const fullInfo = (estate: Estate): EstateFullInfo => ({
  baseInfo: {
    projectTime: estate.customerRule.reportProtectTime,
    takeLookPjtTime: estate.customerRule.takeLookProtectTime,
    privilege: estate.discounts,
  },
  planInfo: {
    buildType: estate.buildingForm,
    equityYears: estate.tenure,
    volumeRata: estate.plotRatio,
    greenRata: estate.greenRatio,
    houseNum: estate.households,
    parkNum: estate.parkingSpaces,
  },
  supportInfo: {
    weg: estate.utilities,
    heatMethod: estate.heating,
    propertyCpy: estate.propertyCompany,
    propertyFee: feeText(estate),
  },
  roleInfo: staffOrder.map((role) => {
    // The page gets one entry for each role in `staffOrder`, even if the estate has no such group;
    // then the title is empty and `list` is undefined. People who have left stay in the records
    // and are dropped here.
    const group = estate.staff.find((entry) => entry.role === role);
    return {
      title: group?.title ?? '',
      list: group?.people
        .filter(({ hasLeft }) => !hasLeft)
        .map(({ account: { userId, name, phone, personal } }) => ({
          id: userId,
          name,
          image: personal.onePhotoUrl,
          phoneNumber: phone,
        })),
    };
  }),
});

/**
 * Splits the flat file list built by `filesOf` back into the groups the page shows, using
 * `imgType` alone.
 */
function contractInfo({ contract, release }: Estate): EstateContractInfo {
  const images = (type: number) =>
    contract.files.filter(({ imgType }) => imgType === type).map(({ imgUrl }) => ({ url: imgUrl }));
  const pdfFiles = contract.files.filter(({ imgType }) => imgType === fileType.pdf);
  const teamworkImgs = images(fileType.agreement);
  // `subContractType` is 2 only if there are PDFs and no agreement pictures. One PDF alone gives
  // 2; a PDF with one picture gives 1, and so does a contract without files.
  return {
    presellImgs: images(fileType.permit),
    teamworkImgs,
    enterImgs: images(fileType.entryLetter),
    pdfFiles,
    status: contract.status,
    remark: reasonOf(contract),
    auditReleaseStatus: release.status,
    auditReleaseRemark: reasonOf(release),
    contractType: contract.kind,
    agreementType: contract.agreementType,
    subContractType: teamworkImgs.length === 0 && pdfFiles.length > 0 ? 2 : 1,
  };
}

/**
 * The request body as `filesOf` reads it. The lists may be absent despite their types, and
 * `filesOf` treats an absent one as empty.
 */
interface ContractUpload {
  presaleImages: string[];
  teamworkImages: string[];
  enterImages: string[];
  /** 1: agreement, 2: entry letter, 3: collection of documents. */
  agreementType: number;
  contractType: 1 | 2;
  pdfFiles: ContractFile[];
}

/**
 * Turns the separate uploads into one list in which `imgType` tells the kinds apart. It throws if
 * required documents are missing and changes nothing itself.
 */
function filesOf({ agreementType, ...sent }: ContractUpload): ContractFile[] {
  const images = (name: string, imgType: ContractFile['imgType'], urls: string[] = []) =>
    urls.map((imgUrl) => ({ name, imgType, imgUrl }));
  const letter = agreementType === 2;
  // `teamworkImages` holds the main document, whatever that is: entry letter pictures for
  // agreement type 2, agreement pictures otherwise.
  const main = letter
    ? images('进场函', fileType.entryLetter, sent.teamworkImages)
    : images('合同图片', fileType.agreement, sent.teamworkImages);
  const pdfFiles = sent.pdfFiles ?? [];
  // Pictures of the main document or PDFs satisfy this check. Permits or extra entry letters alone
  // do not.
  if (main.length + pdfFiles.length === 0) throw new ApiError('请上传合同或进场函');
  const permits = images('预售许可证', fileType.permit, sent.presaleImages);
  // Permits are compulsory for type 3 only; for other types they are stored if sent.
  if (agreementType === 3 && permits.length === 0) throw new ApiError('请上传商品房预售许可证');
  // With type 2 the entry letter is already the main document, so `enterImages` is ignored. Two
  // `teamworkImages` and one `enterImages` then give two entry letter files, not three.
  const letters = letter ? [] : images('进场函', fileType.entryLetter, sent.enterImages);
  return [...main, ...pdfFiles, ...letters, ...permits];
}

function uploadContract(call: Call) {
  const { body } = call;
  const estate = managedEstate(call, 'estateOperateBtn', body.id);
  const { none, pending, rejected } = auditStatus;
  // A contract can be sent in when there is none yet or after a rejection. While it is pending or
  // passed, its files can't be replaced through this endpoint.
  if (estate.contract.status !== none && estate.contract.status !== rejected)
    throw new ApiError('合同待审核或已通过，不能重复提交');
  // The spread keeps earlier rejections. `filesOf` runs while the new object is being built, so if
  // it throws, the estate keeps its old contract and status.
  estate.contract = {
    ...estate.contract,
    status: pending,
    changedAt: Date.now(),
    kind: body.contractType === 2 ? 2 : 1,
    agreementType: body.agreementType,
    files: filesOf(body),
  };
  logChange(call, estate, '上传【合同】');
  notifyOfEstate(call.records, estate, 'contract');
}

/** `type` 1 audits the contract, 0 the estate's data. Passing the data publishes the estate. */
function check(call: Call) {
  const { houseId, status, remark = '', type } = call.body;
  const part = type === 1 ? 'contract' : 'release';
  // Each part has its own grant, so the right to audit contracts doesn't by itself give the right
  // to audit releases.
  const estate = managedEstate(call, auditGrants[part], houseId);
  const { pending, passed, rejected } = auditStatus;
  if (status !== passed && status !== rejected) throw new ApiError('审核结果不正确');
  // Only a pending part can be settled, so a second decision on the same part fails instead of
  // overwriting the first.
  if (estate[part].status !== pending) throw new ApiError('该楼盘不在待审核状态');
  if (status === rejected && !remark) throw new ApiError('请输入驳回原因');
  if (remark.length > REMARK_LIMIT) throw new ApiError(`驳回原因不超过${REMARK_LIMIT}字`);
  // Runs before the release's own status is changed, because it throws if the contract was
  // rejected. The release then stays pending and can be audited again later.
  if (part === 'release' && status === passed) release(call, estate);

  const audit = estate[part];
  const changedAt = Date.now();
  Object.assign(audit, { status, changedAt });
  // Newest first, as `reasonOf` relies on. The rejection has the same time as `changedAt`, which
  // also decides the estate's place in the lists.
  if (status === rejected) audit.rejections = [rejection(remark, changedAt), ...audit.rejections];
  const subject = part === 'contract' ? '合同' : '楼盘信息';
  logChange(call, estate, `${subject}审核：${status === passed ? '通过' : `驳回，${remark}`}`);
  notifyOfEstate(call.records, estate, part);
}

/** Publishes the estate. Also passes its contract if that isn't audited yet. */
function release(call: Call, estate: Estate) {
  const { contract } = estate;
  // A rejected contract blocks publishing, whereas one that is missing or still pending is passed
  // along with the release.
  if (contract.status === auditStatus.rejected) throw new ApiError('合同已被驳回，请先重新提交合同');
  // The contract gets its own log entry and notice here, because `check` goes on to record only
  // the release.
  if (contract.status !== auditStatus.passed) {
    Object.assign(contract, { status: auditStatus.passed, changedAt: Date.now() });
    logChange(call, estate, '合同审核：通过');
    notifyOfEstate(call.records, estate, 'contract');
  }
  // Clearing `isDisplayLocked` is what lets staff show or hide the estate by hand afterwards:
  // `/house/editShowOutSide` refuses while it is set.
  Object.assign(estate, { isShown: true, isDisplayLocked: false, updatedAt: dateTime(Date.now()) });
}

/**
 * Whether two estates are the same project: created from the same dictionary entry, or with the same name in
 * the same district.
 */
export const isSameEstate = (one: Estate, other: Estate) =>
  (one.dictionaryId !== undefined && one.dictionaryId === other.dictionaryId) ||
  (one.name === other.name && one.cityCode === other.cityCode && one.district.value === other.district.value);

/**
 * Skips the estate's own id, so saving an edit without changing the name doesn't clash with
 * itself. Call it before the changes are stored.
 */
export function requireNewName({ records }: Call, estate: Estate) {
  if (records.estates.some((other) => other.id !== estate.id && isSameEstate(other, estate)))
    throw new ApiError('该楼盘已存在');
}

/** Estate management: lists, details, follow-ups, and the audits of an estate's contract and release. */
export const estateManageEndpoints: EndpointTable = {
  'POST /buildingManage/buildingList': buildingList,
  'POST /house/new/manage/page': releaseList,

  'POST /buildingManage/operate': (call) => {
    requireGrant(call, 'estateAddBtn');
    const estate = withFacts(newEstate(workingCity(call)), fromShortRecord(call.body));
    // The new estate isn't in the records yet, so a clash here leaves nothing behind.
    requireNewName(call, estate);
    call.records.estates.unshift(estate);
    logChange(call, estate, '新增【楼盘】');
  },
  'PUT /buildingManage/operate': (call) => {
    const estate = managedEstate(call, 'estateEditDetailBtn', call.body.id);
    const changed = withFacts(estate, fromShortRecord(call.body));
    requireNewName(call, changed);
    // Writes into the existing object instead of replacing it, so whatever already refers to this
    // estate sees the new values.
    Object.assign(estate, changed, { updatedAt: dateTime(Date.now()) });
    logChange(call, estate, '编辑【楼盘信息】');
  },
  'GET /buildingManage/editInfo': ofEstate((estate) => ({ id: estate.id, ...shortRecord(estate) })),

  'GET /buildingManage/detailInfo/base': ofEstate(baseInfo),
  'GET /buildingManage/detailInfo/detail': ofEstate(fullInfo),
  'GET /buildingManage/detailInfo/pact': ofEstate(contractInfo),
  'GET /buildingManage/detailInfo/follow': (call) => {
    // This grant comes on top of the staff check that `pageOfEstate` makes through `ofEstate`; the
    // tab needs both.
    requireGrant(call, 'estateFollowTab');
    return pageOfEstate(({ followUps }) => followUps)(call);
  },
  'GET /buildingManage/detailInfo/pact/rejectReasonList': pageOfEstate(({ contract }) => contract.rejections),
  'GET /buildingManage/detailInfo/building/rejectReasonList': pageOfEstate(
    ({ release }) => release.rejections,
  ),

  'POST /buildingManage/uploadPact': uploadContract,
  'POST /buildingManage/check': check,
  'POST /buildingManage/addFollowUp': (call) => {
    const { id, content } = call.body;
    // `followUps` is the estate's own array, so the `unshift` below stores the entry, newest
    // first.
    const { followUps } = managedEstate(call, 'estateOperateBtn', id);
    if (!content) throw new ApiError('请输入跟进信息');
    if (content.length > REMARK_LIMIT) throw new ApiError(`跟进信息不超过${REMARK_LIMIT}字`);
    const followUp = { time: dateTime(Date.now()), memo: content, surveyUserId: call.account.userId };
    followUps.unshift(followUp);
  },

  'GET /management/getAddressInfo': (call) => ({
    cityAreaList: (regions[workingCity(call)] ?? []).map(({ label, value }) => ({
      id: value,
      name: label,
      areaCode: value,
    })),
  }),
  'POST /management/getHouseTradeAreaList': ({ body }) =>
    Object.values(regions)
      .flat()
      .find(({ value }) => value === body.cityAreaId)
      ?.children.map(({ label, value }) => ({ id: value, name: label })) ?? [],
};
