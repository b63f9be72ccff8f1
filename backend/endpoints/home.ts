import type { Account } from '../accounts.ts';
import { type Call, type EndpointTable, pageOf, Refusal, requireGrant } from '../endpoint.ts';
import { estateCard } from '../estateReplies.ts';
import { picture } from '../pictures.ts';
import { posterCard } from '../posterReplies.ts';

const POSITION_GONE = -20001;

/** What agents achieved within some days. Only orders that passed their audit count. */
function achievements({ records, body }: Call, agents: Account[]) {
  const from = body.userDefinedStartDate ?? body.startDate;
  const to = body.userDefinedEndDate ?? body.endDate;
  const isWithin = ({ createdAt }: { createdAt: string }) =>
    createdAt.slice(0, 10) >= from && createdAt.slice(0, 10) <= to;
  const counts = (order: { status: string; createdAt: string }) =>
    order.status === 'passed' && isWithin(order);

  const customers = records.customers.filter(
    ({ agent, invalidation }) => agent && agents.includes(agent) && !invalidation,
  );
  const reports = new Set(records.reports.filter(({ agent }) => agents.includes(agent)));
  const subscriptions = records.subscriptions.filter(
    (order) => reports.has(order.takeLook.report) && counts(order),
  );
  return {
    addCustomerNum: customers.filter(isWithin).length,
    totalCustomerNum: customers.length,
    reportNum: [...reports].filter(counts).length,
    takeLookNum: records.takeLooks.filter((order) => reports.has(order.report) && counts(order)).length,
    subscribeNum: subscriptions.length,
    subscribeCommission: subscriptions.reduce((sum, { commission }) => sum + commission, 0),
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
