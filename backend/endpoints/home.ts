import type { Account } from '../accounts.ts';
import { type Call, type EndpointTable, pageOf, Refusal, requireGrant } from '../endpoint.ts';
import { estateCard } from '../estateReplies.ts';
import { picture } from '../pictures.ts';
import { posterCard } from '../posterReplies.ts';
import { countStages, daysOf, ordersWithin, type StageOrder } from '../statistics.ts';
import { isBetween } from '../time.ts';

const POSITION_GONE = -20001;

/** What agents achieved within some days. Of the orders that the data board counts, only those that passed. */
function achievements(call: Call, agents: Account[]) {
  const { records } = call;
  const days = daysOf(call);
  const isOwn = ({ order, report }: StageOrder) => order.status === 'passed' && agents.includes(report.agent);
  const orders = ordersWithin(records, days);
  const { reportCount, takeLookCount, subscribeCount } = countStages(orders, isOwn);
  const customers = records.customers.filter(
    ({ agent, invalidation }) => agent && agents.includes(agent) && !invalidation,
  );
  return {
    addCustomerNum: customers.filter(({ createdAt }) => isBetween(createdAt, days.from, days.to)).length,
    totalCustomerNum: customers.length,
    reportNum: reportCount,
    takeLookNum: takeLookCount,
    subscribeNum: subscribeCount,
    subscribeCommission: orders.subscribe
      .filter(isOwn)
      .reduce((sum, { subscription }) => sum + (subscription?.commission ?? 0), 0),
  };
}

/** The home tab. */
export const homeEndpoints: EndpointTable = {
  'POST /login/banner': ({ records, body }) =>
    records.banners
      .filter(({ cityCode }) => cityCode === body.cityCode)
      .map(({ image }) => ({ path: image })),

  'GET /operate/location/index': ({ records, query }) =>
    records.operatePositions
      .filter(({ cityCode }) => cityCode === query.cityCode)
      .map((position) => ({
        id: position.id,
        locationTitle: position.title,
        locationDes: position.description,
        locationIndexImageUrl: position.image,
        locationDetailImageUrl: position.detailImage,
        locationDetailUrl: position.detailUrl,
      })),

  'POST /operate/location/house': ({ records, body }) => {
    const position = records.operatePositions.find(({ id }) => id === body.locationLocationId);
    if (!position) throw new Refusal('该专题已下线', POSITION_GONE);
    return pageOf(position.estates.filter(({ isShown }) => isShown).map(estateCard), body);
  },

  'POST /recommend/location/home/list': ({ records, body }) =>
    records.recommendPosters
      .filter(({ cityCode }) => cityCode === body.cityCode)
      .map(({ id, estate }) => ({
        locationId: id,
        newHouseId: estate?.id,
        imgUrl: picture('strip', estate?.look ?? 0),
      })),

  'POST /recommend/location/home/detail': ({ records, body }) => {
    const poster = records.recommendPosters.find(({ id }) => id === body.locationId);
    if (!poster) throw new Refusal('该推荐已下线');
    return posterCard(poster);
  },

  'POST /dataBoard/store/agent/kanban': (call) => achievements(call, [call.account]),

  /** Managers who belong to no store see all of them. */
  'POST /dataBoard/store/manager/kanban': (call) => {
    requireGrant(call, 'homeShowManagerReportKanban');
    const own = call.account.storeId;
    const agents = call.records.accounts.filter(
      ({ storeId, role }) => ['A1101', 'A1401'].includes(role) && storeId && (!own || storeId === own),
    );
    return {
      ...achievements(call, agents),
      agentWorkFlowVOS: agents.map((agent) => ({ userName: agent.name, ...achievements(call, [agent]) })),
    };
  },
};
