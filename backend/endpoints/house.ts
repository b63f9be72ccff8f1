/*
 * Answers the requests of an estate's page and its subpages, and applies the changes staff make
 * from there. Reads look the estate up with `findEstate`. Changes to display, level and policies
 * use `managedEstate` with a grant of their own, check the input, change the estate in place and
 * end with a log entry. Following is the exception: it is kept per account and isn't logged.
 */
import { ApiError, type Call, type EndpointTable, paginate } from '../endpoint.ts';
import { findEstate, logChange, managedEstate } from '../estateAccess.ts';
import {
  albumTabs,
  buildingCategories,
  estateDetail,
  houseTypeDetail,
  houseTypeTabs,
  newsItems,
  sellingPoints,
} from '../estateResponses.ts';
import { posterBackgrounds } from '../pictures/signs.ts';
import { picture } from '../pictures.ts';
import type { Estate } from '../records/estates.ts';
import { nearestOf, surroundingsCategories, surroundingsOf } from '../surroundings.ts';
import { dateTime } from '../time.ts';

/** An endpoint that reads one estate, by its `houseId`. */
const ofEstate = (answer: (estate: Estate, call: Call) => unknown) => (call: Call) =>
  answer(findEstate(call, call.query.houseId ?? ''), call);

/**
 * Following twice or cancelling without following changes nothing, since `followers` holds each
 * user id at most once.
 */
function follow(call: Call, isFollowed: boolean) {
  const { followers } = findEstate(call, call.query.newHouseId ?? '');
  if (isFollowed) followers.add(call.account.userId);
  else followers.delete(call.account.userId);
}

/** The estate page and its subpages. */
export const houseEndpoints: EndpointTable = {
  'GET /newHouse/detail': ofEstate((estate, { account }) => estateDetail(estate, account)),
  'GET /newHouse/buildingPhoto': ofEstate(albumTabs),
  'GET /newHouse/buildingSale': ofEstate(sellingPoints),
  'GET /newHouse/buildingInfo': ofEstate(buildingCategories),
  'GET /newHouse/houseTypePhoto': ofEstate(houseTypeTabs),
  /** Returns a page of news as an array, without totals. */
  'GET /newHouse/buildingDynamic': ofEstate(
    (estate, { query }) =>
      paginate(newsItems(estate, Number(query.dynamicType)), {
        page: Number(query.page),
        size: Number(query.size),
      }).data,
  ),
  'GET /newHouse/houseTypeDetail': ({ records, query }) => {
    // The request names only the house type, so all estates are searched until one has it. The
    // estate found is needed too, because the detail is built from both.
    for (const estate of records.estates) {
      const type = estate.houseTypes.find(({ id }) => id === query.modelId);
      if (type) return houseTypeDetail(estate, type);
    }
    throw new ApiError('户型不存在或已删除');
  },

  'GET /estate/round/getPoiFatherType': () => surroundingsCategories,
  'POST /estate/round/getEstateRound': (call) =>
    nearestOf(findEstate(call, call.body.id), call.records.schools),
  'POST /estate/round/getEstateRoundDetail': (call) =>
    surroundingsOf(findEstate(call, call.body.id), call.records.schools),

  'GET /house/new/attention/add/': (call) => follow(call, true),
  'GET /house/new/attention/cancel/': (call) => follow(call, false),

  'POST /house/editShowOutSide': (call) => {
    const estate = managedEstate(call, 'houseOperateOnlineStatus', call.body.houseId);
    // The lock is lifted when the estate's release passes its audit; until then it can be neither
    // shown nor hidden here.
    if (estate.isDisplayLocked) throw new ApiError('该楼盘暂不能上下架');
    // Set before logging, because the log text is chosen from the new value.
    estate.isShown = call.body.isShowOutSide;
    logChange(call, estate, `【${estate.isShown ? '上架' : '下架'}】楼盘`);
  },
  'POST /house/bindNewHouseLevel': (call) => {
    const { levelId, newHouseId } = call.body;
    const estate = managedEstate(call, 'houseDetailBindHouseLevel', newHouseId);
    const level = call.records.estateLevels.find(({ id }) => id === levelId);
    // An empty `levelId` is allowed and removes the level, which is stored as null and logged as
    // 无. An id that matches no level is an error, so a wrong id can't clear the level by accident.
    if (levelId && !level) throw new ApiError('楼盘等级不存在');
    estate.level = level ?? null;
    logChange(call, estate, `楼盘等级：${level?.name ?? '无'}`);
  },
  'POST /house/editCommissionPolicy': (call) => {
    const { body } = call;
    const estate = managedEstate(call, 'houseDetailCommissionPolicyEdit', body.newHouseId);
    if (!body.commissionPolicy) throw new ApiError('请填写佣金政策');
    if (!body.commissionPolicyEffectiveTime) throw new ApiError('请选择生效日期');
    // Replaces the policy as a whole, so a disclaimer that isn't sent again is lost. Both checks
    // come first, so a refused request leaves the old policy in place.
    estate.commission = {
      text: body.commissionPolicy,
      disclaimer: body.commissionPolicyDisclaimers,
      effectiveDate: body.commissionPolicyEffectiveTime,
      updatedAt: dateTime(Date.now()),
    };
    logChange(call, estate, '编辑【佣金政策】');
  },
  'POST /house/editIncentivePolicy': (call) => {
    const { body } = call;
    const estate = managedEstate(call, 'houseDetailIncentivePolicyEdit', body.newHouseId);
    if (!body.incentivePolicy) throw new ApiError('请填写激励政策');
    if (!body.incentivePolicyEffectiveTime) throw new ApiError('请选择生效日期');
    // The effective date is the one staff chose, while `updatedAt` is the time of saving, so the
    // two can differ.
    estate.incentive = {
      text: body.incentivePolicy,
      effectiveDate: body.incentivePolicyEffectiveTime,
      updatedAt: dateTime(Date.now()),
    };
    logChange(call, estate, '编辑【激励政策】');
  },
  'POST /house/log': (call) =>
    paginate(managedEstate(call, 'houseDetailOperationLogShow', call.body.newHouseId).log, call.body),

  'GET /newHouse/getNewhousePoster': ofEstate((_, { query }) =>
    paginate(
      posterBackgrounds.map(({ number, colour }) => ({
        id: `background-${number}`,
        imageUrl: picture('background', number),
        posterBgColor: colour,
      })),
      { page: Number(query.page), size: Number(query.size) },
    ),
  ),
};
