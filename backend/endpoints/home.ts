import { type Call, type EndpointTable, pageOf, Refusal } from '../endpoint.ts';
import { estateCard } from '../estateReplies.ts';
import { picture } from '../pictures.ts';
import { posterCard } from '../posterReplies.ts';
import type { Records } from '../records.ts';

const POSITION_GONE = -20001;

/** What a store or an agent achieved within some days. Only orders that passed their audit count. */
function achievements(
  records: Records,
  belongs: (work: { storeId: string | null; agentId: string }) => boolean,
  from: string,
  to: string,
) {
  const isWithin = ({ createdAt }: { createdAt: string }) =>
    createdAt.slice(0, 10) >= from && createdAt.slice(0, 10) <= to;
  const customers = records.customers.filter(({ agent }) =>
    belongs({ storeId: agent.storeId, agentId: agent.personId }),
  );
  const reports = records.reports.filter(({ store, agent }) =>
    belongs({ storeId: store.id, agentId: agent.personId }),
  );
  const own = new Set(reports);
  const counts = (order: { status: string; createdAt: string }) =>
    order.status === 'passed' && isWithin(order);
  const subscriptions = records.subscriptions.filter(
    (order) => own.has(order.takeLook.report) && counts(order),
  );
  return {
    addCustomerNum: customers.filter(isWithin).length,
    totalCustomerNum: customers.length,
    reportNum: reports.filter(counts).length,
    takeLookNum: records.takeLooks.filter((order) => own.has(order.report) && counts(order)).length,
    subscribeNum: subscriptions.length,
    subscribeCommission: subscriptions.reduce((sum, { commission }) => sum + commission, 0),
  };
}

const daysOf = ({ body }: Call): [from: string, to: string] => [
  body.userDefinedStartDate ?? body.startDate,
  body.userDefinedEndDate ?? body.endDate,
];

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

  'POST /dataBoard/store/agent/kanban': (call) =>
    achievements(call.records, ({ agentId }) => agentId === call.account.personId, ...daysOf(call)),

  'POST /dataBoard/store/manager/kanban': (call) => {
    const { records, account } = call;
    const days = daysOf(call);
    const agents = records.accounts.filter(
      ({ storeId, role }) => storeId && storeId === account.storeId && role === 'A1101',
    );
    return {
      ...achievements(records, ({ storeId }) => storeId !== null && storeId === account.storeId, ...days),
      agentWorkFlowVOS: agents.map(({ name, personId }) => ({
        userName: name,
        ...achievements(records, ({ agentId }) => agentId === personId, ...days),
      })),
    };
  },
};
