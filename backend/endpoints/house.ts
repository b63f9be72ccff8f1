import { type Call, type EndpointTable, pageOf, Refusal, requireGrant } from '../endpoint.ts';
import {
  albumTabs,
  buildingCategories,
  estateDetail,
  houseTypeDetail,
  houseTypeTabs,
  newsItems,
  sellingPoints,
} from '../estateReplies.ts';
import { posterBackgrounds } from '../pictures/signs.ts';
import { picture } from '../pictures.ts';
import type { Estate } from '../records/estates.ts';
import { nearestOf, surroundingsCategories, surroundingsOf } from '../surroundings.ts';
import { dateTime } from '../time.ts';

const find = ({ records }: Pick<Call, 'records'>, id: string): Estate => {
  const estate = records.estates.find((entry) => entry.id === id);
  if (!estate) throw new Refusal('楼盘不存在或已删除');
  return estate;
};

/** Endpoints that only read one estate, named in the query. */
const ofEstate = (answer: (estate: Estate, call: Call) => unknown) => (call: Call) =>
  answer(find(call, call.query.houseId ?? ''), call);

function log({ account }: Call, estate: Estate, text: string) {
  const now = Date.now();
  estate.log.unshift({
    id: `${estate.id}-log-${estate.log.length + 1}`,
    createTime: dateTime(now),
    userName: account.name,
    userRole: '',
    actionLogs: [text],
  });
}

function follow(call: Call, isFollowed: boolean) {
  const { followers } = find(call, call.query.newHouseId ?? '');
  if (isFollowed) followers.add(call.account.userId);
  else followers.delete(call.account.userId);
}

/** The page of an estate and the pages below it. */
export const houseEndpoints: EndpointTable = {
  'GET /newHouse/detail': ofEstate((estate, { account }) => estateDetail(estate, account)),
  'GET /newHouse/buildingPhoto': ofEstate(albumTabs),
  'GET /newHouse/buildingSale': ofEstate(sellingPoints),
  'GET /newHouse/buildingInfo': ofEstate(buildingCategories),
  'GET /newHouse/houseTypePhoto': ofEstate(houseTypeTabs),
  /** The one paged list that comes without its totals. */
  'GET /newHouse/buildingDynamic': ofEstate(
    (estate, { query }) =>
      pageOf(newsItems(estate, Number(query.dynamicType)), {
        page: Number(query.page),
        size: Number(query.size),
      }).data,
  ),
  'GET /newHouse/houseTypeDetail': ({ records, query }) => {
    for (const estate of records.estates) {
      const type = estate.houseTypes.find(({ id }) => id === query.modelId);
      if (type) return houseTypeDetail(estate, type);
    }
    throw new Refusal('户型不存在或已删除');
  },

  'GET /estate/round/getPoiFatherType': () => surroundingsCategories,
  'POST /estate/round/getEstateRound': (call) => nearestOf(find(call, call.body.id), call.records.schools),
  'POST /estate/round/getEstateRoundDetail': (call) =>
    surroundingsOf(find(call, call.body.id), call.records.schools),

  'GET /house/new/attention/add/': (call) => follow(call, true),
  'GET /house/new/attention/cancel/': (call) => follow(call, false),

  'POST /house/editShowOutSide': (call) => {
    requireGrant(call, 'houseOperateOnlineStatus');
    const estate = find(call, call.body.houseId);
    if (estate.isDisplayLocked) throw new Refusal('该楼盘暂不能上下架');
    estate.isShown = call.body.isShowOutSide;
    log(call, estate, `【${estate.isShown ? '上架' : '下架'}】楼盘`);
  },
  'POST /house/bindNewHouseLevel': (call) => {
    requireGrant(call, 'houseDetailBindHouseLevel');
    const { levelId, newHouseId } = call.body;
    const estate = find(call, newHouseId);
    const level = call.records.estateLevels.find(({ id }) => id === levelId);
    if (levelId && !level) throw new Refusal('楼盘等级不存在');
    estate.level = level ?? null;
    log(call, estate, `楼盘等级：${level?.name ?? '无'}`);
  },
  'POST /house/editCommissionPolicy': (call) => {
    requireGrant(call, 'houseDetailCommissionPolicyEdit');
    const { body } = call;
    const estate = find(call, body.newHouseId);
    estate.commission = {
      text: body.commissionPolicy,
      disclaimer: body.commissionPolicyDisclaimers,
      effectiveDate: body.commissionPolicyEffectiveTime,
      updatedAt: dateTime(Date.now()),
    };
    log(call, estate, '编辑【佣金政策】');
  },
  'POST /house/editIncentivePolicy': (call) => {
    requireGrant(call, 'houseDetailIncentivePolicyEdit');
    const { body } = call;
    const estate = find(call, body.newHouseId);
    estate.incentive = {
      text: body.incentivePolicy,
      effectiveDate: body.incentivePolicyEffectiveTime,
      updatedAt: dateTime(Date.now()),
    };
    log(call, estate, '编辑【激励政策】');
  },
  'POST /house/log': (call) => pageOf(find(call, call.body.newHouseId).log, call.body),

  'GET /newHouse/getNewhousePoster': ofEstate((_, { query }) =>
    pageOf(
      posterBackgrounds.map(({ number, colour }) => ({
        id: `background-${number}`,
        imageUrl: picture('background', number),
        posterBgColor: colour,
      })),
      { page: Number(query.page), size: Number(query.size) },
    ),
  ),
};
